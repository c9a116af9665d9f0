import {
  type Art,
  bowl,
  bubble,
  car,
  card,
  draw,
  frame,
  groundShadow,
  group,
  type PersonOptions,
  person,
  place,
  rect,
  signpost,
  states,
  vase,
  word,
} from '#draw';

const tag = (name: string, price: string, width = 140) =>
  group(rect(width, 78, 'paper', 8), word(name, 30).at(0, 17), word(price, 28, { colour: 'crimson' }).at(0, -18)).ink();

const exhibit = (piece: Art, name: string, price: string) =>
  group(piece.ink().at(0, piece.height / 2 - 26), tag(name, price).at(0, -84));

const actress = (options: PersonOptions) => person('grandma', 290, { pose: 'sit', extra: ['flower'], ...options });

export const pictures = {
  stage: card(
    frame(
      510,
      820,
      rect(510, 400, 'wallPink').plain().at(0, -220),
      place('stage', 510, 470, 0.34).at(0, 175),
      rect(530, 36, 'wood').at(0, -66).ink(),
      groundShadow(190).at(88, -12),
      groundShadow(150).at(-78, -22),
      groundShadow(70).at(-168, 0),
    ),
  ),
  // The counter with the porcelain, in front of the stage.
  icon: group(
    rect(490, 116, 'bark', 8).at(0, -86).ink(),
    exhibit(bowl(124, 75, { stripe: 'gold' }), '白瓷', '￥800').at(-160, 0),
    exhibit(vase(150, { colour: 'navy' }), '青花瓷', '￥9999'),
    exhibit(draw('🫖', 116), '彩瓷', '￥3000').at(160, 0),
  ),
  ...states({
    oldwoman: actress({ face: 'whistle' }),
    oldwomanSly: actress({ face: 'sly' }),
    oldwomanActing: actress({ face: 'sneeze', pose: 'fall' }),
  }),
  toyCar: car(100),
  notice: signpost(130, 150, word('小品\n排练', 28)),
  price: tag('碰瓷', '￥999999', 170).turn(8),
  /** "Mind you don't touch me!" */
  warning: bubble('可别碰到我哟', 'right'),
  /** "That's cheap!" */
  cheap: bubble('那个才几个钱', 'right'),
  /** "Ow! You touched me!" */
  ouch: bubble('哎哟！你碰我啦！', 'right'),
};
