import {
  animal,
  box,
  bubble,
  draw,
  type Face,
  fill,
  frame,
  group,
  person,
  picnicCloth,
  placeCard,
  states,
  stroke,
} from '#draw';

// Three friends round a picnic, each on a sheet of one size whose middle is the figure's origin.
const girl = (face: Face) => frame(260, 300, person('girl', 280, { face, pose: 'sit' }).ink());
const boy = (face: Face) => frame(220, 310, person('boy', 285, { face, pose: 'kneel' }).ink());
const kid = (face: Face) => frame(220, 310, person('kid', 285, { face, pose: 'kneel' }).flip().ink());

const core = group(
  stroke('M0 -30Q2 -44 10 -50', 7, 'bark'),
  fill('M-28 -30Q0 -20 28 -30Q8 0 26 34Q0 42 -26 34Q-8 0 -28 -30Z', 'paper'),
  fill('M-30 -30Q0 -16 30 -30Q26 -18 16 -14Q0 -8 -16 -14Q-26 -18 -30 -30Z', 'red'),
  fill('M-20 24Q0 30 20 24L26 34Q0 44 -26 34Z', 'red'),
).ink();

export const pictures = {
  playground: placeCard('playground', { ground: 0.58 }, picnicCloth(330, 150, { slant: 50 }).at(0, -265)),
  icon: girl('talk'),
  girlStaring: girl('wow'),
  girlSly: girl('sly'),
  girlPuzzled: girl('puzzled'),
  boy: boy('smile'),
  boyStaring: boy('wow'),
  boySly: boy('sly'),
  boyPuzzled: boy('puzzled'),
  kid: kid('smile'),
  kidStaring: kid('wow'),
  kidSly: kid('sly'),
  kidPuzzled: kid('puzzled'),
  ...states({
    apple: draw('🍎', 78),
    appleInhabited: group(animal('worm', 84, { face: 'wink' }).at(0, 50), draw('🍎', 78)),
    /** The core, and a worm that is as round as the apple was. */
    appleEaten: group(animal('worm', 104, { face: 'smug' }).scale(1.7, 1).at(0, 50), core),
  }),
  boxOpen: box(96, { open: true }),
  boxShut: box(96),
  /** "None of us can see it!" */
  whereIsItAll: bubble('咦？谁都\n看不见啦！', 'left'),
  /** "I can't see it, either!" says who has eaten it. */
  meNeitherBelow: bubble('我也没看见！', 'top'),
  meNeitherLeft: bubble('我也\n没看见！', 'right'),
  meNeitherRight: bubble('我也\n没看见！', 'left'),
  /** "Where has the apple gone?" */
  whereIsIt: bubble('苹果呢？', 'right'),
  whereIsItLeft: bubble('苹果呢？', 'left'),
};
