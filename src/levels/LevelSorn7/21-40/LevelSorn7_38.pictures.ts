import {
  type Art,
  bottle,
  bubble,
  card,
  dirt,
  fill,
  frame,
  group,
  type PersonOptions,
  person,
  rect,
  ring,
  shade,
  states,
  steps,
  stroke,
  withFace,
} from '#draw';

const woman = (options: PersonOptions) =>
  person('lady', 385, { clothes: 'jumper', colour: 'cyan', second: 'navy', ...options });
const rainwear = { clothes: 'coat', colour: 'yellow', second: 'amber' } as const;
const coat = person('lady', 460, { ...rainwear, pose: 'stand', only: 'top' }).centre();
const trousers = person('lady', 460, { second: 'yellow', clothes: 'shirt', pose: 'stand', only: 'bottom' }).centre();
const oil = (size: number) =>
  fill(
    'M-150 0C-160 -40 -90 -34 -70 -48C-30 -64 20 -40 60 -52C130 -60 170 -20 140 6C160 40 80 46 40 40C0 62 -50 40 -80 44C-140 46 -160 24 -150 0Z',
    'amber',
  ).scale(size);
/** What has wiped the floor. */
const wiped = (garment: Art) => group(garment.ink(), dirt(90, 40)).turn(78);

export const pictures = {
  /** A carriage of the underground. */
  metro: card(
    frame(
      510,
      820,
      shade(510, 820, 'wall', 'paper').plain(),
      ...steps(-1, 2).map((i) =>
        rect(150, 190, 'navy', 24)
          .ink()
          .at(i * 166, 175),
      ),
      ...steps(-1, 2).map((i) =>
        rect(26, 190, 'silver')
          .plain()
          .fade(0.25)
          .turn(12)
          .at(i * 166 - 30, 175),
      ),
      rect(490, 84, 'sea', 22).at(0, 6).ink(),
      rect(490, 60, 'blue', 18).at(0, -58).ink(),
      rect(510, 330, 'silver').at(0, -250).plain(),
      rect(510, 8, 'stone').at(0, -86).plain(),
      rect(12, 560, 'yellow', 6).ink().at(226, 130),
    ),
  ),
  straps: frame(
    436,
    110,
    ...steps(-2, 3).flatMap((i) => [rect(8, 60, 'stone').at(i * 95, 25), ring(44, 44, 9, 'amber').at(i * 95, -25)]),
  ),
  ...states({
    girl: woman({ face: 'shock', pose: 'cheeks', look: 'down' }),
    womanHappy: woman({ face: 'happy' }),
  }),
  /** A raincoat, which dries on a hanger. */
  clothes: group(stroke('M0 -78V-106Q0 -124 16 -124T30 -108', 7, 'stone').ink(), coat.ink()),
  // The trousers hang from the same strap, on a cord that the coat hides. They are glad if the coat alone gets dirty.
  ...states({
    pants: group(stroke('M0 -60V-210', 6, 'stone').ink(), trousers.ink()),
    pantsSpared: group(
      stroke('M0 -60V-214Q0 -230 14 -230T26 -214', 6, 'stone').ink(),
      withFace(trousers.ink(), 'happy', { width: 62, at: [0, 40] }),
    ),
  }),
  oil1: group(oil(0.9), bottle(110, { level: 0.2, liquid: 'amber', open: true }).turn(80).at(95, 40)),
  oil2: group(oil(1.1), bottle(110, { level: 0.2, liquid: 'amber', open: true }).turn(200).at(95, 40)),
  duster1: wiped(coat),
  duster2: group(wiped(trousers).at(70, -26), wiped(coat)),
  ...states({
    passenger: person('neighbour', 350, { pose: 'seated', face: 'worry' }),
    passengerHappy: person('neighbour', 350, { pose: 'seated', face: 'happy' }),
  }),
  noCloth: bubble('没带抹布呀！', 'left'),
  onlyCovered: bubble('光盖住，\n擦不干净呀！', 'left'),
};
