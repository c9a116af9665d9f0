import { animal, bubble, type Face, group, hearts, person, placeCard, states, watermelon, word } from '#draw';

const gull = (face: Face) => animal('sparrow', 84, { pose: 'fly', colour: 'white', second: 'smoke', face }).flip();
/** He holds a hand out to the upper right. */
const suitor = (face: Face) => person('man', 400, { face, reach: { right: [150, 74] } });
/** Her hands are full of watermelon. */
const shopper = (face: Face) => person('lady', 370, { face, pose: 'carry', hold: watermelon(180, 150).ink() });

export const pictures = {
  beach: placeCard('beach', { colouring: 'evening' }),
  ...states({ gull: gull('smile'), gullStartled: gull('shock') }),
  ...states({ boy1: suitor('shy'), boy2: suitor('worry'), boyHolds: suitor('love') }),
  ...states({ girl1: shopper('smile'), girl2: shopper('strain'), girlLaughs: shopper('happy') }),
  /** "Quick, help him to hold a …" */
  title: word('快帮他牵到', 54, { rim: 'white' }),
  /** "… hand" */
  ...states({
    hand: word('手', 54, { rim: 'white' }),
    /** It has fallen in love, too. */
    handBlushing: group(word('手', 62, { colour: 'red', rim: 'white' }), hearts(64).at(0, 62)),
  }),
  /** "Be happy together, you two!" */
  blessing: bubble('你俩好好过！', 'right'),
  /** "I've got a melon, no hand free!" */
  full: bubble('抱着瓜，腾不出手！', 'right'),
};
