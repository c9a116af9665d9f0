import {
  type Art,
  animal,
  bubble,
  computer,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  row,
  states,
  word,
} from '#draw';

const farmer = (face: Face) => person('farmer', 520, { face, reach: { left: [-130, -10] } });
const whiteRabbit = (face: Face) => animal('rabbit', 200, { pose: 'sit', face }).flip();
const greyRabbit = (face: Face) => animal('rabbit', 200, { pose: 'sit', face, colour: 'grey' });

/** A memory stick, plug up. Its label says "seeds". */
const stick = melt(
  rect(34, 30, 'silver', 3).at(0, 48),
  ...[-8, 8].map((x) => rect(7, 8, 'coal').at(x, 52)),
  rect(50, 84, 'red', 10).at(0, -4),
  word('种\n子', 28, { colour: 'white' }).at(0, -4),
);

/** A computer on which "the farming game" runs. */
const farmingGame = (field: Art) =>
  computer(165, { screen: 'meadow', content: group(word('种菜游戏', 30).plain().at(0, 24), field.at(0, -20)) });

export const pictures = {
  garden: placeCard('garden', { ground: 0.5, colouring: 'morning' }),
  ...states({ man: farmer('puzzled'), farmerStartled: farmer('shock'), farmerHappy: farmer('happy') }),
  carot: draw('🥕', 120),
  /** The stick as it peeps out of the farmer's pocket. */
  udisk0: stick.ink().crop(60, 70, 0, 32).pad(14),
  pocket: fill('M-36 -4H36V26Q0 52 -36 26Z', 'leaf', 4),
  udisk1: stick.turn(50).pad(6),
  ...states({
    rabbit1: whiteRabbit('yum'),
    whiteRabbitPouting: whiteRabbit('pout'),
    whiteRabbitFed: group(whiteRabbit('love'), draw('🥕', 90).at(40, -55)),
  }),
  ...states({
    rabbit2: greyRabbit('bored'),
    greyRabbitPouting: greyRabbit('pout'),
    greyRabbitGlad: greyRabbit('wow'),
  }),
  ...states({
    computer: farmingGame(word('缺少种子', 26, { colour: 'red' }).plain()),
    /** With a hole in the screen where the carrot was. */
    computerHarvested: farmingGame(row([draw('🌱', 34), oval(40, 14, 'bark'), draw('🌱', 34)])),
    computerSown: farmingGame(row([draw('🌱', 34), draw('🥕', 44), draw('🌱', 34)])),
  }),
  carrotWish: bubble('我要胡萝卜', 'middle'),
  /** "I want seeds." */
  seedWish: bubble('我要种子', 'middle'),
  /** "Mine took three months!" */
  threeMonths: bubble('我那根种了\n三个月！', 'topLeft'),
  sprouts: group(...[-52, -18, 18, 52].map((x, i) => draw('🌱', i % 2 ? 44 : 54).at(x, 0))),
  /** The farmer's bag of seeds. */
  seedBag: group(
    melt(
      fill('M-16 -52H16L12 -30Q46 -10 40 30Q36 50 0 50T-40 30Q-46 -10 -12 -30Z', 'sand'),
      rect(30, 9, 'red', 3).at(0, 32),
    ).ink(),
    word('菜籽', 30).at(0, -12),
  ),
  /** "My keyboard sprouts! Not those!" */
  notThose: bubble('键盘发芽啦！\n不是这种！', 'middle'),
  /** "It's stuck. Give it a knock!" */
  stuck: bubble('卡住了，\n敲它一下！', 'topLeft'),
};
