import { hopTo, levelScene, mask, moveTo, picture, pulse, SornLevel, scaleTo, set, together, wait } from '#kit';

const scene = levelScene('爸爸演大树，还缺绿油油的树冠', {
  stage: picture('stage', { y: -40 }),
  butterfly: picture({ searching: 'butterfly', startled: 'butterflyStartled' }, { x: -110, y: 190, life: 'float' }),
  dad: picture({ waiting: 'man', objecting: 'dadObjecting', proud: 'dadProud' }, { x: -110, y: -230, life: 'breathe' }),
  girl: picture({ smiling: 'girl', objecting: 'girlObjecting', cheering: 'girlCheering' }, { x: 95, y: -190 }),
  girlsUmbrella: picture({ yellow: 'yellow', green: 'green' }, { x: 156, y: -58, springy: false }),
  objection: picture('objection', { x: 80, y: 120, active: false }),
  inTheCard: mask(
    { y: -40, width: 506, height: 816 },
    { dog: picture({ trotting: 'dog', sniffing: 'dogSniffing' }, { x: 350, y: -325 }) },
  ),
  blueUmbrella: picture('blue', { x: 150, y: -355, scale: 0.7 }),
});

/** Where the umbrella becomes a treetop, how large it is then, and where the butterfly sits on it. */
const OVER_DAD = { x: -110, y: -112 };
const TREETOP = 1.35;
/** The x at which the dog stands beside the trunk. */
const AT_THE_TREE = 50;
const ON_TREETOP = { x: -110, y: 93 };

/**
 * "Dad plays a tree. He still lacks a lush green top." Drag the blue umbrella onto the girl's yellow one: blue and
 * yellow make green.
 */
export class LevelSorn5_15 extends SornLevel.on(scene) {
  openTouch() {
    const { butterfly, dad, inTheCard, dog, girl, girlsUmbrella, objection, blueUmbrella } = this;
    const startle = () => {
      this.react(butterfly, 'startled');
      this.react(dad, 'objecting');
    };
    this.touch(butterfly, { silent: true }, () => this.react(butterfly, 'startled'));
    this.decoy(dad, startle);
    this.decoy([girl, girlsUmbrella], () => {
      this.react(girl, 'objecting');
      this.showBriefly(objection);
    });
    this.drag(blueUmbrella, {
      to: girlsUmbrella,
      hit: () => {
        this.right(girl, 2.8);
        blueUmbrella.active = false;
        // The handle goes down behind his back.
        girlsUmbrella.run('green', pulse(), together(moveTo(OVER_DAD, 0.4), scaleTo(TREETOP, 0.4)));
        dad.run('proud', wait(0.3), set({ z: 1 }), wait(1.3), 'objecting');
        butterfly.run(hopTo(ON_TREETOP, 1.2, { height: 60 }));
        girl.picture = 'cheering';
        // One spectator takes him for a real tree, and he guesses what comes next.
        inTheCard.z = 2;
        dog.run(wait(0.6), hopTo({ x: AT_THE_TREE }, 0.7, { height: 16, hops: 4 }), 'sniffing');
      },
      missed: startle,
    });
  }
}
