import { animal, bigFace, bubble, campFire, draw, group, person, phone, placeCard, ring, stroke, word } from '#draw';

/** A letter S of pebbles. */
const pebbleS = group(
  stroke('M40 -46Q0 -78 -32 -50Q-52 -18 0 0Q52 18 32 50Q0 78 -40 46', 28, 'ink', { dash: [0.1, 21] }),
  stroke('M40 -46Q0 -78 -32 -50Q-52 -18 0 0Q52 18 32 50Q0 78 -40 46', 20, 'white', { dash: [0.1, 21] }),
).plain();

const castaway = person('dad', 270, { pose: 'shrug', face: 'cry', clothes: 'shorts', colour: 'blue' });

/** The life ring, seen from the air. */
const lifeRing = group(
  ring(170, 170, 42, 'white'),
  stroke('M-64 0a64 64 0 1 0 128 0a64 64 0 1 0 -128 0', 42, 'red', { dash: [50, 50.5], flat: true }),
).ink();

export const pictures = {
  bg: placeCard('beach', 0.6, pebbleS.at(-160, -290), pebbleS.at(160, -290)),
  tree: draw('🌴', 230),
  boy1: group(
    castaway.ink(),
    group(
      stroke('M-46 0Q0 22 46 0', 34, 'white'),
      stroke('M-46 0Q0 22 46 0', 34, 'red', { dash: [20, 18], flat: true }),
    )
      .at(...castaway.spot('belly'))
      .ink(),
  ),
  // Seen from the air.
  boy2: group(lifeRing, bigFace('dad', 78, { face: 'happy' }).ink()),
  /** He climbs the ladder, without his ring. */
  boy3: person('dad', 220, { pose: 'cheer', face: 'happy', clothes: 'shorts', colour: 'blue' }),
  lifeRing,
  ladder: stroke(
    'M-24 -165V165M24 -165V165M-24 -135H24M-24 -105H24M-24 -75H24M-24 -45H24M-24 -15H24M-24 15H24M-24 45H24M-24 75H24M-24 105H24M-24 135H24',
    7,
    'wood',
  ).ink(),
  fire: campFire(115),
  snake: animal('snake', 110, { face: 'smug' }).flip(),
  phone: phone(96, { content: word('?', 40) }),
  mushroom: draw('🍄', 80),
  helicopter: draw('🚁', 190),
  /** "That only looks like a barbecue." */
  barbecue: bubble('人家还以为我在烧烤', 'right'),
  /** "A snake only makes one more S." */
  onlyS: bubble('蛇只会摆成S呀', 'right'),
  /** "No signal! I'll have to lay out one." */
  noSignal: bubble('没信号！只能自己摆', 'right'),
  /** "Too small to be seen from the air." */
  tooSmall: bubble('太小了，天上看不见', 'right'),
  /** "Coconuts are too small to be seen from the air." */
  coconuts: bubble('椰子太小，天上看不见', 'right'),
  /** "Drawn with a finger it's too faint!" */
  tooFaint: bubble('手指画的，太浅啦！', 'right'),
  /** The snake: "You called S twice, so I go first!" */
  calledTwice: bubble('S喊了两遍，我先上！', 'right'),
  /** "SOS! I'm coming!" */
  seen: bubble('看到SOS，马上来！', 'right'),
};
