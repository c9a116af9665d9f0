import {
  bubble,
  type Colour,
  type Face,
  group,
  markerRing,
  oval,
  placeCard,
  rect,
  states,
  withFace,
  word,
} from '#draw';

const square = (colour: Colour, face: Face) => withFace(rect(202, 202, colour, 16), face);
/** A square that hasn't blushed: its cheeks are painted over. */
const pale = (colour: Colour, face: Face) =>
  group(square(colour, face).ink(), ...[-48, 48].map((x) => oval(32, 22, colour).plain().at(x, -11)));

export const pictures = {
  stage: placeCard('stage'),
  ...states({ square_1: pale('blue', 'smug'), square1Laughing: pale('blue', 'happy') }),
  ...states({ square_2: pale('lime', 'bored'), square2Laughing: pale('lime', 'happy') }),
  ...states({ square_3: square('pink', 'shy'), square3Laughing: square('pink', 'happy') }),
  ...states({ square_4: pale('amber', 'whistle'), square4Laughing: pale('amber', 'happy') }),
  ...states({ square_5: pale('purple', 'sly'), square5Laughing: pale('purple', 'happy') }),
  /** "I was born pink!" */
  bornPink: bubble('我天生就这么粉！', 'middle'),
  /** "Those at the very top blush more easily!" */
  upThere: bubble('最上头那几位爱脸红！', 'middle'),
  /** The words: "Oh dear, don't look at me!" */
  bashful: bubble('哎呀，别盯着我看！', 'topLeft'),
  circle: markerRing(120),
  /** White, so that the level can tint it: "Dear squares," */
  title_1: word('正方形们，', 38, { colour: 'white' }).plain(),
  /** "which of you blushes at a touch?" */
  title_2: word('谁一碰就脸红？', 38).plain(),
};
