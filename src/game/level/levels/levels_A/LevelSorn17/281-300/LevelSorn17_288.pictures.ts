import {
  type Art,
  animal,
  bubble,
  type Colour,
  draw,
  group,
  markerRing,
  oval,
  placeCard,
  rect,
  states,
  word,
} from '#draw';

/** A trader behind a little market stall, with the name of the goods on its front. */
const stall = (trader: Art, goods: string, colour: Colour) =>
  group(
    trader.at(0, 92),
    group(rect(190, 76, 'tan', 8).at(0, -14), rect(208, 20, colour, 8).at(0, 26)).ink(),
    group(rect(140, 46, 'paper', 8), word(goods, 32))
      .plain()
      .at(0, -16),
  );

const mosquito = (face: 'sly' | 'angry') => animal('mosquito', 92, { face, pose: 'fly' });
const mosquitos = (face: 'sly' | 'angry') => group(mosquito(face).at(-44, 30).ink(), mosquito(face).at(44, 0).ink());

const blossom = group(oval(20, 20, 'pink'), oval(8, 8, 'yellow')).plain();
/** The bee in her Sunday best: a red quilted jacket with flowers, and a green scarf. */
const beeDressedUp = group(
  animal('bee', 140, { pose: 'fly2', face: 'happy' }).ink(),
  group(oval(78, 74, 'red').ink(), blossom.at(-12, 16), blossom.at(18, 4), blossom.at(-6, -18)).at(38, -24),
  group(rect(16, 76, 'green', 8), rect(44, 15, 'green', 7).turn(-30).at(-16, -38))
    .at(2, -24)
    .ink(),
);

export const pictures = {
  garden: placeCard('garden', { ground: 0.6 }),
  ...states({
    bee: stall(animal('bee', 140, { pose: 'fly' }).at(0, 16), '土蜂蜜', 'amber'),
    beeProud: stall(beeDressedUp.at(0, 16), '土蜂蜜', 'amber'),
  }),
  ...states({
    butterfly: stall(animal('butterfly', 140, { face: 'smug' }).at(0, 16), '香花粉', 'pink'),
    butterflyCross: stall(animal('butterfly', 140, { face: 'angry' }).at(0, 16), '香花粉', 'pink'),
  }),
  ...states({
    mosquitos: stall(mosquitos('sly'), '大红包', 'red'),
    mosquitosCross: stall(mosquitos('angry'), '大红包', 'red'),
  }),
  shit: stall(draw('💩', 140).at(0, 10), '有机肥', 'green'),
  crown: draw('👑', 60).turn(-14),
  ring: markerRing(62),
  /** "This is called fashion!" */
  fashion: bubble('我这叫时尚！', 'left'),
  /** "Red never goes out of style!" */
  classic: bubble('红色永不过时！', 'left'),
  /** "I'm all natural!" */
  natural: bubble('我这叫纯天然！', 'right'),
  /** "The more rustic, the sweeter!" */
  rustic: bubble('我家的蜜，越土越甜！', 'right'),
};
