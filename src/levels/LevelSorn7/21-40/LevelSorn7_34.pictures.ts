import { animal, bubble, cardShade, draw, type Face, fill, group, oval, person, placeCard, states, torch } from '#draw';

const HEIGHT = 360;
const astronaut = (face: Face) => ({ face, pose: 'give' }) as const;
const fairy = person('fairy', 350, { face: 'shy', pose: 'wave' });
const cake = draw('🥮', 76);

export const pictures = {
  ...states({
    moon1: group(placeCard('moon', { ground: 0.4 }), cardShade('night', 0.6)),
    moon2: placeCard('moon', { ground: 0.4 }),
  }),
  ...states({
    boy: person('astronaut', HEIGHT, astronaut('puzzled')),
    /** The head alone, for the moment of the discovery. */
    head: person('astronaut', HEIGHT, { ...astronaut('wow'), only: 'head' }),
    headHungry: person('astronaut', HEIGHT, { ...astronaut('yum'), only: 'head' }),
  }),
  ...states({
    girl: fairy,
    /** All that the dark shows of her. */
    eyes: group(
      ...(['leftEye', 'rightEye'] as const).map((eye) =>
        group(oval(30, 36, 'lemon'), oval(13, 20, 'ink').at(-5, 0))
          .plain()
          .at(...fairy.spot(eye)),
      ),
    ),
  }),
  flashlight1: torch(120),
  /** The light of the torch, to the right. */
  flashlight2: fill('M-110 -14L60 -120Q160 0 60 120L-110 14Z', 'lemon').plain().fade(0.5),
  question: bubble('那边是什么？', 'left'),
  /** "Lend me that!" */
  request: bubble('借我照一照！', 'left'),
  /** "My light is for cows only!" */
  onlyCows: bubble('我这灯，只照牛！', 'left'),
  /** The fairy: "A guest, at last!" */
  welcome: bubble('总算来客人了！', 'middle'),
  /** The fairy's rabbit. */
  rabbit: animal('rabbit', 105, { pose: 'sit', face: 'happy' }).flip(),
  ...states({
    disturb1: draw('🛸', 165),
    saucerDelivering: group(draw('🛸', 165), draw('👽️', 42).turn(14).at(9, 47), cake.at(-36, -66), cake.at(36, -66)),
  }),
  /** The alien: "Your mooncakes!" */
  delivery: bubble('月饼外卖！', 'topRight'),
  disturb2: draw('🪨', 110),
  disturb3: draw('🚩', 110),
};
