import {
  bubble,
  button,
  fill,
  group,
  type PersonOptions,
  panel,
  person,
  placeCard,
  poly,
  rect,
  row,
  states,
  stroke,
  word,
} from '#draw';

const fox = (options: PersonOptions) =>
  person('fox', 370, { clothes: 'suit', colour: 'purple', without: ['tail'], ...options });

const whiteFlag = group(
  stroke('M0 70V-70', 8, 'wood').ink(),
  fill('M4 -68Q32 -84 58 -68T112 -68V-2Q86 14 58 -2T4 -2Z', 'white').ink(),
).withSpots({ grip: [0, -55] });

const tape = rect(84, 32, 'lemon').plain().fade(0.85);
const playSign = poly(
  [
    [-16, 20],
    [-16, -20],
    [18, 0],
  ],
  'white',
  6,
);

export const pictures = {
  shop: placeCard('shop', { ground: 0.45 }),
  stall: group(rect(460, 390, 'wall', 10).at(0, -10), rect(490, 40, 'wood', 12).at(0, 190).ink()),
  ...states({
    foxSelling: fox({ face: 'wink', pose: 'wave' }),
    foxGloating: fox({ face: 'sly', pose: 'fold' }),
    foxNervous: fox({ face: 'worry', pose: 'coverMouth' }),
    foxCaught: fox({ face: 'cry', pose: 'coverEars', hold: whiteFlag, reach: { right: [122, -70] } }),
  }),
  /** "Share to pass" */
  share: button(340, 110, 'blue', '分享过关'),
  /** "Next level" */
  next: button(330, 112, 'green', '下一关'),
  // "Watch a video to pass". It hangs askew, so that two green corners show behind it.
  video: group(
    button(350, 118, 'rose', row([playSign, word('看视频过关', 48, { colour: 'white' })], 14)),
    tape.turn(-40).at(-160, 46),
    tape.turn(-40).at(160, -46),
  ).turn(7),
  /** "Come and see! Pass at once!" */
  welcome: bubble('瞧一瞧啦\n一点就过关！'),
  /** "Just 9999 more friends to go!" */
  shareMore: bubble('再分享给\n9999个人！'),
  /** "Just 9999 more videos to go!" */
  watchMore: bubble('再看9999个\n就能过关啦！'),
  /** "The green thing? That's its shadow!" */
  shadow: bubble('绿的那个？\n是影子！'),
  /** "Hey, don't peel that off!" */
  handsOff: bubble('哎哎哎\n别撕呀！'),
  /** "There goes my business!" */
  ruined: bubble('完了完了\n生意黄了！'),
  /** "Just one more, please!" */
  lastOne: bubble('最后一条\n求你了！'),
  /** "One more advert?" */
  lastAdvert: group(
    panel(216, 74, 'lemon', 8),
    word('再看一条？', 40, { colour: 'red' }),
    tape.scale(0.8).turn(-40).at(-96, 30),
  ),
};
