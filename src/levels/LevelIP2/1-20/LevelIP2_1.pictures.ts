import { bubble, draw, group, openHand, oval, pan, person, placeCard, states, steam, table } from '#draw';

const friedEgg = group(oval(120, 40, 'white'), oval(44, 24, 'amber').at(4, 6));

export const pictures = {
  kitchen: placeCard('kitchen', { ground: 0.36 }, table(240, 190).at(118, -235)),
  ...states({
    wolf: person('wolf', 400, { pose: 'coverEyes' }),
    wolfDrooling: person('wolf', 400, { pose: 'cheer', face: 'yum' }),
    wolfPuzzled: person('wolf', 400, { pose: 'shrug', face: 'puzzled' }),
    wolfSalting: person('wolf', 400, { pose: 'give', face: 'yum', look: 'left', hold: draw('🧂', 90) }).flip(),
  }),
  /** "Oh! Chicken feet!" */
  craving: bubble('哇！大凤爪！', 'middle'),
  saucepan: pan(250, { content: friedEgg }),
  steam: steam(90),
  /** The player's own hand, as a lid. */
  hand: openHand(280),
  /** "I'm about to open my eyes…" */
  count: bubble('马上睁眼咯……', 'middle'),
  /** "Found it!" */
  found: bubble('嘿嘿，找到啦！', 'middle'),
  /** "Don't pull! I'm covering them with my hands." */
  tugged: bubble('别拉呀，\n我用手捂着呢！', 'middle'),
  /** "The pan is too hot to carry, and the lid is gone!" */
  hot: bubble('锅太烫，搬不走，\n锅盖又丢了！', 'right'),
};
