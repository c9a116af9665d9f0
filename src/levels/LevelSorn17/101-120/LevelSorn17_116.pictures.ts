import {
  type Art,
  animal,
  bubble,
  draw,
  type Face,
  fill,
  frame,
  group,
  oval,
  placeCard,
  rect,
  smoke,
  speedLines,
  states,
  steps,
  stroke,
  withFace,
} from '#draw';

/** An ant in a captain's cap. */
function pilot(face: Face): Art {
  const ant = animal('ant', 190, { face, pose: 'walk' }).hovering();
  const cap = group(
    fill('M-52 0Q-62 -40 0 -44Q62 -40 52 0Z', 'navy', 6),
    rect(92, 16, 'coal', 7).at(0, -4),
    oval(20, 20, 'gold').at(0, 18),
  ).ink();
  const [x, y] = ant.spot('head');
  return group(ant.ink(), cap.turn(-8).at(x - 2, y + 46));
}

/** A dandelion clock on its stem, whose white ball is `size` wide. */
const dandelion = (size: number) =>
  group(
    stroke(`M0 0Q${-size / 12} ${size / 2} 0 ${1.1 * size}`, 9, 'leaf').ink(),
    oval(size, size, 'white').fade(0.9).ink('silver', 3),
    ...steps(0, 340, 20).map((degrees) =>
      group(stroke(`M0 ${-size / 10}V${-0.42 * size}`, 3, 'silver'), oval(8, 8, 'silver').at(0, 0.42 * size))
        .plain()
        .turn(degrees),
    ),
    oval(size / 7, size / 7, 'wood').plain(),
  );

// It looks just like a parachute's pack.
const pack = group(
  stroke('M-44 -50Q-84 0 -48 56M44 -50Q84 0 48 56', 11, 'bark'),
  rect(112, 146, 'orange', 30),
  rect(112, 56, 'red', 26).at(0, 45),
  rect(70, 44, 'amber', 10).at(0, -34),
  stroke('M0 -22V-4', 10, 'white'),
);

export const pictures = {
  sky: placeCard('sky', 0.14),
  field: placeCard('meadow', 0.32),
  plane: group(smoke(90, { colour: 'grey' }).at(-80, 20), draw('✈️', 140).turn(70)),
  /** The hat, too small for the pilot, carries the whole plane. */
  planeSaved: group(
    stroke('M-70 -40L-22 60M70 -40L22 60M0 -50V50', 5, 'coal').plain(),
    draw('👒', 190).at(0, 84).ink(),
    withFace(draw('✈️', 190).turn(-45), 'happy', { width: 66 }).at(0, -84),
  ).scale(0.9),
  wind: speedLines(110, 200, { colour: 'white' }).turn(90),
  ...states({
    man1: pilot('scared').turn(24),
    pilotBaffled: pilot('cry').turn(24),
    man2: pilot('happy').standing(),
  }),
  hat: draw('👒', 130).turn(-16),
  luggage: pack.turn(10),
  /** One for each foot. */
  socks: group(
    ...[0, 1, 2, 3, 4, 5].map((i) =>
      draw('🧦', 66)
        .turn(24 * (i % 3) - 24)
        .at(62 * (i % 3) - 62, i < 3 ? 38 : -38),
    ),
  ),
  umbrella1: dandelion(100).turn(14),
  /** With the foot that holds it. */
  umbrella2: frame(
    340,
    360,
    dandelion(180).turn(16).at(-16, 73),
    stroke('M-72 168Q-28 142 -54 102L-76 106', 10, 'bark').plain(),
  ),
  /** "Only my six socks!" */
  onlySocks: bubble('包里只有我的\n六只袜子！', 'right'),
  /** "Pretty, but much too small!" */
  tooSmall: bubble('好看，\n可是太小啦！', 'right'),
  /** "Changing to the dandelion flight!" */
  changed: bubble('换乘蒲公英\n航班！', 'right'),
  /** The plane: "Wait for me!" */
  waitForMe: bubble('机长，等等我！', 'leftSide'),
};
