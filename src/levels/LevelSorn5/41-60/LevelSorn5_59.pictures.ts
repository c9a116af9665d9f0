import { bubble, bucket, curtain, draw, group, oval, person, placeCard, rect, rod, states, word } from '#draw';

/** A roll of wrapping paper, half unrolled. */
const wrappingPaper = group(
  rect(140, 110, 'lime', 4),
  ...[-45, 0, 45].flatMap((x) => [oval(18, 18, 'lemon').at(x, -34), oval(18, 18, 'white').at(x + 4, 4)]),
  group(rect(164, 44, 'green', 22), oval(26, 30, 'white').at(66, 0), oval(10, 12, 'green').at(66, 0))
    .ink()
    .at(0, 52),
);

export const pictures = {
  giftShop: placeCard('shop', { colouring: 'pink' }, rod(480).at(0, 312)),
  ...states({
    /** With the toy that is to become a surprise. */
    girl: person('sheep', 365, { face: 'worry', pose: 'carry', hold: draw('🧸', 130) }),
    girlStares: person('sheep', 365, { face: 'angry', pose: 'carry', hold: draw('🧸', 130) }),
    /** Her finger points out of the picture. */
    girlPoints: group(
      person('sheep', 365, { face: 'angry', pose: 'carry', hold: draw('🧸', 130) }).ink(),
      draw('🫵', 170).ink().at(-76, -52),
    ),
    girlDizzy: person('sheep', 365, { face: 'dizzy', pose: 'carry', hold: draw('🧸', 130) }),
    girlDone: person('sheep', 365, { face: 'happy', pose: 'cheer' }),
  }),
  /** The fox, who thinks that the present is for him. */
  ...states({
    role: person('fox', 300, { face: 'talk', pose: 'bow' }),
    foxCaught: person('fox', 300, { face: 'shock', pose: 'startle' }),
    foxCheering: person('fox', 300, { face: 'wow', pose: 'gasp', look: 'right' }),
  }),
  /** The present, with a tag for the player: "For you". */
  gift: group(
    draw('🎁', 250),
    group(rect(150, 64, 'lemon', 10).ink(), word('送给你', 40, { colour: 'red' }))
      .turn(-7)
      .at(0, -56),
  ),
  curtain: curtain(170, 430, 'purple'),
  scissor: draw('✂️', 130),
  quilt: wrappingPaper,
  water: bucket(130, { level: 0.9 }),
  /** "Somebody is still looking!" */
  stillSeen: bubble('还有人在看！', 'middle'),
  /** "You there! Yes, you!" */
  you: bubble('你！说的就是你！', 'middle'),
  /** "You can look now!" */
  forYou: bubble('可以看啦！', 'middle'),
};
