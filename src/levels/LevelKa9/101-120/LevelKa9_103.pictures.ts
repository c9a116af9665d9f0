import {
  basket,
  bubble,
  draw,
  type Face,
  groundShadow,
  group,
  melt,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  zzz,
} from '#draw';

const monkey = (face: Face) =>
  person('monkey', 270, { face, pose: face === 'shock' ? 'coverEars' : face === 'happy' ? 'cheer' : 'hips' });

const prince = (options: PersonOptions) => person('prince', 400, options);

export const pictures = {
  bg: placeCard('village', { colouring: 'evening', ground: 0.5 }),
  ...states({
    role_1: prince({ face: 'sleep', tilt: 14, reach: { left: [-96, -6], right: [92, -6] } }),
    captiveBoss: prince({ face: 'smug', holdLeft: '🍌', reach: { left: [-88, 20] } }),
    captiveFree: prince({ face: 'wow', pose: 'shrug' }),
  }),
  /** All there is of the jail: one side. */
  bars: group(
    groundShadow(290).at(0, -205),
    melt(
      ...[-120, -58, 58, 120].map((x) => rect(11, 400, 'stone', 5).at(x, 0)),
      rect(270, 18, 'stone', 6).at(0, 200),
      rect(270, 16, 'stone', 6).at(0, -70),
      rect(270, 18, 'stone', 6).at(0, -198),
      rect(11, 130, 'stone').at(0, -135),
    ).ink(),
    draw('🔒', 78).ink().at(0, -85),
  ),
  snore: zzz(70),
  ...states({
    role_2: monkey('smug'),
    monkeyLaughing: monkey('happy').at(-6, 0),
    monkeyShocked: monkey('shock'),
    monkeyPleading: monkey('cry'),
  }),
  fruit: basket(170, { handle: false, content: draw('🍌', 120) }),
  text: bubble('想走？\n拿香蕉来！', 'middle'),
  more: bubble('不够！再来\n一百筐！', 'middle'),
  /** "Ha, I only painted that lock!" */
  painted: bubble('哈哈，锁是\n我画上去的！', 'middle'),
  insight: bubble('咦，这牢房\n只有一面！', 'middle'),
};
