import {
  type AnimalKind,
  animal,
  bubble,
  dizzyStars,
  type Face,
  fill,
  group,
  melt,
  oval,
  placeCard,
  rect,
  states,
  steps,
  stroke,
  word,
} from '#draw';

/** A snow globe with a claw in its roof, on a table. */
const snowGlobe = group(
  oval(490, 490, 'ice').ink().at(0, 90),
  fill('M-190 60Q-90 26 0 44T190 60A242 242 0 0 1 -190 60Z', 'snow').plain(),
  stroke('M-196 40Q-190 -90 -90 -150', 16, 'white').plain().at(0, 120),
  rect(120, 40, 'gold', 12).ink().at(0, 334),
  melt(
    fill('M-150 -112H150L200 70Q200 90 180 90H-180Q-200 90 -200 70Z', 'rose', 8),
    rect(330, 30, 'gold', 12).at(0, 62),
    word('雪', 50, { colour: 'white' }).at(-128, 0),
    word('球', 50, { colour: 'white' }).at(128, 0),
  )
    .ink()
    .at(0, -275),
);

/** Snow that whirls up when the globe is shaken. */
const flurry = group(
  ...steps(0, 26).map((i) => {
    const [angle, reach] = [i * 2.4, 40 + 6.2 * i];
    return oval(12 + (i % 3) * 4, 12 + (i % 3) * 4, 'white').at(reach * Math.cos(angle), reach * Math.sin(angle));
  }),
).plain();

const doll = (kind: AnimalKind, face: Face) => animal(kind, 135, { pose: 'sit', face });
const finger = stroke('M0 0Q62 20 52 78L36 92', 12, 'silver');

export const pictures = {
  bg: placeCard('tableTop', { colouring: 'lilac', ground: 0.26 }),
  snowGlobe,
  snow: flurry,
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
