import {
  animal,
  bubble,
  card,
  draw,
  fill,
  group,
  inCar,
  melt,
  type PersonOptions,
  place,
  rect,
  states,
  stroke,
} from '#draw';

const car = (options: PersonOptions) => inCar('rabbit', 205, { paint: 'red', ...options });

export const pictures = {
  sky: card(place('sky', 510, 820)),
  /** A blackboard on a post: what is written on it in chalk can be rubbed off. */
  sign: group(
    rect(26, 420, 'wood', 6).ink().at(60, -70),
    melt(rect(430, 160, 'wood', 16), rect(398, 128, 'board', 8))
      .ink()
      .at(0, 177),
    stroke('M-170 34Q-120 22 -70 36M60 -40Q110 -52 168 -36', 12, 'white').plain().fade(0.16).at(0, 177),
  ),
  /** What a finger has wiped off the blackboard. */
  smear: stroke('M-26 26L26 18M-28 4L28 -4M-26 -18L26 -26', 15, 'board').plain().fade(0.85),
  /** The cliff fills the lower left corner of the card, so only its free edge has a line. */
  mountain: group(
    fill('M-170 100V-128H120Q160 -128 166 -104L140 -40L158 10L120 70L134 126H-144Q-170 126 -170 100Z', 'sandDeep'),
    fill('M-170 -96V-128H120Q160 -128 166 -104L150 -96Z', 'leaf'),
    stroke('M-120 -20L-70 10M20 -40L70 -14M-40 70L20 90M-130 90L-100 102', 8, 'tan'),
    stroke('M-170 -128H120Q160 -128 166 -104L140 -40L158 10L120 70L134 126', 5, 'ink'),
  ).plain(),
  ...states({
    car: car({ face: 'smile' }),
    carSinging: car({ face: 'whistle' }),
    carBraking: car({ face: 'shock' }),
    carSafe: car({ face: 'happy' }),
  }),
  bird: group(animal('sparrow', 110, { pose: 'fly', face: 'shock' }), draw('📣', 76).flip().at(-66, -8)),
  /** "Stop! A cliff!" */
  shout: bubble('停车！悬崖！', 'middle'),
  reading: bubble('兜风去喽～', 'middle'),
  ignoring: bubble('我只信牌子～', 'middle'),
  phew: bubble('刹车！好险！', 'middle'),
};
