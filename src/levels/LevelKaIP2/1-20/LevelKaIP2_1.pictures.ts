import { animal, bubble, card, clock, type Face, frame, group, pillow, place, word } from '#draw';
import { seekers } from '../../LevelKaIP1/1-20/suspects';

const pyjamas = { clothes: 'pyjamas', extra: ['darkEyes'], joy: { face: 'sleep', pose: 'sit', extra: [] } } as const;
const PILLOW = pillow(250).scale(1, 0.6).at(0, -115);
/** The chick on its pillow, on the ground. */
const chick = (face: Face, ...more: Parameters<typeof frame>[2][]) =>
  frame(270, 330, group(PILLOW, animal('chick', 160, { face, pose: 'sit' }).ink().at(0, -38), ...more));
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
  /** "Hush, they're asleep!" */
  excuse: bubble('嘘，他俩睡着啦！', 'right'),
  manCheeky: chick('happy'),
  leftoversAfter: clock(96, { time: [12, 0] }),
  /** "It wasn't me!" */
  notMe: bubble('不是我！'),
};
