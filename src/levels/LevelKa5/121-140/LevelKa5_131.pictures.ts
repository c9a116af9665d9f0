import { animal, bubble, type Face, group, match, panel, placeCard, rect, states, word } from '#draw';

const bat = (face: Face) => animal('bat', 160, { face }).turn(180);
const owl = (face: Face) => animal('owl', 250, { face });

export const pictures = {
  forest: placeCard('forest', { colouring: 'evening' }),
  /** The paper under the equation. */
  board: panel(490, 250, 'paper'),
  match: match(73).pad(8, 0),
  ...states({ bat: bat('smug'), batDelighted: bat('happy') }),
  ...states({
    owl: owl('puzzled'),
    owlCross: owl('angry'),
    owlConvinced: owl('happy'),
    owlAshamed: owl('shock'),
  }),
  /** The bat's exam, with its mark. */
  exam: group(
    panel(130, 150, 'white', 8),
    ...[-24, -42].map((y) => rect(86, 5, 'silver').at(0, y).plain()),
    word('66', 76, { colour: 'red', weight: 1 }).at(0, 26).plain(),
  ),
  /** "So I got 99!" */
  better: bubble('我考了99分！'),
  /** "But it is right!" */
  agreed: bubble('没算错呀！'),
  /** "But it is wrong!" */
  doubt: bubble('明明算错了！', 'right'),
};
