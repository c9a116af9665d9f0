import {
  animal,
  bubble,
  bubbles,
  burst,
  type Face,
  fill,
  foam,
  group,
  melt,
  person,
  placeCard,
  rect,
  spray,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

const COLA = '#8A4B32';

/** A bottle of cola whose belly bulges by `swell` on either side. Its label says "Do not shake". */
function cola(swell: number, face: Face) {
  const [side, belly] = [54, 54 + swell];
  const body = fill(
    `M-18 -108H18V-92Q${side} -72 ${side} -40Q${belly + swell} 40 ${side} 108Q${side} 120 40 120H-40Q-${side} 120 -${side} 108Q-${belly + swell} 40 -${side} -40Q-${side} -72 -18 -92Z`,
    '#C0794E',
  );
  return melt(
    withFace(body, face, { at: [0, 24], width: 84 }),
    rect(46, 22, 'green', 6).at(0, 116),
    rect(2 * belly - swell, 70, 'lemon', 4).at(0, -62),
    word('可乐', 32).at(0, -48),
    word('请勿摇晃', 22, { colour: 'crimson' }).at(0, -81),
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
  ...states({ coke1: cola(0, 'smug'), colaDizzy: cola(0, 'dizzy'), coke2: cola(30, 'strain') }),
  ...states({ bomb1: burst(260, { colour: 'tan' }), bomb2: burst(340, { colour: 'tan' }) }),
  /** The leg that kicks, from the hip at its upper left to the shoe. */
  leg: group(
    stroke('M0 0L52 66L112 104', 40, 'navy').ink(),
    fill('M104 122L128 84Q144 62 162 70Q176 82 160 106L132 142Q116 146 104 122Z', 'red', 4).ink(),
  ),
  ...states({ kicker: kicker('sly'), kickerPuzzled: kicker('puzzled'), kickerCheering: kicker('happy') }),
  /** "Not even a bubble?" */
  flat: bubble('连个泡都不冒？', 'left'),
  /** "Just watch my foot!" */
  boast: bubble('就看我这只脚了！', 'left'),
  fountain: group(
    spray(250, 260, COLA).at(0, 340),
    fill('M-16 0Q-20 -300 -70 -470H70Q20 -300 16 0Z', COLA).ink(),
    foam(150).at(0, 10),
    foam(250).at(0, 490),
    bubbles(110).at(70, 150),
  ),
  ...states({
    duck: animal('duck', 100, { pose: 'sit', face: 'bored' }),
    duckRiding: animal('duck', 100, { pose: 'fly', face: 'happy', open: true }),
  }),
};
