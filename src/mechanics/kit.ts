/**
 * The level kit, imported as `#kit`: scene parts, actions, overlap tests, poses and the classes that a level extends.
 * `docs/levels.md` shows how a level is written with them.
 */
export {
  blink,
  curveBy,
  eased,
  fadeTo,
  forever,
  hide,
  hopBy,
  hopTo,
  inTurn,
  moveBy,
  moveTo,
  on,
  place,
  scaleTo,
  set,
  show,
  times,
  together,
  turnBy,
  turnTo,
  wait,
} from '#engine/actions';
export { engine } from '#engine/engine';
export { isTap, shield } from '#engine/fingers';
export { type Box, distance, holds, lengthOf, type Outline, type Point } from '#engine/geometry';
export { Label } from '#engine/label';
export { grid, row, stretch } from '#engine/layout';
export { log } from '#engine/log';
export { Mask } from '#engine/mask';
export type { Motion } from '#engine/motion';
export { Node, worldBox } from '#engine/node';
export { outlinesMeet } from '#engine/outline';
export { ScenePicture } from '#engine/picture';
export { area, INK, label, layer, line, mask, picture, plate, textBox, WHITE } from '#engine/scene';
export { bob, pulse, spinAway, squash, wobble } from '#engine/smallMotions';
export { hosts } from '#hosts/hosts';
export { offerLevelWife } from '#level/growthHooks';
export { borrowKey } from '#level/overlays/borrowKey';
export { customNames, nameTag } from '#level/overlays/customTextManager';
export { answerBox, button, choices, counter, digits, keypad, levelScene } from '#level/scene/levelScene';
export { repeatWhileHeld } from '#level/scene/repeatWhileHeld';
export { AdUtils } from '#services/adUtils';
export { ShareUtil } from '#services/shareUtil';
export { pointsAt } from './core/angles';
export { Balance } from './core/balance';
export { beyondEdge } from './core/bounds';
export { pick, randomInt, shuffled } from './core/chance';
export { fingersOn, held } from './core/holding';
export { covers, firstMet, inOutline, meet, meetAlone, middleOf, near } from './core/overlap';
export { faceDown, leaning, onSide, type Pose, shaken, upsideDown } from './core/poses';
export { markFound, offer, RED } from './core/rewards';
export { forgetStrokes, Strokes, undoRub, unlessBack, wears } from './core/rubbing';
export { Slots } from './core/slots';
export { snapshot } from './core/snapshot';
export { Stack } from './core/stack';
export { stir, wobbleAtTouch } from './core/stir';
export { widenGrip } from './core/widenGrip';
export { pickInOrder, toggle } from './trick/picking';
export { EarlySorn17Level, FirstLevel, Ka1Level, KaLevel, Sorn13Level, SornLevel } from './trick/series';
export { spell, type Tile, tile } from './trick/tiles';
export type { OneOrMany, Touch } from './trick/touchOptions';
export { WriteLevel } from './write/writeLevel';
