import {
  animal,
  basket,
  bubble,
  burst,
  cloud,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rain,
  rect,
  spray,
  states,
  stroke,
  sweat,
  umbrella,
  withFace,
} from '#draw';

const lady = (options: PersonOptions) => person('lady', 370, options).flip();
const cat = (options: PersonOptions) => person('cat', 290, options).flip();
const stormCloud = (width: number, face: Face) => withFace(cloud(width, 'roadDeep'), face, { width: width * 0.4 });

/** Her umbrella, rolled up, with its point down. */
const rolledUp = group(
  stroke('M0 -62V-88Q0 -104 14 -104T28 -92', 8, 'bark').ink(),
  melt(
    stroke('M0 60V92', 6, 'bark'),
    fill('M-15 -62H15Q22 10 4 76H-4Q-22 10 -15 -62Z', 'purple'),
    fill('M3 -62H15Q22 10 4 76Q14 0 3 -62Z', 'white'),
  ).ink(),
  rect(36, 11, 'white', 5).at(0, 14).ink(),
).withSpots({ grip: [0, 78] });

export const pictures = {
  village: placeCard('village', { colouring: 'evening' }),
  ...states({ cloud: stormCloud(150, 'angry'), cloudFurious: stormCloud(150, 'strain') }),
  /** The stars of the two clouds that bump into each other. */
  light: burst(96),
  ...states({
    girl: lady({ pose: 'sideWalk', face: 'whistle', hold: rolledUp.turn(20) }),
    girlSheltering: group(
      umbrella(350, 370, { colour: 'purple' }).pin('grip', [76, -14]),
      person('lady', 370, { pose: 'give', face: 'happy', reach: { right: [66, -6] } }),
    ),
  }),
  ...states({
    theif: cat({ pose: 'sneak', face: 'yum' }),
    catInnocent: cat({ face: 'whistle', reach: { right: [72, -38] } }),
    catThankful: cat({ face: 'love', reach: { right: [72, -38] }, holdLeft: draw('🧶', 76) }),
    catSoaked: group(
      cat({ pose: 'bow', face: 'shy' }),
      sweat(26).at(-92, 70),
      sweat(30).at(92, 40),
      sweat(22).at(78, 110),
    ),
  }),
  /** A fishing rod with its line. */
  rod: group(
    stroke('M64 183L-59 -179', 9, 'wood').ink(),
    oval(20, 20, 'red').at(-59, 179).ink(),
    stroke('M-59 -179V78', 3, 'ink').plain(),
    stroke('M-59 78V98A9 9 0 0 1 -77 98V90', 5, 'silver').ink(),
  ),
  /** The rod in the grass, with its line in a tangle. */
  rodDropped: group(
    stroke('M-70 2C-110 40 -60 44 -74 14S-20 30 -44 4', 3, 'ink').plain(),
    stroke('M112 8L-108 -6', 9, 'wood').ink(),
    oval(20, 20, 'red').at(-108, 6).ink(),
  ),
  /** Her shopping basket, with a fish that looks out of it. */
  ...states({
    fish: basket(110, { content: animal('fish', 92).turn(90).at(0, 34) }),
    fishOnGuard: basket(110, { content: animal('fish', 104, { face: 'angry' }).turn(90).at(0, 56) }),
  }),
  downpour: rain(490, 700),
  drizzle: spray(110, 110),
  /** "I'm only fishing!" */
  fishing: bubble('我……我在钓鱼！', 'right'),
  /** "My line is long enough!" */
  longLine: bubble('我的线可长了！', 'right'),
  yarn: draw('🧶', 84),
  /** "Thanks, now my line is even longer!" */
  moreLine: bubble('谢谢，鱼线\n又长了一截！', 'right'),
  /** "A cat? What cat?" */
  whatCat: bubble('猫？哪来的猫？', 'left'),
  /** "Come in out of the rain!" */
  invitation: bubble('快进来躲雨！', 'left'),
};
