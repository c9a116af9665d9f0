import {
  type AnimalOptions,
  type Art,
  animal,
  bubble,
  bucket,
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
  smoke,
  states,
  steps,
  stroke,
  watermelon,
  withFace,
} from '#draw';

/** The elephant, who looks to the left. Its bucket of water stands before it. */
const elephant = (options: AnimalOptions) =>
  group(animal('elephant', 250, options).ink(), bucket(118, { level: 1, liquid: 'cyan' }).ink().at(34, -104));
const man = (options: PersonOptions, ...more: Art[]) => group(person('man', 350, options), ...more);

/** Tall grass, wide enough to hide what stands behind it. */
const blades = steps(-82, 82, 14).map((x, i) => {
  const height = 150 + (i % 3) * 18;
  const root = [0, 14, 5, 18][i % 4]!;
  return fill(
    `M${x - 13} ${root - 8}Q${x - 6} ${-height / 2} ${x + x / 8} ${-height}Q${x + 12} ${-height / 2} ${x + 13} ${root - 8}Q${x} ${root + 4} ${x - 13} ${root - 8}Z`,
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
  /** A gust of wind. */
  lightning: group(
    stroke('M100 40H-40Q-90 40 -86 12T-50 -4M100 10H0M110 -20H-30Q-70 -22 -66 -48T-34 -58', 9, 'white').plain(),
  ),
  ...states({
    man1: man({ face: 'chew', hold: '🍉' }),
    man2: man({ face: 'shock', pose: 'coverMouth' }, draw('🍉', 80).turn(160).at(0, 165)),
    manRobbed: man({ face: 'shock', pose: 'cheeks' }).at(20, 0),
    man3: man({ face: 'strain', pose: 'coverEars', hair: 'tuft' }, draw('🍉', 60).at(70, -130)).at(6, 0),
  }),
  ...states({
    savage_stand: elephant({ face: 'yum' }),
    savage_shoot1: elephant({ face: 'chew' }),
    savage_shoot2: elephant({ face: 'kiss' }),
    savage_pee: elephant({ face: 'happy' }),
  }),
  /** Melon pips. */
  arrow: group(
    oval(26, 16, 'coal').at(-30, 8),
    oval(26, 16, 'coal').turn(20).at(2, -12),
    oval(26, 16, 'coal').at(34, 6),
  ),
  ...states({
    fire: flame(190, { wild: true }),
    /** Smoke over what is left of the wood. */
    fireOut: group(smoke(200).at(0, 30), ...[-24, 24].map((angle) => rect(150, 24, 'bark', 10).turn(angle).at(0, -72))),
  }),
  /** The jet from the elephant's trunk. */
  pee: group(
    stroke('M0 -52Q-26 -76 -28 -30Q-22 60 44 150', 18, 'cyan'),
    stroke('M-4 -50Q-22 -66 -24 -30Q-17 58 41 142', 5, 'white'),
  ).plain(),
  melon: draw('🍉', 110).turn(-20),
  /** "My wage!" */
  wage: bubble('这是工钱！', 'middle'),
  grass: group(...blades),
  /** Trodden down, so that the bucket shows. */
  grassFlat: group(
    ...steps(-82, 82, 11).map((x, i) => {
      const tip = x + (i % 2 ? 34 : -30);
      return fill(
        `M${x - 12} 0Q${x - 8} -26 ${tip} ${-30 - (i % 3) * 5}Q${x + 10} -18 ${x + 12} 0Z`,
        i % 2 ? 'green' : 'leaf',
      );
    }),
  ),
};
