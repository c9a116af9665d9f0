import { area, label, levelScene, picture, SornLevel, scaleTo, wait } from '#kit';

const scene = levelScene('别让他说谎', {
  park: picture('park', { y: -40 }),
  lady: picture(
    { hopeful: 'girl', cross: 'girlCross', flattered: 'girlFlattered' },
    { x: -122, y: -150, life: 'breathe' },
    { paint: picture({ sharp: 'face1', hazy: 'face2' }, { y: 150 }) },
  ),
  man: picture({ lying: 'boy', caught: 'boyCaught', smitten: 'boySmitten' }, { x: 122, y: -150 }),
  eyes: area({ x: 122, width: 90, height: 90 }),
  glasses: picture('glasses', { x: 122 }),
  nose: picture('nose', { x: 130, y: -34, anchorX: 1, rotation: -8 }),
  asking: picture(
    'bubble',
    { x: -122, y: 195, life: 'float' },
    { herWords: label('我美吗？', { y: 10, fontSize: 38 }) },
  ),
  reply: picture('bubble', { x: 122, y: 195, life: 'shiver' }, { hisWord: label('美', { y: 10, fontSize: 38 }) }),
  truth: picture('truth', { x: 105, y: 290, active: false }),
  hearts: picture('hearts', { x: 122, y: 190, active: false, life: 'float' }),
});

/** "Don't let him lie." Take his glasses off: he no longer sees her clown's paint, and his "beautiful" comes true. */
export class LevelSorn17_285 extends SornLevel.on(scene) {
  openTouch() {
    const { lady, paint, man, eyes, glasses, nose, reply, truth, hearts } = this;
    const lieOn = () => {
      this.flash(man, { picture: 'caught' }, 1, { restart: true });
      this.flash(lady, { picture: 'cross' }, 1, { restart: true });
      nose.runAs('grow', scaleTo({ x: 1.8 }, 0.2), wait(0.6), scaleTo({ x: 1 }, 0.2));
    };

    this.decoy([lady, man], 'tap', lieOn);
    this.drag(glasses, {
      from: eyes,
      afterWin: false,
      hit: () => {
        this.right(man);
        for (const thing of [glasses, reply]) thing.active = false;
        for (const thing of [truth, hearts]) thing.active = true;
        paint.picture = 'hazy';
        lady.picture = 'flattered';
        man.picture = 'smitten';
        nose.runAs('grow', scaleTo(0, 0.4));
      },
    });
  }
}
