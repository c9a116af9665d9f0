import {
  bubble,
  draw,
  type Face,
  groundShadow,
  group,
  type Pose,
  pair,
  panel,
  person,
  placeCard,
  row,
  states,
  stink,
  tree,
  word,
} from '#draw';

const couple = (face: Face, pose: Pose = 'stand') =>
  pair('dad', 'woman', 240, { left: { face, pose }, right: { face, pose } });

export const pictures = {
  customIcon: row([person('dad', 300), person('woman', 300), person('uncle', 300)], 40),
  park: placeCard('park', { ground: 0.6 }),
  shit: draw('💩', 84),
  stink: stink(70),
  /** "Copy", as in the menu of a phone. */
  bubble: group(panel(110, 56, 'coal', 14), word('复制', 30, { colour: 'white' })),
  spot: groundShadow(110, 40),
  ...states({ couple1: couple('happy'), couple2: couple('happy', 'walk'), coupleDisgusted: couple('sick') }),
  tree: tree(220),
  ...states({
    man1: person('uncle', 240, { pose: 'sit', face: 'worry', hold: '🍜' }),
    manFedUp: person('uncle', 240, { pose: 'sit', face: 'furious', hold: '🍜' }),
    man2: person('uncle', 240, { pose: 'sit', face: 'yum', hold: '🍜' }),
  }),
  /** "Only one? We'll walk round it" and "Come on, let's visit him!" */
  detour: bubble('就一坨？绕开啦', 'middle'),
  boast: bubble('走，找他玩', 'middle'),
  /** "One of me isn't enough. Press and hold me!" */
  holdMe: bubble('一坨不够，长按我！', 'middle'),
  /** "I have roots! Upwards!" */
  rooted: bubble('有根呢，往上拔！', 'left'),
};
