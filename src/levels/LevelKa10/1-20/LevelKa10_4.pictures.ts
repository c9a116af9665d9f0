import {
  animal,
  bubble,
  type Face,
  group,
  melt,
  oval,
  pillow,
  placeCard,
  quilt,
  rect,
  shelf,
  socket,
  states,
  stroke,
  withFace,
  word,
  zzz,
} from '#draw';

const face = (mood: Face) => withFace(rect(100, 100, 'white').plain().fade(0), mood, { width: 84 });

/** A mouse in the charger, under a quilt. */
const mouse = (mood: Face) =>
  group(
    pillow(96).at(-50, -14),
    animal('mouse', 92, { pose: 'sit', face: mood }).at(-34, 6),
    quilt(150, 56, 'pink').scale(0.9).at(36, -24),
    ...(mood === 'sleep' ? [zzz(50).at(50, 40)] : []),
  );

export const pictures = {
  /** A charger with a bed in it. */
  bench: placeCard(
    'room',
    { colouring: 'blue', ground: 0.3 },
    socket(90, { plugged: true }).at(175, 290),
    stroke('M175 -255Q175 -150 110 -140', 10, 'blue').ink(),
    melt(
      rect(290, 196, 'white', 26),
      rect(248, 116, 'stone', 16).at(0, -26),
      word('充电器', 32).at(0, 64),
      oval(16, 16, 'lime').at(112, 64),
    )
      .ink()
      .at(-40, 178),
    shelf(470).at(0, 68),
  ),
  title_1: word('快给三节电池', 48),
  title_2: word('充电', 48, { colour: 'white' }).pad(0, 22),
  battery_2: melt(rect(52, 30, 'silver', 8).at(0, 128), rect(130, 240, 'navy', 22), rect(106, 212, 'white', 12)),
  battery_1: rect(106, 212, 'lime', 12).plain(),
  ...states({ faceTired: face('sad'), faceDizzy: face('dizzy'), faceFull: face('wow') }),
  ...states({ mouse: mouse('sleep'), mouseAwake: mouse('yawn'), mouseShocked: mouse('shock') }),
  /** "I'm charging too!" */
  meToo: bubble('我也在充电呢！', 'left'),
};
