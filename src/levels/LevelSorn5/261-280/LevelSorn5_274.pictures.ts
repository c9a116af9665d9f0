import {
  animal,
  bubble,
  burst,
  draw,
  type Face,
  group,
  melt,
  pair,
  panel,
  placeCard,
  rect,
  ring,
  states,
  word,
  zzz,
} from '#draw';

const dog = (face: Face, pose: 'lie' | 'sit' = 'lie') => animal('dog', 240, { face, pose });
const couple = (face: Face) => pair('uncle', 'auntie', 330, { pose: 'handInHand', left: { face }, right: { face } });

export const pictures = {
  ground: placeCard('village', { ground: 0.5 }),
  ...states({
    couple: couple('worry'),
    coupleStraining: couple('strain'),
    coupleHappy: couple('happy'),
    coupleJumping: couple('shock'),
  }),
  ...states({ dog1: dog('sleep'), dogBlinking: dog('yawn'), dog2: dog('happy', 'sit') }),
  /** It sleeps behind the dog, and only its tail is seen. */
  kitten: animal('cat', 135, { face: 'sleep', pose: 'lie' }),
  snores: zzz(90),
  bag: group(
    ring(56, 44, 10, 'bark', 12).at(0, 58).ink(),
    melt(...[-46, 46].map((x) => rect(18, 14, 'coal', 4).at(x, -54)), rect(132, 100, 'cyan', 16)).ink(),
    ...[-53, 53].map((x) => rect(8, 100, 'navy').at(x, 0).plain()),
    panel(98, 46, 'white', 8).ink(),
    word('40公斤', 30),
  ),
  /** An alarm clock with a flat battery. */
  pic: draw('⏰', 120),
  ringing: burst(170, { colour: 'yellow', content: word('铃铃！', 34) }),
  /** "It wasn't me who snored!" */
  notMe: bubble('打呼噜的\n不是我！', 'right'),
  /** "So few pats? I'll sleep on…" */
  soFewPats: bubble('就拍这几下？接着睡…', 'middle'),
  /** "The battery is flat: you wake it!" */
  flatBattery: bubble('闹钟没电了，你来叫吧！', 'left'),
  /** "Too heavy for one hand!" */
  tooHeavy: bubble('一只手提不动！', 'left'),
};
