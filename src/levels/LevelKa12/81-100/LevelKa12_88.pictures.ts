import {
  animal,
  bubble,
  type Colour,
  candle,
  cardShade,
  draw,
  flame,
  frame,
  group,
  oval,
  panel,
  place,
  placeCard,
  rect,
  states,
  sun,
} from '#draw';

/** The picture on the easel: a meadow under the sun, coloured or not yet. */
const landscape = frame(400, 290, place('hills', 400, 290, 0.4).plain());
const sketchedSun = sun(170, 'sleep').grey();
const brush = (paint: Colour) =>
  group(rect(22, 110, 'wood', 10).at(0, -34), rect(30, 26, 'silver', 4).at(0, 28), oval(32, 60, paint).at(0, 62)).pad(
    16,
    4,
  );

const happyCat = animal('cat', 150, { pose: 'lie', face: 'happy' });
/** The cat is ready for the sunshine. */
const catInShades = group(happyCat, draw('🕶️', 74).at(...happyCat.spot('eyes')));

export const pictures = {
  room: placeCard('room', { colouring: 'blue' }),
  darkness: cardShade('night', 0.55),
  /** Two legs and a ledge. */
  easel: group(
    rect(16, 420, 'wood', 6).turn(10).at(-130, -60),
    rect(16, 420, 'wood', 6).turn(-10).at(130, -60),
    rect(450, 20, 'wood', 6).at(0, -158),
  ),
  card1: group(panel(430, 316, 'white', 10), landscape.grey(), sketchedSun.at(0, 24)),
  card2: group(panel(430, 316, 'white', 10), landscape),
  sunAwake: sun(170, 'happy'),
  sunTickled: sun(170, 'strain').grey(),
  /** The picture without its sun. */
  nightfall: rect(400, 290, 'night').plain().fade(0.6),
  /** It leans out of the picture. */
  sheep: animal('sheep', 150, { face: 'furious' }),
  /** "Give us back our sun!" */
  giveBack: bubble('把太阳还我！', 'middle'),
  candle: candle(150, { on: false }),
  fire: flame(64),
  ...states({ brush2: brush('white'), brush: brush('yellow') }),
  palette: group(draw('🎨', 150), oval(30, 28, 'yellow').at(4, -2)),
  ...states({
    cat: animal('cat', 150, { pose: 'lie', face: 'sleep' }),
    catYawning: animal('cat', 150, { pose: 'lie', face: 'yawn' }),
    catAwake: catInShades,
  }),
  /** The candle: "I'm doing my best …" */
  dim: bubble('我尽力了……', 'left'),
  /** "The brush is dry. Put it into the paint first." */
  dry: bubble('画笔是干的，先放颜料里！', 'middle'),
  /** The sun: "Don't tickle me, I'm asleep!" */
  dontTickle: bubble('别挠，我还睡着呢！', 'middle'),
  /** "The sun is only half painted!" */
  patchy: bubble('太阳还没涂满呢！', 'middle'),
};
