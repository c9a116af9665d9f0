import { bird, card, draw, frame, group, melt, oval, place, rect, states, stroke } from '#draw';

/** The swans' pond, with its sandy bank. */
const pond = group(oval(330, 128, 'sandDeep'), oval(306, 108, 'sea'), oval(120, 8, 'white').at(-50, -30)).plain();

/** A log of the campfire, with its cut end showing. */
const log = (degrees: number) =>
  melt(rect(150, 34, 'bark', 17), oval(30, 34, 'tan').at(62, 0), oval(14, 16, 'wood').at(62, 0)).turn(degrees);

/** The duckling's tuft, which no comb has ever seen. */
const tuft = stroke('M-4 4Q-16 -14 -26 -12M0 4Q-2 -20 6 -24M4 4Q14 -8 26 -8', 6, '#8F877E');

export const pictures = {
  /** The meadow with the pond. */
  bg: card(frame(510, 690, place('meadow', 510, 690, 0.64), pond.at(-88, 20))),
  ...states({
    swansAloof: group(draw('🦢', 120).at(-77, 0).ink(), draw('🦢', 120).flip().at(77, 0).ink()),
    swansAdoring: group(
      ...[-92, 56].map((x) => draw('🦢', 120).flip().at(x, 0).ink()),
      draw('📝', 54).at(-20, -18).ink(),
      draw('📸', 56).at(122, -14).ink(),
    ),
  }),
  tree: draw('🌳', 215),
  fire: group(draw('🔥', 190).ink().at(0, 30), log(14).at(0, -62), log(166).at(0, -62)),
  ...states({
    /** The duckling, grey and sad. */
    duck_1: bird(230, { colour: '#B5ADA3', beak: 'tan', beakSize: [1.3, 0.9], eyes: 'sad', crest: tuft }),
    /** The duckling as a star, with a flame for a tuft. */
    duck_2: group(
      bird(230, {
        colour: 'amber',
        beak: 'orange',
        beakSize: [1.3, 0.9],
        calls: true,
        eyes: 'none',
        wings: 'up',
        crest: draw('🔥', 70).at(0, 20),
      }),
      draw('🕶️', 112).at(0, 55),
    ),
  }),
  hearts: group(draw('❤️', 50).at(-80, 0).ink(), draw('💕', 60).at(70, 10).ink()),
};
