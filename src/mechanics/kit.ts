/**
 * The level kit, imported as `#kit`: scene parts, actions, overlap tests, poses and the classes that a level extends.
 * `docs/levels.md` shows how a level is written with them.
 */
import { shuffle } from '#shell/ccUtil';

export {
  blink,
  curveBy,
  eased,
  fadeTo,
  forever,
  hopBy,
  hopTo,
  inTurn,
  moveBy,
  moveTo,
  scaleTo,
  times,
  together,
  turnBy,
  turnTo,
  wait,
} from '#engine/actions';
export { engine } from '#engine/engine';
export { isTap, shield } from '#engine/fingers';
export type { Point } from '#engine/geometry';
export { Label } from '#engine/label';
export type { Motion } from '#engine/motion';
export { Node, worldBox } from '#engine/node';
export { ScenePicture } from '#engine/picture';
export { area, INK, label, layer, mask, picture } from '#engine/scene';
export { customNames } from '#level/overlays/customTextLayer';
export { answerBox, button, choices, counter, digits, keypad, levelScene } from '#level/scene/levelScene';
export { held, lengthOf, Strokes } from './core/gestures';
export { covers, meet, middleOf, near } from './core/overlap';
export { faceDown, onSide, type Pose, shaken, upsideDown } from './core/poses';
export { stir } from './core/stir';
export { FirstLevel, Ka1Level, Ka5Level, KaLevel, Sorn13Level, SornLevel } from './trick/series';
export type { OneOrMany, Touch } from './trick/touchLevel';
export { WriteLevel } from './write/writeLevel';

/** The tint for a word of the question once the player has found it: `word.tint = RED`. */
export const RED = 0xff0000;

/** Returns a copy of the list in a random order. */
export const shuffled = <T>(list: readonly T[]): T[] => shuffle([...list]);
