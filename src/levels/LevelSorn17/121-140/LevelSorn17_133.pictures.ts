/*
 * Draws the angler, his mosquitoes, the frog and its tongue in the looks that the level's scene
 * switches between by key. The mosquitoes vanish by swapping in a smaller swarm rather than by
 * hiding single insects, so their order and places here must agree with the level's tongue angles
 * and reaches.
 */
import {
  animal,
  bubble,
  type Face,
  fill,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  pond,
  rect,
  states,
  stroke,
  zzz,
} from '#draw';

/**
 * `options` is spread last, so a caller can override these defaults. The loose `cap` comes from
 * the same figure at the same size, and so matches the one that `boyRobbed` goes without.
 */
const angler = (options: PersonOptions) =>
  person('man', 380, { clothes: 'shorts', colour: 'yellow', hat: 'cap', ...options });

/** The first is eaten first. */
const swarm = (face: Face, eaten = 0) =>
  group(
    ...[
      animal('mosquito', 110, { face, pose: 'fly' }).at(20, -30),
      animal('mosquito', 75, { face, pose: 'fly' }).at(95, 65),
      animal('mosquito', 85, { face, pose: 'fly2' }).at(-85, 45),
    ].slice(eaten),
  );

/**
 * The tongue's round tip sits at 205, half of the 410 strip, thus right at its end; the level
 * stretches the whole from its other end.
 */
export const pictures = {
  lake: placeCard('meadow', { ground: 0.52, colouring: 'evening' }, pond(300, 60).at(110, -22)),
  ...states({
    boy: angler({ pose: 'coverEars', face: 'cry' }),
    boySwatting: angler({ pose: 'salute', face: 'dizzy' }),
    boyRelieved: angler({ pose: 'hips', face: 'happy' }),
    boyRobbed: angler({ pose: 'startle', face: 'shock', without: ['hat'] }),
  }),
  ...states({
    mosquito: swarm('sly'),
    mosquitoMocking: swarm('happy'),
    twoMosquitoes: swarm('shock', 1),
    oneMosquito: swarm('scared', 2),
  }),
  ...states({
    frog: animal('frog', 96, { face: 'sleep' }),
    frogFull: animal('frog', 135, { face: 'yum' }),
    frogCapped: animal('frog', 135, { face: 'smug' }),
  }),
  tongue: group(rect(16, 410, 'pink', 8), oval(44, 44, 'pink').at(0, 205)),
  snore: zzz(44, { colour: 'teal' }),
  stone: group(
    fill('M-92 66Q-104 -10 -66 -56Q-20 -84 44 -68Q102 -40 94 66Z', 'grey', 8),
    stroke('M-56 -30Q-36 -54 -6 -54', 8, 'silver'),
    stroke('M40 10l16 18l-8 22', 5, 'stone'),
  ).scale(0.82),
  cap: angler({ only: 'hat' }),
  /** The frog behind the stone: "Don't knock, nobody's in!" */
  nobody: bubble('别敲，没人在家！', 'middle'),
  /** "And a cap for dessert!" */
  dressed: bubble('饭后来顶帽子！', 'middle'),
  /** "Burp! Any more?" */
  burp: bubble('嗝～还有吗？', 'middle'),
};
