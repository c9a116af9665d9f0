import {
  beam,
  bubble,
  bulb,
  card,
  type Face,
  fill,
  glow,
  group,
  melt,
  oval,
  place,
  rect,
  sparkles,
  states,
  stroke,
  withFace,
} from '#draw';

/** The tail that shines in the dark, and looks like nothing at all by day. */
const tail = (lit: boolean) =>
  melt(
    oval(104, 120, lit ? 'lemon' : '#C9B77C'),
    stroke('M-46 -12Q0 8 46 -12M-44 20Q0 40 44 20', 6, lit ? 'amber' : '#A8935C'),
  );

/** A plump firefly in her best bow, with one hand on her hip. */
const firefly = (face: Face, lit = false) =>
  group(
    ...[-1, 1].map((side) =>
      oval(74, 140, 'ice')
        .fade(0.85)
        .turn(side * 38)
        .at(side * 72, -24)
        .ink(),
    ),
    tail(lit).at(0, -112).ink(),
    melt(stroke('M-44 34Q-92 44 -72 80L-44 74M44 34Q84 30 100 -4', 12, 'bark')).ink(),
    oval(112, 120, 'wood').at(0, -42).ink(),
    melt(
      stroke('M-26 -84Q-34 -128 -62 -132M26 -84Q34 -128 62 -132', 8, 'bark'),
      ...[-62, 62].map((x) => oval(22, 22, 'amber').at(x, 132)),
    ).ink(),
    withFace(oval(150, 134, '#C98A5A'), face, { width: 108 })
      .at(0, 42)
      .ink(),
    melt(fill('M0 0L-38 -24V24ZM0 0L38 -24V24Z', 'rose', 8), oval(20, 20, 'pink'))
      .at(0, -30)
      .ink(),
  );

const spark = (size: number) => group(glow(size * 3), oval(size, size, 'lemon').plain());

export const pictures = {
  bedroom: card(place('bedroom', 510, 620, { ground: 0.2, colouring: 'lilac' })),
  ...states({
    girl: firefly('smug'),
    girlCross: firefly('angry'),
    girlFlattered: firefly('shy'),
    glow: group(glow(310).at(0, -45), firefly('happy', true)),
  }),
  lamp: group(rect(8, 56, 'coal').at(0, 50), fill('M-70 26Q-64 -26 0 -28Q64 -26 70 26Z', 'teal', 6)),
  ...states({
    bulb1: bulb(92, { on: true }).turn(180).pad(10),
    bulb2: bulb(92).turn(180).pad(10),
    bulbCrying: withFace(bulb(92).turn(180), 'cry', { width: 54, at: [0, -14] }),
  }),
  light: beam(300, 420),
  black: rect(514, 624, 'night', 30).plain().fade(0.9),
  /** Other fireflies, who have come to look. */
  friends: group(
    ...[
      [-200, -190],
      [-150, -60],
      [-215, 10],
      [-90, -250],
      [215, -230],
      [205, 60],
      [-40, 30],
    ].map(([x = 0, y = 0], i) => spark(16 + 5 * (i % 3)).at(x, y)),
    sparkles(70).at(-110, -150),
  ),
  /** "Praise me, quick!" */
  asking: bubble('快夸夸我！', 'right'),
  /** "I'm the brightest star there is!" */
  invitation: bubble('我可是会\n闪闪发光的！', 'right'),
  /** "And you haven't even seen my best side!" */
  flattery: bubble('最美的你\n还没看到呢！', 'right'),
  /** "That's no way to talk!" */
  rudeness: bubble('哼，哪有\n这么说话的！', 'right'),
  /** "Then keep looking!" */
  evasion: bubble('那就看到\n知道为止！', 'right'),
  /** "And what are you giggling at?" */
  politeness: bubble('那你偷偷\n笑什么？', 'right'),
  /** "Don't pull: it dazzles me all the same!" */
  tooBright: bubble('别拽，它还是\n亮得晃眼！', 'right'),
  /** The bulb: "So I've lost my job?" */
  laidOff: bubble('那我下岗了？', 'right'),
  /** "Told you so: I shine!" */
  inTheDark: bubble('看，我真的\n会发光吧！', 'right'),
};
