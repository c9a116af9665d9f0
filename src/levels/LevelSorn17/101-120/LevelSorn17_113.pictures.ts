import {
  type Art,
  animal,
  bubble,
  type Face,
  fence,
  group,
  hole,
  house,
  oval,
  placeCard,
  poly,
  snowman,
  states,
  stroke,
} from '#draw';
import { toyMallet } from '../../LevelSorn13/41-60/LevelSorn13_48.pictures';

/** The mole's upper part, as it looks out of a hole. */
const mole = (face: Face, ...held: readonly Art[]) =>
  group(...held, animal('mole', 190, { face }).at(0, -16))
    .ink()
    .crop(220, 190)
    .endsAt('bottom');

/** The ridge in the snow that shows the tunnel from one hole to the other. */
const tunnel = stroke('M-120 200Q0 310 120 200', 26, 'white', { dash: [0.1, 24] }).ink('lilac');

const whiteFlag = group(
  stroke('M70 20L76 -84', 6, 'wood'),
  poly(
    [
      [76, 84],
      [106, 66],
      [74, 48],
    ],
    'white',
    4,
  ),
);

const guard = (face: Face) => snowman(230, { face, colour: 'blue' });

export const pictures = {
  snow: placeCard('snow', { ground: 0.66, colouring: 'evening' }, tunnel, fence(530, 110).at(0, -365)),
  house: house(220),
  hole1: hole(220),
  hole2: hole(220, { only: 'front' }),
  ...states({ snowman: guard('smile'), snowmanTickled: guard('happy') }),
  mouse1: mole('sly'),
  mouse2: mole('dizzy'),
  moleWorried: mole('worry'),
  /** With a bump on its head. */
  moleCaught: mole('dizzy', whiteFlag, oval(50, 44, 'rose').at(-22, 64)),
  mallet: toyMallet.scale(0.8),
  /** "Missed me, missed me!" */
  missedMe: bubble('打不着，打不着！', 'middle'),
  /** "Stop scratching! I'm ticklish!" */
  itTickles: bubble('别挠啦，我怕痒！', 'middle'),
  /** "Who blocked my back door?" */
  whoDidThat: bubble('谁把我后门堵了！', 'middle'),
};
