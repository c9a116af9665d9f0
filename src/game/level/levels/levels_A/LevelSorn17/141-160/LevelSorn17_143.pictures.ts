import {
  animal,
  bubble,
  bubbles,
  card,
  type Face,
  fill,
  frame,
  glass,
  group,
  melt,
  oval,
  person,
  place,
  rect,
  states,
  stroke,
  water,
} from '#draw';

const eagleEyes = {
  stern: melt(
    ...[-19, 19].map((x) => melt(oval(13, 15, 'ink'), oval(5, 5, 'white').at(2, 3)).at(x, 44)),
    stroke('M-32 -62L-9 -53M32 -62L9 -53', 5, 'ink'),
  ),
  shut: stroke('M-28 -46Q-19 -38 -10 -46M28 -46Q19 -38 10 -46', 4, 'ink'),
  wide: melt(...[-19, 19].map((x) => melt(oval(28, 30, 'ink'), oval(22, 24, 'white'), oval(8, 8, 'ink')).at(x, 48))),
};

/** An eagle from the front, 165 high when it stands. */
export function eagle(pose: 'sit' | 'stand' | 'fly', eyes: keyof typeof eagleEyes) {
  const wing =
    pose === 'fly'
      ? fill('M26 -14Q70 -74 136 -62Q134 -42 114 -38Q124 -22 98 -16Q102 2 76 4Q70 26 30 30Z', 'bark', 3)
      : fill('M30 -14Q70 4 60 56Q34 50 28 20Z', 'bark', 3);
  const foot = stroke('M18 54V76M18 72L6 80M18 72L30 80', 8, 'amber');
  return melt(
    ...(pose === 'sit' ? [] : [foot, foot.flip()]),
    oval(pose === 'sit' ? 124 : 94, 96, 'wood').at(0, -16),
    wing,
    wing.flip(),
    fill('M-44 -40C-44 -94 44 -94 44 -40L46 2L28 -6L16 10L0 -2L-16 10L-28 -6L-46 2Z', 'white', 3),
    eagleEyes[eyes],
    fill('M-15 -34Q0 -46 15 -34Q14 -14 0 -2Q-14 -14 -15 -34Z', 'amber', 3).ink('ink', 2),
  );
}

const rabbit = (face: Face, pose: 'coverMouth' | 'fall' | 'cheer') => person('rabbit', 270, { face, pose });
const reed = (height: number) => melt(stroke(`M0 0V${-height}`, 6, 'leaf'), rect(18, 56, 'wood', 9).at(0, height - 20));
const drinker = (face: Face) => animal('frog', 105, { face });

export const pictures = {
  shore: card(
    frame(
      510,
      820,
      place('meadow', 510, 820, 0.56),
      water(510, 450).at(0, -185),
      oval(640, 150, 'sand').plain().at(0, -410),
    ),
  ),
  // The surface, which lies in front of whatever is under water.
  river: rect(506, 380, 'seaDeep').plain().fade(0.22),
  leaves: group(reed(130).turn(-4), reed(170).turn(4).at(24, 0), stroke('M12 0Q30 -60 58 -84', 8, 'leaf')),
  leaf: melt(oval(200, 44, 'green'), stroke('M-70 0H70M-40 -12L40 12M-40 12L40 -12', 3, 'lime')),
  ...states({
    eagle: eagle('fly', 'stern'),
    eagleKeen: eagle('fly', 'wide'),
    eagleAsleep: eagle('fly', 'shut'),
  }),
  ...states({ boy1: rabbit('freeze', 'coverMouth'), boy2: rabbit('dizzy', 'fall'), boy3: rabbit('kiss', 'cheer') }),
  breath: bubbles(90),
  straw: melt(
    stroke('M-26 108L8 76V-84L30 -108', 15, 'white'),
    stroke('M-26 108L8 76V-84L30 -108', 15, 'red', { flat: true, dash: [15, 15] }),
  )
    .ink()
    .pad(14, 0),
  juice: glass(95, { level: 0.75, liquid: 'orange' }),
  ...states({ frog: drinker('yum'), frogRobbed: drinker('shock') }),
  /** "Don't rock my leaf, the juice will spill!" */
  careful: bubble('别晃，果汁要洒了', 'right'),
  /** "My straw!" */
  myStraw: bubble('我的吸管！', 'right'),
  /** "I can wait all day." */
  patience: bubble('我就不走！', 'left'),
};
