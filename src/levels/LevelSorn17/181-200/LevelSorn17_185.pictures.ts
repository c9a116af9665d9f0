import {
  type Art,
  bubble,
  card,
  type Face,
  fill,
  group,
  oval,
  type PersonOptions,
  person,
  place,
  rect,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

const crescent = fill('M131 -151A200 200 0 1 0 131 151A165 165 0 1 1 131 -151Z', 'yellow', 2);

const moon = (face: Face) =>
  withFace(group(crescent, oval(30, 20, 'gold').at(-70, 140), oval(22, 16, 'gold').at(-90, -130)), face, {
    width: 80,
    at: [-150, 0],
  });

// The pieces that two cuts through (-150, 0) leave. Those of the lower half mirror the upper ones.
const tip = fill('M3 -153L45 -195A200 200 0 0 1 131 -151A165 165 0 0 0 3 -153Z', 'lemon').at(16, -4);
const horn = fill('M-150 0L-195 -45A200 200 0 0 1 45 -195L3 -153A165 165 0 0 0 -88 -62Z', 'yellow').at(0, 14);
const back = fill('M-150 0L-195 45A200 200 0 0 1 -195 -45Z', 'lemon').at(-14, 0);
const belly = fill('M-150 0L-88 -62A165 165 0 0 0 -88 62Z', 'lemon').at(14, 0);
const cut = stroke('M-215 65L80 -230', 5, 'rose', { dash: [14, 12] }).plain();
const andBelow = (art: Art) => [art.ink(), art.scale(1, -1).ink()];
const count = (text: string, x: number, y: number) => word(text, 38, { rim: 'white' }).at(x, y);

/** The pieces, with the tips or what is left of them. */
const slices = (...tips: Art[]) => group(...tips, ...andBelow(horn), back.ink(), belly.ink(), ...andBelow(cut));
const first = count('1', 78, 172);
const others = group(
  count('2', -105, 128),
  count('3', -194, 0),
  count('4', -104, 0),
  count('5', -105, -128),
  count('6', 78, -172),
);

const rabbit = (options: PersonOptions) => person('rabbit', 190, { clothes: 'spacesuit', colour: 'white', ...options });

export const pictures = {
  space: card(place('space', 510, 590)),
  ...states({
    icon: moon('sleep'),
    moonWoken: moon('shock'),
    icon1: group(slices(...andBelow(tip)), others, first),
    moonServed: group(slices(tip.scale(1, -1).ink()), others),
    /** Only the outlines of the six pieces are left, with their numbers. */
    moonEaten: group(slices(...andBelow(tip)).fade(0.4), others, first),
  }),
  ...states({
    rabbit: rabbit({ face: 'yum', pose: 'give', hold: '🍴' }),
    rabbitPouting: rabbit({ face: 'pout', pose: 'hips' }),
    rabbitCheering: rabbit({ face: 'wow', pose: 'cheer' }),
    rabbitChewing: rabbit({ face: 'chew', pose: 'cheeks' }),
    rabbitStartled: rabbit({ face: 'shock', pose: 'startle' }),
  }),
  night: rect(510, 590, 'night').fade(0.75).plain().rounded(28),
  /** "Who put out the light?" */
  whoWasIt: bubble('谁把灯\n关了？', 'right'),
  /** "Five to go!" */
  fiveLeft: bubble('还有五块！', 'right'),
  /** "It isn't a round cake!" */
  notRound: bubble('它又不是圆月饼！', 'right'),
};
