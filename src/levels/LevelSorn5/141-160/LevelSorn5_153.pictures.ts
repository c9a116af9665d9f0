import {
  bubble,
  fill,
  melt,
  oval,
  person,
  placeCard,
  rect,
  sparkles,
  states,
  sun,
  toyArrow,
  toyBow,
  withFace,
} from '#draw';

/** The arrow that a rub turns the other one into: a toilet brush, with its bristles on top. */
const toiletBrush = melt(
  rect(14, 110, 'silver', 7).at(0, -35),
  oval(30, 16, 'grey').at(0, -88),
  fill('M-26 -72Q-34 -20 -16 -8H16Q34 -20 26 -72Q0 -92 -26 -72Z', 'white', 6),
  ...[-14, 0, 14].map((x) => rect(4, 46, 'sky', 2).at(x, 42)),
);

const bow = toyBow(210).turn(-90);

export const pictures = {
  desert: placeCard('desert', { ground: 0.46 }),
  ...states({
    archer: person('archer', 310, { face: 'puzzled', pose: 'think' }),
    archerPuzzled: person('archer', 310, { face: 'shock', pose: 'shrug' }).at(29, 0),
    archerSparing: person('archer', 310, { face: 'happy', pose: 'carry', hold: bow }),
    archerAiming: person('archer', 310, { face: 'strain', pose: 'cheer', look: 'up' }),
    archerCheering: person('archer', 310, { face: 'happy', pose: 'pump' }).at(22, 0),
  }),
  ...states({
    sun: sun(190, 'smug'),
    sunScared: sun(190, 'scared'),
    sunLaughing: sun(190, 'happy'),
    sunHappy: sun(190, 'wink'),
  }),
  /** What is left of the balloon: a limp rag with a dizzy face. */
  shreds: withFace(
    fill(
      'M-84 22Q-96 -6 -58 -14Q-40 -34 -8 -24Q22 -40 44 -20Q84 -20 84 8L106 4L102 26L82 20Q40 34 0 26Q-50 36 -84 22Z',
      'amber',
      5,
    ),
    'dizzy',
    { width: 74 },
  ),
  // "It's me!", "No, me!" and "I don't dare go there!"
  leftClaim: bubble('真的是我！', 'top'),
  rightClaim: bubble('我才是真的！', 'top'),
  refusal: bubble('我、我不敢过去！', 'top'),
  /** The balloon: "Too hot, I'm leaking!" */
  leaking: bubble('太烫，漏气啦！', 'top'),
  /** "Only one left: I'd better keep it!" */
  spared: bubble('就剩一个，留着吧！'),
  bow1: bow,
  bow2: toyBow(210, { drawn: true }).turn(-90),
  polish: sparkles(150),
  ...states({ arrow: toyArrow(170).turn(-90), brush: toiletBrush.scale(0.95) }),
};
