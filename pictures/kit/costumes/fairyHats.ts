/** Hats, crowns and hairdos of fairy tales and old legends, to put on with `wearing`. Coordinates have y down. */
import { edged } from '../animals/pen';
import type { Art } from '../art';
import type { Point } from '../box';
import { type Colour, darker, lighter } from '../palette';
import { ellipse, mirrored } from '../person/pen';
import { fill, stroke } from '../shapes';
import { steps } from '../steps';
import { melt } from '../together';
import { littleStar } from './blossoms';
import type { Worn } from './wearing';

/** The same drawing at several places. */
const strewn = (art: Art, ...places: readonly Point[]): Art => melt(...places.map(([x, y]) => art.at(x, -y)));

/** Things side by side along the hair above the forehead, from ear to ear. */
export const wreath = (...things: readonly Art[]): Worn => ({
  spot: 'head',
  front: melt(
    ...things.map((thing, i) => {
      const degrees = things.length > 1 ? -72 + (144 * i) / (things.length - 1) : 0;
      return thing.at(0, 37).turn(degrees).at(0, -2);
    }),
  ),
});

/** A headscarf with dots, knotted on the top. */
export const kerchief = (colour: Colour): Worn => ({
  spot: 'head',
  front: melt(
    edged(
      colour,
      fill('M-2 -42Q-20 -64 -27 -52Q-28 -42 -4 -39Z', colour, 2),
      fill('M2 -42Q18 -66 28 -56Q30 -44 4 -39Z', colour, 2),
    ),
    fill('M-39 4C-44 -30 -22 -46 0 -46C22 -46 44 -30 39 4C34 -13 20 -23 0 -23C-20 -23 -34 -13 -39 4Z', colour),
    strewn(ellipse(0, 0, 2.6, 2.6, 'white'), [-30, -16], [-19, -29], [-4, -34], [12, -32], [25, -24], [34, -10]),
    edged(colour, ellipse(0, -43, 6, 5, colour)),
  ),
});

/** A long striped nightcap, whose tip with a pompon hangs down on the right. */
export const nightcap = (colour: Colour): Worn => ({
  spot: 'head',
  front: melt(
    fill('M-36 -18C-34 -52 -2 -74 28 -64C54 -54 62 -28 58 2L48 2C48 -20 42 -32 34 -36L37 -16Z', colour),
    stroke('M-14 -54Q4 -44 8 -26M14 -65Q24 -52 24 -34M40 -57Q42 -48 38 -38M56 -30L45 -25', 5, lighter(colour, 0.45), {
      flat: true,
    }),
    stroke('M-35 -17Q0 -30 36 -17', 12, 'white'),
    edged('lilac', ellipse(53, 7, 10, 10, 'white')),
  ),
});

/** A crown of a scallop shell between pearls and small shells. */
export const shellCrown = (colour: Colour): Worn => {
  const shell = edged(
    colour,
    fill('M-5 0L-20 -17Q-20 -27 -11 -29Q0 -38 11 -29Q20 -27 20 -17L5 0Z', colour, 3),
    stroke('M0 -3V-30M-3 -4L-11 -25M3 -4L11 -25', 2, darker(colour, 0.25)),
  );
  return {
    spot: 'head',
    front: melt(
      mirrored(shell.scale(0.62).turn(42).at(25, 27)),
      shell.at(0, 33),
      mirrored(ellipse(14, -35, 4, 4, 'white'), ellipse(34, -18, 3.6, 3.6, 'white')),
    ),
  };
};

/** An open pea pod as a diadem. */
export const peaPod = (): Worn => ({
  spot: 'head',
  front: melt(
    stroke('M38 -27Q46 -36 42 -45', 4, 'leaf'),
    fill('M-42 -26Q-26 -58 2 -58Q30 -56 42 -26Q22 -36 0 -36Q-22 -36 -42 -26Z', 'leaf', 3),
    ...steps(0, 5).map((i) => {
      const angle = (i - 2) * 0.36;
      return edged(
        'lime',
        ellipse(52 * Math.sin(angle), 5 - 52 * Math.cos(angle), 8 - Math.abs(i - 2), 8 - Math.abs(i - 2), 'lime'),
      );
    }),
  ),
});

