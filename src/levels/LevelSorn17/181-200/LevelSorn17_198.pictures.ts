import {
  animal,
  bubble,
  draw,
  type Face,
  type Finger,
  fill,
  group,
  melt,
  openHand,
  person,
  placeCard,
  rect,
  states,
  word,
} from '#draw';

const HAND = 500;
const palm = openHand(HAND, { only: 'palm' });
const aroundHand = { left: -120, right: 120, bottom: -254, top: 254 };
const finger = (only: Finger) => openHand(HAND, { only });
const folded = (only: Finger) => openHand(HAND, { only, folded: [only] });

/** The boy and the hand of all levels about hand signs. They share these files, so they must share the recipes. */
export const handSign = {
  ...states({
    boy1: person('boy', 300, { face: 'puzzled', pose: 'think' }),
    boy2: person('boy', 300, { face: 'happy', pose: 'cheer' }),
  }),
  hand: palm.ink().boxed(aroundHand),
  finger1: finger('thumb'),
  finger2: finger('index'),
  finger3: finger('middle'),
  finger4: finger('ring'),
  finger5: finger('little'),
  /** The palm once more, without an outline, to cover the roots of the fingers. */
  palm: palm.plain().boxed(aroundHand),
  folded1: folded('thumb'),
  folded2: folded('index'),
  folded3: folded('middle'),
  folded4: folded('ring'),
  folded5: folded('little'),
  /** Its paper is wide and long enough to cover a raised finger. */
  bouquet: group(
    melt(fill('M-74 -50H74L24 125H-24Z', 'pink', 8), rect(80, 18, 'red', 8).at(0, -80)).ink(),
    draw('🌷', 100).at(-42, 78),
    draw('🌷', 100).at(42, 78),
    draw('🌻', 100).at(0, 84),
  ),
};

const champion = (face: Face) => {
  const tortoise = animal('tortoise', 105, { face });
  return group(tortoise.ink(), draw('🏆', 66).at(20, 78));
};

export const pictures = {
  ...handSign,
  playground: placeCard('playground', { ground: 0.68 }),
  podium: melt(rect(170, 70, 'white', 8), rect(180, 14, 'red', 6).at(0, 32), word('冠军', 36).at(0, -5)),
  ...states({
    tortoise: champion('smug'),
    tortoiseFlattered: champion('shy'),
    tortoiseGlad: champion('happy'),
    tortoiseStunned: champion('shock'),
  }),
  /** "Are you praising me? Thanks!" */
  objection: bubble('夸我第一？谢谢！', 'right'),
  /** "The hare? Still asleep!" */
  hare: bubble('兔子？还在睡觉呢！', 'right'),
  /** "Hello? Wrong number!" */
  phone: bubble('喂？你打错啦！', 'right'),
  latecomer: person('rabbit', 190, { face: 'happy', pose: 'pump' }),
  /** "I came first!" */
  first: bubble('哈，我第一！', 'right'),
  /** "Pinky promise! See you tomorrow!" */
  promise: bubble('拉钩！明天见！', 'left'),
};
