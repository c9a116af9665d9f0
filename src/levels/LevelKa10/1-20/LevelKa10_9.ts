import {
  area,
  bob,
  hide,
  KaLevel,
  levelScene,
  meetAlone,
  moveTo,
  picture,
  place,
  pulse,
  scaleTo,
  show,
  together,
  wait,
} from '#kit';

/** The slanting row of snores, without the air in the two corners beside it. */
const ROW = [
  [-84, 95],
  [20, 95],
  [84, -20],
  [84, -95],
  [20, -95],
  [-84, 0],
] as const;

const scene = levelScene('找出最后一个英文字母', {
  library: picture('library', { y: -40 }),
  blackboard: picture(
    'blackboard',
    { y: 195 },
    { smudge: picture({ chalky: 'smudge', wiped: 'smudgeWiped' }, { x: 112, y: -12 }) },
  ),
  flower: picture('flower', { x: 175, y: -75, life: 'sway' }),
  cushion: picture('sleep', { x: 115, y: -365 }),
  cat: picture(
    { yawning: 'cat_1', asleep: 'cat_2', sneezing: 'catSneezes', robbed: 'catRobbed' },
    { x: -135, y: -300, anchorY: 0, life: 'breathe' },
    {
      snore: area(
        { x: -38, y: 275, width: 168, height: 190, active: false, outline: ROW, exact: true },
        {
          letters: [
            picture('text', { x: 61, y: -65, scale: 0.6, life: 'float' }),
            picture('text', { x: 16, y: -15, scale: 0.9, life: 'float' }),
            picture('text', { x: -39, y: 50, scale: 1.25, life: 'float' }),
          ],
        },
      ),
    },
  ),
  giveBack: picture('giveBack', { x: 10, y: -20, active: false }),
});

/** Within these bounds the sleeping cat has room for its snores. */
const ROOM = { left: -90, right: 90, top: -60 };
/** The furthest right that the snores end, so that they don't cover the vase. */
const CLEAR_OF_VASE = 10;

/** "Find the last letter of the alphabet." Put the yawning cat on the cushion, and touch what it snores. */
export class LevelKa10_9 extends KaLevel.on(scene) {
  openTouch() {
    const { blackboard, smudge, flower, cushion, cat, snore, letters, giveBack } = this;
    this.drag([blackboard, flower, cushion, cat], {
      drop: (touch, thing) => {
        const asleep = meetAlone(cat, cushion);
        snore.active = asleep;
        cat.picture = asleep ? 'asleep' : 'yawning';
        if (!asleep) {
          // The kitten has wiped the letter off, and sneezes at the chalk.
          if (touch.over(smudge)) {
            smudge.picture = 'wiped';
            this.react(cat, 'sneezing', 1);
          }
          this.reject(touch, thing);
          return;
        }
        const x = Math.max(ROOM.left, Math.min(ROOM.right, cushion.x));
        cushion.position = { x, y: Math.min(ROOM.top, cushion.y) };
        cat.position = cushion.position;
      },
    });
    this.touch(snore, (touch) => {
      this.right(touch, 3.2);
      for (const thing of [blackboard, flower]) this.sendHome(thing, 0.3);
      const middle = { x: Math.min(cat.x, CLEAR_OF_VASE), y: cushion.startPos.y };
      for (const thing of [cushion, cat]) this.put(thing, middle, 0.3);
      const [small, middling, large] = letters;
      for (const letter of [small, middling]) letter.run(pulse(5, 1.3));
      // The largest flies up and fills the gap in the alphabet. Without it there is no more sleeping.
      large.life = undefined;
      const leave = () => {
        smudge.active = false;
        blackboard.adopt(large);
      };
      large.run(pulse(1, 1.3), leave, together(moveTo(smudge, 0.6), scaleTo(0.8, 0.6)), pulse(1, 1.4));
      snore.run(wait(1.2), hide());
      cat.run(wait(1.2), 'robbed', bob(2, 24));
      giveBack.run(place({ x: middle.x }), wait(1.2), show());
    });
  }
}
