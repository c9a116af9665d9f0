import { animal, bubble, type Face, match, panel, placeCard, states } from '#draw';

const bat = (face: Face) => animal('bat', 160, { face }).turn(180);
const owl = (face: Face) => animal('owl', 250, { face });

export const pictures = {
  forest: placeCard('forest', { colouring: 'evening' }),
  /** The paper under the equation. */
  board: panel(490, 250, 'paper'),
  match: match(73).pad(8, 0),
  ...states({ bat: bat('smug'), batDelighted: bat('happy') }),
  ...states({ owl: owl('puzzled'), owlCross: owl('angry'), owlUpended: owl('happy').turn(180) }),
  /** "But it is right!" */
  agreed: bubble('没算错呀！'),
  /** "But it is wrong!" */
  doubt: bubble('明明算错了！', 'right'),
};
