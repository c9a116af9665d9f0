import {
  bed,
  bubble,
  type Colour,
  draw,
  type Face,
  group,
  line,
  melt,
  oval,
  placeCard,
  quilt,
  rect,
  ring,
  states,
  stroke,
  withFace,
  word,
  zzz,
} from '#draw';

const powerSign = (colour: Colour) =>
  group(
    stroke('M-17 -12A24 24 0 1 0 17 -12', 9, colour).plain(),
    line(
      [
        [0, 6],
        [0, 32],
      ],
      9,
      colour,
    ).plain(),
  );

/** A robot on her back, whose chest has a power button. */
const robot = (face: Face, raised = false) =>
  group(
    ...[-1, 1].map((side) =>
      line(
        [
          [side * 90, -60],
          [side * 132, raised ? 20 : -130],
        ],
        30,
        'silver',
      ),
    ),
    line(
      [
        [0, 190],
        [0, 232],
      ],
      10,
      'stone',
    ),
    oval(34, 34, raised ? 'lime' : 'rose').at(0, 240),
    melt(rect(190, 250, 'cyan', 40).at(0, -110), oval(120, 120, 'white').at(0, -110)),
    melt(
      ...[-1, 1].map((side) => rect(30, 70, 'stone', 10).at(side * 122, 96)),
      rect(234, 188, 'silver', 44).at(0, 96),
      withFace(rect(190, 140, 'ice', 30).at(0, 96), face, { width: 116 }),
    ),
    powerSign('stone').at(0, -114),
  );

export const pictures = {
  bedroom: placeCard('bedroom', { ground: 0.6, colouring: 'blue' }),
  bed: bed(440, 720),
  ...states({
    doll: draw('🧸', 100),
    dollDrowsy: group(
      line(
        [
          [0, 40],
          [0, 66],
        ],
        6,
        'stone',
      ),
      oval(18, 18, 'rose').at(0, 70),
      draw('🧸', 100),
      powerSign('rose').scale(0.5).at(0, -16),
    ),
  }),
  ...states({
    girl1: robot('sleep'),
    robotDrowsy: robot('yawn'),
    robotShivering: robot('freeze'),
    girl2: group(robot('happy', true), word('100%', 48, { colour: 'leaf', rim: 'white' }).at(0, -26)),
  }),
  /** The button lights up from below while it is held. */
  charge: group(ring(128, 128, 14, 'lime').plain(), powerSign('leaf').at(0, -4)),
  quilt: quilt(420, 290, 'purple'),
  snoring: zzz(90),
  /** The teddy: "Just five more minutes of charging ..." */
  greeting: bubble('再充五分钟……', 'right'),
  /** "Power-saving mode: do not disturb." */
  saving: bubble('省电模式，勿扰', 'right'),
};