/** A furry hat with flaps over the ears. */
export const furHat = (colour: Colour, fur: Colour = 'white'): Worn => ({
  spot: 'head',
  front: melt(
    fill('M-36 -20C-38 -62 38 -62 36 -20Z', colour),
    edged(fur, mirrored(fill('M29 -22Q46 -24 45 2Q44 24 36 25Q29 22 30 2Z', fur, 4))),
    edged(fur, fill('M-40 -26Q0 -46 40 -26Q44 -14 38 -11Q0 -26 -38 -11Q-44 -14 -40 -26Z', fur, 4)),
    ellipse(0, -55, 9, 9, fur),
  ),
});

/** A hat like a cupcake with cream and a cherry. */
export const cupcakeHat = (cream: Colour, paper: Colour): Worn => ({
  spot: 'head',
  front: melt(
    edged('red', ellipse(0, -76, 8, 8, 'red')),
    edged(cream, ellipse(0, -66, 14, 9, cream)),
    edged(cream, ellipse(0, -56, 25, 11, cream)),
    edged(cream, ellipse(0, -45, 34, 12, cream)),
    ...(
      [
        [-16, -48, 'cyan'],
        [2, -55, 'yellow'],
        [18, -46, 'rose'],
        [-6, -66, 'purple'],
        [10, -64, 'lime'],
      ] as const
    ).map(([x, y, colour], i) =>
      stroke('M-2.5 0H2.5', 3, colour)
        .turn(i * 50)
        .at(x, -y),
    ),
    fill('M-33 -40Q0 -50 33 -40L28 -18Q0 -28 -28 -18Z', paper, 2),
    stroke('M-22 -41L-19 -22M-11 -44L-9.5 -25M0 -45V-26M11 -44L9.5 -25M22 -41L19 -22', 2.4, lighter(paper, 0.5)),
  ),
});

/** Two stars that bob on springs above a hairband. */
export const starBand = (colour: Colour): Worn => ({
  spot: 'head',
  front: melt(
    stroke('M-35 -18Q-26 -40 0 -40Q26 -40 35 -18', 5, darker(colour, 0.35)),
    mirrored(stroke('M17 -38Q28 -48 26 -60', 3.4, darker(colour, 0.35)), littleStar(15, colour).turn(14).at(27, 68)),
  ),
});

/** Hair in two tall loops, as weavers of old tales wear it. */
export const loops = (colour: Colour, jewel: Colour): Worn => ({
  spot: 'head',
  behind: mirrored(stroke('M6 -38C2 -78 44 -82 36 -52Q32 -40 18 -36', 11, colour)),
  front: melt(mirrored(ellipse(15, -40, 4, 4, 'gold')), ellipse(0, -43, 8, 6, 'gold'), ellipse(0, -43, 4, 4, jewel)),
});

/** The soft square cap of scholars, with two ribbons behind. `ribbons` stick out to the sides or hang down. */
export const studentCap = (colour: Colour, trim: Colour, ribbons: 'out' | 'down' = 'down'): Worn => ({
  spot: 'head',
  behind: mirrored(
    ribbons === 'out'
      ? fill('M28 -34Q48 -52 66 -42Q72 -36 66 -30Q48 -34 30 -24Z', colour, 3)
      : fill('M30 -26Q46 -20 45 8L49 30L38 28Q40 0 28 -12Z', colour, 2),
  ),
  front: melt(
    fill('M-30 -56Q0 -64 30 -56L37 -18Q0 -32 -37 -18Z', colour, 3),
    stroke('M-35 -20Q0 -34 35 -20', 6, trim, { flat: true }),
    edged(trim, fill('M-6 -38H6V-24H-6Z', lighter(trim, 0.5), 3)),
  ),
});

