import {
  bubble,
  cloud,
  draw,
  type Face,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  shower,
  states,
  umbrella,
  withFace,
} from '#draw';

const boy = (face: Face) => person('boy', 250, { face, colour: 'yellow', without: ['rightArm'] });
const man = (options: PersonOptions) =>
  person('man', 300, { clothes: 'suit', colour: 'coal', second: 'coal', extra: ['sunglasses'], ...options });

export const pictures = {
  park: placeCard('park', { ground: 0.2 }),
  /** The sand of the playground. */
  ground: group(oval(480, 90, 'sandDeep'), oval(440, 66, 'sand').at(0, 6)).plain(),
  ...states({ boy: boy('sly'), boyCheering: boy('happy') }),
  /** His arm with the water pistol, stretched out to the right. */
  hand: group(
    person('boy', 250, { colour: 'yellow', only: 'rightArm', reach: { right: [84, -12] } }).at(-24, 12),
    draw('🔫', 72).flip().at(80, 8),
  ),
  ...states({
    man1: man({ face: 'smug', reach: { left: [-6, -8] } }),
    man2: man({ face: 'worry', reach: { left: [-62, 62] } }),
    manSoaked: man({ face: 'happy', pose: 'cheer' }),
  }),
  umbrella: umbrella(220, 200, { colour: 'coal', second: 'stone' }).turn(-105),
  board1: group(
    rect(36, 125, 'wood', 8),
    ...[-40, 0, 40].map((y) => rect(36, 5, 'bark').at(0, y)).map((x) => x.plain()),
  ),
  ...states({
    sharp: draw('🌵', 100),
    /** Watered by the rain. */
    sharpBlooming: group(draw('🌵', 100), draw('🌸', 44).at(0, 46), draw('🌸', 30).at(-34, 16)),
  }),
  bullet: oval(22, 22, 'cyan'),
  cloud: withFace(cloud(200, 'lilac'), 'strain'),
  rain1: shower(170, 530, 1),
  rain2: shower(170, 530, 2),
  rain3: shower(170, 530, 3),
  splash: draw('💦', 100),
  /** "Oops, too low!" */
  tooLow: bubble('哎呀，打低了', 'left'),
  /** "Oops, too high!" */
  tooHigh: bubble('哎呀，打高了', 'left'),
  /** The cloud: "I'm watering a flower on my way!" */
  watering: bubble('顺路浇个花！', 'topLeft'),
  /** "Ha ha, I give up!" */
  surrender: bubble('哈哈，我投降！', 'right'),
};
