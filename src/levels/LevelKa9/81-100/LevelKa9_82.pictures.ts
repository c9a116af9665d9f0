import {
  type AnimalKind,
  animal,
  bubble,
  dizzyStars,
  type Face,
  group,
  melt,
  oval,
  placeCard,
  rect,
  states,
  stroke,
  word,
} from '#draw';

const spring = stroke('M-22 0L22 9L-22 18L22 27L-22 36L22 45', 7, 'stone').ink();

const machine = group(
  spring.at(-165, -345),
  spring.at(165, -345),
  rect(450, 730, 'pink', 34).ink().at(0, 15),
  rect(400, 410, 'ice', 18).ink().at(0, 75),
  rect(396, 46, 'lemon', 14).plain().at(0, -106),
  word('抓 娃 娃', 54, { colour: 'white', rim: 'rose' }).at(0, 330),
  ...[-185, -145, 145, 185].map((x) => oval(22, 22, 'yellow').ink().at(x, 330)),
  rect(120, 110, 'plum', 16).ink().at(-140, -255),
  word('出口', 28, { colour: 'white' }).at(-140, -255),
  melt(rect(88, 70, 'white', 8), word('请勿\n摇晃', 24, { colour: 'red' }))
    .ink()
    .turn(8)
    .at(158, -290),
);

const doll = (kind: AnimalKind, face: Face) => animal(kind, 135, { pose: 'sit', face });
const finger = stroke('M0 0Q62 20 52 78L36 92', 12, 'silver');

export const pictures = {
  bg: placeCard('room', { colouring: 'lilac', ground: 0.15 }),
  machine,
  tongs: group(rect(9, 330, 'stone').at(0, 165), finger, finger.flip(), oval(52, 44, 'red')),
  button: group(oval(140, 130, 'white'), oval(112, 104, 'red').ink(), word('抓', 54, { colour: 'white' })),
  dizzy: dizzyStars(110),
  ...states({
    animal_1_1: doll('monkey', 'sly'),
    animal_1_2: doll('monkey', 'dizzy'),
    monkeyLaughing: doll('monkey', 'happy'),
  }),
  ...states({
    animal_2_1: doll('panda', 'smug'),
    animal_2_2: doll('panda', 'dizzy'),
    pandaTeasing: doll('panda', 'yum'),
  }),
  ...states({ animal_3_1: doll('cat', 'wink'), animal_3_2: doll('cat', 'dizzy'), catSquashed: doll('cat', 'shock') }),
  taunt: bubble('抓不着～', 'middle'),
  mumble: bubble('我……飞起来了？', 'middle'),
};
