import { levelScene, picture, pulse, SornLevel, stir } from '#kit';

const scene = levelScene('想躲着拍小鸟，还缺一顶绿色的帽子', {
  forest: picture('forest', { y: -40 }),
  bird: picture({ sitting: 'bird', startled: 'birdStartled' }, { x: -45, y: 190, life: 'breathe' }),
  bough: picture('bough', { x: -100, y: 118 }),
  man: picture(
    { watching: 'man', embarrassed: 'manEmbarrassed', delighted: 'manDelighted' },
    { x: -115, y: -165, life: 'breathe' },
  ),
  bush: picture('bush', { x: -120, y: -320 }),
  woman: picture({ smiling: 'girl', objecting: 'womanObjecting' }, { x: 140, y: -125 }),
  womansHat: picture({ yellow: 'yellow', green: 'green' }, { x: 140, y: 52, springy: false }),
  refusal: picture('refusal', { x: 105, y: 165, active: false }),
  blueHat: picture('blue', { x: 100, y: -375 }),
});

/** Where the hat lies on the photographer's head. */
const ON_HEAD = { x: -115, y: -5 };

/**
 * "Hiding to photograph a bird, he still needs a green hat." Drag the blue hat onto the yellow one that the woman wears:
 * blue and yellow make green.
 */
export class LevelSorn5_15 extends SornLevel.on(scene) {
  openTouch() {
    const { bird, man, woman, womansHat, refusal, blueHat } = this;
    const startle = () => {
      this.react(bird, 'startled');
      this.react(man, 'embarrassed');
    };
    stir(womansHat);
    this.decoy(man, startle);
    const object = () => {
      this.react(woman, 'objecting');
      this.showBriefly(refusal);
    };
    this.touch(womansHat, 'move', object);
    this.decoy([woman, womansHat], object);
    this.drag(blueHat, {
      to: womansHat,
      hit: () => {
        this.right(womansHat);
        blueHat.active = false;
        womansHat.picture = 'green';
        womansHat.run(pulse(), () => this.put(womansHat, ON_HEAD, 0.4));
        man.picture = 'delighted';
      },
      missed: startle,
    });
  }
}
