import {
  type Art,
  banknote,
  bubble,
  coin,
  draw,
  type Face,
  fill,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poster,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

const saver = (options: PersonOptions) => person('boy', 320, options);

/** A stingy purse, whose clasp is shut tight or, at last, wide open. */
function purse(face: Face, open = false, ...content: readonly Art[]) {
  const clasp = (rise: number) => stroke(`M-102 0Q0 ${-rise} 102 0`, 17, 'gold').ink();
  const ball = oval(30, 30, 'gold').ink();
  return group(
    ...(open ? [clasp(130).at(0, 46), ball.at(0, 118), ...content] : []),
    withFace(fill('M-104 -46Q-150 108 0 112Q150 108 104 -46Z', 'purple', 10), face, { width: 138, at: [0, -36] }).ink(),
    clasp(open ? -14 : 60).at(0, 46),
    ...(open ? [] : [ball.at(-15, 86), ball.at(15, 92)]),
  ).standing();
}

const peepingOut = [banknote(110, 100).turn(-14).at(-24, 66), coin(46).at(48, 66)];

/** What the money is for. */
const birthday = poster(170, 200, {
  content: group(draw('🎂', 84).at(0, -18), word('妈妈生日', 30, { colour: 'crimson' }).plain().at(0, 48)),
});

export const pictures = {
  bedroom: placeCard('bedroom', { ground: 0.4 }, birthday.at(-130, 228)),
  ...states({
    police: saver({ pose: 'think', face: 'puzzled' }),
    saverSearched: saver({ pose: 'shrug', face: 'shy' }),
    saverPleased: saver({ pose: 'wave', face: 'happy', hold: '💐' }),
  }),
  // "There isn't a penny in my belly!"
  denial: bubble('我肚子里一分钱也没有！', 'right'),
  // "Phew! Any more, and I'd have spat it out!"
  phew: bubble('呼！再晃就要吐钱了！', 'right'),
  // What is heard from its belly as it is lifted.
  clink: bubble('叮叮当当！', 'right'),
  // "All I have in my pockets is a sweet wrapper!"
  notMe: bubble('我兜里只有一张糖纸！', 'left'),
  // "Enough for Mum's flowers!"
  enough: bubble('够给妈妈买花啦！', 'left'),
  // "Buy flowers by all means, but don't spend money!" Both are the same character.
  grudging: bubble('买花可以，花钱不行！', 'right'),
  money: group(
    banknote(130, 100).turn(-22).at(-35, 14),
    banknote(130, 50, { colour: 'green' }).turn(18).at(35, 14),
    banknote(130, 100).turn(-4).at(0, -12),
    coin(44).at(-78, -24),
    coin(44).at(80, -26),
  ),
  ...states({
    thief: purse('whistle'),
    purseRattled: purse('strain'),
    purseGiggling: purse('happy', true, ...peepingOut),
    purseCaught: purse('whistle', true, ...peepingOut),
    purseEmpty: purse('pout', true),
  }),
};
