import { barbell, bubble, draw, group, type PersonOptions, person, placeCard, states } from '#draw';
import { runner } from './LevelSorn5_1.pictures';

const athlete = (options: PersonOptions) =>
  person('woman', 310, { clothes: 'shorts', colour: 'lime', second: 'navy', hair: 'bun', ...options });
/** She holds the barbell at her shoulders, on the way up. */
const lifting = (options: PersonOptions = {}) =>
  athlete({ pose: 'lift', face: 'strain', reach: { left: [-40, 2], right: [40, 2] }, ...options });
const lady = (options: PersonOptions) =>
  person('lady', 390, { clothes: 'gown', colour: 'purple', hair: 'updo', extra: ['beads', 'earrings'], ...options });

export const pictures = {
  gym: placeCard('gym', { ground: 0.56 }),
  ...states({
    girl1: group(
      lifting().ink(),
      barbell(210, 'red').at(0, 4),
      lifting({ only: 'leftArm' }),
      lifting({ only: 'rightArm' }),
    ),
    weightLifterOffended: athlete({ pose: 'hips', face: 'angry' }),
    weightLifterCheering: athlete({ pose: 'pump', face: 'happy' }).flip(),
  }),
  ...states({
    girl2: lady({ pose: 'hips', face: 'smug' }),
    /** She goes shopping. */
    ladyLeaving: lady({ pose: 'wave', face: 'happy', hold: '🛍️', holdLeft: '🛍️' }),
    /** She has put the jersey on. */
    ladySporty: lady({ clothes: 'shorts', colour: 'green', second: 'navy', pose: 'hips', face: 'shy', lean: -6 }),
    ladySneezing: lady({ pose: 'wipe', face: 'sneeze', hold: draw('🎽', 70) }),
    ladyRefusing: lady({ pose: 'fold', face: 'pout' }),
  }),
  ...states({
    girl3: runner,
    runnerOffended: person('jogger', 290, { pose: 'hips', face: 'angry' }),
    runnerCheering: person('jogger', 290, { pose: 'cheer', face: 'happy' }),
  }),
  jersey: draw('🎽', 112),
  /** "Just right as a handkerchief!" */
  hankie: bubble('当手帕正好！', 'right'),
  /** "I won't change!" */
  refusal: bubble('我才不换！', 'middle'),
  /** "One more pull and I'm off!" */
  leavingLeft: bubble('再拉一下，\n我可走啦！', 'left'),
  leavingRight: bubble('再拉一下，\n我可走啦！', 'right'),
};
