import {
  bubble,
  draw,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  sparkles,
  states,
  steam,
  stroke,
} from '#draw';

const princess = (options: PersonOptions) => person('princess', 370, options);
const prince = (options: PersonOptions) => person('prince', 370, options);

const block = group(
  rect(280, 450, 'sea', 34).fade(0.5).plain(),
  ring(280, 450, 7, 'seaDeep', 34).plain(),
  stroke('M-108 -120L-50 -190M-112 -70L-88 -100M70 190L112 140', 12, 'white').plain(),
  stroke('M-96 -222v34M-60 -222v20M20 -222v26M-120 222l16 -30l14 30M84 222l18 -40l16 40', 9, 'white').plain(),
  sparkles(70, { colour: 'white' }).at(96, 180),
);

export const pictures = {
  cave: placeCard('cave', { ground: 0.34, colouring: 'icy' }),
  ...states({
    girl: princess({ pose: 'fold', face: 'freeze' }),
    girlThawing: princess({ pose: 'fold', face: 'shy' }),
    girlFree: princess({ pose: 'wave', face: 'happy' }),
    girlEating: princess({ pose: 'give', face: 'yum', hold: draw('🍦', 130) }),
  }),
  ice: block,
  puddle: oval(330, 70, 'sea').plain(),
  warmth: steam(80),
  ...states({
    prince: prince({ pose: 'give', face: 'smug', hold: '🍦' }),
    princeFrozen: prince({ pose: 'fold', face: 'freeze' }),
    princeAmazed: prince({ pose: 'give', face: 'shock', hold: '🍦' }),
  }),
  /** "Me, of course!" */
  boast: bubble('当然是我！', 'left'),
  /** "My hands are colder than the ice…" */
  cold: bubble('我的手\n比冰还凉……', 'left'),
  /** "How can a hand that doesn't move be warm?" */
  stillHand: bubble('手不动，哪会暖？', 'middle'),
  /** "How warm, don't stop!" */
  goOn: bubble('好暖和，别停！', 'middle'),
  /** "You let go, and it froze again!" */
  again: bubble('一松手又冻上了！', 'middle'),
  /** "The ice cream is mine!" */
  mine: bubble('冰淇淋归我啦！', 'middle'),
  /** "Thank you, out there!" */
  thanks: bubble('谢谢屏幕外的你！', 'middle'),
};
