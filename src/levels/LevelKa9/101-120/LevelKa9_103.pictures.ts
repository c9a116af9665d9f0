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

const prince = (options: PersonOptions) => person('prince', 352, options);

export const pictures = {
  bg: placeCard('village', { colouring: 'evening', ground: 0.5 }),
  ...states({
    role_1: prince({ face: 'sleep', tilt: 14, reach: { left: [-84, -6], right: [160, 40] } }),
    captiveHost: prince({ face: 'happy', holdLeft: '🍌', reach: { left: [-78, 18] } }),
    captiveFree: prince({ face: 'wow', pose: 'shrug' }),
  }),
  /** All there is of the jail: one side. */
  bars: group(
    groundShadow(290).at(0, -205),
    melt(
      ...[-120, -58, 58, 120].map((x) => rect(11, 430, 'stone', 5).at(x, 15)),
      rect(270, 18, 'stone', 6).at(0, 230),
      rect(270, 16, 'stone', 6).at(0, -70),
      rect(270, 18, 'stone', 6).at(0, -198),
      rect(11, 130, 'stone').at(0, -135),
    ).ink(),
    draw('🔒', 78).ink().at(0, -96),
  ),
  snore: zzz(70),
  ...states({
    role_2: monkey('smug'),
    monkeyLaughing: monkey('happy').at(-6, 0),
    monkeyShocked: monkey('shock'),
    monkeyTreated: person('monkey', 270, { face: 'yum', hold: '🍌', reach: { right: [66, -30] } }),
  }),
  fruit: basket(170, { handle: false, content: draw('🍌', 120) }),
  text: bubble('想走？\n拿香蕉来！', 'middle'),
  more: bubble('不够！再来\n一百筐！', 'middle'),
  /** "Ha, I only painted that lock!" */
  painted: bubble('哈哈，锁是\n我画上去的！', 'middle'),
  /** "Bananas included? Then I'm staying!" */
  staying: bubble('包吃香蕉？\n那我不走了！', 'middle'),
  insight: bubble('咦，这牢房\n只有一面！', 'middle'),
};
