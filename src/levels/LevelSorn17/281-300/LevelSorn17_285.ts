/*
 * Runs the level in which a man keeps lying about a painting until his glasses are taken off.
 * Wrong moves share three small helpers: one makes the nose grow, one adds the caught faces to
 * that, and one lets the painter protest in words. Pulling the glasses away from the man swaps the
 * painting for its hazy version and his lie for the truth.
 */
import { label, levelScene, meet, picture, SornLevel, scaleTo, wait } from '#kit';

/**
 * The nose is anchored at its right end, so stretching it leaves that end on the face and lets it
 * grow to the left: 70 units become 126 at a scale of 1.8.
 */
const scene = levelScene('别让他说谎', {
  teaTable: picture('teaTable', { y: -40 }),
  painter: picture(
    { hopeful: 'girl', cross: 'painterCross', flattered: 'painterFlattered' },
    { x: -130, y: 20, life: 'breathe' },
  ),
  painting: picture({ sharp: 'face1', hazy: 'face2' }, { x: -126, y: -148, rotation: -3 }),
  man: picture({ lying: 'boy', caught: 'boyCaught', chewing: 'boyChewing', amazed: 'boyAmazed' }, { x: 70, y: -14 }),
  glasses: picture('glasses', { x: 70, y: 15 }),
  nose: picture('nose', { x: 76, y: -10, anchorX: 1, rotation: -8 }),
  flowers: picture('flowers', { x: 202, y: -133 }),
  cake: picture('cake', { x: 24, y: -230 }),
  asking: picture(
    'bubble',
    { x: -135, y: 205, life: 'float' },
    { itsWords: label('画得美吗？', { y: 10, fontSize: 32 }) },
  ),
  reply: picture('bubble', { x: 85, y: 175, life: 'shiver' }, { hisWord: label('美', { y: 10, fontSize: 38 }) }),
  truth: picture('truth', { x: 78, y: 185, active: false }),
  sparkles: picture('sparkles', { x: -30, y: -60, active: false, life: 'float' }),
});

/**
 * "Don't let him lie." Take his glasses off: in a haze the scribble looks like a masterpiece, and his "beautiful" comes
 * true.
 */
export class LevelSorn17_285 extends SornLevel.on(scene) {
  openTouch() {
    const { painter, painting, man, glasses, nose, flowers, cake, itsWords, reply, hisWord, truth, sparkles } = this;
    // One growth takes a second in all. The final shrinking in the hit handler runs under the same
    // name, 'grow', so keep the two names alike.
    const growNose = () => nose.runAs('grow', scaleTo({ x: 1.8 }, 0.2), wait(0.6), scaleTo({ x: 1 }, 0.2));
    const lieOn = () => {
      this.react(man, 'caught');
      this.react(painter, 'cross');
      growNose();
    };
    const defend = (words: string) => {
      this.react(painter, 'cross');
      this.flash(itsWords, { text: words }, 2);
    };

    this.decoy([painter, man, nose], 'tap', lieOn);
    this.decoy(painting, 'tap', () => defend('别抢我的画'));
    this.drag(flowers, {
      miss: 'home',
      tap: 'nothing',
      // Flowers dropped elsewhere get no protest; only those that touch the painting do.
      missed: () => meet(flowers, painting) && defend('别挡我的画'),
    });
    this.touch(reply, { on: 'press', silent: true }, lieOn);
    // He lies with his mouth full, too.
    this.drag(cake, {
      miss: 'home',
      tap: 'nothing',
      // The vanished cake, the chewing face and the muffled word all last 1.8 seconds, so that
      // they end together. Change them as one.
      missed: () => {
        if (!meet(cake, man)) return;
        this.flash(cake, { opacity: 0 }, 1.8);
        this.react(man, 'chewing', 1.8);
        this.flash(hisWord, { text: '唔……美！' }, 1.8);
        growNose();
      },
    });
    // The man is where the glasses come from, not where they go: let go too close to him they
    // count as missed, and he lies on and says he can still see.
    this.drag(glasses, {
      from: man,
      missed: () => {
        lieOn();
        this.flash(hisWord, { text: '还看得清' }, 2);
      },
      hit: () => {
        this.right(man, 2.6);
        // The reply goes together with its label, and the truth bubble takes its place.
        for (const thing of [glasses, reply]) thing.active = false;
        for (const thing of [truth, sparkles]) thing.active = true;
        painting.picture = 'hazy';
        nose.runAs('grow', scaleTo(0, 0.4));
        man.picture = 'amazed';
        // The painter's thanks wait 1.3 seconds, which leaves time to read the truth first.
        painter.run('flattered', wait(1.3), () => {
          itsWords.text = '那送给你！';
        });
      },
    });
  }
}
