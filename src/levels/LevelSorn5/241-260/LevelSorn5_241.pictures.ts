import {
  type Art,
  animal,
  bubble,
  curtain,
  draw,
  fill,
  frame,
  group,
  melt,
  openHand,
  type PersonOptions,
  person,
  place,
  placeCard,
  rect,
  states,
  stroke,
  table,
  water,
  withFace,
  word,
} from '#draw';

const girl = (options: PersonOptions) => person('lady', 400, options);
/** A tank of its own for one goldfish. */
const fishTank = (fish: Art) =>
  group(
    rect(170, 130, 'sky', 18),
    rect(170, 100, 'cyan', 18).at(0, -15),
    fish.at(0, -14),
    rect(180, 14, 'white', 7).at(0, 66),
  );

/** "Sea view", and not a good one. */
const poster = frame(
  330,
  240,
  rect(330, 240, 'lemon'),
  rect(300, 170, 'sky').at(0, 22),
  stroke('M-150 30Q-125 6 -100 30T-50 30T0 30T50 30T100 30T150 30', 12, 'blue'),
  stroke('M-150 62Q-125 38 -100 62T-50 62T0 62T50 62T100 62T150 62', 12, 'blue'),
  draw('⛵', 80).at(-50, 30),
  word('大海（画的）', 32).at(0, -90),
);

export const pictures = {
  room: placeCard('room', { colouring: 'cream', ground: 0.36 }),
  /** The real sea. */
  seaWindow: group(
    melt(
      rect(380, 290, 'white', 12),
      frame(356, 266, place('sea', 380, 290, { ground: 0.55 })),
      rect(404, 16, 'lilac', 6).at(0, -149),
    ),
    curtain(56, 330, 'teal').at(-214, 0),
    curtain(56, 330, 'teal').at(214, 0),
  ),
  /** The water in front of the whale. */
  waves: melt(water(356, 82)).plain(),
  whale: animal('whale', 210, { face: 'pout' }).flip().ink().hovering(),
  /** "No littering in the sea!" */
  noLitter: bubble('别往海里乱扔！', 'right'),
  poster,
  ...states({
    girl: girl({ face: 'bored', pose: 'think' }),
    girlShrugging: girl({ face: 'pout', pose: 'shrug' }),
    girlThrilled: girl({ face: 'wow', pose: 'cheer' }).flip(),
    girlCaught: girl({ face: 'shy', pose: 'scratch' }),
  }),
  /** "One finger has no strength!" */
  tooWeak: bubble('一根手指没劲儿！'),
  /** "It still shows. Pull again!" */
  stillShows: bubble('还露着呢，再拽！'),
  /** "The floor isn't outside!" */
  notOutside: bubble('地上可不算外面！'),
  table: table(270, 130),
  ...states({
    fishTank: fishTank(withFace(draw('🐠', 90), 'sad')),
    /** "I want to see the real sea!" */
    fishTankLonging: group(fishTank(withFace(draw('🐠', 90), 'sad')), bubble('想看真的海！').at(10, 130)),
    fishTankAmazed: fishTank(withFace(draw('🐠', 90), 'wow')),
  }),
  cloth: group(
    fill('M-92 -72Q0 -92 92 -72L108 70Q84 84 62 68Q32 84 0 70Q-34 84 -62 68Q-86 84 -108 70Z', 'rose'),
    stroke('M-60 -60L-70 60M0 -66V62M60 -60L70 60', 5, 'pink'),
  ),
  /** A statue of two raised fingers: as many as the poster takes. */
  finger: group(
    rect(90, 26, 'silver', 6).at(0, -64),
    openHand(130, { folded: ['thumb', 'ring', 'little'], skin: 'smoke', sleeve: 'silver' }),
  ),
};
