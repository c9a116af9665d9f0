/*
 * Draws a choir of cats with a bear hidden in it: the hall, the singers, the bear in paper ears
 * and whiskers, and a brown cat dressed as a bear. Small helpers fix size and pose, and their
 * callers add faces and colours. Each costume is placed by its wearer's head spot, so it follows a
 * change of size or pose.
 */
import {
  type AnimalOptions,
  animal,
  bubble,
  draw,
  fill,
  group,
  line,
  markerRing,
  oval,
  placeCard,
  rect,
  states,
} from '#draw';

/**
 * The upper strip ends flush with the board, as 72 + 18 = 90. The hall stacks two risers 180
 * apart, one board's height, so they meet without a gap.
 */
const riser = group(rect(490, 180, 'teal', 10), rect(490, 36, 'wallGreen', 10).at(0, 72)).ink();
const singer = (options: AnimalOptions) => animal('cat', 160, { pose: 'sit', ...options });

/**
 * Amber is only a default, as the options are spread last: the disguised bear keeps it to match
 * its paper ears, while bearFound turns to wood.
 */
const bear = (options: AnimalOptions) => animal('bear', 150, { pose: 'sit', colour: 'amber', ...options });
const bearHead = bear({}).spot('head');
const paperEar = group(fill('M-25 0H25L0 -44Z', 'amber', 5).ink(), fill('M-12 -8H12L0 -28Z', 'blush', 3).plain());
const whiskers = [-1, 1].flatMap((side) =>
  [-1, 1].map((up) =>
    line(
      [
        [side * 30, -16 + up * 4],
        [side * 58, -16 + up * 10],
      ],
      3,
      'ink',
    ).plain(),
  ),
);
const disguise = group(paperEar.turn(-28).at(-36, 25), paperEar.turn(28).at(36, 25), ...whiskers).at(...bearHead);

/** A brown cat with round ears on a headband, and a pot of honey. */
const impostor = (options: AnimalOptions) => {
  const cat = animal('cat', 215, { pose: 'sit', colour: 'wood', ...options });
  const roundEar = (side: number) =>
    group(
      line(
        [
          [side * 12, 50],
          [side * 38, 104],
        ],
        5,
        'ink',
      ).plain(),
      group(oval(56, 56, 'wood'), oval(28, 28, 'tan'))
        .ink()
        .at(side * 42, 116),
    ).at(...cat.spot('head'));
  // The ears come first, so that the cat covers the lower ends of the headband, and the honey
  // comes last to lie in front.
  return group(roundEar(-1), roundEar(1), cat.ink(), draw('🍯', 85).at(-10, -72));
};

/**
 * The choir's shift of 105 is undone by its y of -105 in the level, so the singers' numbers can be
 * compared with the level's. The top row stops at x 62, which leaves room for the bear at 172,
 * 120.
 */
export const pictures = {
  hall: placeCard('library', 0.45, riser.at(0, 10), riser.at(0, -170)),
  /** The choir, with gaps for the bear and the brown cat. */
  bear: group(
    singer({ colour: 'white', face: 'calm' }).ink().at(-170, 115),
    singer({ colour: 'amber', face: 'talk' }).ink().at(-55, 115),
    singer({ colour: 'grey', face: 'whistle' }).ink().at(62, 115),
    singer({ colour: 'amber', face: 'happy' }).ink().at(-165, -65),
    singer({ colour: 'silver', face: 'talk' }).ink().at(-48, -65),
    singer({ colour: 'white', face: 'happy' }).ink().at(62, -65),
    singer({ colour: 'orange', face: 'whistle' }).ink().at(170, -65),
    singer({ colour: 'amber', face: 'calm' }).ink().at(170, -324),
  )
    .at(0, 105)
    .crop(500, 620),
  ...states({
    /** It holds its belly in. */
    bearDisguised: group(bear({ face: 'whistle' }).ink(), disguise).scale(0.84, 1),
    bearFound: bear({ face: 'shy', colour: 'wood' }),
  }),
  ...states({
    spy: singer({ colour: 'grey', face: 'talk' }),
    spyBarking: animal('dog', 175, { pose: 'sit', face: 'scared' }),
  }),
  /** "Woof... I mean, miaow!" */
  slip: bubble('汪…不，\n喵！', 'left'),
  ...states({ impostor: impostor({ face: 'yum' }), impostorHissing: impostor({ face: 'angry', open: true }) }),
  /** "Do I look like a bear?!" */
  offence: bubble('我哪儿像熊？！', 'middle'),
  miaow: bubble('喵！我是演熊的', 'middle'),
  confession: bubble('喵……嗷？', 'right'),
  verb: markerRing(150, 180),
};
