import {
  type Art,
  animal,
  bubble,
  card,
  draw,
  type Face,
  frame,
  group,
  lilyPad,
  musicNotes,
  oval,
  person,
  pillow,
  place,
  rect,
  row,
  states,
  steps,
  stroke,
  sweat,
  wateringCan,
  window,
  word,
  zzz,
} from '#draw';

/** The frogs' song, written in the sky. */
const croak = (text: string, size: number) =>
  frame(
    270,
    230,
    word(text, size, { colour: 'lemon', rim: 'green' }).at(0, -20),
    musicNotes(size * 0.9, { count: 3 }).at(0, 70),
  );
/** The man down to his belt: the balcony hides the rest. */
const man = (face: Face, can: Art, tilt = 0) =>
  group(
    person('uncle', 380, { clothes: 'pyjamas', extra: ['darkEyes'], face, tilt, pose: 'give' })
      .ink()
      .crop(260, 210, 0, 95)
      .endsAt('bottom')
      .at(0, -95),
    can,
  );
/** Water that falls from the can into the basin. */
const water = group(...steps(0, 10).map((i) => sweat(34).at(i % 2 ? 10 : -10, -38 * i)));
const frogs = (face: Face, open: boolean) =>
  group(
    animal('frog', 140, { face, open }).at(-66, 0),
    group(animal('frog', 132, { face, open, colour: 'lime' }).ink(), draw('🌸', 40).ink().at(34, 58)).at(66, -4),
  );
/** A stone basin, of which the inside shows. */
const basin = (...inside: Art[]) => group(oval(230, 100, 'stone'), oval(196, 70, 'bark').plain().at(0, 8), ...inside);

export const pictures = {
  customIcon: row(
    [person('uncle', 300, { clothes: 'pyjamas' }), animal('frog', 200), animal('frog', 200, { colour: 'lime' })],
    40,
  ),
  /** A garden at night, with the house of the man who can't sleep on the left. */
  street: card(
    group(
      place('garden', 510, 820, { ground: 0.36, colouring: 'night' }),
      rect(230, 700, '#8C7BB8').plain().at(-150, 60),
      window(150, 260, 'lemon').at(-150, 150),
    ).crop(510, 820),
  ),
  balcony: group(
    rect(200, 100, '#B9AEDD'),
    rect(212, 18, 'silver', 8).at(0, 52),
    ...steps(-80, 81, 40).map((x) => rect(12, 100, 'silver', 4).at(x, 0)),
    rect(216, 26, 'stone', 6).at(0, -56),
  ),
  firework_1: croak('呱', 80),
  /** "Encore, croak!" */
  firework_2: croak('再来一呱！', 54),
  ...states({
    man_stand: man('yawn', wateringCan(130).at(122, -25)),
    man_pee: man('happy', group(water.at(167, -85), wateringCan(130).turn(50).at(122, -15))),
    /** He nods off over the railing. */
    manAsleep: group(man('sleep', wateringCan(130).at(122, -25), -6), zzz(80).at(95, 85)),
  }),
  ...states({
    /** The mud has dried and cracked, and the lily has withered. */
    firecrackers: basin(
      oval(196, 70, 'sand').plain().at(0, 8),
      stroke('M-70 -14L-40 -2L-46 18M-40 -2L-4 -8L10 12M-4 -8L14 -34M10 12L52 2L84 -8M52 2L44 -26', 5, 'bark').plain(),
      draw('🥀', 64).ink().at(-30, 44),
    ),
    basinFull: basin(oval(196, 70, 'cyan').plain().at(0, 8), lilyPad(70, 24).at(40, 12)),
  }),
  ...states({ couple: frogs('happy', true), couple_expression: group(frogs('sleep', false), zzz(70).at(0, 110)) }),
  rooster: animal('rooster', 150, { open: true, face: 'happy' }).flip(),
  /** "Cock-a-doodle-doo!" */
  crowing: bubble('喔喔喔！', 'left'),
  pillow: pillow(124, { colour: 'pink' }),
  /** "So soft! Only a bit dry, croak!" */
  soSoft: bubble('好软！就是太干，呱！', 'middle'),
  /** "So dry, croak!" */
  again: bubble('天好干呀，呱！', 'middle'),
};
