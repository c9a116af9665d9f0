import {
  area,
  bob,
  EarlySorn17Level,
  hopBy,
  hopTo,
  levelScene,
  type Motion,
  picture,
  randomInt,
  together,
  turnBy,
  turnTo,
  wobble,
} from '#kit';

const scene = levelScene('帮她摇出一个6点，飞机才能起飞', {
  room: picture('room', { y: -40 }),
  portrait: picture('portrait', { x: -195, y: 335, anchorY: 1 }),
  girl: picture(
    { hoping: 'girl', pouting: 'girlPouting', cheering: 'girlCheering' },
    { x: -115, y: 55, life: 'breathe' },
  ),
  dad: picture({ smug: 'dad', laughing: 'dadLaughing', dizzy: 'dadDizzy' }, { x: 108, y: 95, life: 'breathe' }),
  table: picture('table', { y: -40 }),
  // The three fields before the plane's.
  track: area({ x: 190, y: -346, width: 60, height: 170 }),
  plane: picture({ parked: 'plane', flying: 'planeFlying' }, { x: 180, y: -148 }),
  rules: picture('rules', { x: 172, y: -228, rotation: 5 }),
  dome: picture('dome', { x: -45, y: -268 }),
  die: picture(
    { one: 'num1', two: 'num2', three: 'num3', four: 'num4', five: 'num5', six: 'num6' },
    { x: -45, y: -292 },
  ),
  remark: picture({ none: null, tease: 'tease', giddy: 'giddy', notAboard: 'notAboard' }, { x: -55, y: 250 }),
});

const FACES = ['one', 'two', 'three', 'four', 'five', 'six'] as const;
/** The highest face that a touch can roll. */
const BEST_BY_TOUCH = 4;
const ROLL_SECONDS = 1;
/** A reading is a jolt if the sum of its squares exceeds this, in g². */
const JOLT = 2;
/** The number of jolts that set the die rolling. */
const JOLTS = 2;

/**
 * "Help her shake out a six: only then may her plane take off." Shake the phone: a finger never rolls more than a four.
 */
export class LevelSorn17_153 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { portrait, girl, dad, track, plane, rules, die, dome, remark } = this;
    let rolling = false;
    let jolts = 0;
    const shakenEnough = ({ x, y, z }: Motion) => {
      if (x * x + y * y + z * z <= JOLT) return false;
      jolts += 1;
      return jolts >= JOLTS && !rolling;
    };
    const roll = (pips: number) => {
      rolling = true;
      die.flip(FACES, { fps: 10, times: Infinity });
      die.run(together(hopBy({}, ROLL_SECONDS, { height: 50, hops: 3 }), turnBy(360, ROLL_SECONDS)), () => {
        die.stopFlip();
        die.picture = FACES[pips - 1]!;
      });
    };

    // The plane hops, but the rules are the rules.
    this.touch([plane, rules, track, girl, dad], { on: 'press', silent: true, when: () => !rolling }, () => {
      plane.runIfIdle(hopBy({}, 0.5, { height: 60 }));
      this.react(girl, 'pouting');
      this.react(dad, 'laughing');
    });
    const tease = () => {
      if (rolling) return;
      die.run(wobble(2, 4));
      this.react(remark, 'tease');
    };
    this.touch(dome, { on: 'lift', silent: true }, tease);
    this.touch(die, { when: () => !rolling }, () => {
      roll(randomInt(1, BEST_BY_TOUCH));
      this.after(ROLL_SECONDS + 0.2, () => {
        rolling = false;
        this.wrong(die);
        this.react(girl, 'pouting');
        this.react(dad, 'laughing');
        dad.run(bob(3, 14));
        this.react(remark, 'tease');
      });
    });
    this.tilt(shakenEnough, () => {
      roll(6);
      for (const thing of [dome, plane, rules, girl, dad]) thing.run(wobble(4, 5));
      // It never hangs straight again.
      portrait.run(turnTo(-38, 0.25), turnTo(14, 0.3), turnTo(-32, 0.3), turnTo(-20, 0.2));
      dad.picture = 'dizzy';
      remark.picture = 'giddy';
      this.after(ROLL_SECONDS, () => {
        girl.picture = 'cheering';
        remark.picture = 'notAboard';
        plane.picture = 'flying';
        plane.run(hopTo({ x: 160, y: 288 }, 0.6, { height: 20 }));
        this.right(die, 2);
      });
    });
  }
}
