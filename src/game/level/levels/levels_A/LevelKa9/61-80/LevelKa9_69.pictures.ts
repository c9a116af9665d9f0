import { card, darker, draw, fill, melt, oval, place, states, stroke } from '#draw';

/** The green of the crocodile's skin. */
const moss = '#62BE5A';
/** One tooth, which points down unless it is turned. */
const tooth = (x: number, y: number, turn = 0) => fill('M-7 -2H7L0 14Z', 'white', 3).turn(turn).at(x, y);

/** The crocodile: jaws wide open, or weeping over the bone that is left. */
const crocodile = (weeps: boolean) =>
  melt(
    fill('M-90 176C-170 190 -214 130 -196 62C-180 104 -150 116 -96 96Z', moss, 6),
    ...[-70, 16].map((x) => oval(86, 38, darker(moss)).at(x, -178)),
    fill('M-112 176C-132 90 -110 -20 -40 -24C40 -20 62 90 50 176Z', moss, 8),
    fill('M-44 178C-50 100 -30 44 2 40C40 50 52 110 46 178Z', '#E5F2A8', 4),
    ...(weeps
      ? [
          draw('🦴', 130).at(16, -92),
          fill(
            'M-106 -60C-112 -130 -60 -160 -14 -142C30 -120 90 -112 140 -112C180 -110 190 -76 170 -60C176 -30 160 -12 130 -14C80 -10 40 16 -30 22C-80 18 -104 -10 -106 -60Z',
            moss,
            6,
          ),
          stroke('M168 -62Q110 -40 60 -50T6 -74', 6, 'ink'),
          ...[40, 86, 130].map((x) => tooth(x, 46)),
        ]
      : [
          fill('M-30 -40L110 -150Q90 -60 120 -8L-10 6Z', 'crimson', 4),
          fill('M0 -8Q50 -46 96 -20L90 4L0 8Z', 'pink', 4),
          ...[0, 1, 2].flatMap((i) => [tooth(60 + i * 30, 92 + i * 22, -42), tooth(70 + i * 30, 18 + i * 3, 172)]),
          fill(
            'M-106 -60C-112 -130 -70 -164 -24 -156C30 -150 70 -190 130 -210C170 -220 186 -180 160 -160C110 -140 60 -100 -6 -46L-60 -10Z',
            moss,
            6,
          ),
          fill(
            'M-106 -60C-104 -10 -70 30 -10 30C50 30 90 26 140 16C172 8 168 -26 140 -22C90 -10 40 -10 -6 -30Z',
            moss,
            6,
          ),
        ]),
    stroke('M-66 64Q-50 104 -8 96', 26, darker(moss)),
    oval(10, 8, 'ink').at(148, weeps ? 94 : 190),
    oval(64, 66, moss).at(-40, 160),
    ...(weeps
      ? [
          stroke('M-58 -156Q-40 -140 -22 -156', 7, 'ink'),
          stroke('M-52 -138Q-62 -70 -56 12M-28 -138Q-16 -70 -24 12', 13, 'cyan'),
        ]
      : [oval(44, 46, 'white').at(-38, 160), oval(18, 24, 'ink').at(-32, 158), oval(34, 20, 'blush').at(-30, 76)]),
  );

export const pictures = {
  shore: card(place('beach', 510, 690, 0.42)),
  ...states({ dinosaur_1: crocodile(false), dinosaur_2: crocodile(true) }),
  // Onion, chilli, cabbage, and the meat.
  vegetable_1: draw('🧅', 125),
  vegetable_2: draw('🌶️', 125),
  vegetable_3: draw('🥬', 165),
  vegetable_4: draw('🍖', 130).flip(),
};
