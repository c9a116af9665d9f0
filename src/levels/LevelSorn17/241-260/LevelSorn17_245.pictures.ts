/*
 * Draws a weighing contest between a bear and a rabbit: the scales, the notice board, the snacks
 * and the states of both animals. Builders fix the size of each animal, so that a change of pose
 * or face doesn't change its scale.
 */
import {
  bubble,
  draw,
  group,
  melt,
  type PersonOptions,
  panel,
  person,
  placeCard,
  rect,
  shelf,
  states,
  stroke,
  word,
} from '#draw';

/**
 * `options` comes last, so a caller that passes its own `extra` replaces the belly instead of
 * adding to it.
 */
const bear = (options: PersonOptions) => person('bear', 400, { extra: ['belly'], ...options });
const rabbit = (options: PersonOptions) => person('rabbit', 310, options);

/**
 * The bear's 80 is fixed and only the rabbit's line varies. The readings 88 and 99 have to match
 * those that the level writes on the scales.
 */
const board = (reading: string) => group(panel(210, 130, 'paper'), word(`大熊：80斤\n小兔：${reading}`, 30));

export const pictures = {
  clinic: placeCard('clinic', { colouring: 'mint' }, shelf(220).at(120, 225)),
  board: board('称重中'),
  boardWeighed: board('88斤'),
  boardHeavier: board('99斤'),
  snacks: group(draw('🍿', 90).at(-50, 6), draw('🍯', 80).at(55, 0), draw('🍩', 60).at(4, -14)),
  // The bear's toes are itching.
  tapping: stroke('M-22 -14l2 -18M-6 -8l11 -15M4 6l17 -7', 5, 'ink').plain(),
  balance: melt(rect(240, 76, 'cyan', 16), rect(260, 18, 'white', 9).at(0, 38), rect(124, 50, 'white', 10).at(30, -5)),
  ...states({
    man1: bear({ pose: 'sideWalk', step: 2, face: 'sly' }),
    manSighing: bear({ pose: 'sideWalk', step: 2, face: 'pout' }),
    man2: bear({ pose: 'kick', face: 'whistle', reach: { left: [-25, -66], right: [52, -66] } }),
    bearMunching: bear({
      pose: 'kick',
      face: 'chew',
      reach: { left: [-25, -66], right: [62, -56] },
      holdLeft: draw('🍿', 76),
      hold: draw('🍯', 84),
    }),
  }),
  ...states({
    boy1: rabbit({ face: 'smug', pose: 'hips' }),
    boyLaughing: rabbit({ face: 'happy', pose: 'cheer' }).at(-42, 0),
    boy2: rabbit({ face: 'shock', pose: 'coverEars' }),
  }),
  /** "Weighing first, eating later!" */
  weighFirst: bubble('先称再吃！', 'middle'),
  /** "Don't pull, I can do it myself!" */
  letGo: bubble('别拽，点点我的脚！', 'middle'),
  /** "I've only had one carrot!" */
  onlyCarrot: bubble('我只吃了\n一根萝卜！', 'middle'),
  /** "Why is it still rising?!" */
  stillRising: bubble('怎么还\n在涨？！', 'middle'),
};
