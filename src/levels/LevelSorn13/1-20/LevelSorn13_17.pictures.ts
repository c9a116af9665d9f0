import {
  type Art,
  animal,
  bubble,
  type Colour,
  cardLayer,
  darker,
  draw,
  type Face,
  fill,
  frame,
  group,
  oval,
  type PersonOptions,
  panel,
  person,
  placeCard,
  rect,
  water,
  word,
} from '#draw';

/** The rabbit in its jumping kit, in a frame of one size for all its looks. */
export const rabbit = (options: PersonOptions, ...more: readonly Art[]) =>
  frame(
    260,
    350,
    group(person('rabbit', 250, { clothes: 'shorts', colour: 'red', second: 'navy', ...options }).ink(), ...more).at(
      0,
      -20,
    ),
  );

/** A river bank with a flat top. Its edge is on the right. */
const bank = (colour: Colour) =>
  group(
    fill('M-130 0H60C70 40 44 70 56 110S40 190 54 330H-130Z', colour),
    fill('M-130 60H-40L-60 90H-130ZM-10 130H48L40 160H-30ZM-130 200H-70L-90 226H-130Z', darker(colour, 0.12)).plain(),
    rect(204, 26, 'lime', 12).at(-34, -4),
  );
const duck = (face: Face) => group(animal('duck', 110, { face }).ink(), oval(124, 26, 'seaDeep').plain().at(6, -48));

export const pictures = {
  sky: placeCard('hills', { ground: 0.3 }, water(510, 270).plain().at(0, -275)),
  mountain1: cardLayer(bank('sand').at(-170, -110)),
  mountain2: cardLayer(bank('sand').flip().at(170, -110)),
  carrot: draw('🥕', 74),
  boy1: rabbit({ pose: 'side', face: 'calm' }),
  /** It raises the hand that will catch the carrot. */
  rabbitProud: rabbit({ pose: 'hips', face: 'happy', reach: { left: [-95, 20] } }),
  boy2: rabbit({ pose: 'jump', face: 'strain' }).hovering(),
  /** It comes back with a water lily on its head. */
  boy3: rabbit({ pose: 'sideRun', step: 1, face: 'shy' }, draw('🪷', 70).at(8, 96)),
  splashing: frame(
    260,
    350,
    group(
      fill(
        'M-92 60C-110 -10 -100 -60 -84 -84C-70 -40 -50 -10 -30 4C-24 -60 -10 -110 0 -130C10 -110 24 -60 30 4C50 -10 70 -40 84 -84C100 -60 110 -10 92 60Z',
        'sea',
      ),
      ...[-1, 1].flatMap((side) => [oval(20, 26, 'sea').at(62 * side, 112), oval(14, 18, 'sea').at(104 * side, 116)]),
      oval(210, 44, 'white').plain().fade(0.7).at(0, -58),
    ),
  ),
  duck: duck('smile'),
  /** The duck judges the splash. */
  duckScores: group(
    duck('happy'),
    rect(8, 60, 'wood').at(46, 40).ink(),
    group(panel(84, 62, 'white', 10), word('10分', 30)).at(46, 92),
  ),
  /** "My carrot!" */
  myCarrot: bubble('我的胡萝卜！', 'right'),
  /** "I wait for the command." */
  waiting: bubble('等口令……', 'left'),
  /** "That wasn't the command!" */
  notThat: bubble('刚才那不是口令！', 'left'),
  /** "Commands that are dragged here don't count!" */
  dragged: bubble('拖来的口令不算！', 'left'),
};
