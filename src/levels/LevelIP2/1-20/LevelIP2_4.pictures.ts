import { bubble, dirt, group, pan, person, placeCard, states } from '#draw';

const wolf = (pose: 'fold' | 'hips' | 'shrug' | 'coverEyes', face: 'smug' | 'happy' | 'love' | 'scared') =>
  person('wolf', 330, { pose, face });

/** The frying pan, which nobody has washed for a week. */
const greasyPan = pan(200, { content: dirt(130, 34) }).flip();

const cook = (face: 'smile' | 'shy' | 'sly') => {
  const figure = person('wolf', 310, { face, extra: ['apron'], pose: 'give', skin: 'silver', without: ['tail'] });
  return group(greasyPan.pin('handle', figure.spot('rightHand')).ink(), figure.ink());
};

export const pictures = {
  village: placeCard('village', { ground: 0.56 }),
  ...states({
    wolf1: wolf('fold', 'smug'),
    wolfLaughing: wolf('hips', 'happy'),
    wolfInLove: wolf('shrug', 'love'),
    wolfScared: wolf('coverEyes', 'scared'),
  }),
  ...states({ wolf2: cook('smile'), cookShy: cook('shy'), cookSly: cook('sly') }),
  ...states({
    sheep1: person('sheep', 220, { pose: 'lift', face: 'angry' }),
    sheepSulking: person('sheep', 220, { pose: 'carry', face: 'pout' }),
  }),
  ...states({
    sheep2: person('sheep', 190, { pose: 'hips', face: 'furious' }),
    lambSulking: person('sheep', 190, { pose: 'carry', face: 'pout' }),
  }),
  /** "Is it my turn to wash it AGAIN?" */
  again: bubble('怎么又轮到我刷锅！', 'middle'),
  /** "Ha ha, cute!" */
  cute: bubble('哈哈，真可爱！', 'middle'),
  /** "Her? I like her best!" */
  fond: bubble('她？我最喜欢她了', 'middle'),
  /** "Away with it! And don't anybody tap it!" */
  away: bubble('拿开！谁也别点它！', 'middle'),
};
