import {
  type AnimalOptions,
  animal,
  bubble,
  draw,
  type Face,
  fill,
  group,
  melt,
  nest,
  oval,
  placeCard,
  states,
  stroke,
  sun,
  withFace,
} from '#draw';

/** A caterpillar that has just got up, still in its nightcap. */
const worm = (face: Face) =>
  melt(
    oval(40, 40, 'green').at(66, -26),
    oval(46, 46, 'lime').at(38, -16),
    oval(48, 48, 'green').at(6, -24),
    oval(50, 50, 'lime').at(-24, -20),
    withFace(oval(78, 74, 'lime'), face, { width: 58 }).at(-42, 20),
    fill('M-76 -44Q-50 -92 6 -72L-12 -42Q-44 -58 -76 -44Z', 'blue', 4),
    oval(20, 20, 'white').at(8, 72),
  );

const sparrow = (options: AnimalOptions) => animal('sparrow', 210, options);
const flying = sparrow({ pose: 'fly', face: 'happy' });
const [headX] = flying.spot('head');
/** The bird in the air, with the caterpillar on its head. */
const flight = (bird: Face, passenger: Face) =>
  group(
    worm(passenger)
      .scale(0.85)
      .at(headX + 14, flying.box.top + 26),
    sparrow({ pose: 'fly', face: bird }),
  );

export const pictures = {
  garden: placeCard(
    'garden',
    { colouring: 'morning', ground: 0.36 },
    stroke('M270 -20Q120 0 -10 -40', 28, 'wood').ink(),
  ),
  ...states({ sun: sun(120, 'yawn'), sunAwake: sun(120, 'happy') }),
  ...states({
    bird1: sparrow({ face: 'bored' }),
    birdSinging: sparrow({ face: 'happy', open: true }),
    birdWinking: sparrow({ face: 'wink' }),
    bird2: flight('happy', 'happy'),
    birdHungry: flight('yum', 'scared'),
    /** With an apple before its beak, like a carrot before a donkey. */
    birdBaited: group(
      stroke(
        `M${headX} ${-flying.box.top - 50}L${headX - 150} ${-flying.box.top - 70}V${-flying.box.top + 20}`,
        6,
        'wood',
      ).ink(),
      flight('wow', 'sly'),
      draw('🍎', 84).at(headX - 150, flying.box.top - 50),
    ),
  }),
  nest: nest(232, 77, { only: 'front' }),
  ...states({ worm: worm('yawn'), wormPuzzled: worm('puzzled') }),
  apple: draw('🍎', 150),
  leaf: melt(
    fill('M-70 50Q-84 -60 76 -66Q84 56 -70 50Z', '#5DBE4A'),
    stroke('M-84 64L46 -40M-30 20L-32 -24M-30 20L16 28M6 -8L6 -42M6 -8L42 -2', 6, 'leaf'),
  ),
  /** "Is that how the saying goes?" */
  doubt: bubble('俗话是这么说的吗？', 'middle'),
  /** "And I got up early for that?" */
  notThis: bubble('早起就为了这个？', 'left'),
  /** "I'm not going down, I'm waiting for my delivery!" */
  delivery: bubble('我不下楼，\n等外卖呢！', 'right'),
  /** "I haven't had breakfast…" */
  breakfast: bubble('我还没吃早饭', 'right'),
  /** "Giddy-up!" */
  giddyUp: bubble('追苹果，驾！', 'middle'),
};
