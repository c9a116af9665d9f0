import {
  animal,
  bubble,
  bubbles,
  type Colour,
  draw,
  fill,
  frame,
  group,
  melt,
  mirror,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  stroke,
} from '#draw';

/** A dwarf with his feet on the lower edge of his picture, which has one size in all his looks. */
const dwarf = (height: number, width: number, colour: Colour, hairColour: Colour) => (options: PersonOptions) =>
  frame(
    width,
    height * 1.4,
    person('dwarf', height, { colour, hairColour, ...options })
      .at(0, 5 - height * 0.2)
      .ink(),
  );
const big = dwarf(240, 150, 'green', 'bark');
const middle = dwarf(215, 134, 'blue', 'hairGrey');
const small = dwarf(190, 142, 'amber', 'orange');
/** Taken off, so that somebody can stand on the head. */
const hat = person('dwarf', 150, { only: 'hat' }).ink();
const carrying: PersonOptions = { face: 'strain', pose: 'carry', hold: hat, without: ['hat'] };

export const pictures = {
  washroom: placeCard('room', { colouring: 'mint', ground: 0.2 }, mirror(160, 170).at(10, 305)),
  // A washbasin, hung for giants.
  toilet: group(
    stroke('M0 40V96Q0 122 30 122H52', 20, 'silver'),
    melt(stroke('M36 -20V-84Q36 -108 -12 -108T-60 -80', 18, 'silver'), oval(26, 26, 'red').at(62, 50)),
    melt(fill('M-116 -16H116Q108 62 0 62T-116 -16Z', 'white'), rect(256, 26, 'ice', 12).at(0, 16)),
    melt(rect(50, 24, 'pink', 10).at(94, 42)),
  ),
  man1: big({ face: 'worry', pose: 'hips' }),
  man1Carrying: big(carrying),
  man2: middle({ face: 'puzzled', pose: 'hips' }),
  man2Carrying: middle(carrying),
  man1Stunned: big({ ...carrying, face: 'shock' }),
  man2Stunned: middle({ ...carrying, face: 'shock' }),
  man3: small({ face: 'sad' }),
  man3Washing: dwarf(190, 260, 'amber', 'orange')({ face: 'happy', reach: { left: [82, -22], right: [100, -12] } }),
  water: group(rect(14, 60, 'cyan').plain(), bubbles(70).at(-34, 14)),
  mouse: group(draw('🪜', 215).at(62, 42), animal('mouse', 130, { face: 'happy' }).ink()),
  /** "Does anybody need a ladder?" */
  ladder: bubble('要梯子吗？', 'middle'),
  /** "It's screwed on tight!" */
  screwed: bubble('拧得死死的！', 'middle'),
  /** "I'll stay here, at the bottom." */
  base: bubble('我最壮，我不挪窝', 'left'),
  /** "I'm the lightest, I go last!" */
  lightest: bubble('我最轻，我最后上！', 'right'),
  /** "Out of reach…" */
  tooHigh: bubble('够不着啊……', 'middle'),
};
