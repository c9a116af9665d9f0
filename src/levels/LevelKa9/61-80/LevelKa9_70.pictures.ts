import {
  dizzyStars,
  draw,
  group,
  line,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  spray,
  states,
  stroke,
  word,
} from '#draw';

const heroine = (options: PersonOptions) => person('heroine', 340, options);
const bear = (options: PersonOptions) => person('bear', 430, options);

export const pictures = {
  bg: placeCard(
    'stage',
    { ground: 0.36 },
    group(oval(170, 170, 'paper').ink(), word('武', 116, { colour: 'red', weight: 1 })).at(0, 235),
  ),
  ...states({
    role_1: heroine({ face: 'angry', reach: { left: [-72, 20], right: [72, 10] } }),
    heroineKicking: heroine({ face: 'strain', pose: 'kick' }),
    heroineDazed: group(heroine({ face: 'dizzy', pose: 'fall' }).ink(), dizzyStars(130).at(-20, 170)).at(40, 0),
    heroineAiming: heroine({ face: 'wink', reach: { right: [86, -44] } }),
  }),
  ...states({
    role_2: bear({ face: 'smug', pose: 'fold' }),
    bearTickled: bear({ face: 'happy', pose: 'hips' }),
    role_3: group(
      bear({ face: 'sneeze', reach: { left: [-80, -20], right: [86, -50] } }).ink(),
      spray(200, 170).at(0, -70),
      line(
        [
          [0, 30],
          [0, 130],
        ],
        7,
        'wood',
      )
        .at(0, 150)
        .ink(),
      rect(76, 50, 'white', 4).at(42, 254).ink(),
    ),
  }),
  gun: draw('🔫', 100).flip(),
  jet: stroke('M-50 60Q0 40 40 -40M-50 60Q10 56 60 0', 10, 'cyan', { dash: [22, 16] }).plain(),
};
