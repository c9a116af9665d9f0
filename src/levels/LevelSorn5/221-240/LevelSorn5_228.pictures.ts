import { bubble, chair, type Face, person, placeCard, row, states, table } from '#draw';

const beauty = (face: Face) => person('woman', 270, { face, pose: 'desk', hold: '📖' });

export const pictures = {
  customIcon: row([person('man', 300), person('woman', 300)], 60),
  library: placeCard('library', { ground: 0.52 }, ...[-170, 15, 160].map((x) => chair(174).at(x, 4))),
  ...states({ girl2: beauty('calm'), girl3: beauty('angry'), girlPleased: beauty('shy') }),
  girl1: person('jogger', 270, { hold: '📚' }),
  ...states({
    man: person('man', 270, { face: 'shy', hold: '📘' }),
    manHappy: person('man', 270, { face: 'happy', hold: '📘' }),
  }),
  table: table(310, 130),
  smallTable: table(144, 130),
  /** "But there's a free seat over there." */
  bubble: bubble('那边不是有空位嘛', 'right'),
  /** "It's full. Do sit down!" */
  bubbleWelcome: bubble('坐满啦，一起吧', 'right'),
};
