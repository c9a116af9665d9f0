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

/** A frog under water, which holds its breath. */
const sunk = animal('frog', 165, { face: 'whistle' }).hovering().ink().at(0, -118);
const diver = group(sunk, sunk.shape('sea').fade(0.55).plain(), bubbles(80).at(64, -10));

export const pictures = {
  meadow: placeCard('meadow', { ground: 0.66 }),
  pool: group(pond(500, 250), lilyPad(96, 30).at(0, 74), lilyPad(112, 34).at(-60, -82), lilyPad(84, 26).at(92, -74)),
  ...states({
    frog: frog(205, 'smug'),
    frogJeering: frog(238, 'sly'),
    frogLaughing: frog(225, 'happy'),
    frogUnder: diver,
  }),
  /** A goldfish that jumps out: "It's too crowded down there!" */
  fish: animal('fish', 110, { face: 'shock' }).turn(25),
  protest: bubble('底下太挤啦！', 'middle'),
  /** A feather on a stick, to tickle frogs with. */
  prod: group(stroke('M-30 60L20 -40', 12, 'wood'), draw('🪶', 130).at(46, 80)),
  /** Frogs that are tickled. */
  electricshock: word('呱哈哈哈！', 66, { colour: 'red', rim: 'white' }),
  stone: draw('🪨', 110),
  /** "We aren't scared!" */
  defiance: bubble('吓不倒我们！', 'middle'),
};
