import { type AnimalOptions, animal, bubble, button, draw, group, melt, rect, states } from '#draw';

const scholar = (options: AnimalOptions) => group(animal('owl', 120, options), draw('🎓', 74).at(0, 62));

export const pictures = {
  bt1: button(96, 88, 'paper'),
  bt2: button(96, 88, 'yellow'),
  scroll: group(
    rect(400, 650, 'paper'),
    ...[-330, 330].map((y) => melt(rect(480, 18, 'bark', 9), rect(430, 34, 'red', 10)).at(0, y)),
  ).ink(),
  ...states({
    owlWaiting: scholar({}),
    owlDizzy: scholar({ face: 'dizzy' }),
    owlCheering: scholar({ face: 'happy', pose: 'fly' }),
  }),
  slate: bubble(rect(250, 66, 'white'), 'left'),
};
