import { bubble, column, draw, type Face, headAndBody, type PersonOptions, person, placeCard, states } from '#draw';

const HEIGHT = 540;
const suit = { clothes: 'suit', colour: 'purple', second: 'night' } as const;
const head = (face: Face) => headAndBody('singer', HEIGHT, { ...suit, face }).head;
const arm = (options: PersonOptions) => person('singer', HEIGHT, { ...suit, ...options, only: 'rightArm' });

export const pictures = {
  stage: placeCard('stage'),
  ...states({
    /** The conjurer, without her head and her right arm. */
    girl: person('singer', HEIGHT, { ...suit, pose: 'hips', only: 'body', without: ['rightArm'] }),
    expression1: head('smug'),
    expression2: head('happy'),
    hand1: arm({ pose: 'stand' }),
    hand2: arm({ reach: { right: [215, 215] } }),
    hand3: arm({ pose: 'hips' }),
  }),
  /** Her top hat. */
  hair: draw('🎩', 170),
  rabbit: draw('🐰', 96),
  /** Seven sweets on one string. */
  candy: column(
    (['🍬', '🍭', '🍫', '🍬', '🍭', '🍫', '🍬'] as const).map((sweet) => draw(sweet, 90)),
    4,
  ),
  /** "There's nothing in my hand!" */
  fib: bubble('我手里没东西！', 'middle'),
  /** "Well, so many!" */
  applause: bubble('哇，全被你拉出来啦！', 'middle', 'lemon'),
};
