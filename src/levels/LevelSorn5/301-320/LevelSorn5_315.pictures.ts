import { bubble, confetti, door, draw, type PersonOptions, person, placeCard, states } from '#draw';

const woman = (options: PersonOptions) => person('mum', 440, { hold: '🎂', ...options });
const man = (options: PersonOptions) => person('dad', 450, { colour: 'yellow', without: ['glasses'], ...options });

export const pictures = {
  room: placeCard('room', { ground: 0.3, colouring: 'pink' }),
  ...states({
    girl: woman({ face: 'scared' }),
    womanGiving: woman({ face: 'happy', pose: 'give' }),
    womanCheering: person('mum', 440, { face: 'happy', pose: 'cheer' }),
  }),
  ...states({
    man: man({ face: 'puzzled' }),
    manBlind: man({ face: 'blink' }),
    manPeeking: man({ face: 'sly' }),
    manWaiting: man({ face: 'happy', pose: 'coverEyes' }),
  }),
  door1: door(170, 440, { open: true, colour: 'tan' }),
  door2: door(170, 440, { colour: 'tan' }),
  dog: person('dog', 250, { face: 'yum', pose: 'carry', hold: draw('🎂', 120), hat: 'pointed' }),
  /** "May I look now?" */
  mayI: bubble('可以看了吗？', 'middle'),
  /** "Let go, and I'll look!" */
  tease: bubble('松手我就看啦', 'middle'),
  /** "That is no use: he is staring!" */
  noUse: bubble('没用，他瞪着眼呢！', 'left'),
  confetti: confetti(480, 260),
};
