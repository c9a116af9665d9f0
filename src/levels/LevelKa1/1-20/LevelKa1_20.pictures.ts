import { bubble, type Finger, openHand, panel } from '#draw';

/** The height of the open hand. */
const HAND = 560;
const finger = (only: Finger) => openHand(HAND, { only });
const bent = (only: Finger) => openHand(HAND, { only, folded: [only] });

export const pictures = {
  page: panel(510, 820, 'wallBlue'),
  finger1: finger('thumb'),
  finger2: finger('index'),
  finger3: finger('middle'),
  finger4: finger('ring'),
  finger5: finger('little'),
  fist: openHand(HAND, { only: 'palm' }),
  // The fingers as they lie in the palm.
  bent1: bent('thumb'),
  bent2: bent('index'),
  bent3: bent('middle'),
  bent4: bent('ring'),
  bent5: bent('little'),
  /** "Hello? Hello?" */
  call: bubble('喂？喂喂？'),
  /** "The sum you have dialled does not exist." */
  noSuchSum: bubble('您拨打的算式\n不存在'),
  /** "That's an eight!" */
  eight: bubble('这是八呀！'),
  /** "Cheese!" */
  victory: bubble('耶！茄子！'),
};
