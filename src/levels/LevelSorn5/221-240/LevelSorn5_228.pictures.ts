import { bubble, chair, type Face, group, person, placeCard, rect, row, states, table } from '#draw';

const beauty = (face: Face) => person('woman', 270, { face, pose: 'desk', hold: '📖' });

/** A reading desk with a closed front. */
const desk = (width: number) => group(rect(width - 40, 96, 'tan', 4).at(0, -2), table(width, 130));

export const pictures = {
  customIcon: row([person('man', 300), person('woman', 300)], 60),
  library: placeCard('library', { ground: 0.52 }, ...[-170, 15, 160].map((x) => chair(174).at(x, 4))),
  ...states({ girl2: beauty('calm'), girl3: beauty('angry'), girlPleased: beauty('shy') }),
  girl1: person('jogger', 270, { hold: '📚' }),
  ...states({
    man: person('man', 270, { face: 'shy', hold: '📘' }),
    manHappy: person('man', 270, { face: 'happy', hold: '📘' }),
    manStartled: person('man', 270, { face: 'shock', hold: '📘' }),
  }),
  table: desk(310),
  smallTable: desk(144),
  /** "But there's a free seat over there." */
  bubble: bubble('那边不是有空位嘛', 'right'),
  /** "It's full. Do sit down!" */
  bubbleWelcome: bubble('坐满啦，一起吧', 'right'),
  bear: person('bear', 330, { pose: 'sit', face: 'wow', hold: '📖' }),
  /** "Once upon a time there was a mountain!" */
  aloud: bubble('从前——有座山——！'),
};
