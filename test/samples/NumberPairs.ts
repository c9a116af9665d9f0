/** How a level uses the game of number pairs. */
import { sketch } from '#engine/scene';
import { area, layer, levelScene, picture, WriteLevel } from '#kit';
import { WriteLevel_lineNumber } from '#mechanics/miniGames/numberPairs';
import type { Plays } from '../table';

/** A ball of wool. The threads of the others can't pass the area named `Node`. */
const ball = (number: string, x: number, y: number) =>
  picture(number, { x, y }, { Node: area({ width: 64, height: 64 }) });

const scene = levelScene('把相同的毛线球连起来，别打结', {
  table: picture('table', { y: -40 }),
  cat: picture({ calm: 'cat', happy: 'catHappy', shocked: 'catShocked' }, { x: 130, y: -370, life: 'breathe' }),
  frameNode: picture('cloth', { y: 10, springy: false }),
  numParent: layer(
    {
      red: sketch({ strokeColor: 0xf92f60 }),
      blue: sketch({ strokeColor: 0x00a6ed }),
      amber: sketch({ strokeColor: 0xffb02e }),
      ones: [ball('one', -150, 150), ball('one', 150, -150)],
      twos: [ball('two', -150, -20), ball('two', 30, 150)],
      threes: [ball('three', -30, -150), ball('three', 40, 20)],
    },
    { y: 10 },
  ),
  blockInputNode: area({ y: 10, width: 470, height: 470, active: false }),
});

/** "Join the balls of wool that are alike, without a knot": the red thread has to go round the edge. */
export class NumberPairs extends WriteLevel.on(scene) {
  openTouch() {
    const { ones, twos, threes, red, blue, amber, frameNode, numParent, blockInputNode } = this;
    const pairs = [
      { pair: ones, points: [], thread: red },
      { pair: twos, points: [], thread: blue },
      { pair: threes, points: [], thread: amber },
    ];
    const game = new WriteLevel_lineNumber(this, {
      allNumArr: [...ones, ...twos, ...threes],
      path: pairs.map(({ points }) => points),
      graphicsComArr: [red, blue, amber],
      ...{ frameNode, numParent, blockInputNode },
    });
    for (const { pair, points, thread } of pairs) game.clickOther(pair, points, thread);
  }

  override onWin() {
    this.cat.picture = 'happy';
  }
  override onLose() {
    this.react(this.cat, 'shocked');
  }
}

const RED = 'drag ones.0 via -212/100 -212/-170 -120/-205 60/-205 ones.1';
const BLUE = 'drag twos.0 to twos.1';
const AMBER = 'drag threes.0 to threes.1';
export const plays: Plays = {
  [`${BLUE}, ${AMBER}, ${RED}`]: 'tick won 2',
  [`${RED}, drag threes.0 via -30/-215 threes.1`]: 'cross lost',
  // The crossing wipes all threads.
  [`${BLUE}, ${RED}, drag threes.0 via -30/-215 threes.1, wait 1, ${BLUE}, ${AMBER}, ${RED}`]: 'cross lost tick won 2',
  [`${BLUE}, ${RED}`]: '',
};
