import {
  bubble,
  fill,
  group,
  melt,
  type PersonOptions,
  panel,
  person,
  placeCard,
  rect,
  sign,
  states,
  word,
} from '#draw';

const keeper = (options: PersonOptions) => person('mum', 290, { extra: ['apron'], ...options });
const stripes = [-216, -144, -72, 0, 72, 144, 216];

export const pictures = {
  street: placeCard('street', { ground: 0.36, colouring: 'morning' }, rect(340, 330, 'wallPink').at(0, -106)),
  ...states({
    girl: keeper({ face: 'bored', pose: 'fold' }),
    keeperRefusing: keeper({ face: 'pout', pose: 'shrug' }),
    keeperHappy: keeper({ face: 'happy', pose: 'cheer' }),
  }),
  /** The shutter of the shop. */
  board: melt(
    rect(330, 320, 'silver', 4),
    ...[-120, -80, -40, 0, 40, 80, 120].map((y) => rect(330, 5, 'grey').at(0, y)),
  ),
  shopFront: group(
    rect(440, 330, 'amber', 10).ink(),
    ...stripes.map((x, i) =>
      fill('M-36 -34H36V20Q36 44 0 44Q-36 44 -36 20Z', i % 2 ? 'white' : 'red')
        .ink()
        .at(x, -140),
    ),
    sign('小卖部').fit({ width: 260 }).at(0, 30),
  ),
  /** "Today … open", with a gap for the "not". */
  placard: group(
    panel(330, 110, 'board', 14),
    word('今天', 52, { colour: 'white' }).at(-80, 6),
    word('营业', 52, { colour: 'white' }).at(100, 6),
  ),
  text: word('不', 60, { colour: 'yellow' }),
  /** "The placard says no!" */
  notToday: bubble('牌子上写着呢！'),
  /** "Written in chalk: nobody can carry that away!" */
  chalk: bubble('粉笔字，搬不走呀！', 'middle'),
};
