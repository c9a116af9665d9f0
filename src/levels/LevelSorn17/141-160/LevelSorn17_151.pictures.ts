/*
 * Builds the crowd of letters, the sleeper, the officer and their bubbles from a few helpers. One
 * letter function serves the crowd, the sleeper and the capped deputy, so they all share one
 * shape. The crowd holds only b, d and q; the p is drawn as a picture of its own, in a colour that
 * no letter of the crowd has.
 */
import {
  bubble,
  type Colour,
  column,
  type Face,
  fill,
  group,
  markerRing,
  melt,
  oval,
  person,
  placeCard,
  rect,
  row,
  states,
  withFace,
  word,
  zzz,
} from '#draw';

/** A small letter with a face in its bowl. The four differ only in where the stem is. */
const letter = (which: 'b' | 'd' | 'p' | 'q', colour: Colour, face: Face) => {
  // The sign of x picks the side of the stem, that of y whether it rises or hangs. For b that
  // gives x = -27 and y = 1: a stem on the left, shifted up by 17, which ends level with the
  // bowl's foot and stands about 35 above its top.
  const x = which === 'b' || which === 'p' ? -27 : 27;
  const y = which === 'b' || which === 'd' ? 1 : -1;
  const bowl = melt(rect(15, 104, colour, 7).at(x, 17 * y), oval(68, 68, colour), oval(48, 48, 'white'));
  // The face goes on while the origin is still the middle of the bowl. Centring comes last, as it
  // moves the whole letter by its box, and the bowl of a b then lies about 17 below the origin.
  return withFace(bowl, face, { width: 38, at: [0, 0] })
    .ink()
    .centre();
};

/**
 * The face is the only thing that varies, so swapping these pictures changes the mood of the whole
 * crowd and leaves each letter in its place.
 */
const children = (face: Face) =>
  column(
    [
      row(
        [
          letter('b', 'red', face),
          letter('q', 'blue', face),
          letter('d', 'green', face),
          letter('q', 'amber', face),
          letter('b', 'purple', face),
        ],
        20,
      ),
      row(
        [
          letter('q', 'pink', face),
          letter('d', 'orange', face),
          letter('b', 'cyan', face),
          letter('q', 'lime', face),
          letter('d', 'red', face),
        ],
        20,
      ),
      row(
        [
          letter('d', 'blue', face),
          letter('b', 'amber', face),
          letter('q', 'purple', face),
          letter('b', 'green', face),
          letter('q', 'orange', face),
        ],
        20,
      ),
    ],
    14,
  );

const officer = (face: Face, pose: 'think' | 'shrug' | 'hips' | 'salute') => person('police', 300, { face, pose });

/**
 * The deputy's cap is fitted by number: a letter 104 high, scaled by 2.1, reaches about 109 above
 * its middle, and the cap's band, raised by 122, starts at 110. A new scale needs a new height for
 * the cap.
 */
export const pictures = {
  playground: placeCard('playground', 0.6),
  ...states({
    letters: children('smile'),
    lettersDenying: children('smug'),
    lettersLaughing: children('happy'),
  }),
  notice: group(
    melt(rect(16, 110, 'wood').at(0, -120), rect(200, 220, 'wood', 12), rect(178, 198, 'paper', 6)).ink(),
    word('走丢了', 38, { colour: 'crimson' }).at(0, 70),
  ),
  ...states({ dozer: letter('p', 'rose', 'sleep').pad(14, 4), dozerAwake: letter('p', 'rose', 'yawn').pad(14, 4) }),
  snore: zzz(34),
  circle: markerRing(140, 150),
  ...states({
    officer: officer('worry', 'think'),
    officerLost: officer('dizzy', 'shrug'),
    officerAmazed: officer('shock', 'hips'),
    officerGlad: officer('happy', 'salute'),
  }),
  /** The p in an officer's cap. */
  deputy: group(
    letter('p', 'rose', 'smug').scale(2.1),
    melt(
      fill('M-74 -6Q-96 -56 -50 -62Q0 -84 50 -62Q96 -56 74 -6Z', 'navy'),
      rect(140, 20, 'ink', 8).at(0, -2),
      oval(28, 30, 'gold').at(0, 34),
    )
      .ink()
      .at(0, 122),
  ),
  /** "I'm joining the police, too!" */
  recruit: bubble('我也要当警察！', 'right'),
  /** "I'm a d. Stop turning me!" */
  turned: bubble('我是d，别转了！', 'left'),
  /** "You are upside down. I'm not!" */
  upsideDown: bubble('倒的是你，不是我！', 'left'),
  /** "I've been lying here all along!" */
  here: bubble('我一直趴在这儿呀', 'right'),
};
