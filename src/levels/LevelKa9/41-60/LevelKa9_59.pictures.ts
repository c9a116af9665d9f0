import {
  animal,
  banknote,
  bubble,
  coin,
  draw,
  type Face,
  groundShadow,
  group,
  type PersonOptions,
  person,
  placeCard,
  poster,
  rect,
  states,
  word,
} from '#draw';

const saver = (options: PersonOptions) => person('girl', 315, options);

/** A piggy bank with its slot, from which a banknote looks out. */
function piggyBank(face: Face) {
  const pig = animal('pig', 205, { face });
  const [x, y] = pig.spot('back');
  return group(
    banknote(70, 50, { colour: 'green' })
      .turn(80)
      .at(x, y + 12)
      .ink(),
    pig.ink(),
    rect(76, 12, 'ink', 6)
      .at(x, y - 10)
      .plain(),
  );
}

/** What the money is for. */
const birthday = poster(170, 200, {
  content: group(draw('🎂', 84).at(0, -18), word('妈妈生日', 30, { colour: 'crimson' }).plain().at(0, 48)),
});

export const pictures = {
  bedroom: placeCard(
    'bedroom',
    { ground: 0.4 },
    groundShadow(190).at(-140, -325),
    groundShadow(230).at(110, -285),
    birthday.at(-130, 228),
  ),
  ...states({
    police: saver({ pose: 'think', face: 'puzzled' }),
    saverSearched: saver({ pose: 'shrug', face: 'shy' }),
    saverPleased: saver({ pose: 'wave', face: 'happy', hold: '💐' }).flip(),
  }),
  // "There isn't a penny in my belly!"
  denial: bubble('我肚子里一分钱也没有！', 'right'),
  // "All I have in my pockets is a sweet wrapper!"
  notMe: bubble('我兜里只有一张糖纸！', 'left'),
  // "So slow, it makes me sleepy."
  cosy: bubble('晃这么慢，我都困了', 'right'),
  // "Enough for Mum's flowers!"
  enough: bubble('够给妈妈买花啦！', 'left'),
  money: group(
    banknote(130, 100).turn(-22).at(-35, 14),
    banknote(130, 50, { colour: 'green' }).turn(18).at(35, 14),
    banknote(130, 100).turn(-4).at(0, -12),
    coin(44).at(-78, -24),
    coin(44).at(80, -26),
  ),
  ...states({
    thief: piggyBank('whistle'),
    bankLulled: piggyBank('yawn'),
    bankRattled: piggyBank('strain'),
    bankGiggling: piggyBank('happy'),
  }),
};
