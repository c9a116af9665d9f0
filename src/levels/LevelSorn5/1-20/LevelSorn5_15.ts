import { hopTo, levelScene, picture, pulse, SornLevel, stir } from '#kit';

const scene = levelScene('想悄悄拍蝴蝶，还缺一把绿伞', {
  forest: picture('forest', { y: -40 }),
  butterfly: picture({ resting: 'butterfly', startled: 'butterflyStartled' }, { x: -110, y: 225, life: 'float' }),
  grandpa: picture(
    { watching: 'man', hushing: 'grandpaHushing', delighted: 'grandpaDelighted' },
    { x: -125, y: -190, life: 'breathe' },
  ),
  bush: picture('bush', { x: -122, y: -330 }),
  girl: picture({ smiling: 'girl', objecting: 'girlObjecting', cheering: 'girlCheering' }, { x: 95, y: -160 }),
  girlsUmbrella: picture({ yellow: 'yellow', green: 'green' }, { x: 156, y: -28, springy: false }),
  objection: picture('objection', { x: 80, y: 150, active: false }),
  blueUmbrella: picture('blue', { x: 150, y: -355, scale: 0.7 }),
});

/** Where the umbrella hides the photographer, and where the butterfly then sits. */
const OVER_GRANDPA = { x: -60, y: 20 };
const ON_UMBRELLA = { x: -60, y: 175 };

/**
 * "To photograph a butterfly unseen, he still needs a green umbrella." Drag the blue umbrella onto the girl's yellow
 * one: blue and yellow make green.
 */
export class LevelSorn5_15 extends SornLevel.on(scene) {
  openTouch() {
    const { butterfly, grandpa, girl, girlsUmbrella, objection, blueUmbrella } = this;
    const startle = () => {
      this.react(butterfly, 'startled');
      this.react(grandpa, 'hushing');
    };
    stir(girlsUmbrella);
    this.decoy(grandpa, startle);
    const object = () => {
      this.react(girl, 'objecting');
      this.showBriefly(objection);
    };
    this.touch(girlsUmbrella, 'move', object);
    this.decoy([girl, girlsUmbrella], object);
    this.drag(blueUmbrella, {
      to: girlsUmbrella,
      hit: () => {
        this.right(girl, 1.8);
        blueUmbrella.active = false;
        girlsUmbrella.picture = 'green';
        girlsUmbrella.run(pulse(), () => this.put(girlsUmbrella, OVER_GRANDPA, 0.4));
        butterfly.run(hopTo(ON_UMBRELLA, 1.2, { height: 60 }));
        girl.picture = 'cheering';
        grandpa.picture = 'delighted';
      },
      missed: startle,
    });
  }
}
