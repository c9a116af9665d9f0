/*
 * Builds a level in which four characters are written, each in a single stroke. `strokes` has the
 * characters as its keys and the ways of the pen as its values; `openTouch` turns both into lists
 * and passes them to `oneStroke` with the paper, the sketch, the labels, the boxes and the button.
 * The plays write the same ways in coordinates of the card, so a change to `strokes` may call for
 * one there.
 */
import { sketch } from '#engine/scene';
import { button, label, levelScene, picture } from '#kit';
import { WriteLevel_1 } from '#mechanics/write/writeLevel1';
import type { Plays } from '../table';

/** The ways of the pen, from the middle of the paper, with y downwards. */
const strokes = {
  一: [
    [-120, 0],
    [0, 0],
    [120, 0],
  ],
  乙: [
    [-100, -100],
    [100, -100],
    [-90, 80],
    [-40, 120],
    [130, 120],
  ],
  口: [
    [-100, -100],
    [100, -100],
    [100, 100],
    [-100, 100],
    [-100, -100],
  ],
  山: [
    [-130, 0],
    [-130, 120],
    [0, 120],
    [0, -120],
    [0, 120],
    [130, 120],
    [130, 0],
  ],
} as const;

const scene = levelScene('看图写字，一笔写成一个', {
  clues: picture('clues', { y: 310 }),
  paper: picture('paper', { y: 60 }),
  prompt: label('', { y: 225, fontSize: 30 }),
  ink: sketch({ y: 60 }),
  answer: label('', { y: 60, fontSize: 260 }),
  boxes: [-165, -55, 55, 165].map((x) => picture('box', { x, y: -240 }, { found: label('字', { fontSize: 64 }) })),
  done: button('写好了', { y: -380 }),
});

/** "Write what you see, each in one stroke": `oneStroke`. */
export class OneStroke extends WriteLevel_1.on(scene) {
  openTouch() {
    // The keys are joined to `一,乙,口,山`, and the ways come in that same order, since both calls
    // follow the order of the properties in `strokes`. Only this order ties a character to its
    // way.
    this.oneStroke({
      zi_content: '写大一点，写满格子',
      child: Object.keys(strokes).join(),
      points: Object.values(strokes).map((points) => points.map(([x, y]) => ({ x, y }))),
      content: this.paper,
      frame: this.paper,
      graphicsNode: this.ink,
      contentLab: this.prompt,
      rightLab: this.answer,
      boxs: this.boxes,
      button: this.done,
      errorValueData: { xProport: 1, yProport: 1, xDis: 0, yDis: 0, r: 0, errorValue: 60 },
    });
  }
}

/**
 * Here y goes upwards and the paper lies at y = 60, so a point x, y of `strokes` becomes x/(60 -
 * y). The first corner of 口, -100, -100, is thus -100/160.
 */
const write = {
  一: 'drag -120/60 via 120/60, tap done, wait 2',
  // From its end to its beginning.
  乙: 'drag 130/-60 via -40/-60 -90/-20 100/160 -100/160, tap done, wait 2',
  口: 'drag -100/160 via 100/160 100/-40 -100/-40 -100/160, tap done, wait 2',
  山: 'drag -130/60 via -130/-60 0/-60 0/180 0/-60 130/-60 130/60, tap done',
};

/**
 * A character counts once: the second play writes 一 again and loses, with the next box still
 * empty.
 */
export const plays: Plays = {
  [`${write.一}, ${write.乙}, ${write.口}, ${write.山}`]: 'tick won 1.5',
  [`${write.一}, see boxes.0 一, ${write.一}, see boxes.1.found hidden`]: 'cross lost',
  'drag -100/160 via 100/-40, tap done, see prompt shown': 'cross lost',
  'tap paper, tap done': '',
};
