/*
 * Draws the pictures for the scene of LevelSorn17_346, which maps its own state names to the keys
 * exported here, so a key renamed here has to change there too. The looks of one thing stand
 * together in a states call. The bear and the video button each come from one helper, so that only
 * pose, face or text differs from state to state.
 */
import {
  bubble,
  button,
  draw,
  type Face,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  row,
  states,
  sweat,
  withFace,
  word,
} from '#draw';

const cub = (options: PersonOptions) => person('bear', 330, { clothes: 'dungarees', ...options });

/**
 * The corners make a triangle that points right, 31 wide and 34 high, to stand before the words.
 */
const playSign = poly(
  [
    [-13, -17],
    [-13, 17],
    [18, 0],
  ],
  'white',
  4,
).pad(8, 0);

/** A hint button on two feet, who has something behind his back. The room round him keeps his edges smooth. */
const hintButton = (face: Face, text = '看视频，拿提示') =>
  group(
    ...[-70, 70].map((x) => group(rect(12, 40, 'leaf').at(x, -72), oval(46, 22, 'leaf').at(x - 6, -92))),
    withFace(button(300, 136, 'green'), face, { at: [0, 30], width: 84 }),
    row([playSign, word(text, 31, { colour: 'white' })])
      .plain()
      .at(0, -26),
  ).pad(4);

/**
 * The teddy's tears are laid out once and mirrored by side: 17 * side puts the small ones at -17
 * and 17.
 */
export const pictures = {
  park: placeCard('park', { ground: 0.5 }),
  ...states({
    baby1: cub({ pose: 'stand', face: 'cry' }),
    babySulking: cub({ pose: 'fold', face: 'pout' }),
    baby2: cub({ pose: 'wave', face: 'yum', hold: '🍭' }),
  }),
  candy: draw('🍭', 110),
  ...states({
    bt: hintButton('sly'),
    btSniggering: hintButton('happy'),
    btCrying: hintButton('cry', '不要熊，要糖！'),
  }),
  ...states({
    toy: draw('🧸', 120),
    toyCrying: group(
      draw('🧸', 120),
      oval(13, 10, 'crimson').ink('ink', 2).at(0, 17),
      ...[-1, 1].flatMap((side) => [
        sweat(20).at(17 * side, 22),
        sweat(28)
          .turn(-50 * side)
          .at(50 * side, 36),
      ]),
    ),
  }),
  crying: bubble('呜…我的糖呢？', 'left'),
  noToy: bubble('不要熊，要糖！', 'left'),
  yum: bubble('真甜！', 'left'),
  /** "Don't cry, take the teddy!" */
  offer: bubble('别哭，给你熊！', 'left'),
};
