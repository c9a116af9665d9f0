import {
  animal,
  bubble,
  cloud,
  draw,
  type Face,
  fill,
  foam,
  group,
  person,
  placeCard,
  rainbow,
  states,
  stroke,
  water,
} from '#draw';

/** A fish with wings, heading left. Folded, they look like a fin. */
const flyingFish = (height: number, face: Face, folded = false) => {
  const wing = group(
    fill('M0 0Q4 -56 70 -70Q62 -52 70 -44Q56 -36 60 -24Q44 -20 42 -6Z', 'white'),
    stroke('M8 -8L52 -52M12 -4L46 -28', 3, 'cyan'),
  )
    .scale(height / 90)
    .ink();
  if (folded) return group(animal('fish', height, { face }).ink(), wing.scale(0.55).turn(52).at(2, -6));
  return group(wing.turn(-35).at(-6, height * 0.2), animal('fish', height, { face }).ink(), wing.turn(12).at(6, -4));
};

/** A river that comes from the left, over a cliff and down into a pool. */
const falls = group(
  fill('M-260 -170H-10Q30 -40 70 200H-260Z', 'floorDeep').plain(),
  stroke('M-230 -90h90M-120 -20h90M-220 50h70M-90 100h90', 8, 'floor').plain(),
  water(520, 330).at(0, -255),
  fill('M-260 -260H-30Q110 -250 190 130H50Q20 -150 -40 -168H-260Z', 'seaDeep').plain(),
  stroke(
    'M-240 -190H-60Q50 -180 84 90M-100 -240H-30Q70 -226 120 -40M40 -170Q100 -70 124 110M134 -20Q150 40 160 100',
    6,
    'white',
    { dash: [46, 26] },
  ).plain(),
).plain();

export const pictures = {
  bg: placeCard('savannah', 0.4, falls),
  foam: foam(220),
  ...states({
    fish: flyingFish(90, 'smile', true),
    fishWinged: flyingFish(90, 'happy'),
    fishDizzy: flyingFish(90, 'dizzy', true),
  }),
  rainbow: group(rainbow(446), cloud(110).at(-180, -6).ink(), cloud(110).at(180, -6).ink()).scale(0.92),
  ring: draw('🛟', 130).scale(1, 0.7),
  ...states({
    boy1: person('cat', 215, { pose: 'swim', face: 'puzzled' }).flip().centre(),
    boy2: group(
      flyingFish(125, 'happy').at(0, -25),
      person('cat', 160, { pose: 'seated', face: 'happy' }).pin('seat', [-16, 14]).ink(),
    ),
  }),
  boy3: group(
    flyingFish(125, 'shock').at(0, -25),
    person('cat', 160, { pose: 'seated', face: 'yum' }).pin('seat', [-16, 14]).ink(),
  ),
  /** "Is there grilled fish on board?" */
  meal: bubble('机上有烤鱼吗？', 'right'),
  /** "I've just been washed down myself!" */
  fellToo: bubble('我也是刚被冲下来的！', 'left'),
  /** "I've caught the flying fish's flight!" */
  aboard: bubble('我坐上飞鱼航班啦！', 'right'),
  /** The other fish: "Then I'll take the next flight!" */
  nextFlight: bubble('那我等下一班！', 'left'),
  /** "It's for floating, not for falling!" */
  notForFalls: bubble('这圈管漂，\n不管摔！', 'right'),
  /** "I was nearly dry!" */
  wet: bubble('刚要干，又湿了！', 'left'),
  /** "It can't leap up to me!" */
  tooHigh: bubble('它跳不到我这儿！', 'left'),
};
