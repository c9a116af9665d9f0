/*
 * Builds the art for a level on a stage, with a magician in handcuffs, a hat, and a chair with a
 * cat on it. Small helpers hold what the states of one figure share, so that a change of state
 * alters the face or pose but not the size.
 */
import {
  type Art,
  animal,
  bubble,
  bust,
  chair,
  cloth,
  draw,
  type Face,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  states,
  stool,
  zzz,
} from '#draw';

/**
 * The options are spread before the clothes, colour and hat, so they can't change her costume.
 * They come after the face, so a face among them would win over the first argument.
 */
const magician = (face: Face, options: PersonOptions) =>
  person('heroine', 360, { face, ...options, clothes: 'suit', colour: 'purple', hat: '🎩' });
/** Her wrists are where the handcuffs close round them. */
const cuffed = { reach: { left: [-34, -48], right: [34, -48] } } as const;

const cuff = ring(58, 58, 13, 'silver');
/**
 * Links 15 wide and 12 apart overlap by 3 and reach 19.5 to either side. That just meets the open
 * cuffs, whose inner edges are at 48 - 29 = 19.
 */
const chain = [-12, 0, 12].map((x) => oval(15, 11, 'stone').at(x, 0));

/** A chair with a cat that is heavier than it looks. */
const chairAndCat = (face: Face, ...more: readonly Art[]) =>
  group(
    chair(260, { colour: 'red' }),
    animal('cat', 150, { pose: 'lie', face, colour: 'lilac' }).ink().at(0, 20),
    ...more,
  );

/**
 * The worn chain hangs in a parabola: the middle link is at -18, the outer ones at 26² / 70 - 18,
 * about -8. The rabbit on the chair has the cat's size and place, so it lies just where the cat
 * lay.
 */
export const pictures = {
  stage: placeCard('stage'),
  ...states({
    girl1: magician('worry', cuffed),
    girl2: magician('happy', { pose: 'cheer' }),
    magicianAnnoyed: magician('angry', cuffed),
  }),
  ...states({
    /** Round her wrists, seen from the side. */
    handcuffs1: melt(
      ...[-26, -13, 0, 13, 26].map((x) =>
        oval(16, 11, 'stone')
          .turn(-x)
          .at(x, x ** 2 / 70 - 18),
      ),
      ...[-39, 39].map((x) =>
        rect(36, 18, 'silver', 6)
          .turn(x * 0.7)
          .at(x, 0),
      ),
    ).pad(8, 12),
    handcuffs2: melt(cuff.at(-48, -6), cuff.at(48, 8), ...chain),
  }),
  ...states({ head1: bust('rabbit', 84, { face: 'wink' }), head2: bust('rabbit', 84, { face: 'happy' }) }),
  catInHat: animal('cat', 190, { pose: 'sit', face: 'shock', colour: 'lilac' })
    .ink()
    .crop(164, 150, -28, 45)
    .endsAt('bottom'),
  /** An upturned top hat on a stool. */
  hat: group(
    stool(110).at(0, -90),
    melt(rect(96, 92, 'coal', 10).at(0, 10), rect(98, 18, 'red').at(0, 34), rect(150, 20, 'coal', 10).at(0, 56))
      .ink()
      .at(0, 10),
  ),
  ...states({
    chair: chairAndCat('sleep', zzz(56).at(74, 100)),
    chairGrumbling: chairAndCat('smug', bubble('一根手指？').ink().at(0, 130)),
    chairLifted: chairAndCat('shock'),
    chairTaken: group(
      chair(260, { colour: 'red' }),
      animal('rabbit', 150, { pose: 'lie', face: 'smug' }).ink().at(0, 20),
    ),
  }),
  key: draw('🗝️', 100).turn(90),
  handkerchief: cloth(130, { colour: 'rose' }),
};
