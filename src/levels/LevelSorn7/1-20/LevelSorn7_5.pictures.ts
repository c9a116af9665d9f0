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

/** A figure on a sheet of paper. The frame is wider, so that the sword can stand beside the paper. */
const onPaper = (colour: Colour, figure: Art) =>
  frame(510, 450, rect(400, 450, colour, 26).ink(), figure.ink().at(0, 0));

const mulan = (options: PersonOptions) => person('heroine', 410, options);
const soldiersCoat = { colour: 'leaf', second: 'bark' } as const;
const girl = (face: Face) => onPaper('#FFDDE6', mulan({ face, ...soldiersCoat }));
const man = (face: Face) =>
  onPaper(
    '#CFE6FA',
    wearing(warHelmet(), scaleArmour('blue'))(person('archer', 410, { face, colour: 'navy', extra: ['moustache'] })),
  );

export const pictures = {
  market: placeCard('village', { ground: 0.42 }),
  girl: girl('calm'),
  girlHappy: girl('happy'),
  girlCloth: frame(510, 450, mulan({ only: 'clothes' }).ink()),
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
