import {
  type Art,
  bubble,
  type Colour,
  type Face,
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
const girl = (face: Face) => onPaper('#FFDDE6', mulan({ face, pose: 'stand', ...greenCoat }));
const man = (face: Face) =>
  onPaper('#CFE6FA', wearing(warHelmet(), scaleArmour('blue'))(mulan({ face, pose: 'stand', colour: 'navy' })));

export const pictures = {
  market: placeCard('village', { ground: 0.42 }),
  girl: girl('calm'),
  girlHappy: girl('happy'),
  girlCloth: sheet(mulan({ only: 'clothes' })),
  man: man('calm'),
  manHappy: man('happy'),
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
