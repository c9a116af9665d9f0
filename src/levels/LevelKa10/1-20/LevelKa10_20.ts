import {
  area,
  hopTo,
  KaLevel,
  lengthOf,
  levelScene,
  meet,
  moveTo,
  picture,
  show,
  undoRub,
  unlessBack,
  wait,
} from '#kit';

/** The steps of the finger over the hair that charge the balloon. Only steps longer than `longer` count. */
const RUBBING = { steps: 40, longer: 7 };

/** The directions of the tufts of hair that rise one after the other, in degrees clockwise from the top. */
const TUFTS = [-68, -51, -34, -17, 0, 17, 34, 51, 68];

const scene = levelScene('没有胶水，怎么把气球贴到墙上？', {
  yard: picture('bg', { y: -40 }),
  wall: area({ y: 95, width: 510, height: 360 }),
  hair: area({ x: -115, y: -180, width: 190, height: 110 }),
  tufts: TUFTS.map((rotation) => picture('tuft', { x: -115, y: -195, anchorY: 0, rotation, scale: 0 })),
  kid: picture(
    { puzzled: 'role_1', tickled: 'kidTickled', amazed: 'kidAmazed' },
    { x: -115, y: -265, life: 'breathe' },
  ),
  cook: picture(
    { waiting: 'role_2', startled: 'cookStartled', robbed: 'cookRobbed', shaven: 'cookShaven' },
    { x: 170, y: -240, life: 'breathe' },
  ),
  balloon: picture('balloon', { x: 35, y: -345, life: 'sway' }),
  cake: picture('cake', { x: 170, y: -245, active: false }),
  sparks: picture('sparks', { active: false, life: 'flicker' }),
  moustache: picture('moustache', { x: 170, y: -190, active: false }),
  kidSays: picture({ nothing: null, dontStop: 'dontStop', crackles: 'crackles' }, { x: -75, y: -55 }),
});

/** "There is no glue. How does the balloon stick to the wall?" Rub it on the boy's hair until it crackles. */
export class LevelKa10_20 extends KaLevel.on(scene) {
  openTouch() {
    const { wall, hair, tufts, kid, cook, balloon, cake, sparks, moustache, kidSays } = this;
    let rubs = 0;
    let charged = false;
    const showCharge = () => {
      // The last tufts rise all at once, with the sparks: so one sees that it isn't done before.
      const risen = charged ? tufts.length : (6 * rubs) / RUBBING.steps;
      for (const [i, tuft] of tufts.entries()) tuft.scale = Math.min(1, Math.max(0, risen - i));
      sparks.active = charged;
      sparks.position = balloon.position;
    };
    let stopWearing = () => {};
    const sink = (onHair = false) => {
      const fail = () => {
        this.wrong(balloon);
        this.react(cook, 'startled');
        if (!charged && !onHair) return;
        this.react(kid, 'tickled');
        this.react(kidSays, charged ? 'crackles' : 'dontStop');
      };
      if (balloon.y <= hair.y) return fail();
      sparks.run(moveTo({ y: hair.y }, 0.5));
      balloon.run(moveTo({ y: hair.y }, 0.5), fail);
    };
    // A bare finger in his hair only tickles.
    this.decoy(kid, () => this.react(kid, 'tickled'));
    this.decoy(cook, () => this.react(cook, 'startled'));
    this.drag(balloon, {
      when: () => !balloon.busy,
      // A balloon that sinks is not brought back from beyond the edge.
      within: 'middle',
      picked: () => stopWearing(),
      moved: ({ step }) => {
        if (lengthOf(step) > RUBBING.longer && meet(balloon, hair)) {
          rubs += 1;
          charged ||= rubs >= RUBBING.steps;
          this.react(kid, 'tickled', 0.5);
        }
        showCharge();
      },
      to: wall,
      fits: () => charged,
      hit: () => {
        // Below the sign, which stays readable.
        for (const thing of [balloon, sparks]) this.put(thing, { x: 0, y: 45 }, 0.2);
        this.right(balloon, 2.9);
        kid.picture = 'amazed';
        // There is enough of the charge for the cake as well, and for the cook's moustache.
        cook.run('startled', wait(1), 'robbed', wait(0.8), 'shaven');
        cake.run(wait(1), show(), hopTo({ x: 165, y: 60 }, 0.5, { height: 40 }));
        moustache.run(wait(1.8), show(), hopTo({ x: 0, y: 40 }, 0.5, { height: 40 }));
      },
      miss: 'stay',
      missed: () => {
        const made = rubs;
        stopWearing = undoRub(this, (left) => {
          rubs = made * left;
          showCharge();
        });
        if (meet(balloon, hair)) unlessBack(this, balloon, () => sink(true));
        else sink();
      },
    });
  }
}
