import {
  basket,
  bubble,
  column,
  draw,
  type Face,
  group,
  headAndBody,
  type PersonOptions,
  person,
  placeCard,
  rect,
  row,
  states,
} from '#draw';

const HEIGHT = 540;
const suit = { clothes: 'suit', colour: 'purple', second: 'night' } as const;
const head = (face: Face) => headAndBody('singer', HEIGHT, { ...suit, face }).head;
const arm = (options: PersonOptions) => person('singer', HEIGHT, { ...suit, ...options, only: 'rightArm' });
const lowered = arm({ pose: 'stand' });
const fist = lowered.spot('rightHand');

export const pictures = {
  stage: placeCard('stage'),
  ...states({
    /** The conjurer, without her head and her right arm. */
    girl: person('singer', HEIGHT, { ...suit, pose: 'hips', only: 'body', without: ['rightArm'] }),
    expression1: head('smug'),
    expression2: head('happy'),
    /** Something peeps out of her fist. */
    hand1: group(
      draw('🍬', 64)
        .at(fist[0] + 6, fist[1] - 22)
        .ink(),
      lowered.ink(),
    ),
    hand2: arm({ reach: { right: [190, 160] } }),
    hand3: arm({ pose: 'hips' }),
  }),
  /** Her top hat. */
  hair: draw('🎩', 170),
  ...states({
    rabbit: draw('🐰', 88),
    rabbitLicking: group(draw('🐰', 120).ink(), draw('🍭', 62).at(48, -22).ink()),
  }),
  /** Seven sweets on one string, and a toothbrush behind them. */
  candy: group(
    rect(6, 840, 'wood').plain().at(0, 150),
    draw('🪥', 150).flip().turn(135).at(10, 366).ink(),
    column(
      (['🍬', '🍭', '🍫', '🍬', '🍭', '🍫', '🍬'] as const).map((sweet) => draw(sweet, 76).ink()),
      2,
    ),
  ),
  basket: basket(190, { handle: false, content: row([draw('🍬', 70), draw('🍭', 70), draw('🍫', 60)], -6) }),
  /** "You can't pull it out while my hand is so low!" */
  tooLow: bubble('手这么低，\n可拉不出来！', 'left'),
  /** "Only the rabbit lives in the hat!" */
  onlyRabbit: bubble('帽子里\n只有兔子！', 'left'),
  /** "There are more to come!" */
  more: bubble('才这么点？\n后面还有呢！', 'left'),
  /** The rabbit: "And now brush your teeth!" */
  brushNow: bubble('吃完糖，\n快刷牙！', 'left', 'lemon'),
  /** "Tickle me as you like, but don't tug at my sweets!" */
  dontTug: bubble('随便挠，\n别拽我的糖！', 'left'),
  /** "Well, so many!" */
  applause: bubble('哇，全被你\n拉出来啦！', 'left', 'lemon'),
};
