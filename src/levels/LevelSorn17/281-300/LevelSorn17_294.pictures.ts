import { bubble, bust, card, draw, frame, group, type PersonOptions, place, rect, states, withFace } from '#draw';

const grandpa = (options: PersonOptions) => bust('grandpa', 150, options).pin('bottom', [0, 0]);
const shelf = rect(486, 20, 'wood', 8);

export const pictures = {
  icon: card(
    frame(
      510,
      620,
      place('shop', 510, 620, 0.12),
      group(rect(470, 290, 'tan', 10).at(0, -165), shelf.at(0, -20)),
      shelf.at(0, -156),
      shelf.at(0, -286),
    ),
  ),
  ...states({
    grandpa: grandpa({ face: 'smile', pose: 'desk' }),
    grandpaPuzzled: grandpa({ face: 'puzzled', pose: 'think' }),
    grandpaChewing: grandpa({ face: 'chew', pose: 'desk' }),
  }),
  apple: draw('🍎', 82),
  ...states({
    tomato: draw('🍅', 82),
    tomatoGiggling: withFace(draw('🍅', 82), 'sly', { at: [0, -12], width: 50 }),
    tomatoProud: withFace(draw('🍅', 82), 'happy', { at: [0, -12], width: 50 }),
  }),
  /** "That can't be right…" */
  doubt: bubble('好像不对吧……', 'left'),
  /** A carrot and a head of broccoli, who fill the gap beside the tomatoes. */
  relatives: group(
    withFace(draw('🥕', 96).turn(-45), 'happy', { at: [0, 14], width: 40 }).at(-46, 0),
    withFace(draw('🥦', 90), 'happy', { at: [0, 10], width: 46 }).at(46, 0),
  ),
  /** "We're vegetables!" */
  vegetables: bubble('我们是\n蔬菜！', 'middle'),
};
