import {
  type Art,
  beam,
  bubble,
  cardShade,
  cloud,
  curtain,
  type Face,
  fill,
  flower,
  group,
  lamp,
  melt,
  oval,
  placeCard,
  rect,
  rod,
  states,
  steam,
  stool,
  stroke,
  sun,
  window,
  withFace,
  word,
} from '#draw';

const potted = (plant: Art) =>
  group(plant.at(0, 70), melt(fill('M-52 -70H52L38 0H-38Z', '#D9774B', 6), rect(122, 26, '#EE9468', 6).at(0, 76)));

const sunglasses = melt(
  stroke('M-34 -4H34', 5, 'coal'),
  ...[-15, 15].map((x) => rect(26, 19, 'coal', 8).at(x, 0)),
  stroke('M-21 1l5 -5M9 1l5 -5', 2.5, 'white'),
).plain();

/** An electric heater with a round reflector, which everybody calls a "little sun". */
const heater = (face: Face, on = false) =>
  group(
    ...(on ? [oval(226, 226, 'yellow').plain().fade(0.5).at(0, 40)] : []),
    melt(rect(20, 60, 'bark').at(0, -62), rect(120, 26, 'bark', 10).at(0, -96)).ink(),
    withFace(melt(oval(184, 184, 'red'), oval(150, 150, on ? 'orange' : 'lemon')).ink(), face, {
      width: 84,
      at: [0, 4],
    }).at(0, 40),
    word('小太阳', 28, { colour: 'white', rim: 'ink' }).at(0, -32),
  );

/** One of two curtains, `side` being -1 for the left, on which half of a smiling sun is printed. */
const printedCurtain = (side: 1 | -1) =>
  group(
    curtain(196, 340, '#9ADCF0'),
    sun(190, 'smile')
      .fade(0.85)
      .at(-98 * side, -20),
  )
    .crop(196, 360)
    .endsAt('left', 'right');

/** The heater as an electric fan. */
const fan = group(
  melt(rect(20, 60, 'bark').at(0, -62), rect(120, 26, 'bark', 10).at(0, -96)).ink(),
  withFace(
    group(
      melt(oval(184, 184, 'teal'), oval(158, 158, 'white')).ink(),
      ...[0, 120, 240].map((turn) => oval(44, 72, 'cyan').at(0, 40).turn(turn).plain()),
      oval(92, 66, 'white').plain(),
    ),
    'happy',
    { width: 84, at: [0, 4] },
  ).at(0, 40),
  word('小风扇', 28, { colour: 'white', rim: 'ink' }).at(0, -32),
  stroke('M-112 -76q-16 -12 -32 0t-32 0M-116 -40q-16 -12 -32 0t-32 0M-112 -4q-16 -12 -32 0t-32 0', 7, 'cyan').plain(),
);

export const pictures = {
  room: placeCard('room', { colouring: 'blue', ground: 0.26 }, stool(90).at(-168, -305)),
  // The sun has been waiting just outside.
  windowSpr: group(
    window(320, 270, group(rect(320, 270, 'sky').plain(), cloud(120).at(-90, -95))).ink(),
    sun(215, 'happy').at(0, 4),
  ),
  curtain1: printedCurtain(-1),
  curtain2: printedCurtain(1),
  /** Drawn aside, a curtain hides its half of the printed sun in its folds. */
  curtainFolded: curtain(196, 340, '#9ADCF0').crop(196, 360).endsAt('left', 'right'),
  rail: rod(450),
  light: beam(400, 290),
  ...states({
    flower: potted(flower(290, 'rose', { mood: 'wilts' })),
    flowerHoping: potted(flower(260, 'rose')),
    flowerSteaming: potted(group(flower(260, 'rose', { mood: 'wilts' }), steam(80).at(70, 290))),
    flowerBasking: potted(group(flower(260, 'rose', { mood: 'beams' }), sunglasses.at(0, 214))),
  }),
  ...states({
    heater: heater('smug'),
    heaterOn: heater('happy', true),
    heaterSulking: heater('pout'),
    heaterAsFan: fan,
  }),
  lamp: lamp(170),
  lampOn: lamp(170, { on: true }),
  drawing: group(
    rect(124, 150, 'white', 4).ink(),
    sun(92, 'smile').at(0, 16),
    stroke('M-48 56l10 -12l10 12l10 -12l10 12l10 -12l10 12l10 -12l10 12l10 -12', 5, 'lime').plain(),
  ),
  gloom: cardShade('dusk', 0.2),
  /** "A bulb is no sun!" */
  notLamp: bubble('灯泡又不是太阳！', 'middle'),
  /** "That's a heater! Are you making flower tea?" */
  notTea: bubble('这是取暖器！\n你泡花茶呢？', 'middle'),
  /** "A painted one? I'm not that green." */
  notDrawing: bubble('画的？别糊弄我！', 'middle'),
  /** "I can't walk, I have roots." */
  rooted: bubble('我有根，走不动呀', 'middle'),
  /** It has what it wanted: "Quick, some sunscreen!" */
  sunscreen: bubble('快！给我防晒霜！', 'middle'),
  /** The heater: "I'm a fan now!" */
  newJob: bubble('我改行吹风！', 'middle'),
  /** The sun on the curtain: "I'm only printed, I can't come down!" */
  printed: bubble('我是印的，下不来！', 'middle'),
  /** The curtain, when it is pushed up: "I'm no roller blind!" */
  noBlind: bubble('我又不是卷帘！', 'middle'),
  /** The sun behind it, when it shuts again: "Hey, don't shut it!" */
  stay: bubble('哎，别关呀！', 'middle'),
  /** From behind the curtain: "Who is knocking? Let me in!" */
  knock: bubble('谁在敲？快让我进来！', 'middle'),
};
