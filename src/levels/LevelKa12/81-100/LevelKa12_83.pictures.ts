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
  states,
  stroke,
  word,
} from '#draw';

const ripples = group(oval(236, 50, 'seaDeep'), oval(176, 30, 'sea')).plain();

/** A frog in the water, which hides all but the upper `height` units of it. */
function frog(height: number, face: Face) {
  const whole = animal('frog', 250, { face }).ink();
  const { top } = whole.box;
  return group(frame(250, 260, whole.at(0, height - 130 - top)), ripples.at(0, -126));
}

export const pictures = {
  meadow: placeCard('meadow', { ground: 0.66 }),
  pool: group(
    oval(500, 400, 'sandDeep'),
    oval(476, 376, 'sea').plain(),
    lilyPad(110, 40).at(0, 128),
    lilyPad(130, 46).at(-110, -118),
    lilyPad(90, 32).at(130, -110),
  ),
  ...states({
    frog: frog(165, 'smug'),
    frogJeering: frog(240, 'sly'),
    frogLaughing: frog(195, 'happy'),
    frogUnder: group(frog(40, 'blink'), bubbles(80).at(40, -40)),
  }),
  /** A feather on a stick, to tickle frogs with. */
  prod: group(stroke('M-30 60L20 -40', 12, 'wood'), draw('🪶', 130).at(46, 80)),
  /** Frogs that are tickled. */
  electricshock: word('呱哈哈哈！', 66, { colour: 'red', rim: 'white' }),
  stone: draw('🪨', 110),
  /** "We aren't scared!" */
  defiance: bubble('吓不倒我们！', 'middle'),
};
