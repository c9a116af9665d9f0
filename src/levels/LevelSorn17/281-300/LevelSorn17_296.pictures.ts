import {
  type Art,
  animal,
  bubble,
  bush,
  card,
  draw,
  type Face,
  fill,
  frame,
  group,
  oval,
  place,
  placeCard,
  rect,
  ring,
  states,
  umbrella,
  word,
} from '#draw';

/** Behind a fighter who lives among trees. */
const woods = group(
  rect(156, 220, 'skyLow'),
  rect(156, 110, 'meadow').at(0, -55),
  ...[-60, 60].map((x) => group(rect(12, 66, 'floorDeep').at(x, 30), oval(64, 56, 'meadowDeep').at(x, 72))),
).plain();

/** Behind a fighter who lives on the plains, where a lonely tree stands. */
const plains = group(
  rect(156, 220, 'skyLow'),
  rect(156, 110, 'sand').at(0, -55),
  rect(6, 66, 'floorDeep').at(58, 30),
  oval(56, 20, 'meadowDeep').at(56, 66),
).plain();

/** A fighter's poster, with the style of kung fu below the portrait. */
const poster = (fighter: Art, style: string, width = 156, backdrop: Art = woods) =>
  group(
    card(
      frame(
        width,
        220,
        backdrop,
        fighter.hovering().at(0, 20),
        rect(width, 48, 'crimson').plain().at(0, -86),
        word(style, 30, { colour: 'white' }).at(0, -85),
      ),
      12,
    ),
    oval(16, 16, 'gold').at(0, 108),
  );

/** A wild boar: a brown pig with tusks. */
const boar = (face: Face) => {
  const pig = animal('pig', 135, { pose: 'sit', face, colour: 'wood', second: 'tan' });
  const [x, y] = pig.spot('mouth');
  return group(
    pig,
    ...[-1, 1].map((side) =>
      fill('M-4 6Q-6 -8 2 -14Q8 -4 4 6Z', 'white')
        .ink()
        .at(x + 17 * side, y + 4),
    ),
  );
};

const lion = animal('lion', 150, { pose: 'lie', face: 'happy' });
const coolLion = group(lion, draw('🕶️', 84).at(...lion.spot('eyes')));

export const pictures = {
  forest: placeCard('forest', { ground: 0.2 }),
  board: group(
    ...[-150, 150].map((x) => rect(24, 660, 'bark').at(x, -70)),
    bush(84).at(150, -392),
    rect(494, 490, 'wood', 14).at(0, 30).ink(),
    group(rect(280, 62, 'red', 10), word('武林大会', 44, { colour: 'lemon' }))
      .at(0, 300)
      .ink(),
  ),
  ...states({
    bear: poster(animal('bear', 140, { pose: 'sit', face: 'angry' }), '铁砂掌'),
    bearLaughs: poster(animal('bear', 140, { pose: 'sit', face: 'happy' }), '铁砂掌'),
  }),
  ...states({
    monkey: poster(animal('monkey', 135, { pose: 'sit', face: 'sly' }), '猴拳'),
    monkeyLaughs: poster(animal('monkey', 135, { pose: 'sit', face: 'happy' }), '猴拳'),
  }),
  ...states({
    pig: poster(boar('sleep'), '睡罗汉'),
    pigLaughs: poster(boar('happy'), '睡罗汉'),
  }),
  ...states({
    tiger: poster(animal('tiger', 135, { pose: 'sit', face: 'angry' }), '虎爪功'),
    tigerLaughs: poster(animal('tiger', 135, { pose: 'sit', face: 'happy' }), '虎爪功'),
  }),
  lion: poster(animal('lion', 140, { pose: 'sit', face: 'angry' }), '狮吼功', 156, plains),
  /** The lion is on holiday at home. */
  lionAtHome: poster(
    group(
      umbrella(190, 170, { colour: 'red' }).turn(-14).at(-70, 20),
      coolLion.at(30, -24),
      draw('🍹', 60).at(-95, -48),
    ),
    '家住草原',
    318,
    place('savannah', 318, 220, 0.5),
  ),
  bush: bush(100),
  mouse: animal('mouse', 84, { pose: 'sit', face: 'happy' }).flip().hovering(),
  /** From the bush: "Psst, I'm only watching!" */
  fan: bubble('嘘，我是来看戏的', 'left'),
  /** The stamp "Present". */
  stamp: group(oval(66, 66, 'white').plain(), ring(66, 66, 6, 'teal').plain(), word('到', 40, { colour: 'teal' })).turn(
    -14,
  ),
  ...states({
    owl: animal('owl', 130, { face: 'puzzled' }),
    owlFlustered: animal('owl', 130, { face: 'shock', pose: 'fly' }),
  }),
  /** "One of these isn't here!" */
  missing: bubble('榜上有一位没来！', 'right'),
  /** "Don't look at me, I'm the referee." */
  host: bubble('别看我，我是裁判', 'right'),
  /** "That one came long ago!" */
  present: bubble('这位早就到啦！', 'right'),
  /** "Lions don't live in the forest!" */
  /** The monkey: "Then I'm the king!" */
  king: bubble('那我当大王！', 'topRight'),
  crown: draw('👑', 84),
  ofCourse: bubble('狮子不住森林呀！', 'right'),
};
