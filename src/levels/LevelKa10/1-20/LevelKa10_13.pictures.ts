import {
  type Art,
  bubble,
  type Colour,
  campFire,
  type Face,
  flame,
  glow,
  group,
  melt,
  oval,
  pair,
  placeCard,
  poly,
  rect,
  smoke,
  snowman,
  states,
  stroke,
} from '#draw';

const couple = (face: Face) => pair('grandpa', 'grandma', 310, { pose: 'hug', left: { face }, right: { face } });
const twig = melt(stroke('M-56 14L0 0L54 -30M14 -8L22 -44M28 -15L60 2', 11, 'wood')).pad(6, 14);
const fir = (height: number, snow: Colour = 'snow') =>
  melt(
    rect(28, 50, 'bark').at(0, -125),
    ...[0, 1, 2].flatMap((i) => [
      poly(
        [
          [-85 + i * 18, -105 + i * 65],
          [0, 10 + i * 60],
          [85 - i * 18, -105 + i * 65],
        ],
        'teal',
        8,
      ),
      rect(160 - i * 36, 16, snow, 8).at(0, -102 + i * 65),
    ]),
  ).fit({ height });
const helper = (face: Face) => snowman(271, { face });
const melting = (whole: Art) => group(oval(230, 40, 'ice').at(0, -126).plain(), whole.scale(1.08, 0.88).at(0, -14));
/** The arms that he has had behind his back all the time. */
const whiteArms = group(
  ...[-1, 1].flatMap((side) => [
    oval(96, 38, 'snow')
      .turn(side * -38)
      .at(side * 84, 0)
      .ink(),
    oval(42, 40, 'red')
      .at(side * 122, 34)
      .ink(),
  ]),
);

export const pictures = {
  snow: placeCard('snow', { colouring: 'evening', ground: 0.66 }),
  branch_tree_1: fir(330),
  tallFirBare: fir(330, 'teal'),
  branch_tree_2: fir(250),
  smallFirBare: fir(250, 'teal'),
  /** "I'm still wet!" */
  wet: bubble('我还湿着呢！', 'left'),
  /** The snowman: "I'd melt!", and the warm couple: "Now for an ice lolly!" */
  ...states({ melts: bubble('别！我会化的！', 'left'), iceLolly: bubble('热了热了，\n来根冰棍！', 'middle') }),
  branch_1: twig.flip(),
  branch_2: twig,
  ...states({
    snowman: helper('smile'),
    snowmanWinking: helper('wink'),
    snowmanMelting: melting(helper('scared')),
    snowmanProud: group(whiteArms, helper('happy')),
    snowmanAlarmed: melting(group(whiteArms, helper('scared'))),
  }),
  ...states({
    fire_2: group(campFire(180, { on: false }), flame(40).at(0, -12)),
    fire_1: group(glow(222).at(0, 8), campFire(180), flame(170, { wild: true }).at(0, 50)),
  }),
  /** The catalogue lists this glow, but the scene doesn't show it. */
  ligth: glow(200),
  ...states({ role_1: couple('freeze'), coupleSneezing: couple('sneeze'), role_2: couple('happy') }),
  puff: smoke(110, { colour: 'grey' }),
};
