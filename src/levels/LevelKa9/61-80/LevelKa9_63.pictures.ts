import {
  type Art,
  badge,
  bubble,
  card,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  place,
  rect,
  states,
  stroke,
  withFace,
} from '#draw';

const SHORN = '#FFD9CC';

/** The numbers of its hairs. */
const numbers = [badge(40, 1).at(-88, 184), badge(40, 2).at(-90, -30), badge(40, 3).at(48, -34)];

/** A single hair that stands up from its root and ends in a point. */
const hair = fill('M-5 2C-8 -20 0 -46 26 -56C10 -40 6 -20 5 2Z', 'ink').plain();

/** One hair on the head, and two low on the flank, where the fleece bares them when it slips. */
const shorn = (face: Face) =>
  group(
    melt(
      ...[-62, -22, 38, 78].map((x) =>
        group(rect(26, 90, SHORN, 10).at(x, -95), rect(28, 22, '#5A4048', 7).at(x, -134)),
      ),
      oval(230, 170, SHORN),
    ).ink(),
    melt(oval(70, 32, 'skinShade').turn(-25).at(-200, 72), oval(70, 32, 'skinShade').turn(25).at(-70, 72)).ink(),
    withFace(oval(130, 132, '#F6D9BD'), face).at(-135, 62),
    ...[-1, 1].map((side) =>
      stroke('M-8 -6C4 -30 38 -24 36 0C34 18 12 16 14 2', 15, 'tan')
        .scale(side, 1)
        .at(-135 + side * 46, 104)
        .ink(),
    ),
    hair.at(-135, 124),
    hair.at(-58, -58),
    hair.at(0, -66),
  );

const farmer = (options: PersonOptions) => person('farmer', 225, { hold: '✂️', ...options }).flip();

const fleece = (pin: Art) =>
  group(
    melt(
      oval(210, 150, 'white'),
      ...Array.from({ length: 12 }, (_, i) =>
        oval(66, 66, 'white').at(98 * Math.cos((i * Math.PI) / 6), 68 * Math.sin((i * Math.PI) / 6)),
      ),
    ).ink(),
    rect(64, 54, 'cyan', 8).turn(12).at(40, -10).ink(),
    stroke('M-24 -19H24V19H-24Z', 3, 'white', { dash: [6, 8] })
      .turn(12)
      .at(40, -10)
      .plain(),
    pin.at(-52, 20),
  );

export const pictures = {
  farm: card(place('farm', 510, 590, { ground: 0.55, colouring: 'morning' })),
  ...states({
    role: farmer({ pose: 'give', face: 'smug' }),
    farmerPuzzled: farmer({ pose: 'give', face: 'puzzled' }),
    farmerSorry: farmer({ pose: 'shrug', face: 'shy' }),
  }),
  ...states({
    sheep_1: shorn('smile'),
    sheepBlushing: shorn('shy'),
    sheepOffended: shorn('angry'),
    sheepCounted: group(shorn('shy'), ...numbers),
    sheepSneezes: group(shorn('sneeze'), ...numbers),
  }),
  /** "You've seen it? Then count!" */
  remark: bubble('看都看了，数呀！', 'left'),
  /** "It's shorn already!" */
  alreadyShorn: bubble('早就剪完啦！', 'right'),
  /** "Atishoo! All three still there!" */
  sneeze: bubble('阿嚏！\n三根都在！', 'left'),
  /** The fleece, patched and pinned like a blanket. */
  sheep_2: fleece(draw('🧷', 70)),
  /** Its pin has sprung open. */
  fleeceOpen: fleece(stroke('M26 10H-24A13 13 0 0 1 -24 -16L24 -44', 7, 'stone').ink()),
};
