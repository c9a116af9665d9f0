import {
  bubble,
  chest,
  coin,
  draw,
  drum,
  egg,
  fill,
  group,
  oval,
  person,
  placeCard,
  rect,
  sparkles,
  states,
  stroke,
  word,
} from '#draw';

/** A huge egg with spots. */
const spotted = (cracked: boolean) =>
  group(
    egg(250, { cracked, colour: 'lemon' }).ink(),
    ...[
      [-45, 50],
      [52, 20],
      [-50, -60],
      [40, -75],
    ].map(([x, y]) => oval(34, 40, 'amber').plain().fade(0.6).at(x!, y!)),
  );
/** A treasure map: a dotted way through the palms to a cross. */
const map = group(
  fill('M-92 -62L-32 -72L30 -60L92 -70V62L30 72L-32 60L-92 70Z', 'sand', 10).ink(),
  stroke('M-32 -70V60M30 -60V70', 3, 'tan').plain(),
  stroke('M-70 40Q-40 -20 -6 14T48 -26', 7, 'wood', { dash: [12, 14] }).plain(),
  stroke('M48 -44L76 -16M76 -44L48 -16', 11, 'red').plain(),
  draw('🌴', 54).at(-56, 34),
  draw('🦆', 44).at(12, 42),
);
/** A striped beach ball. */
const ball = group(
  oval(130, 130, 'white').ink(),
  ...[0, 120, 240].map((angle, i) =>
    fill('M0 0Q-10 -36 -22 -59A63 63 0 0 1 32 -54Q20 -26 0 0Z', (['rose', 'yellow', 'cyan'] as const)[i]!)
      .plain()
      .turn(angle),
  ),
  oval(26, 26, 'white').plain(),
);

const cheering = person('neighbour', 350, { pose: 'cheer', face: 'wow' });
const shellHat = egg(220, { only: 'top', colour: 'lemon' }).withSpots({ brim: [0, 34] });

/** A scroll with a red ribbon. */
const scroll = group(rect(92, 28, 'sand', 12), oval(14, 28, 'tan').at(-40, 0), rect(12, 30, 'red').plain().at(6, 0))
  .ink()
  .turn(-16);
/** "Shopping list": two loaves and a fish. */
const shoppingList = group(
  rect(130, 104, 'sand', 8).ink(),
  word('购物单', 26).at(0, 30),
  ...(['🍞', '🐟', '🍞'] as const).map((thing, i) => draw(thing, 34).at(40 * i - 40, -16)),
);

export const pictures = {
  beach: placeCard('beach', { ground: 0.48 }),
  ...states({
    explorer: person('neighbour', 350, { pose: 'think', face: 'puzzled', hat: 'straw' }),
    explorerWincing: person('neighbour', 350, { pose: 'shrug', face: 'pout', hat: 'straw' }),
    /** With the upper half of the shell for a hat. */
    explorerCheers: group(cheering.ink(), shellHat.ink().pin('brim', cheering.spot('top'))).at(13, 0),
  }),
  ball,
  beat: drum(140),
  /** It carries a scroll in its beak. */
  duck: group(draw('🦆', 130).ink(), scroll.at(-52, -8)),
  shoppingList,
  treasure: chest(128, { open: true, content: group(...[-32, 0, 32].map((x) => coin(38).at(x, 8))) }),
  /** "No wonder my seat is so hard!" */
  sittingOnIt: bubble('难怪这么硌！', 'left'),
  ...states({
    egg1: spotted(false),
    eggCracked: spotted(true),
    /** A corner of the map hangs out of the crack like a tongue. */
    eggGaping: group(
      spotted(true),
      group(
        fill('M-38 -14L40 -14L36 62Q0 84 -34 62Z', 'tan', 8).ink(),
        stroke('M-16 2Q-22 30 4 36', 6, 'wood', { dash: [9, 10] }).plain(),
        stroke('M6 56L24 38M24 56L6 38', 8, 'red').plain(),
      ).at(8, -14),
    ),
    egg2: group(egg(250, { only: 'bottom', colour: 'lemon' }).ink(), map.ink().at(0, 35), sparkles(110).at(105, 115)),
  }),
  /** "Nothing in here." */
  nothing: bubble('这里面没有', 'left'),
  /** "The crack has closed again!" */
  healed: bubble('裂缝又合上了！', 'left'),
  /** "It has swallowed the map again!" */
  swallowed: bubble('它又把图咽回去了！', 'left'),
  /** "Much too heavy to carry!" */
  heavy: bubble('太沉了，搬不动！', 'left'),
};
