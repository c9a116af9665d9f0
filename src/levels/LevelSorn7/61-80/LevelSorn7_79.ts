import { bob, levelScene, moveTo, picture, pulse, WriteLevel, widenGrip } from '#kit';

const scene = levelScene(
  { feeling: '这是心动的感觉！', search: '快找到老王的', word: '心' },
  {
    park: picture('park', { y: -40 }),
    puppy: picture({ gazing: 'girl', inLove: 'puppyKissing', fed: 'puppyFed' }, { x: 140, y: -300, life: 'breathe' }),
    man: picture(
      { smiling: 'man', tickled: 'manTickled', inLove: 'manInLove', heartbroken: 'manHeartbroken' },
      { x: -110, y: -190, springy: false },
      { found: picture('bubble2', { y: 270, active: false }) },
    ),
    heartbeat: picture('bubble1', { x: -105, y: 95, life: 'float' }),
    notHere: picture({ tickles: 'notHere', onlyWord: 'onlyWord' }, { x: -105, y: 95, active: false }),
    hearts: picture({ whole: 'heart', broken: 'heartBroken' }, { x: -85, y: 200, active: false, life: 'float' }),
    sunglasses: picture('eye', { x: -110, y: -73, life: 'breathe' }),
  },
);

/** Where the glasses rest on his bald head. */
const ON_HIS_HEAD = { x: -110, y: 5 };

/**
 * "So that's how a racing heart feels! Find Lao Wang's heart." He has met a puppy. Take off his sunglasses: it shines
 * out of his eyes. The puppy loves his sausage.
 */
export class LevelSorn7_79 extends WriteLevel.on(scene) {
  openTouch() {
    const { word, puppy, man, found, heartbeat, notHere, hearts, sunglasses } = this;
    for (const one of [puppy, heartbeat])
      this.clickError({ elementNode: one, wrongCallback: () => one.runIfIdle(bob()) });
    this.clickError({
      elementNode: man,
      wrongCallback: () => {
        if (hearts.active) return;
        this.react(man, 'tickled');
        heartbeat.active = false;
        notHere.picture = 'tickles';
        this.showBriefly(notHere);
      },
    });
    // Pulled to each other, the two only get more excited.
    for (const one of [puppy, man])
      this.clickTarget({
        elementNode: one,
        limitedRange: 'callback',
        endType: 'none',
        moveCallback: () => {
          if (hearts.active) return;
          this.react(puppy, 'inLove', 1);
          heartbeat.runIfIdle(pulse(2));
        },
      });
    widenGrip(word);
    this.clickTarget({
      elementNode: word,
      endType: 'none',
      startCallback: () => {
        if (hearts.active) return;
        word.runIfIdle(pulse(2));
        heartbeat.active = false;
        notHere.picture = 'onlyWord';
        this.showBriefly(notHere);
      },
    });
    // A tap takes them off, and so does a pull.
    this.clickTarget({
      elementNode: sunglasses,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        this.play('click');
        if (hearts.active) return;
        sunglasses.isNotMove = true;
        sunglasses.run(moveTo(ON_HIS_HEAD, 0.2));
        man.picture = 'inLove';
        heartbeat.active = false;
        hearts.active = true;
        hearts.run(pulse(2));
        this.right(hearts, 2.6);
        found.active = true;
        puppy.picture = 'inLove';
        puppy.run(bob(2));
        // The puppy's heart beats for what is in his pocket.
        this.after(1.1, () => {
          found.active = false;
          puppy.picture = 'fed';
          puppy.run(bob(3));
          man.picture = 'heartbroken';
          hearts.picture = 'broken';
        });
      },
    });
  }
}
