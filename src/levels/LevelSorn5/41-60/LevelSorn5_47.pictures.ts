import {
  type Art,
  animal,
  bubble,
  type Colour,
  darker,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  placeCard,
  rect,
  rod,
  states,
  stroke,
  window,
  word,
} from '#draw';

const giraffe = (face: Face) => animal('giraffe', 600, { face }).centre();

/** A cover for the giraffe's trunk. */
const overTrunk = (colour: Colour, ...trim: readonly Art[]) =>
  melt(fill('M-84 40Q-80 -40 -20 -52L118 -50Q154 -40 154 0V92Q32 116 -84 92Z', colour, 8), ...trim);
const seams = (colour: Colour) =>
  [-30, 22, 74, 122].map((x) => stroke(`M${x} -44Q${x + 8} 20 ${x} 96`, 5, darker(colour, 0.25)));

/** One striped leg warmer. */
const warmer = (width: number, height: number) =>
  melt(
    rect(width, height, 'purple', 12),
    ...[-0.22, 0.22].map((y) => rect(width, height * 0.2, 'yellow').at(0, y * height)),
  );
/** One snow boot with a fur edge, its toe to the left. */
const boot = (width: number) =>
  melt(
    fill(`M${-width * 0.4} -34H${width * 0.42}V34H${-width * 0.66}Q${-width * 0.7} 4 ${-width * 0.4} 0Z`, 'teal', 6),
    rect(width * 0.98, 20, 'white', 10).at(0, 34),
    rect(width * 1.12, 9, 'night', 3).at(-width * 0.1, -36),
  );

export const pictures = {
  hall: placeCard(
    'room',
    { colouring: 'blue' },
    window(150, 150, group(rect(150, 150, 'dusk'), ...snowflakes())).at(-150, 250),
    ...[300, 168].map((y) => rod(250).at(120, y)),
  ),
  ...states({
    girl: giraffe('smile'),
    girlCold: giraffe('freeze'),
    girlWarm: giraffe('happy'),
  }),
  /** The thin blanket that the giraffe wears at first. */
  towel: overTrunk('sea', ...[20, 62].map((y) => stroke(`M-80 ${y - 20}Q30 ${y} 150 ${y - 20}`, 8, 'white'))),
  dress: overTrunk(
    'red',
    ...seams('red'),
    rect(242, 20, 'white', 10).at(35, -92),
    rect(24, 130, 'white', 10).turn(4).at(-76, -26),
    ...[24, -18, -60].map((y) => oval(16, 16, 'gold').at(-50, y)),
  ),
  hat: melt(
    fill('M-62 30Q-66 -54 0 -56Q66 -54 62 30Z', 'orange', 4),
    ...[-34, 0, 34].map((x) => stroke(`M${x} 20Q${x * 0.9} -20 ${x * 0.4} -46`, 6, 'amber')),
    rect(142, 32, 'white', 14).at(0, -32),
    oval(46, 46, 'white').at(0, 66),
  ),
  stockings1: group(warmer(66, 104).ink().turn(-7).at(-38, 0), warmer(66, 104).ink().turn(9).at(38, -4)),
  stockings2: group(warmer(84, 86).ink().at(-55, 0), warmer(90, 86).ink().at(55, 0)),
  shoes1: group(boot(66).ink().at(-36, 6), boot(66).ink().at(44, -6)),
  shoes2: group(boot(80).ink().at(-55, 0), boot(84).ink().at(55, 0)),
  /** The scarf that the word turns into, wound all the way up the neck. */
  scarf: group(
    melt(
      rect(36, 118, 'lime', 6).at(0, -60),
      ...[-40, -82].map((y) => rect(36, 16, 'green').at(0, y)),
      ...[-12, 0, 12].map((x) => stroke(`M${x} 116V136`, 6, 'green')),
    )
      .ink()
      .turn(-8)
      .at(34, -66),
    ...[3, 2, 1].map((i) =>
      stroke(`M${-46 - i * 3} -8Q0 ${18 + i * 2} ${46 + i * 3} -8`, 32, i % 2 ? 'lime' : 'green')
        .ink()
        .at(0, 16 - i * 27),
    ),
  ),
  /** With an ice cream for each of them. */
  friend: group(...[-102, 102].map((x) => draw('🍦', 84).at(x, 92)), animal('penguin', 180, { pose: 'fly' })),
  /** "Two metres of neck, and all of it in the draught!" */
  draught: bubble('两米长的脖子，\n全在漏风！', 'left'),
  /** "Let's go and eat ice cream!" */
  iceCream: bubble('走，吃冰淇淋！', 'middle'),
  title1: word('出门要穿暖，记得戴', 44),
  title2: word('围巾', 44),
};

function snowflakes(): Art[] {
  return [
    [-50, 40],
    [10, 52],
    [52, 12],
    [-20, 0],
    [-56, -40],
    [24, -42],
  ].map(([x = 0, y = 0]) => oval(13, 13, 'white').plain().at(x, y));
}
