import {
  animal,
  bubble,
  card,
  draw,
  type Face,
  fill,
  frame,
  ghost,
  group,
  line,
  melt,
  mirror,
  moon,
  oval,
  place,
  rect,
  ring,
  states,
  sun,
  word,
  zzz,
} from '#draw';

/** The inner size of a window. The blind is as large, so that it hangs just above the window while it is rolled up. */
const PANE = { width: 250, height: 250 };

const cushion = oval(250, 70, 'rose').at(0, -62);
const cat = (pose: 'sit' | 'lie', face: Face) => group(cushion, animal('cat', 190, { pose, face }));

const vainCat = cat('sit', 'smug');

export const pictures = {
  title1: word('太阳照得眼睛疼，', 36),
  title2: word('让小猫睡个午觉', 36),
  room: card(place('room', 2600, 820, { ground: 0.3, colouring: 'mint' })),
  /** Behind the blind: the view. */
  window1: frame(PANE.width + 20, PANE.height + 20, place('hills', PANE.width + 20, PANE.height + 20, 0.3)),
  /** In front of the blind: the frame and its sill. */
  window2: group(
    ring(PANE.width + 44, PANE.height + 44, 26, 'white', 10),
    rect(PANE.width + 90, 30, 'white', 8).at(0, -PANE.height / 2 - 26),
  ),
  /** The blind, with a night sky on it. */
  curtain: group(
    rect(PANE.width, PANE.height + 20, 'navy'),
    ...[-90, -45, 0, 45, 90].map((y) => rect(PANE.width, 5, 'night').at(0, y)),
    moon(150, 'sleep').at(0, 4),
    ...[
      [-90, 70],
      [88, 78],
      [-84, -66],
      [92, -50],
    ].map(([x = 0, y = 0]) => draw('⭐', 34).at(x, y)),
    rect(PANE.width, 16, 'wood').at(0, -PANE.height / 2 - 2),
  ).plain(),
  pull: group(
    line(
      [
        [0, 30],
        [0, 0],
      ],
      5,
      'bark',
    ),
    ring(34, 34, 8, 'wood').at(0, -16),
  ),
  ...states({ sun: sun(120, 'happy'), sunCheeky: sun(120, 'sly'), sunDazzled: sun(120, 'strain') }),
  /** The sun in its nightcap. */
  napper: group(
    sun(136, 'sleep'),
    group(
      fill('M-44 0Q-30 -70 62 -64Q40 -40 44 0Z', 'blue'),
      rect(104, 20, 'white', 10),
      oval(24, 24, 'white').at(66, 60),
    )
      .turn(-48)
      .at(-14, 44),
  ),
  sunbeam: fill('M-110 -210H110L190 210H-230Z', 'lemon').plain().fade(0.45),
  shade: rect(2600, 820, 'night').plain().fade(0.28),
  ...states({
    cat: cat('sit', 'hot'),
    catAngry: cat('sit', 'angry'),
    /** "I look far too good to sleep!" */
    catCool: group(
      vainCat.ink(),
      draw('🕶️', 104).at(...vainCat.spot('eyes')),
      bubble('太帅了，\n睡不着！', 'left').at(160, 120),
    ),
    catAsleep: cat('lie', 'sleep'),
  }),
  /** "Ouch, how dazzling!" */
  dazzle: bubble('哎哟，\n真晃眼！', 'topRight'),
  snores: zzz(90),
  sunglasses: draw('🕶️', 110),
  mirror: melt(mirror(120, 210), rect(70, 16, 'gold', 6).at(0, -110)),
  ghost: ghost(190, { pose: 'boo', face: 'happy' }),
};
