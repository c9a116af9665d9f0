import {
  animal,
  bubble,
  bubbles,
  draw,
  type Face,
  frame,
  group,
  lilyPad,
  oval,
  placeCard,
  pond,
  states,
  stroke,
  word,
} from '#draw';

/** The rings round whatever sticks out of the water. The inner one hides where it is cut. */
const ripples = group(oval(232, 54, '#D2F1FC'), oval(222, 46, 'sea')).plain();

/** A frog in the water, which hides all but the upper `height` units of it. */
function frog(height: number, face: Face) {
  const whole = animal('frog', 250, { face }).ink();
  const { top } = whole.box;
  return group(frame(250, 264, whole.at(0, height - 132 - top)), ripples.at(0, -126));
}

const motherFrog = (height: number, face: Face) =>
  group(frog(height, face), group(lilyPad(150, 44), draw('🪷', 64).at(0, 30)).at(0, height - 126));

/** A frog under water, which holds its breath. */
const diver = group(animal('frog', 135, { face: 'whistle' }).ink().fade(0.7).at(0, -118), bubbles(80).at(56, -40));

export const pictures = {
  meadow: placeCard('meadow', { ground: 0.66 }),
  pool: group(pond(500, 250), lilyPad(96, 30).at(0, 74), lilyPad(112, 34).at(-60, -82), lilyPad(84, 26).at(92, -74)),
  ...states({
    frog: frog(205, 'smug'),
    frogJeering: frog(238, 'sly'),
    frogLaughing: frog(225, 'happy'),
    frogUnder: diver,
  }),
  /** The frogs' mother, with a lily pad for a hat. */
  ...states({
    motherPeeping: motherFrog(96, 'puzzled'),
    motherUp: motherFrog(200, 'furious'),
  }),
  /** "Who pushed me up?" */
  protest: bubble('谁把我顶上来的？', 'left'),
  /** A feather on a stick, to tickle frogs with. */
  prod: group(stroke('M-30 60L20 -40', 12, 'wood'), draw('🪶', 130).at(46, 80)),
  /** Frogs that are tickled. */
  electricshock: word('呱哈哈哈！', 66, { colour: 'red', rim: 'white' }),
  stone: draw('🪨', 110),
  /** "We aren't scared!" */
  defiance: bubble('吓不倒我们！', 'middle'),
};
