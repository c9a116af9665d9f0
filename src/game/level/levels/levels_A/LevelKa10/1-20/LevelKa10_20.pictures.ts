import {
  balloon,
  draw,
  type Face,
  melt,
  type PersonOptions,
  person,
  placeCard,
  poly,
  row,
  sign,
  states,
  steps,
} from '#draw';

const kid = (options: PersonOptions) => person('kid', 290, { hair: 'curly', ...options });
const cook = (face: Face) => person('cook', 320, { face, pose: 'carry', hold: '🎂' });

export const pictures = {
  bg: placeCard('brickYard', { ground: 0.4 }, sign('生日快乐', { colour: 'wallPink' }).at(0, 255)),
  ...states({
    role_1: kid({ face: 'puzzled', pose: 'think' }),
    kidTickled: kid({ face: 'happy', pose: 'shrug' }),
    kidAmazed: kid({ face: 'wow', pose: 'cheer' }),
  }),
  /** Hair that stands on end. */
  spikes: melt(
    ...steps(-4, 5).map((i) =>
      poly(
        [
          [-20, 40],
          [0, 150 - (i % 2) ** 2 * 22],
          [20, 40],
        ],
        'brownHair',
        4,
      ).turn(i * 17),
    ),
  ),
  ...states({ role_2: cook('smile'), cookStartled: cook('shock') }),
  balloon: balloon(130, { string: false }),
  sparks: row([draw('⚡', 50).flip(), draw('⚡', 50)], 110),
};
