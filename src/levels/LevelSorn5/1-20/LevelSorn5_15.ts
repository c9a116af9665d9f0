import { bob, hopTo, levelScene, mask, picture, pulse, SornLevel, scaleTo, wait, wobble } from '#kit';

const scene = levelScene('爸爸演大树，还缺绿油油的树冠', {
  stage: picture('stage', { y: -40 }),
  butterfly: picture({ searching: 'butterfly', startled: 'butterflyStartled' }, { x: -110, y: 190, life: 'float' }),
  dad: picture({ waiting: 'man', objecting: 'dadObjecting', proud: 'dadProud' }, { x: -110, y: -230, life: 'breathe' }),
  girl: picture({ smiling: 'girl', objecting: 'girlObjecting', cheering: 'girlCheering' }, { x: 95, y: -190 }),
  girlsUmbrella: picture({ yellow: 'yellow', green: 'green' }, { x: 156, y: -58, springy: false }),
  objection: picture('objection', { x: 80, y: 120, active: false }),
  inTheCard: mask(
    { y: -40, width: 506, height: 816 },
    { dog: picture({ trotting: 'dog', sniffing: 'dogSniffing', liftingLeg: 'dogLiftingLeg' }, { x: 350, y: -325 }) },
  ),
  blueUmbrella: picture('blue', { x: 150, y: -355, scale: 0.7 }),
});

/** Where the umbrella becomes a treetop, how large it is then, and where the butterfly sits on it. */
const OVER_DAD = { x: -110, y: -112 };
const TREETOP = 1.35;
/** The x at which the dog stands beside the trunk. */
const AT_THE_TREE = 50;
/** Where the blue umbrella waits over him for the yellow one. */
const ON_DAD = { x: -110, y: -85 };
const ON_TREETOP = { x: -110, y: 93 };

/**
 * "Dad plays a tree. He still lacks a lush green top." Drag the blue umbrella onto the girl's yellow one, or hers onto
 * the blue one, wherever that is: blue and yellow make green.
 */
export class LevelSorn5_15 extends SornLevel.on(scene) {
  openTouch() {
    const { butterfly, dad, inTheCard, dog, girl, girlsUmbrella, objection, blueUmbrella } = this;
    const startle = () => {
      this.react(butterfly, 'startled');
      this.react(dad, 'objecting');
    };
    this.decoy(dad, startle);
    const object = () => {
      this.react(girl, 'objecting');
      this.showBriefly(objection);
    };
    this.touch(girlsUmbrella, 'move', object);
    this.decoy(girl, object);
    this.decoy(girlsUmbrella, 'tap', object);
    this.drag(blueUmbrella, {
      to: [girlsUmbrella, dad],
      orBring: girlsUmbrella,
      hit: (_touch, _umbrella, target) => {
        if (target === dad) {
          // A blue tree is half of a green one.
          dad.z = 1;
          this.put(blueUmbrella, ON_DAD, 0.1);
          startle();
          return;
        }
        this.right(girl, 2.8);
        blueUmbrella.active = false;
        girlsUmbrella.picture = 'green';
        girlsUmbrella.run(
          pulse(),
          () => {
            // The handle goes down behind his back.
            dad.z = 1;
            this.put(girlsUmbrella, OVER_DAD, 0.4);
          },
          scaleTo(TREETOP, 0.4),
        );
        butterfly.run(hopTo(ON_TREETOP, 1.2, { height: 60 }));
        girl.picture = 'cheering';
        dad.picture = 'proud';
        inTheCard.z = 2;
        // One spectator takes him for a real tree.
        dog.run(
          wait(0.6),
          hopTo({ x: AT_THE_TREE }, 0.7, { height: 16, hops: 4 }),
          () => {
            dog.picture = 'sniffing';
          },
          bob(2),
          wait(0.2),
          () => {
            dog.picture = 'liftingLeg';
            dad.picture = 'objecting';
            dad.runIfIdle(wobble(2));
          },
        );
      },
      missed: startle,
    });
  }
}
