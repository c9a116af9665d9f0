/*
 * Draws a bear in a foamy tub, a mouse hole with its door shut or open, and the soap that the
 * mouse must move. Parts are stacked from back to front, so the tub hides the lower foam and the
 * open door leaf comes after the mouse inside. Path strings count y downwards but at() upwards:
 * the tub's edge at 45 in its path lies under the bar at -45.
 */
import {
  type Art,
  animal,
  bubble,
  bubbles,
  bust,
  draw,
  type Face,
  fill,
  foam,
  groundShadow,
  group,
  oval,
  placeCard,
  rect,
  states,
  word,
} from '#draw';

/** The bear in its tub, in foam up to the chin. */
const bather = (face: Face) =>
  group(
    groundShadow(300).at(0, -165),
    bust('bear', 165, { face }).at(0, 85),
    foam(110).at(0, 170),
    foam(290).at(0, -32),
    ...[-95, 95].map((x) => rect(30, 36, 'gold', 10).ink().at(x, -150)),
    fill('M-145 45H145Q140 145 80 145H-80Q-140 145 -145 45Z', 'white').ink(),
    rect(316, 26, 'white', 13).ink().at(0, -45),
  );

/** The mouse's front door, which is just large enough for a mouse. */
const den = (content: Art[], leaf: Art) =>
  group(
    fill('M-40 46V-8A40 40 0 0 1 40 -8V46Z', 'wood').ink(),
    fill('M-30 46V-6A30 30 0 0 1 30 -6V46Z', 'night').plain(),
    ...content,
    leaf,
  );

/**
 * The giant mouse at 290 is about 2.5 times the small one at 115. The level starts it at a scale
 * of 1 / 2.5, which gives 116, so the swap shows no jump in size. Change these sizes together with
 * GROWTH there.
 */
export const pictures = {
  bg: placeCard('bathroom', { ground: 0.46 }),
  ...states({ role_3: bather('blink'), bearSneezing: bather('sneeze'), bearAmazed: bather('shock') }),
  ...states({
    den: den([], group(fill('M-30 46V-6A30 30 0 0 1 30 -6V46Z', 'amber').ink(), oval(10, 10, 'bark').at(18, -8))),
    denOpen: den(
      [animal('mouse', 62, { pose: 'sit', face: 'wow' }).at(0, -14), draw('🧀', 32).at(10, -30)],
      fill('M-30 46V-6L-56 -16V56Z', 'amber').ink(),
    ),
  }),
  /** "Dad, enlarge the cheese too!" */
  cheeseToo: bubble('爸，奶酪也放大！', 'right'),
  suds: bubbles(100),
  asking: bubble('香皂还没到吗？', 'left'),
  blind: bubble('阿嚏！我出不去', 'left'),
  /** "Hurry, the water's getting cold!" */
  hurry: bubble('快点，水都凉了！', 'left'),
  elephant: bubble('哪来的大象？！', 'left'),
  role_1: animal('mouse', 115, { pose: 'walk', face: 'strain' }),
  mouseGroans: animal('mouse', 115, { pose: 'walk', face: 'hot' }),
  role_4: animal('mouse', 115, { pose: 'lie', face: 'dizzy' }),
  role_2: animal('mouse', 290, { pose: 'sit', face: 'smug' }),
  soap: group(
    group(rect(200, 116, 'pink', 36), rect(156, 74, '#FFA9CF', 24), word('香皂', 46, { colour: 'white' })).ink(),
    bubbles(56, { count: 3 }).at(-70, 62),
  ),
};
