import {
  type Art,
  cloud,
  draw,
  fill,
  flame,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  steps,
  stroke,
  toyArrow,
  toyBow,
  wateringCan,
  watermelon,
  withFace,
} from '#draw';

/** The hunter, who looks to the left, with his tools in front of him. */
const hunter = (options: PersonOptions, ...tools: Art[]) =>
  group(
    person('uncle', 330, {
      hair: 'curly',
      hairColour: 'hair',
      clothes: 'robe',
      colour: 'amber',
      second: 'bark',
      ...options,
    }).flip(),
    ...tools,
  );
const can = wateringCan(110, 'blue').flip();
/** Its spout peeps out of the grass. */
const canOnGround = can.at(-96, -128);
const man = (options: PersonOptions, ...more: Art[]) => group(person('man', 350, options), ...more);

/** Tall grass, wide enough to hide what stands behind it. */
const blades = steps(-82, 82, 14).map((x, i) => {
  const height = 150 + (i % 3) * 18;
  return fill(
    `M${x - 13} 0Q${x - 6} ${-height / 2} ${x + x / 8} ${-height}Q${x + 12} ${-height / 2} ${x + 13} 0Z`,
    i % 2 ? 'green' : 'leaf',
  );
});

export const pictures = {
  savannah: placeCard('savannah'),
  /** The melon stall behind the fire. */
  shelf: group(
    ...[-78, 78].map((x) => rect(14, 130, 'wood').at(x, -30)),
    rect(200, 16, 'tan', 6).at(0, 30),
    ...[-55, 5, 62].map((x) => watermelon(62, 50).at(x, 62)),
  ),
  cloud: withFace(cloud(270, 'stone'), 'sly'),
  lightning: fill('M10 -70L-34 8H-6L-20 70L34 -16H4L26 -70Z', 'yellow', 4),
  ...states({
    man1: man({ face: 'chew', hold: '🍉' }),
    man2: man({ face: 'shock', pose: 'coverMouth' }, draw('🍉', 80).turn(160).at(0, 165)),
    man3: man({ face: 'dizzy', pose: 'shrug', hair: 'curly' }, draw('🍉', 60).at(70, -130)),
  }),
  ...states({
    savage_stand: hunter({ face: 'whistle' }, toyBow(140).at(45, -5), canOnGround),
    savage_shoot1: hunter(
      { face: 'strain', pose: 'point' },
      toyBow(150, { drawn: true }).flip().at(-80, 10),
      canOnGround,
    ),
    savage_shoot2: hunter({ face: 'smug', pose: 'point' }, toyBow(150).flip().at(-80, 10), canOnGround),
    savage_pee: hunter({ face: 'happy', pose: 'carry' }, can.turn(-25).at(-62, -10)),
  }),
  arrow: toyArrow(90).flip(),
  fire: flame(190, { wild: true }),
  /** The jet from the watering can. */
  pee: group(stroke('M45 -60Q-20 -70 -45 65', 16, 'cyan'), stroke('M42 -57Q-18 -64 -41 58', 5, 'white')).plain(),
  grass: group(...blades, oval(180, 24, 'leaf').at(0, 2)),
};
