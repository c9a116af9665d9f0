import {
  type AnimalOptions,
  animal,
  bubble,
  egg,
  type Face,
  fill,
  group,
  melt,
  nest,
  oval,
  person,
  placeCard,
  states,
  stroke,
} from '#draw';

/** The cliff, with the dancers' lawn on top, the eagle's ledge and the twig that caught him. */
const cliff = melt(
  stroke('M-210 158Q-150 150 -92 120L-60 122M-130 138L-112 160', 13, 'bark'),
  oval(44, 22, 'leaf').at(-46, -120),
  fill(
    'M-270 -210H-110L-140 -170L-205 -150L-215 -24H46L20 8L-120 40L-195 90L-185 220L-215 320L-190 430H-270Z',
    '#D9AE84',
    6,
  ),
  stroke('M-240 -120l16 6M-230 40l30 -4M-120 2l50 -4M-240 200l26 8M-245 340l20 -6', 5, 'wood'),
  stroke('M-270 -212H-110', 16, 'lime'),
);

/** He hangs by one hand. */
const grandpa = (face: Face, pose: 'wave' | 'jump' = 'wave') =>
  person('grandpa', 240, { face, pose, colour: 'red', reach: { left: [-56, 124] } });
const eagle = (options: AnimalOptions) => animal('eagle', 165.9, options);
const auntie = (face: Face, pose: 'coverMouth' | 'cheer') => person('auntie', 170, { face, pose });

export const pictures = {
  bg: placeCard('sky', 0.15, cliff),
  nest: nest(151, 40, { only: 'front' }),
  shoppingBag: group(
    stroke('M-30 -22L40 -92M34 -22L46 -88', 5, 'leaf').plain(),
    melt(fill('M-40 -22H40L32 36H-32Z', 'lime', 6), stroke('M-22 -14L-18 30M0 -14V30M22 -14L18 30', 3, 'leaf')),
  ),
  egg: egg(74).pad(12, 6),
  eagle1: eagle({ pose: 'sit', face: 'sleep' }),
  eagle2: eagle({ face: 'angry' }),
  eagleAlarmed: eagle({ face: 'shock' }),
  // Off the middle of its box, so that its claws meet his raised hand.
  eagle3: eagle({ pose: 'fly', face: 'angry' }).at(-40, 69).ink().crop(370, 330),
  ...states({ man: grandpa('scared'), manSlipping: grandpa('shock', 'jump'), manFlying: grandpa('happy') }),
  ...states({ auntie: auntie('shock', 'coverMouth'), auntieCheering: auntie('happy', 'cheer') }),
  /** "I'm sitting. Don't you poke me!" */
  brooding: bubble('正孵蛋呢，\n可别戳我', 'left'),
  /** "I go only where my egg goes." */
  loyal: bubble('我只管\n我的蛋！', 'left'),
  /** "My egg! Get me down there!" */
  myEgg: bubble('我的蛋！\n快拉我过去', 'left'),
  /** "Back for the next dance!" */
  encore: bubble('快回来跳舞！', 'left'),
};
