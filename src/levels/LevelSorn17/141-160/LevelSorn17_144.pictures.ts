import {
  type AnimalOptions,
  type Art,
  animal,
  basket,
  bubble,
  egg,
  type Face,
  fill,
  group,
  melt,
  musicNotes,
  nest,
  type Pose,
  person,
  placeCard,
  states,
  stroke,
  withFace,
} from '#draw';

/** The mountain, with the dancers' lawn on top and the eagle's ledge. */
const mountain = melt(
  fill(
    'M-270 -180H-100L-122 -140L-205 -120L-215 -24H46L20 8L-100 40L-150 90L-130 200L-90 290L-60 350H-270Z',
    '#D9AE84',
    6,
  ),
  stroke('M-240 -90l16 6M-230 40l30 -4M-130 2l50 -4M-240 180l26 8M-200 290l30 -6', 5, 'wood'),
  stroke('M-270 -182H-102', 16, 'lime'),
);

const HANDLE = 'M-92 40C-104 -150 104 -150 92 40';
/** Grandpa in his best shirt, dressed for the dance. */
const grandpa = (face: Face, pose: Pose, height = 200) => person('grandpa', height, { face, pose, colour: 'red' });
/** A basket with a high handle, and who sits in it. */
const inBasket = (...passengers: Art[]) =>
  group(
    stroke(HANDLE, 13, 'wood').ink(),
    basket(210, { only: 'back', handle: false }).at(0, -72).ink(),
    ...passengers.map((one) => one.ink().at(-14, -16)),
  );
const eagle = (options: AnimalOptions) => animal('eagle', 165.9, options);
const auntie = (face: Face, pose: Pose) => person('auntie', 170, { face, pose });

export const pictures = {
  bg: placeCard('hills', { ground: 0.24 }, mountain),
  music: musicNotes(80),
  nest: nest(151, 40, { only: 'front' }),
  basketFront: basket(210, { only: 'front', handle: false }),
  egg: withFace(egg(74), 'freeze').pad(12, 6),
  eggCosy: withFace(egg(74), 'calm').pad(12, 6),
  /** It has put its legs and wings out already. */
  eggDancing: group(
    stroke('M-18 62L-30 96H-48M-30 96H-14M18 60L50 76L62 64M50 76L64 86', 8, 'orange').ink(),
    fill('M-44 0Q-84 -10 -92 -54Q-72 -50 -66 -42Q-58 -44 -36 -26Z', 'bark', 4).ink(),
    fill('M44 0Q84 -10 92 -54Q72 -50 66 -42Q58 -44 36 -26Z', 'bark', 4).ink(),
    withFace(egg(140, { cracked: true }), 'happy', { width: 84 }).ink(),
  ),
  eagle1: eagle({ pose: 'sit', face: 'worry' }),
  eagle2: eagle({ face: 'smile' }),
  eagleGlad: eagle({ face: 'happy' }),
  eagle3: eagle({ pose: 'fly', face: 'happy' }),
  eagleAmazed: eagle({ pose: 'fly', face: 'shock' }),
  ...states({
    man: inBasket(grandpa('smile', 'wave')),
    manDancing: inBasket(grandpa('happy', 'cheer')),
    manFlying: inBasket(grandpa('happy', 'hug')),
    manDizzy: inBasket(grandpa('dizzy', 'hug')),
    emptyBasket: inBasket(),
  }),
  ...states({
    auntie: auntie('talk', 'wave'),
    auntieCheering: auntie('happy', 'cheer'),
    /** Grandpa has got out, and dances with her. */
    couple: group(auntie('happy', 'cheer').at(-26, 0), grandpa('happy', 'cheer', 170).at(46, 0)),
  }),
  /** "I'd love to take you, but my egg would get cold." */
  brooding: bubble('想送你呀，\n可蛋怕冷', 'left'),
  /** "Who keeps my egg warm?" */
  sitterWanted: bubble('谁来帮我\n暖着蛋？', 'left'),
  /** "And who hugs my egg when I'm gone?" */
  cantLeave: bubble('我飞走了，\n谁来抱蛋？', 'left'),
  /** "Let go, and it's cold again. Somebody has to hug it!" */
  hugWanted: bubble('手一松又凉了，\n得有人抱着', 'left'),
  /** "She never stops dancing, she can't sit on an egg!" */
  restless: bubble('她光顾着跳，\n哪坐得住呀', 'left'),
  /** "Hold it tight, I'm coming for you both!" */
  coming: bubble('抱稳喽，\n我来接你们！', 'left'),
  /** "Too steep! If only I had wings." */
  tooSteep: bubble('坡太陡啦，\n我又没翅膀', 'middle'),
};
