import { animal, bubble, card, clock, draw, type Face, frame, group, pillow, place, word } from '#draw';
import { seekers } from '../../LevelKaIP1/1-20/suspects';

const pyjamas = { clothes: 'pyjamas', extra: ['darkEyes'] } as const;
/** The chick on its pillow, on the ground. */
const chick = (face: Face, ...more: Parameters<typeof frame>[2][]) =>
  frame(270, 330, group(pillow(250).at(0, -110), animal('chick', 130, { face }).ink().at(0, -40), ...more));
const snore = (size: number) => word('Z', size, { colour: 'lemon' });

export const pictures = {
  land: card(place('forest', 2556, 820, { colouring: 'night' })),
  /** The snores, which come from beyond the edge and fade on their way. */
  trail: group(...[40, 52, 64, 78, 94, 112].map((size, i) => snore(size).at(95 * i, i % 2 ? 12 : -6))),
  leftovers: clock(96),
  ...seekers(
    { who: 'wolf', height: 340, face: 'bored', pose: 'coverEars', ...pyjamas, colour: 'cyan', second: 'cyan' },
    { who: 'pig', height: 280, face: 'yawn', pose: 'carry', ...pyjamas, colour: 'lemon', second: 'lemon' },
  ),
  man: chick('sleep', snore(110).at(-70, 90)),
  manCaught: chick('shock'),
  /** "Cock-a-doodle-doo! Get up, everybody!" */
  excuse: bubble('喔喔！起床啦！', 'right'),
  /** Awake, it does what a young rooster has to do. */
  manCheeky: frame(
    270,
    330,
    pillow(250).at(0, -110),
    animal('chick', 150, { face: 'happy', open: true }).ink().at(0, -30),
  ),
  leftoversAfter: draw('⏰', 92),
  /** "It wasn't me!" */
  notMe: bubble('不是我！'),
};
