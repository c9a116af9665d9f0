import {
  bubble,
  bush,
  type Colour,
  card,
  carFromAbove,
  draw,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  rect,
  smoke,
  states,
  stroke,
  withFace,
  zzz,
} from '#draw';

const car = (colour: Colour, face: Face) =>
  group(carFromAbove(240, { colour }).ink(), withFace(oval(92, 86, colour).plain(), face, { width: 88 }).at(0, -18));

const barrier = group(
  ...[-52, 52].map((x) => rect(12, 62, 'stone', 4).at(x, -62)),
  rect(160, 30, 'white', 6).ink().at(0, -48),
  ...[-50, 0, 50].map((x) => rect(22, 27, 'orange').plain().at(x, -48)),
  melt(oval(112, 112, 'red'), rect(78, 22, 'white', 3))
    .ink()
    .at(0, 22),
);

/** "Straight on", on an arch that a car fits under. */
const archedSign = group(
  stroke('M-84 90V0Q-84 -26 -58 -26H58Q84 -26 84 0V90', 9, 'silver'),
  melt(oval(112, 112, 'blue'), fill('M0 -40L30 -4H11V38H-11V-4H-30Z', 'white'))
    .ink()
    .at(0, 30),
);

export const pictures = {
  bg: card(
    frame(
      510,
      820,
      rect(510, 820, 'meadow').plain(),
      rect(410, 830, 'road').plain(),
      ...[-196, 196].map((x) => rect(6, 830, 'white').plain().at(x, 0)),
      rect(18, 830, 'meadowDeep').ink(),
      ...[-330, -110, 110, 330].flatMap((y) => [bush(90).at(-250, y), bush(90).at(250, y - 50)]),
    ),
  ),
  trafficLight: draw('🚦', 110),
  symbol: archedSign,
  hinder: barrier,
  ...states({ car_1: car('red', 'sleep'), redCarWoken: car('red', 'shock') }),
  ...states({
    car_2: car('cyan', 'worry'),
    blueCarRefusing: car('cyan', 'scared'),
    blueCarHappy: car('cyan', 'happy'),
    blueCarWinking: car('cyan', 'wink'),
  }),
  snore: zzz(75),
  refusal: bubble('我可不敢违章！', 'right'),
  /** "That sign is mine!" */
  itIsMine: bubble('这牌子归我！', 'left'),
  /** "Toot! Thanks, sleep well!" */
  thanks: bubble('嘀嘀！\n谢啦，接着睡！', 'topRight'),
  outcry: bubble('我才眯一会儿！', 'left'),
  dust: group(smoke(110), smoke(80).at(20, -110), smoke(55).at(-10, -200)),
};
