import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  type Pose,
  person,
  placeCard,
  rect,
  states,
  stroke,
} from '#draw';
import { seeThroughGlass } from '../81-100/LevelSorn7_84.pictures';

const bag = fill(
  'M-120 170C-134 60 -132 -70 -92 -128Q-60 -166 0 -166Q60 -166 92 -128C132 -70 134 60 120 170Q0 186 -120 170Z',
  'blue',
  8,
);
/** A large backpack. While it is open, its zip gapes at the top. */
const backpack = (open: boolean) =>
  group(
    stroke('M-36 -160Q-36 -204 0 -204Q36 -204 36 -160', 16, 'navy'),
    bag,
    rect(190, 90, 'navy', 22).at(0, -106),
    open
      ? fill('M0 92C-34 60 -76 20 -70 -66Q0 -116 70 -66C76 20 34 60 0 92Z', 'night', 4)
      : stroke('M0 92V-104', 10, 'silver', { dash: [8, 5] }),
    ...(open
      ? [stroke('M0 92C-34 60 -76 20 -70 -66M0 92C34 60 76 20 70 -66', 8, 'silver', { dash: [8, 5] }).plain()]
      : []),
  );
const woman = (face: Face, pose: Pose) => person('lady', 380, { face, pose });
const parrot = (face: Face, open = false) => animal('sparrow', 120, { face, open, colour: 'lime' }).flip();

export const pictures = {
  station: placeCard('park', { ground: 0.44, colouring: 'morning' }),
  ...states({ boy1: backpack(true), boy2: backpack(false) }),
  ...states({
    girl: woman('shy', 'coverEyes'),
    womanShyer: woman('shy', 'coverMouth'),
    womanRelaxed: woman('happy', 'wave'),
  }),
  ...states({ bird: parrot('love'), birdSinging: parrot('happy', true) }),
  zipper: melt(oval(30, 30, 'gold'), rect(26, 54, 'gold', 12).at(0, -34)).pad(24, 14),
  lining: bag.tint('ice'),
  lunch: draw('🍙', 70),
  poems: draw('📕', 80),
  mirror: seeThroughGlass(52, 'purple'),
  disturb: draw('🎧', 92),
  key: draw('🔑', 90),
  clip: melt(
    fill('M-12 -44H-2L2 0L-4 44H-16Z', 'tan', 4),
    fill('M12 -44H2L-2 0L4 44H16Z', 'wood', 4),
    rect(34, 10, 'silver', 4).at(0, 6),
  ).pad(26, 4),
  ...states({
    praise: bubble('美女！你真好看！', 'left'),
    louder: bubble('戴着也好看！！', 'left'),
    muffled: bubble('唔唔唔……', 'left'),
  }),
};
