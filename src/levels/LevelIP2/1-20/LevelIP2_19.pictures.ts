import { bubble, card, draw, frame, type PersonOptions, person, place, rect, states, withFace, word } from '#draw';

const princess = (options: PersonOptions) => person('princess', 320, options);
const prince = (options: PersonOptions) => person('prince', 300, options);

export const pictures = {
  bg: card(place('hills', 852, 820, { ground: 0.56 }), 0),
  /** A warning sign that doesn't say yet what of. */
  mark: frame(
    176,
    300,
    rect(16, 170, 'wood').ink().at(0, -100),
    rect(170, 96, 'yellow', 14).ink(),
    rect(150, 76, 'lemon', 8).plain(),
    draw('⚠️', 62).at(0, 70),
  ).endsAt('bottom'),
  ...states({
    stone: draw('🪨', 190),
    stoneSquashed: withFace(draw('🪨', 190), 'strain', { width: 110, at: [0, -30] }),
  }),
  ...states({
    boy1: prince({ pose: 'think', face: 'worry' }),
    boy2: prince({ pose: 'coverMouth', face: 'sneeze' }),
    princeRelieved: prince({ pose: 'wave', face: 'happy' }),
  }),
  ...states({
    girl1: princess({ pose: 'sideWalk', face: 'calm', hold: draw('📖', 70) }),
    girl2: princess({ pose: 'side', face: 'shock', hold: draw('📖', 70) }),
    girl3: princess({ pose: 'sideSeated', face: 'happy', hold: draw('📖', 70) }).flip(),
  }),
  /** "Care… care… ATISHOO!" */
  bubble: bubble('小……小……阿嚏！', 'left'),
  /** "Hush, I'm at the best part." */
  absorbed: bubble('嘘，正精彩呢', 'left'),
  // The question: "There is a rock ahead. Princess, be careful!"
  title1: word('前面有石头，', 40),
  title2: word('公主要', 40),
  title3: word('小心！', 40).pad(0, 22),
};