/** A tall crown of icicles. */
export const iceCrown = (colour: Colour): Worn => ({
  spot: 'head',
  front: melt(
    edged(
      colour,
      ...(
        [
          [-30, -22, 26],
          [-17, -33, 34],
          [0, -36, 46],
          [17, -33, 34],
          [30, -22, 26],
        ] as const
      ).map(([x, y, length]) =>
        melt(fill(`M-7 0L0 ${-length}L7 0Z`, colour, 2), fill(`M0 -2L0 ${4 - length}L5 -2Z`, 'white', 1))
          .turn(x * 0.9)
          .at(x, -y),
      ),
    ),
    stroke('M-36 -16Q0 -46 36 -16', 6, lighter(colour, 0.6)),
    stroke('M-32 -19Q0 -45 32 -19', 3, 'cyan', { dash: [0.1, 8] }),
  ),
});

/** A veil that flutters from the back of the head to the right. */
export const flutteringVeil = (colour: Colour): Worn => ({
  spot: 'head',
  behind: edged(
    colour,
    fill('M0 -38C52 -50 62 -16 76 6Q88 24 104 26Q100 42 84 44Q84 58 66 56Q58 70 44 58Q36 20 20 0Z', colour, 3),
    stroke('M34 -30C54 -14 58 18 84 43M30 -16C48 4 50 34 66 54', 2.2, darker(colour, 0.14)),
  ),
});

/** A wide crown of gold with red pompons and strings of pearls beside the face. */
export const pompomCrown = (colour: Colour, pompom: Colour): Worn => ({
  spot: 'head',
  front: melt(
    mirrored(stroke('M44 -26V22', 4.6, 'white', { dash: [0.1, 6.4] }), ellipse(44, 27, 4.5, 5.5, pompom)),
    edged(colour, fill('M-46 -28Q-44 -66 0 -70Q44 -66 46 -28Q24 -42 0 -42Q-24 -42 -46 -28Z', colour, 4)),
    ...steps(-2, 3).map((i) =>
      edged(pompom, ellipse(0, 0, 8.5, 8.5, pompom))
        .at(0, 71)
        .turn(i * 29)
        .at(0, 2),
    ),
    ...steps(-1, 2).map((i) =>
      ellipse(0, 0, 5, 5, i ? 'cyan' : pompom)
        .at(0, 53)
        .turn(i * 32),
    ),
  ),
});

/** A large crescent moon with a star, which stands on the hair above a string of drops. */
export const crescentCrown = (colour: Colour): Worn => ({
  spot: 'head',
  front: melt(
    edged(
      colour,
      fill('M12 -96C-20 -98 -34 -72 -22 -52C-12 -34 14 -34 24 -50C6 -46 -8 -56 -7 -72C-6 -84 2 -92 12 -96Z', colour, 3),
    ),
    littleStar(12, 'white').ink(darker(colour, 0.24), 1.1).at(13, 72),
    stroke('M-32 -20Q0 -46 32 -20', 4, colour),
    mirrored(stroke('M18 -31V-22', 2, colour), ellipse(18, -20, 3, 4, 'white')),
    ellipse(0, -29, 4, 5, 'white'),
  ),
});

/** Hair piled up in curls like a cloud, with long golden pins. */
export const cloudCurls = (colour: Colour, jewel: Colour): Worn => {
  const curl = (x: number, y: number, radius: number) =>
    edged(
      colour,
      ellipse(x, y, radius, radius, colour),
      stroke(
        `M${x - radius * 0.5} ${y}a${radius * 0.5} ${radius * 0.5} 0 1 1 ${radius * 0.6} ${radius * 0.5}`,
        2.2,
        lighter(colour, 0.3),
      ),
    );
  return {
    spot: 'head',
    front: melt(
      mirrored(stroke('M20 -58L58 -72', 4, 'gold'), stroke('M58 -72V-52', 2.6, 'gold'), ellipse(58, -49, 4, 6, jewel)),
      curl(0, -80, 15),
      mirrored(curl(17, -66, 15), curl(28, -46, 13)),
      curl(0, -57, 19),
      edged('gold', fill('M-14 -38Q-16 -48 -9 -48Q0 -62 9 -48Q16 -48 14 -38Q0 -44 -14 -38Z', 'gold', 2)),
      ellipse(0, -48, 4, 4.6, jewel),
    ),
  };
};
