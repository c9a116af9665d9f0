import {
  type Art,
  animal,
  banknote,
  bottle,
  bubble,
  draw,
  type Face,
  fill,
  frame,
  group,
  hearts,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  stroke,
  word,
} from '#draw';

/** Leans forward by 20 degrees. */
const horn = melt(
  fill('M-30 40L0 -52L30 40Q0 50 -30 40Z', 'gold', 4),
  stroke('M-22 22L8 42M-14 -2L26 30M-7 -24L15 -6M22 22L-8 42M14 -2L-26 30M7 -24L-15 -6', 3, 'orange'),
).turn(20);
const unicorn = (face: Face) => animal('pony', 250, { face, colour: 'white' }).flip().pin('head', [45, 35]).ink();
/** The box of the unicorn, without its horn. */
const boxed = (art: Art) => art.crop(280, 270, -27, 0);

const scoop = melt(
  oval(104, 92, 'ice').at(0, 14),
  ...[-36, 0, 36].map((x) => oval(46, 34, 'ice').at(x, -18)),
  stroke('M-30 -28Q-24 -44 -8 -48', 7, 'white'),
);

const kiosk = melt(
  rect(330, 66, 'white', 6),
  ...[-140, -84, 84, 140].map((x) => rect(28, 66, 'cyan').at(x, 0)),
  word('冷饮摊', 32, { colour: 'navy' }).at(0, -6),
  rect(350, 16, 'wood', 6).at(0, 30),
).ink();

export const pictures = {
  savannah: placeCard('savannah', 0.5, kiosk.at(-62, -362)),
  animal: boxed(unicorn('smile')),
  unicornShorn: boxed(unicorn('shock')),
  /** It gets the first lick. */
  unicornLicking: group(unicorn('yum'), hearts(80).at(100, 150)).crop(340, 400, -27, 0),
  unicornProud: boxed(unicorn('smug')),
  /** "I can't lick that!" */
  notCold: bubble('这个没法舔！', 'middle'),
  /** "It's freezing, I can't hold it!" */
  tooCold: bubble('冻手！拿不住！', 'middle'),
  /** "My new horn!" */
  newHorn: bubble('换了个新角！', 'middle'),
  horn: frame(100, 120, horn.ink()),
  ...states({
    girl: person('girl', 250, { face: 'hot' }),
    girlSulking: person('girl', 250, { face: 'pout', pose: 'fold' }),
    girlGlad: person('girl', 250, { face: 'happy', pose: 'wave', look: 'right' }).flip(),
  }),
  ...states({
    ice: group(scoop.ink(), draw('❄️', 44).plain().at(8, 8)),
    iceCream: group(scoop.ink(), draw('🍒', 46).at(6, 72)),
  }),
  money: banknote(110, 10).pad(10),
  water: bottle(130, { level: 0.7 }).pad(12),
  rubbish: draw('🗑️', 105),
};
