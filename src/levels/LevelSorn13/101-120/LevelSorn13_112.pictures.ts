import {
  bubble,
  cloud,
  draw,
  group,
  melt,
  oval,
  person,
  placeCard,
  rain,
  rect,
  states,
  steps,
  stroke,
  withFace,
  zzz,
} from '#draw';

/** A sweet potato, whose vines creep to both sides. */
const potato = group(
  ...[-1, 1].map((side) =>
    draw('🌿', 72)
      .turn(48 * side)
      .ink()
      .at(24 * side, 58),
  ),
  draw('🍠', 110).turn(225).ink().at(0, -18),
);

/** A ridge of the field, `height` deep below `y`, heaped up at each x. */
const ridge = (y: number, height: number, heaps: readonly number[]) => {
  const width = 490 / heaps.length + 4;
  return group(
    melt(
      rect(490, height, 'wood', 20).at(0, y - height / 2 + 3),
      ...heaps.map((x) => oval(width, 44, 'wood').at(x, y)),
    ).ink(),
    ...heaps.map((x, i) =>
      stroke('M-22 0Q0 -14 22 0', 5, 'tan')
        .plain()
        .at(x, y + 8 - (i % 2) * 3),
    ),
    ...heaps.map((x, i) =>
      oval(12, 8, i % 2 ? 'stone' : 'bark')
        .plain()
        .at(x + 24 - 9 * (i % 3), y - 18),
    ),
  );
};

export const pictures = {
  farm: placeCard('farm', { ground: 0.42, colouring: 'autumn' }),
  ...states({
    cloud1: withFace(cloud(180, 'silver'), 'smile'),
    cloud1Happy: withFace(cloud(180, 'silver'), 'wink'),
  }),
  ...states({
    cloud2: group(withFace(cloud(220, 'silver'), 'sleep').ink(), zzz(60).at(80, 70)),
    cloud2Awake: withFace(cloud(220, 'silver'), 'sneeze'),
  }),
  rain: rain(230, 330),
  /** A ploughed field. */
  land: group(
    ridge(92, 190, steps(-205, 206, 82)),
    ridge(30, 128, steps(-196, 197, 98)),
    ridge(-36, 62, steps(-205, 206, 82)),
  ),
  ...states({
    boy: person('boss', 340, { pose: 'bow', face: 'sad' }),
    boyGrumpy: person('boss', 340, { pose: 'hips', face: 'pout' }),
    boyEating: person('boss', 340, { pose: 'wave', face: 'yum', hold: '🍠' }).flip(),
  }),
  ...states({
    sweetpotatoes: group(...[-150, -50, 50].map((x) => potato.at(x, 0))),
    /** One is taken out, and the other two are awake. */
    sweetPotatoesEager: group(
      ...[-150, -50].map((x) => withFace(potato, 'happy', { at: [0, -20], width: 62 }).at(x, 0)),
    ),
  }),
  /** The left cloud: "I'm asleep, don't push me…" */
  asleep: bubble('睡着呢，推不动…', 'topLeft'),
  /** The left cloud: "Nobody to play with, so I won't wake up…" */
  lonely: bubble('没有伴儿，不想醒…', 'topLeft'),
  /** The right cloud: "I can't make rain on my own!" */
  alone: bubble('我一朵下不了雨呀', 'topRight'),
  /** "The soil is as hard as stone." */
  dry: bubble('土太干，挖不动'),
  /** A sweet potato whose leaves are pulled: "Let go of my hair!" */
  hair: bubble('别揪我头发！'),
  /** A sweet potato whose soil is dragged away: "Don't tear down my home, a pat will do!" */
  home: bubble('别拆我家，拍拍就行！'),
  /** The other sweet potatoes: "Me next, me next!" */
  meNext: bubble('下一个选我！选我！'),
};
