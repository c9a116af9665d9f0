import {
  bubble,
  coin,
  draw,
  fill,
  frame,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  ring,
  states,
  word,
} from '#draw';

const monk = (options: PersonOptions) =>
  group(oval(360, 90, 'amber').at(0, -245).ink(), person('monk', 560, { pose: 'sit', ...options }).ink());
/** The monk on his feet before his cushion, with his head where it is when he sits. */
const standing = (options: PersonOptions) =>
  group(oval(360, 90, 'amber').at(0, -185).ink(), person('monk', 440, options).ink()).at(0, -60);
const emperor = (options: PersonOptions) => person('emperor', 330, options);

export const pictures = {
  palace: placeCard('palace', { ground: 0.45 }),
  ...states({
    role: monk({ face: 'worry' }),
    roleShut: monk({ face: 'blink' }),
    roleCovering: standing({ face: 'shock', pose: 'coverEyes' }),
    roleAway: group(standing({ face: 'shock', pose: 'side' }), draw('💰', 130).at(126, -170)),
    roleCalm: monk({ face: 'yum' }),
  }),
  ...states({
    emperor: emperor({ pose: 'give', face: 'happy', hold: '💎' }),
    emperorPuzzled: emperor({ pose: 'shrug', face: 'puzzled' }),
  }),
  money: coin(230),
  /** What is under the gold, and a bite out of it. */
  moneyBitten: frame(
    244,
    244,
    melt(
      fill('M107 42A115 115 0 1 0 42 107Q30 98 62 98Q62 62 98 62Q98 30 107 42Z', 'bark'),
      fill('M113 20A115 115 0 1 0 20 113Q8 88 48 86Q46 48 86 48Q88 8 113 20Z', 'gold'),
      ring(158, 158, 8, 'amber').plain(),
      word('¥', 110, { colour: 'bark', weight: 3 }),
    ).ink(),
  ),
  /** "That's a chocolate one!" */
  chocolate: bubble('那是巧克力！', 'left'),
  /** "It all glitters so!" */
  dazzled: bubble('到处金光闪闪！', 'middle'),
  /** "My eyelids are too thin: the light comes through!" */
  lidsTooThin: bubble('眼皮薄，还透光！', 'middle'),
  /** "There are gaps between my fingers! Is there anything without?" */
  gaps: bubble('指缝漏光！\n有没有不漏的？', 'middle'),
  /** "There's even more on this side!" */
  moreHere: bubble('这边更闪！', 'middle'),
  /** "Mmm, not bad at all!": what people say who have just refused it. */
  tempted: bubble('嗯……真香！', 'middle'),
  /** "There's plenty more!" */
  plenty: bubble('搬走还有！', 'left'),
};
