import { animal, bubble, card, diceCup, die, draw, group, type PersonOptions, person, place, states } from '#draw';

const fox = (options: PersonOptions) => person('fox', 260, { hat: '🎩', ...options });

export const pictures = {
  table: card(place('tableTop', 510, 620, { ground: 0.36, colouring: 'pink' })),
  ...states({
    fox: fox({ pose: 'fold', face: 'sly' }),
    foxLaughing: fox({ pose: 'hips', face: 'happy', tilt: -10 }),
    foxCaught: fox({ pose: 'coverMouth', face: 'shock' }),
    foxBeaten: fox({ pose: 'shrug', face: 'dizzy' }),
  }),
  cup: diceCup(270, { colour: 'purple' }),
  dice1: die(78, 5),
  dice2: die(78, 1),
  dice3: die(78, 3),
  // The fox's helper, who dozes on top of the dice.
  ...states({
    mouse: animal('mouse', 66, { pose: 'sit', face: 'sleep' }),
    mouseAwake: animal('mouse', 66, { pose: 'sit', face: 'happy' }),
  }),
  sweets: group(draw('🍭', 80).at(0, 22), draw('🍬', 62).at(-36, 0), draw('🍬', 62).flip().at(36, -4)),
  /** "Guessing doesn't count!" */
  noGuessing: bubble('瞎猜可不算！', 'left'),
  /** "You miscounted!" */
  miscounted: bubble('数错啦！', 'left'),
};
