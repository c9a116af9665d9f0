import {
  animal,
  bubble,
  burst,
  egg,
  type Face,
  fill,
  group,
  melt,
  oval,
  placeCard,
  rect,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

const SHELL = '#FFDDB0';

/** A giant of an egg, and very sure of itself. */
const toughEgg = (face: Face) => withFace(egg(290, { colour: SHELL }), face, { at: [0, -20] });

/** A brick with three holes, seen from a little above. */
const brick = group(
  fill('M-90 -10L-60 -44H96V16L70 54H-90Z', '#C9421B'),
  fill('M-90 -10L-60 -44H96L70 -10Z', '#FF9D6B'),
  rect(160, 64, '#F2622E').at(-10, -22),
  ...[-48, 4, 56].map((x) => oval(30, 13, '#A93414').at(x, 27)),
);

/** The kitchen table from close up, with a mat under the egg. */
const table = group(
  rect(530, 380, 'floor').ink(),
  stroke('M-260 -110H260M-260 -20H260M-260 85H260', 3, 'floorDeep').plain(),
  oval(290, 96, 'white').plain().at(-70, 60),
  oval(250, 72, 'wallPink').plain().at(-70, 60),
);

/** A hammer whose head, a bellows at both ends, is `width` wide. */
const toyHammer = (width: number) =>
  group(
    rect(22, 120, 'wood', 8).ink().at(0, -38),
    melt(
      rect(width, 66, 'stone', 10).at(0, 36),
      ...[-1, 1].flatMap((side) => [0.5, 0.36].map((at) => rect(9, 78, 'grey', 4).at(side * width * at, 36))),
    ).ink(),
  );

/** A builder's helmet: no wonder that the egg was so hard. */
const helmet = melt(
  fill('M-66 24C-70 -60 70 -60 66 24Z', 'yellow'),
  rect(168, 20, 'amber', 10).at(0, -24),
  rect(24, 74, 'amber', 10).at(0, 14),
).ink();

export const pictures = {
  kitchen: placeCard('kitchen', 0.5, table.at(0, -230)),
  brick: brick.scale(0.85).ink().pad(12),
  ...states({
    egg1: toughEgg('sly'),
    eggLaughing: toughEgg('happy'),
    eggWorried: toughEgg('worry'),
    eggDoomed: toughEgg('shock'),
    egg2: group(
      animal('chick', 240, { face: 'angry', pose: 'fly', open: true }).flip().ink().at(0, 50),
      egg(290, { colour: SHELL, only: 'bottom' }),
      helmet.turn(-8).at(10, 142),
    ),
  }),
  ...states({ hammer: toyHammer(136), hammerSquashed: toyHammer(84) }),
  squeak: burst(140, { content: word('吱！', 40) }),
  /** "A toy hammer? Ha ha ha!" */
  toy: bubble('玩具锤？哈哈哈！', 'right'),
  bang: burst(170),
  /** "Who is tearing down my house?!" */
  outrage: bubble('谁拆我家？！', 'right'),
  /** "Come on, smash me!" */
  dare: bubble('来砸我呀！', 'right'),
  /** "Ha ha, that tickles!" */
  tickles: bubble('哈哈，好痒！', 'right', 'lemon'),
  /** "What a sturdy stool!" */
  seated: bubble('这凳子真结实！', 'right'),
};
