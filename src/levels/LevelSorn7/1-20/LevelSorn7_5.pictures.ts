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

const HEIGHT = 354;
/** A sheet with nothing on it but a figure. It is wider than the paper, so that the sword can stand beside that. */
const sheet = (figure: Art, ...paper: readonly Art[]) => frame(510, 474, ...paper, figure.ink().at(0, -43));
const onPaper = (colour: Colour, figure: Art) => sheet(figure, rect(400, 466, colour, 26).ink());

const mulan = (options: PersonOptions) => person('heroine', HEIGHT, options);
const soldiersCoat = { colour: 'leaf', second: 'bark' } as const;
const girl = (face: Face) => onPaper('#FFDDE6', mulan({ face, ...soldiersCoat }));
const man = (face: Face) =>
  onPaper(
    '#CFE6FA',
    wearing(warHelmet(), scaleArmour('blue'))(person('archer', HEIGHT, { face, colour: 'navy', extra: ['moustache'] })),
  );

export const pictures = {
  market: placeCard('village', { ground: 0.42 }),
  girl: girl('calm'),
  girlHappy: girl('happy'),
  girlCloth: sheet(mulan({ only: 'clothes' })),
  man: man('calm'),
  manHappy: man('happy'),
  cloth: mulan({ only: 'clothes', ...soldiersCoat })
    .ink()
    .fit({ height: 165 }),
  saddle: sketch('saddle', 130, 'wood'),
  whip: sketch('whip', 125, 'bark'),
  sword: sword('blue').fit({ height: 385 }),
  ...states({
    comrade: person('archer', 260, { pose: 'think', face: 'puzzled' }),
    comradeLaughing: person('archer', 260, { pose: 'point', face: 'happy' }).flip(),
  }),
  moreMan: bubble('男的太少啦', 'right'),
  lessMan: bubble('男的太多啦', 'right'),
  stillGirl: bubble('换了战袍，\n还是姑娘呀', 'right'),
  forHorses: bubble('那是给马用的！', 'right'),
};
