import {
  bubble,
  type Colour,
  draw,
  type Face,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

const lady = (face: Face, options: PersonOptions = {}) =>
  person('lady', 400, { clothes: 'gown', colour: 'white', face, ...options });

const COLOURS: readonly Colour[] = ['rose', 'cyan', 'yellow', 'lime', 'purple'];
/** Blots of paint, each as `[x, y, size]`. */
const blots = (...places: readonly (readonly [number, number, number])[]) =>
  group(...places.map(([x, y, size], i) => oval(size, size * 0.86, COLOURS[i % COLOURS.length]!).at(x, y)));

/** A splash of paint: each of four colours shoots out in three jets that end in a drop. `size` is its radius. */
const splash = (size: number, turn: number) =>
  group(
    ...COLOURS.slice(0, 4).map((colour, i) =>
      melt(
        ...[0, 1, 2].flatMap((jet) => {
          const angle = ((i * 90 + jet * 30 + turn) * Math.PI) / 180;
          const reach = size * [0.8, 1, 0.7][jet]!;
          const [x, y] = [Math.cos(angle) * reach, Math.sin(angle) * reach];
          return [stroke(`M0 0L${x} ${-y}`, size * 0.2, colour), oval(size * 0.26, size * 0.26, colour).at(x, y)];
        }),
      ).ink(),
    ),
    oval(size * 0.9, size * 0.8, 'white').ink(),
    word('噗！', size * 0.36, { colour: 'purple' }),
  );

const ball = (face: Face) =>
  group(
    withFace(
      melt(
        oval(210, 210, 'purple'),
        oval(40, 40, 'cyan').at(-62, 52),
        oval(30, 30, 'yellow').at(70, -52),
        oval(26, 26, 'lime').at(-70, -50),
        rect(64, 34, 'plum', 8).at(20, 106).turn(10),
      ),
      face,
    ).ink(),
    // For the seconds.
    ...(face === 'cry' ? [] : [oval(84, 84, 'white').at(-76, 84)]),
  );

/** What the scissors leave of the fuse. */
const stub = stroke('M30 -116Q34 -132 44 -140', 9, 'tan');

export const pictures = {
  garden: placeCard('garden', { ground: 0.5 }),
  bench: group(
    rect(220, 26, 'wood', 8).at(0, 20),
    rect(220, 22, 'wood', 8).at(0, 60),
    ...[-84, 84].map((x) => rect(16, 120, 'bark', 5).at(x, 10)),
  ),
  ...states({
    girl1: lady('scared', { pose: 'coverMouth' }),
    /** Splashed all over, her dress is a painting. */
    girl2: group(
      lady('shock', { pose: 'shrug' }).ink(),
      blots([-30, -60, 44], [26, -30, 36], [10, -100, 50], [-14, -10, 26], [40, -110, 30], [-40, 90, 30], [34, 60, 22]),
    ),
    girlInHelmet: lady('puzzled', { pose: 'stand', hat: 'helmet' }),
    girlBehindShield: lady('worry', { pose: 'carry', hold: draw('🛡️', 90) }),
    girlGlad: lady('happy', { pose: 'give', hold: draw('🪞', 120) }),
  }),
  ...states({
    bomb1: group(ball('sly'), stroke('M30 -116Q40 -170 90 -160', 9, 'tan'), draw('🔥', 54).at(98, 176)),
    bomb2: group(ball('shock'), stub),
    /** What is left of its hair is tied up with a bow. */
    bombTidied: group(ball('cry'), stub, draw('🎀', 92).at(38, 138)),
  }),
  fire1: splash(150, 0),
  fire2: splash(175, 36),
  helmet: person('lady', 400, { hat: 'helmet', only: 'hat' }).centre().fit({ width: 136 }),
  /** The bomb: "I'm staying with her!" */
  clingy: bubble('我就爱黏着白裙子！', 'middle'),
  /** The bomb, whose fuse is cut: "I've only just had my hair permed!" */
  justPermed: bubble('我刚烫的头发！', 'middle'),
  scissor: draw('✂️', 120),
  shield: draw('🛡️', 110),
};
