import {
  bubble,
  dirt,
  type Face,
  ghost,
  group,
  type PersonOptions,
  pan,
  person,
  placeCard,
  states,
  stink,
} from '#draw';

const bear = (options: PersonOptions) => person('bear', 350, options);

/** The frying pan, which nobody has washed for a week. */
const greasyPan = pan(200, {
  content: group(dirt(140, 38).plain(), dirt(70, 20, { colour: 'leaf' }).plain().at(-14, 2), stink(84).at(0, 44)),
}).flip();

const rabbit = (face: Face) => {
  const figure = person('rabbit', 310, { face, extra: ['apron'], pose: 'give' });
  return group(greasyPan.pin('handle', figure.spot('rightHand')).ink(), figure.ink());
};

export const pictures = {
  village: placeCard('village', { ground: 0.56 }),
  ...states({
    wolf1: bear({ face: 'smug', pose: 'fold' }),
    bearLaughing: bear({ face: 'happy', pose: 'hips' }),
    bearFond: bear({ face: 'shy', pose: 'cheeks' }),
    bearScared: bear({ face: 'scared', pose: 'coverMouth', look: 'left', lean: 5 }),
  }),
  ...states({ wolf2: rabbit('smile'), rabbitShy: rabbit('shy'), rabbitSly: rabbit('happy') }),
  ...states({
    sheep1: ghost(172, { pose: 'boo', face: 'angry', open: true }),
    ghostSulking: ghost(172, { face: 'sad' }),
    ghostScared: ghost(172, { face: 'scared' }),
  }),
  ...states({
    sheep2: ghost(140, { pose: 'boo', face: 'angry', colour: 'sky' }),
    smallGhostSulking: ghost(140, { face: 'sad', colour: 'sky' }),
    smallGhostScared: ghost(160, { face: 'scared', colour: 'sky' }),
  }),
  /** "Is it my turn to wash it AGAIN?" */
  again: bubble('怎么又轮到我刷锅！', 'middle'),
  /** "Ha ha, cute!" */
  cute: bubble('哈哈，真可爱！', 'middle'),
  /** "Hee hee, that tickles! Ahem. I didn't laugh." */
  ticklish: bubble('嘻嘻，好痒！\n……咳，我没笑', 'middle'),
  /** "Little Rabbit? My best friend!" */
  fond: bubble('小兔？我们最要好了', 'middle'),
  /** "Away with it! And don't anybody tap it!" */
  away: bubble('拿开！谁也别点它！', 'middle'),
};
