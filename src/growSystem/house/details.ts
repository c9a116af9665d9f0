/** The jokes and living details of the hero's houses. */
import {
  type Art,
  animal,
  bucket,
  type Colour,
  fill,
  frame,
  group,
  line,
  melt,
  oval,
  person,
  rect,
  strawRoof,
  stroke,
  type Who,
} from '#draw';

/** A drawing and its mirror image, at both sides of a house. */
export const pairAt = (x: number, y: number, art: Art): Art => group(art.ink().flip().at(-x, y), art.ink().at(x, y));

/** An animal that stands on the origin. */
export function standing(...[kind, height, options]: Parameters<typeof animal>): Art {
  return animal(kind, height, options).pin('feet');
}

/** A figure that looks out of a dark window, whose middle is the origin. */
export const lookingOut = (who: Who, size: number, joinery: Colour = 'bark'): Art =>
  group(
    rect(size + 9, size + 9, joinery, 4).ink(),
    frame(
      size,
      size,
      rect(size, size, '#5B3A45').plain(),
      person(who, 100, { only: 'head', face: 'happy' })
        .centre()
        .fit({ width: size * 1.02 })
        .at(0, -size * 0.12),
    ),
  );

/** A crooked straw hut, 170 wide. Its roof leaks, and a bucket catches the drops. */
export function leakyHut(): Art {
  const drop = fill('M0 -10Q9 2 5 7Q0 11 -5 7Q-9 2 0 -10Z', 'cyan');
  const walls = melt(
    fill('M-58 0H56L46 -72L-68 -66Z', '#C9A77B'),
    stroke('M-44 -3L-51 -60M43 -3L35 -60', 3, '#A17E58'),
    fill('M-31 0H29L22 -64L-38 -60Z', '#5B3A45'),
  );
  const hole = 'M-24 -20L-32 -32L-18 -38L-12 -56L6 -47L22 -54L22 -38L36 -28L14 -22L4 -12L-8 -22Z';
  const roof = melt(
    strawRoof(158, 78, { straw: '#D9BC74' }),
    fill(hole, '#9C7A45', 8),
    fill(hole, '#BFE9FB'),
    stroke('M-24 -32L26 -40', 6, 'bark'),
    rect(26, 22, '#E0705F', 3).turn(-8).at(-52, 24),
    stroke('M-61 -32L-58 -25M-47 -33L-44 -26', 3, 'white'),
  );
  return group(
    stroke('M72 -4L52 -66', 8, 'bark').ink(),
    walls.ink(),
    drop.at(-4, 50).ink('ink', 2.5),
    drop.at(4, 34).ink('ink', 2.5),
    bucket(36, { level: 0.9, colour: 'blue' }).at(-3, 22),
    roof.turn(-6).at(-6, 64).ink(),
  );
}

/** A small dragon that stands on the origin, looking to the left. */
export function littleDragon(height: number): Art {
  const body = standing('dinosaur', height, { colour: '#4CC3A5', second: 'red' });
  const [x, y] = body.spot('head');
  const antler = stroke('M0 0L6 -16M3 -9L13 -13', 4.5, 'gold')
    .scale(height / 80)
    .ink();
  return group(
    antler.flip().at(x - height * 0.1, y + height * 0.18),
    antler.at(x + height * 0.1, y + height * 0.18),
    body,
  );
}

/** A washing line from one point to another with things pegged to it. */
export function washing(from: readonly [number, number], to: readonly [number, number], things: readonly Art[]): Art {
  const sag = 12;
  const at = (share: number) =>
    [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share - sag * 4 * share * (1 - share)] as const;
  const middle = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2 - 2 * sag] as const;
  return group(
    line([from, middle, to], 3, 'ink', { curve: true }).plain(),
    ...things.map((thing, i) => thing.ink().at(...at((i + 0.5) / things.length))),
  );
}

/** A shirt that hangs from the origin. */
export const shirt = (height: number, colour: Colour): Art =>
  fill('M-22 0H-10Q0 10 10 0H22L42 22L28 34L22 28V72H-22V28L-28 34L-42 22Z', colour, 3).scale(height / 72);

