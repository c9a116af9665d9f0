import {
  type Art,
  animal,
  banknote,
  bubble,
  card,
  draw,
  type Face,
  fridge,
  group,
  oval,
  place,
  plate,
  rect,
  states,
  window,
} from '#draw';
import { dustyGlass } from './dustyGlass';

const giraffe = animal('giraffe', 560, { face: 'smug' });
const pane = window(170, 150);
/** The giraffe's calf looks in through the clean window, and may have something in its mouth. */
const calf = (face: Face, ...food: readonly Art[]) =>
  group(pane, group(animal('giraffe', 320, { face, neck: 0.5 }).pin('mouth', [-12, -34]), ...food).crop(138, 112));

export const pictures = {
  kitchen: card(place('room', 860, 820, { colouring: 'mint' })),
  ...states({
    window1: group(pane, dustyGlass(138, 112, 4)),
    window2: calf('sad'),
    windowFed: calf('chew', draw('🌿', 50).turn(-60).at(-34, -42)),
  }),
  boxBG: fridge(190, { open: true, only: 'back' }),
  box1: fridge(190),
  box2: fridge(190, { open: true, only: 'front' }),
  leaf: draw('🌿', 110),
  /** With the money between its teeth, and at its meal. */
  ...states({
    giraffe1: group(
      giraffe,
      banknote(84, 100)
        .turn(-70)
        .at(...giraffe.spot('mouth')),
    ),
    giraffe2: group(
      animal('giraffe', 560, { face: 'chew' }),
      draw('🌿', 80)
        .turn(-60)
        .at(giraffe.spot('mouth')[0] - 34, giraffe.spot('mouth')[1] - 12),
    ),
  }),
  /** A plate on a tall stand under the giraffe's nose. */
  saucer: group(rect(16, 340, 'wood'), oval(120, 34, 'bark').at(0, -170), plate(170, 50).at(0, 170)),
  money: banknote(110, 100),
  /** The fridge: "I don't open to a mere knock!" */
  knocked: bubble('光敲门，我可不开！'),
  /** "Mm-mm!", with a full mouth. */
  refusal: bubble('唔唔！不张嘴', 'right'),
  /** "Sniff, sniff … how good that smells!" */
  smells: bubble('吸吸，好香呀！', 'right'),
  /** "Keep the change!" */
  payment: bubble('不用找了！', 'right'),
};
