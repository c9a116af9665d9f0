import {
  type Art,
  bubble,
  draw,
  fill,
  group,
  melt,
  musicNotes,
  nightcap,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  states,
  stroke,
  wearing,
  wheel,
} from '#draw';

const baby = (options: PersonOptions) => person('baby', 320, options);
const cone = (size: number) =>
  group(oval(size, size, 'coal'), ring(size * 0.74, size * 0.74, 6, 'grey'), oval(size * 0.3, size * 0.3, 'silver'));

/** A pram, with whoever lies in it. */
const stroller = (...content: readonly Art[]) => {
  const size = content.length > 0 ? 1.3 : 1;
  return group(
    ...[-48, 48].map((x) => wheel(48 * size).at(x * size, -66 * size)),
    stroke('M70 10L112 56H130', 11, 'silver').scale(size).ink(),
    fill('M-86 0Q-84 -84 0 -84V0Z', 'cyan').scale(size).ink(),
    ...content,
    fill('M-86 0H86Q76 56 30 56H-30Q-76 56 -86 0Z', 'teal').scale(size).ink(),
  );
};

export const pictures = {
  room: placeCard('room', { ground: 0.45, colouring: 'lilac' }, oval(430, 130, 'wallPink').plain().at(0, -210)),
  ...states({
    baby: baby({ pose: 'sit', face: 'cry' }),
    babyWailing: baby({ pose: 'cheer', face: 'cry' }),
    babyDrinking: baby({ pose: 'sit', face: 'yum', hold: draw('🍼', 96) }),
    babyListening: baby({ pose: 'sit', face: 'pout' }),
    babyDancing: baby({ pose: 'cheer', face: 'happy' }),
    babyAsleep: baby({ pose: 'sit', face: 'sleep' }),
  }),
  sound: group(melt(rect(128, 230, 'purple', 18)), cone(98).at(0, -48), cone(62).at(0, 58)).ink(),
  noise: musicNotes(80),
  ...states({
    stroller: stroller(),
    /** The neighbour lies in it, his feet over the edge, and sucks the bottle. */
    strollerOccupied: stroller(
      ...[70, 98].map((x) => oval(29, 47, 'skin').turn(14).ink().at(x, 47)),
      wearing(nightcap('blue'))(person('uncle', 252, { face: 'sleep', only: 'head' }))
        .centre()
        .ink()
        .at(-21, 73),
      draw('🍼', 84).turn(-45).ink().at(34, 27),
    ),
  }),
  feed: draw('🍼', 130),
  wah: bubble('哇——哇——', 'middle'),
  waah: bubble('哇——太冷清啦！', 'middle'),
  /** "Full! Now I can go on crying!" */
  full: bubble('吃饱了，接着哭！\n哇——', 'middle'),
  more: bubble('咦？还要听！', 'middle'),
  otherOne: bubble('哇——那边也要响！', 'middle'),
  /** He comes from next door in his nightcap: "Now it's me who can't sleep!" */
  neighbour: wearing(nightcap('blue'))(person('uncle', 330, { pose: 'coverEars', face: 'cry' })),
  myTurn: bubble('现在轮到我\n睡不着了！', 'middle'),
  /** "Who will rock me?" */
  lullMe: bubble('谁来摇摇我？', 'left'),
  lala: bubble('啦啦啦～', 'middle'),
};
