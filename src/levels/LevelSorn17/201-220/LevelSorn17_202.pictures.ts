import {
  animal,
  bubble,
  burst,
  type Face,
  fill,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  steps,
  stroke,
  word,
} from '#draw';

/** A popped grain of maize. */
const popcorn = (size: number) =>
  melt(
    oval(0.6 * size, 0.56 * size, 'paper').at(-0.2 * size, 0.1 * size),
    oval(0.62 * size, 0.6 * size, 'paper').at(0.18 * size, 0.16 * size),
    oval(0.6 * size, 0.54 * size, 'paper').at(0, -0.18 * size),
    oval(0.22 * size, 0.18 * size, 'amber'),
  );

/** A paper bag of maize whose belly bulges by `swell` on either side. Its maize is of the "Lie-in" brand. */
function bag(swell: number) {
  const side = 58 + 2 * swell;
  return melt(
    fill(
      `M-58 -112L-44 -96L-29 -112L-14 -96L0 -112L14 -96L29 -112L44 -96L58 -112Q${side} 0 54 120H-54Q${-side} 0 -58 -112Z`,
      'white',
      3,
    ),
    ...[-32, 0, 32].map((x) => stroke(`M${0.9 * x} -92Q${x * (1 + swell / 40)} 0 ${0.9 * x} 118`, 13, 'red')),
    rect(104, 72, 'lemon', 8).at(0, -14),
    word('玉米粒', 30).at(0, 2),
    word('懒觉牌', 25, { colour: 'crimson' }).at(0, -32),
  );
}

/** The man stands on one leg; the other is a picture of its own. */
const kicker = (face: Face) =>
  group(
    stroke('M0 100V226', 44, 'navy').ink(),
    fill('M-24 222H20Q52 226 52 250H-24Z', 'red', 4).ink(),
    person('neighbour', 500, { pose: 'side', face, second: 'navy', hair: 'tuft' }).ink().crop(220, 430, 0, 95),
  );

export const pictures = {
  beach: placeCard('beach', { ground: 0.36 }),
  ...states({ coke1: bag(0), bagCrumpled: bag(-12).turn(9), coke2: bag(26) }),
  ...states({ bomb1: burst(260, { colour: 'amber' }), bomb2: burst(340, { colour: 'amber' }) }),
  /** The leg that kicks, from the hip at its upper left to the shoe. */
  leg: group(
    stroke('M0 0L52 66L112 104', 40, 'navy').ink(),
    fill('M104 122L128 84Q144 62 162 70Q176 82 160 106L132 142Q116 146 104 122Z', 'red', 4).ink(),
  ),
  ...states({ kicker: kicker('sly'), kickerPuzzled: kicker('puzzled'), kickerCheering: kicker('happy') }),
  /** "All still asleep?" */
  asleep: bubble('全都没睡醒？', 'left'),
  /** "A finger is too weak to wake them!" */
  tooWeak: bubble('手指太轻，晃不醒！', 'left'),
  /** "Just watch my foot!" */
  boast: bubble('就看我这只脚了！', 'left'),
  /** Popcorn that shoots out of the bag and spreads. */
  fountain: group(
    melt(
      // Closes the gaps between the pieces.
      fill('M0 -240L25 -370L45 -440L60 -500H-60L-45 -440L-25 -370Z', 'paper'),
      ...steps(0, 40).map((i) => popcorn(58).at((16 + (i * i) / 16) * Math.sin(2.4 * i), 230 + 7 * i)),
      ...steps(0, 16).map((i) =>
        popcorn(66).at(30 * Math.sqrt(i) * Math.cos(2.4 * i), 515 + 12 * Math.sqrt(i) * Math.sin(2.4 * i)),
      ),
    ),
    ...(
      [
        [-128, 400],
        [122, 380],
        [-104, 290],
        [98, 262],
      ] as const
    ).map(([x, y], i) =>
      popcorn(40)
        .turn(50 * i)
        .ink()
        .at(x, y),
    ),
    bag(0).ink().at(0, 118),
  ),
  /** "Burp! Thanks for the treat!" */
  burp: bubble('嗝！谢谢款待', 'right'),
  ...states({
    duck: animal('duck', 100, { pose: 'sit', face: 'bored' }),
    duckStuffed: animal('duck', 210, { pose: 'sit', face: 'yum' }).scale(1.4, 1),
    duckRiding: animal('duck', 100, { pose: 'fly', face: 'happy', open: true }),
  }),
};
