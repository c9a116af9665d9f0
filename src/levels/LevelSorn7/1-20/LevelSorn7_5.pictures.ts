import {
  type Art,
  bubble,
  type Colour,
  draw,
  frame,
  type PersonOptions,
  person,
  placeCard,
  rect,
  scaleArmour,
  sketch,
  states,
  sword,
  warHelmet,
  wearing,
} from '#draw';

const HEIGHT = 335;
/** A sheet with nothing on it but a figure. It is wider than the paper, so that the sword can stand beside that. */
const sheet = (figure: Art, ...paper: readonly Art[]) => frame(510, 474, ...paper, figure.ink().at(0, -43));
const onPaper = (colour: Colour, figure: Art) => sheet(figure, rect(400, 466, colour, 26).ink());

const mulan = (options: PersonOptions) => person('heroine', HEIGHT, options);
const greenCoat = { colour: 'leaf', second: 'bark' } as const;
const girl = (options: PersonOptions) => onPaper('#FFDDE6', mulan({ pose: 'stand', ...options }));
const man = (options: PersonOptions) =>
  onPaper('#CFE6FA', wearing(warHelmet(), scaleArmour('blue'))(mulan({ pose: 'stand', colour: 'navy', ...options })));

export const pictures = {
  market: placeCard('village', { ground: 0.42 }),
  girl: girl({ face: 'calm', ...greenCoat }),
  /** With a drumstick from the feast. */
  girlHappy: girl({ face: 'happy', hold: draw('🍗', 110).turn(-105), reach: { right: [128, -14] } }),
  girlCloth: sheet(mulan({ only: 'clothes' })),
  man: man({ face: 'calm' }),
  manHappy: man({ face: 'happy', holdLeft: sword('blue').fit({ height: 190 }), reach: { left: [-110, 30] } }),
  cloth: mulan({ only: 'clothes', ...greenCoat })
    .ink()
    .fit({ height: 165 }),
  saddle: sketch('saddle', 130, 'wood'),
  whip: sketch('whip', 125, 'bark'),
  sword: sword('blue').fit({ height: 385 }),
  ...states({
    comrade: person('archer', 260, { pose: 'think', face: 'puzzled' }),
    comradeLaughing: person('archer', 260, { pose: 'point', face: 'happy' }).flip(),
  }),
  moreArmour: bubble('铠甲太少啦', 'right'),
  lessArmour: bubble('铠甲太多啦', 'right'),
  noArmour: bubble('这是便服，\n不是铠甲呀', 'right'),
  forHorses: bubble('那是给马用的！', 'right'),
};
