import {
  type Art,
  type Colour,
  card,
  darker,
  draw,
  fill,
  group,
  lighter,
  oval,
  person,
  place,
  rect,
  states,
  stroke,
  word,
} from '#draw';

/** A soft pillow with drawn-out corners. */
function pillow(width: number, height: number, colour: Colour): Art {
  const [x, y] = [width / 2, height / 2];
  const dot = oval(13, 13, lighter(colour, 0.6));
  const outline = `M${-x} ${-y}Q0 ${-y - 12} ${x} ${-y}Q${x + 7} 0 ${x} ${y}Q0 ${y + 12} ${-x} ${y}Q${-x - 7} 0 ${-x} ${-y}Z`;
  return group(fill(outline, colour, 10), ...[-1, 0, 1].map((at) => dot.at(at * width * 0.3, at ? 8 : -8))).ink();
}

/** The pale brown of the pads on the bear's paw. */
const padColour = '#E3BC97';
/** The paw that sticks out of the heap. */
const paw = group(
  oval(42, 46, 'wood'),
  oval(22, 18, padColour).at(0, -8),
  ...[-12, 0, 12].map((x) => oval(9, 10, padColour).at(x, 10)),
);

/** The heap of pillows with the bear in it. While it sleeps, only its ears and a paw can be seen. */
const heap = (face: 'sleep' | 'happy', height: number, ...more: readonly Art[]) =>
  group(
    person('bear', 290, { only: 'head', face }).centre().at(0, height),
    ...more,
    pillow(94, 52, 'cyan').turn(6).at(-42, 10),
    pillow(94, 52, 'pink').turn(-4).at(42, 12),
    pillow(148, 54, 'lime').at(0, -40),
    paw.ink().at(60, -46),
  );

/** A pan on its strings, and what its load is said to weigh. */
const pan = (weight: string) =>
  group(
    ...[-88, 88].map((x) => stroke(`M0 -170L${x} 128`, 5, 'bark').plain()),
    group(fill('M-98 0Q-80 44 0 44Q80 44 98 0Z', 'amber', 4), oval(196, 30, darker('amber', 0.25)))
      .ink()
      .at(0, -130),
    ...[-40, 40].map((x) => stroke(`M${x} 168V190`, 5, 'bark').plain()),
    rect(150, 64, 'white', 14).ink().at(0, -220),
    word(weight, 40, { weight: 1 }).at(0, -220),
  );

/** The girl in her pan. */
const { girl, girlCheering } = states({
  girl: person('girl', 216, { pose: 'sit' }),
  girlCheering: person('girl', 216, { pose: 'cheer', face: 'happy' }),
});
/** The heap while the bear sleeps, and when it looks out. */
const { pillows, pillowsBearAwake } = states({
  pillows: heap('sleep', 50, pillow(108, 54, 'lemon').turn(-5).at(-4, 60), draw('💤', 44).at(74, 128)),
  pillowsBearAwake: heap('happy', 96, pillow(108, 54, 'lemon').turn(-16).at(-12, 168)),
});

export const pictures = {
  /** The stand of the balance, without beam and pans. */
  balance: group(
    rect(24, 520, 'amber', 8).at(0, 20),
    rect(64, 22, 'gold', 8).at(0, -190),
    fill('M-90 34Q-84 -14 0 -18Q84 -14 90 34Z', 'amber', 8).at(0, -234),
  ),
  girl,
  pillows,
  room: card(place('room', 510, 680, 0.17)),
  beam: group(
    fill('M-150 10Q-80 -14 0 -16Q80 -14 150 10Q80 8 0 16Q-80 8 -150 10Z', 'amber', 8),
    ...[-144, 144].map((x) => oval(26, 26, 'gold').at(x, -8)),
    oval(46, 46, 'gold'),
    oval(20, 20, 'red'),
  ),
  girlPan: pan('30公斤'),
  pillowPan: pan('5公斤'),
  girlCheering,
  pillowsBearAwake,
};
