import { label, levelScene, picture, SornLevel, scaleTo, wait } from '#kit';

const scene = levelScene('别让他说谎', {
  teaTable: picture('teaTable', { y: -40 }),
  lady: picture(
    { hopeful: 'girl', cross: 'girlCross', flattered: 'girlFlattered' },
    { x: -140, y: -14, life: 'breathe' },
    { paint: picture({ sharp: 'face1', hazy: 'face2' }, { y: 29, scale: 0.74 }) },
  ),
  man: picture({ lying: 'boy', caught: 'boyCaught', smitten: 'boySmitten' }, { x: 70, y: -14 }),
  glasses: picture('glasses', { x: 70, y: 15 }),
  nose: picture('nose', { x: 76, y: -10, anchorX: 1, rotation: -8 }),
  asking: picture(
    'bubble',
    { x: -135, y: 175, life: 'float' },
    { herWords: label('我美吗？', { y: 10, fontSize: 38 }) },
  ),
  reply: picture('bubble', { x: 85, y: 175, life: 'shiver' }, { hisWord: label('美', { y: 10, fontSize: 38 }) }),
  truth: picture('truth', { x: 100, y: 265, active: false }),
  hearts: picture('hearts', { x: 70, y: 160, active: false, life: 'float' }),
});

/** "Don't let him lie." Take his glasses off: he no longer sees her clown's paint, and his "beautiful" comes true. */
export class LevelSorn17_285 extends SornLevel.on(scene) {
  openTouch() {
    const { lady, paint, man, glasses, nose, reply, truth, hearts } = this;
    const lieOn = () => {
      this.react(man, 'caught');
      this.react(lady, 'cross');
      nose.runAs('grow', scaleTo({ x: 1.8 }, 0.2), wait(0.6), scaleTo({ x: 1 }, 0.2));
    };

    this.decoy([lady, man], 'tap', lieOn);
    this.drag(glasses, {
      from: man,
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
