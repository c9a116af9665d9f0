import {
  bubble,
  bucket,
  draw,
  type Face,
  group,
  headAndBody,
  melt,
  oval,
  person,
  placeCard,
  rect,
  rod,
  states,
  stink,
  stroke,
  sweat,
} from '#draw';

const HELPER = 420;
const helper = person('man', HELPER, { pose: 'carry' });
const head = (face: Face) => headAndBody('man', HELPER, { pose: 'carry', face }).head;
/** The coach, with a medal of her own. */
const coach = (face: Face, pose?: 'wave') => {
  const figure = person('jogger', 290, { face, pose: 'seated', ...(pose && { reach: { right: [78, 74] } }) });
  return group(
    figure.ink(),
    draw('🏅', 44)
      .ink()
      .at(figure.spot('chest')[0], figure.spot('chest')[1] - 16),
  );
};
/** A rubber glove that is closed to a fist, with its cuff on the side of the arm: -1 is the left. */
const glove = (side: -1 | 1, [x, y]: readonly [number, number]) =>
  group(
    melt(
      rect(18, 44, 'amber', 6).at(26 * side, 2),
      oval(46, 44, 'yellow'),
      ...[-14, -2, 10].map((high) => oval(24, 15, 'yellow').at(-14 * side, high)),
    ).ink(),
    stroke(`M${-22 * side} -4H${-6 * side}M${-22 * side} 8H${-6 * side}`, 3, 'amber').plain(),
  ).at(x, y);
const shirt = group(
  stroke('M-34 -58L0 -86L34 -58M0 -84V-106Q14 -112 12 -124', 6, 'silver').ink(),
  person('man', 380, { only: 'top', clothes: 'jumper', colour: 'lilac' }).centre().at(0, 26).ink(),
);

export const pictures = {
  clinic: placeCard('gym', {}, rod(180).at(-150, 327)),
  ...states({
    clothing_1: shirt,
    clothing_2: group(shirt, ...[-48, -8, 34].map((x, i) => sweat(30).at(x, -30 - 22 * (i % 2)))),
  }),
  wheelchair: draw('🦽', 250),
  ...states({ girl_1: coach('calm'), coachGlad: coach('happy', 'wave') }),
  ...states({
    boy_1: helper,
    boy_2: head('calm'),
    boy_3: head('sick'),
    helperGlad: head('yum'),
  }),
  glove_2: group(glove(-1, helper.spot('leftHand')), glove(1, helper.spot('rightHand'))).centre(),
  /** Fumes that rise to his nose, and from his hands. */
  stench_1: stink(130),
  stench_2: stink(100),
  /** "My nose!", "It sticks to my hands!", "That's smelly shoe soup!" and "Don't fan it over here!" */
  ...states({
    noseMoan: bubble('我的鼻子！', 'right'),
    handMoan: bubble('手上全是味儿！', 'right'),
    soupMoan: bubble('成臭鞋汤了！', 'right'),
    fanMoan: bubble('别往我这儿扇！', 'right'),
  }),
  /**
   * "Your shoe: you take it away!", "The shoe doesn't mind the smell!", "Well done!" and "You get a gold medal too!"
   */
  ...states({
    order: bubble('自己的鞋\n自己收！', 'middle'),
    fearless: bubble('鞋自己\n又不怕臭！', 'middle'),
    praise: bubble('好样的！', 'middle'),
    gold: bubble('你也\n得金牌！', 'middle'),
  }),
  medal: draw('🏅', 60),
  mask: melt(
    stroke('M-40 -12Q-64 -22 -62 4Q-56 20 -36 16M40 -12Q64 -22 62 4Q56 20 36 16', 4, 'white'),
    rect(88, 58, 'cyan', 18),
    stroke('M-34 -10H34M-34 4H34', 4, 'ice'),
  ),
  glove_1: draw('🧤', 90).tint('yellow'),
  disturb: draw('🪭', 92),
  water: bucket(84, { level: 1 }),
  /** The smelly shoe. */
  shoe: group(draw('👟', 96).ink(), stink(54).at(20, 46)),
};
