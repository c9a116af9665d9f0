import { bubble, dizzyStars, draw, group, person, place, states, tree } from '#draw';

const apple = draw('🍎', 62);
const dizzyWolf = person('wolf', 330, { pose: 'sit', face: 'dizzy' });

export const pictures = {
  farm: place('farm', 2556, 820, { ground: 0.42 }),
  ...states({
    wolf1: person('wolf', 360, { face: 'calm' }),
    wolfShrugging: person('wolf', 360, { pose: 'shrug', face: 'whistle' }),
  }),
  /** The wolf who has run into the apple tree. */
  wolf2: group(
    tree(470, { fruit: 'red' }).ink().at(-60, 110),
    dizzyWolf.ink().at(20, 0),
    dizzyStars(170).at(20, 125),
    apple.ink().at(-130, -125),
  ),
  apple,
  sheep: person('sheep', 300, { pose: 'wave', face: 'happy' }),
  /** "Not me!" */
  notMe: bubble('不是我呀！', 'middle'),
};