/** An imperial robe with wide sleeves that hangs from the origin. */
export const robe = (height: number): Art =>
  melt(
    fill('M-16 0H16L60 4L64 40L28 30L38 84H-38L-28 30L-64 40L-60 4Z', 'yellow', 3),
    fill('M35 67L38 84H-38L-35 67Q-22 57 -12 67Q0 57 12 67Q22 57 35 67Z', 'blue', 2),
    stroke('M-12 0L0 16L12 0', 6, 'red'),
    oval(24, 24, 'red').at(0, -38),
    oval(10, 10, 'gold').at(0, -38),
  ).scale(height / 84);

export const trousers = (height: number, colour: Colour): Art =>
  fill('M-20 0H20L26 60H6L0 24L-6 60H-26Z', colour, 3).scale(height / 60);

/** A string of chillies, which hangs from the origin to dry. */
export const chillies = (): Art =>
  melt(
    stroke('M0 0V34', 3, 'bark'),
    ...[0, 1, 2].flatMap((i) => {
      const pod = fill('M0 0Q14 6 12 22Q2 16 0 0Z', i % 2 ? 'orange' : 'red', 2).at(0, -6 - i * 11);
      return [pod, pod.flip()];
    }),
  );

export const pumpkin = (width: number): Art =>
  melt(rect(10, 16, 'leaf', 3).at(0, 66), oval(100, 64, 'orange').at(0, 32), oval(46, 66, '#FFA04A').at(0, 32)).scale(
    width / 100,
  );

/** What a pupil has painted on a clean white wall. */
export const scribble = (): Art =>
  group(
    stroke('M-24 0a24 22 0 1 0 48 0a24 22 0 1 0 -48 0M-22 -12L-26 -34L-8 -22M22 -12L26 -34L8 -22', 4, 'blue').plain(),
    stroke('M-9 -4V0M9 -4V0M-7 8Q0 14 7 8M-34 2H-44M34 2H44M-34 10L-43 14M34 10L43 14', 4, 'blue').plain(),
  );

/** A brush full of blue ink, to be held at the origin. */
export const inkBrush = (): Art => melt(rect(5, 40, 'wood', 2).at(0, 12), fill('M-5 -30H5L0 -50Z', 'blue', 3)).turn(20);

/** A paper plane that flies to the right, with its trail. */
export const paperPlane = (): Art =>
  group(
    stroke('M-70 34Q-30 40 -34 16Q-40 2 -50 14Q-54 34 -14 8', 4, '#9DB4D6', { dash: [7, 8] }).plain(),
    melt(fill('M-18 6L30 -14L2 16L-2 6Z', 'white', 2), fill('M-2 6L30 -14L2 16Z', 'lilac')).ink(),
  );

/** The mast and ribbed sail of a boat. */
export const sail = (height: number): Art =>
  group(
    rect(8, 156, 'bark', 2).at(0, 78).ink(),
    melt(
      fill('M-44 -6L-52 -92L-30 -132L34 -146Q48 -128 44 -112Q60 -96 54 -76Q68 -60 60 -40Q70 -22 58 -6Z', '#FF9A3C'),
      stroke('M-48 -40L60 -40M-50 -76L54 -76M-44 -106L44 -112', 5, '#C9622A'),
    ).ink(),
    fill('M2 -158L34 -166L2 -178Z', 'red', 2).ink(),
  ).scale(height / 178);

/** A pile of presents that nobody has put away yet. */
export function deliveries(): Art {
  const parcel = (width: number, height: number, paper: Colour, ribbon: Colour) =>
    melt(rect(width, height, paper, 3), rect(9, height, ribbon), rect(width, 7, ribbon))
      .at(0, height / 2)
      .ink();
  return group(
    parcel(64, 42, 'cyan', 'white'),
    parcel(50, 34, 'pink', 'yellow').turn(-3).at(-5, 46),
    parcel(42, 32, 'lime', 'red').turn(5).at(5, 82),
    parcel(30, 26, 'amber', 'purple').turn(-8).at(-2, 117),
  );
}
