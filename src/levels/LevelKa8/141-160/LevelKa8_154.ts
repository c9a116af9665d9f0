import { bob, counter, hopTo, KaLevel, levelScene, mask, moveTo, pick, picture } from '#kit';

const scene = levelScene('试试手气，这颗骰子一共有几点？', {
  stage: picture('bg', { y: 75 }),
  grandma: picture(
    { sly: 'grandma', laughing: 'grandmaLaughing', amazed: 'grandmaAmazed' },
    { x: -115, y: 65, life: 'breathe' },
  ),
  tableTop: picture('tableTop', { y: -128 }),
  sweets: picture('sweets', { x: -125, y: -135 }),
  die: picture(
    { six: 'dialect_6', one: 'dialect_1', two: 'dialect_2', three: 'dialect_3', four: 'dialect_4', five: 'dialect_5' },
    { x: 125, y: -65 },
  ),
  belowCeiling: mask(
    { width: 510, height: 732 },
    { cup: picture('hat', { x: 125, y: -65 }, { cord: picture('cord', { y: 300 }) }) },
  ),
  remark: picture({ none: null, mine: 'mine', yours: 'yours' }, { x: -5, y: 220 }),
  allFaces: picture('allFaces', { y: -163, active: false }),
  input: counter(),
});

/** The pips of all six faces. */
const ALL_PIPS = 21;
/** The units by which the cup is lifted, and the seconds of each of its moves. */
const LIFT = { height: 150, seconds: 0.5 };

/** "Try your luck: how many pips has this die in all?" Answer 21. Luck has no say: the six faces always add up to that. */
export class LevelKa8_154 extends KaLevel.on(scene) {
  openTouch() {
    const { grandma, sweets, die, cup, remark, allFaces, input } = this;
    const lifted = { y: cup.y + LIFT.height };
    const roll = () => {
      die.picture = pick(['one', 'two', 'three', 'four', 'five', 'six'] as const);
    };
    this.touch(cup, () => cup.runIfIdle(moveTo(die.position, LIFT.seconds), roll, moveTo(lifted, LIFT.seconds)));
    this.answer(input, ALL_PIPS, {
      delay: 1.55,
      solved: () => {
        cup.runIfIdle(moveTo(lifted, LIFT.seconds));
        sweets.run(hopTo({ x: -115, y: -62 }, 0.5, { height: 70 }));
        allFaces.active = true;
        grandma.picture = 'amazed';
        remark.picture = 'yours';
      },
      missed: () => {
        this.react(grandma, 'laughing');
        this.react(remark, 'mine');
        grandma.runIfIdle(bob(2, 12));
      },
    });
  }
}
