import {
  type AnimalOptions,
  animal,
  bubble,
  coin,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  placeCard,
  rect,
  states,
  stroke,
  tears,
} from '#draw';

const snail = (options: AnimalOptions) => animal('snail', 120, options).flip();

/** A bat that hangs, head down, from the end of a vine. */
const bat = (face: Face) =>
  group(stroke('M0 0V-110', 7, 'leaf').at(0, 62), animal('bat', 139.2, { face, second: 'plum' }).turn(180).at(0, 4.5));

export const pictures = {
  cave: placeCard('cave'),
  // Grass grows on both faces.
  ground: melt(
    rect(250, 58, 'wood', 10),
    ...[-22, 22].map((y) => rect(250, 14, 'lime', 7).at(0, y)),
    ...[-90, -30, 35, 92].map((x, i) => oval(20, 10, 'bark').at(x, i % 2 ? 4 : -4)),
  ),
  water: frame(
    508,
    134,
    group(
      fill(`M-260 -50${'q26 -22 52 0'.repeat(10)}V80H-260Z`, 'seaDeep'),
      stroke('M-190 0h50M-40 24h60M120 -6h50', 6, 'sea'),
    ).plain(),
  ).rounded(27),
  splash: tears(170),
  coin: coin(84),
  ...states({
    snail1: snail({}),
    snail2: snail({ pose: 'walk' }),
    snailRich: group(snail({ face: 'wow' }).ink(), coin(64).at(-100, -20)),
  }),
  ...states({ bat: bat('puzzled'), batCheering: bat('happy'), batFlooded: bat('shock') }),
  /** "Why are you all upside down?" */
  asking: bubble('你们怎么都倒着？', 'right').turn(180),
  /** "Now you're the right way up!" */
  welcome: bubble('这样才对嘛！', 'right').turn(180),
  /** "Who poured the lake into my home?" */
  flooded: bubble('谁把水倒我家了？', 'right').turn(180),
  /** "Tap me and I'm off!" */
  start: bubble('点我出发！', 'left'),
  /** "Splash! No road there." */
  wet: bubble('扑通，没路了', 'left'),
  /** "It's stuck fast!" */
  stuck: bubble('它粘得真牢！', 'left'),
  /** "Don't pull, I can walk!" */
  byMyself: bubble('别拽，我会走！', 'left'),
  /** "I can't hold on. Tap me!" */
  clinging: bubble('抓不住啦，\n快点我！', 'topRight').turn(180),
};
