import {
  type Art,
  type Colour,
  card,
  darker,
  draw,
  fill,
  flower,
  frame,
  group,
  lighter,
  place,
  states,
  stroke,
  table,
} from '#draw';

/** A vase of glass, so that everyone can see what is in it. */
function vase(colour: Colour, water = false): Art {
  const outline = 'M-34 -88H34C30 -52 52 -28 50 20C50 62 36 86 22 88H-22C-36 86 -50 62 -50 20C-52 -28 -30 -52 -34 -88Z';
  return group(
    fill(outline, lighter(colour, 0.6)).plain().fade(0.45),
    ...(water
      ? [fill('M-48 -4Q-24 -14 0 -4T48 -4L50 20C50 62 36 86 22 88H-22C-36 86 -50 62 -50 20Z', 'cyan').plain().fade(0.6)]
      : []),
    stroke(`${outline}M-26 -2Q-34 26 -26 54`, 4, darker(colour, 0.2)).plain(),
  ).scale(1.06, 0.9);
}

export const pictures = {
  room: card(frame(510, 690, place('room', 510, 690, 0.3), table(490, 130).ink().at(0, -270))),
  // The first number of a key counts the vases from the left. The real flower is the second.
  flower_1_1: flower(290, 'pink', { petals: 7 }),
  ...states({
    flower_2_1: flower(290, 'red'),
    flower_2_3: flower(290, 'red', { mood: 'wilts' }),
    flowerRevived: group(flower(420, 'red', { mood: 'beams', petals: 12 }), draw('✨', 80).at(100, 390).ink()),
  }),
  flower_3_1: flower(290, 'cyan', { petals: 6 }),
  flower_4_1: flower(290, 'orange', { petals: 9 }),
  flower_1_2: vase('pink'),
  flower_2_2: vase('lime', true),
  flower_3_2: vase('cyan'),
  flower_4_2: vase('purple'),
};
