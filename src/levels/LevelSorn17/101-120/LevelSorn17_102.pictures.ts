import {
  bigFace,
  brickWall,
  bubble,
  draw,
  type Face,
  fill,
  frame,
  group,
  hammer,
  oval,
  person,
  place,
  placeCard,
  portrait,
  rect,
  states,
  stroke,
} from '#draw';

const ironDoor = group(
  rect(196, 384, 'coal', 14),
  rect(176, 368, 'stone', 10).at(0, -3),
  ...[-30, -150].map((y) => stroke(`M-74 ${-y}H76`, 8, 'silver', { dash: [0.1, 21] })),
).ink();

/** The jailer, seen through the barred hatch of the door. */
const hatch = (face: Face) =>
  group(
    frame(140, 124, rect(140, 124, 'lemon').plain(), bigFace('thief', 104, { face }).centre().ink().at(0, -2)),
    stroke('M-46 -60V60M46 -60V60M-70 -62H70V62H-70Z', 7, 'coal').plain(),
  );

const brick = rect(54, 28, '#B7A9C9', 4).ink();

const likeness = (face: Face) =>
  portrait(126, 150, { content: bigFace('thief', 92, { face }).centre().ink().at(0, -12) }).turn(5);

export const pictures = {
  cellar: placeCard('cellar', 0.38),
  wall: group(
    brickWall(510, 600, '#B7A9C9').plain().crop(502, 600).rounded(25).at(0, -32),
    ironDoor.at(-125, -76),
    draw('🔒', 84).at(-75, -160),
  ).crop(502, 536),
  ...states({
    jailerDozing: hatch('sleep'),
    jailerGloating: hatch('sly'),
    jailerWashed: group(hatch('happy'), draw('💦', 56).at(48, 34)),
    jailerBaffled: hatch('shock'),
    jailerDrenched: group(hatch('dizzy'), ...[-50, 0, 50].map((x) => draw('💦', 60).at(x, 40 - Math.abs(x) / 3))),
  }),
  crack: stroke('M-20 -80L4 -44L-14 -12L14 18L0 48L18 84M4 -44L40 -54L58 -34M-14 -12L-50 4M14 18L46 34', 3, '#7A6A96')
    .plain()
    .pad(14),
  /** "Strong as ever": the jailer, as he sees himself. */
  ...states({ portrait: likeness('smug'), portraitAghast: likeness('shock') }),
  // The meadow outside, in a ragged rim of bricks.
  hole: group(
    place('meadow', 176, 270, 0.35).rounded(50),
    stroke(
      'M-50 -136H30V-124H72V-92H92V-30H84V30H94V92H70V130H10V138H-66V112H-92V50H-84V-10H-94V-84H-74V-118H-50Z',
      16,
      '#84749F',
    ).plain(),
  ),
  chip: group(
    brick.at(-50, 0),
    brick.turn(-12).at(10, -6),
    brick.turn(20).at(70, 0),
    brick.turn(8).at(-16, 24),
    oval(18, 14, '#B7A9C9').at(44, -28),
    fill('M-90 20L-72 8L-62 28Z', '#B7A9C9'),
  ),
  ...states({
    princessSad: person('princess', 280, { face: 'pout', pose: 'bow' }),
    princessReading: person('princess', 280, { face: 'yawn', pose: 'coverMouth' }),
    princessFree: person('princess', 280, { face: 'happy', pose: 'wave' }),
    princessSquirts: person('princess', 280, { face: 'happy', look: 'left', holdLeft: draw('🔫', 130) }),
  }),
  book: draw('📕', 96).turn(-8),
  gun: draw('🔫', 160).turn(12),
  hammer: hammer(140).turn(25),
  /** "Solid iron. It won't budge!" */
  ironDoor: bubble('纯铁的门，弄不开！', 'middle'),
  /** "Thanks, I needed a wash!" */
  thanks: bubble('谢啦，正好洗把脸', 'middle'),
  /** "Read on. You've plenty of time." */
  noTime: bubble('慢慢看，有的是时间', 'middle'),
  jet: group(stroke('M38 54Q0 -34 -70 -10', 20, 'blue'), stroke('M38 54Q0 -34 -70 -10', 9, 'sky')).plain(),
  /** "I've washed already!" */
  washedAlready: bubble('今天洗过脸了！', 'middle'),
  /** "My fault, I didn't hang on!" */
  sorry: bubble('怪我，没挂稳！', 'right'),
  /** "I locked the door for nothing?" */
  myWall: bubble('我这门白锁了？', 'middle'),
};
