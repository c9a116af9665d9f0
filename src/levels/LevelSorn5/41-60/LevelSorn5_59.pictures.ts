import { bubble, bucket, curtain, draw, group, person, placeCard, quilt, rect, rod, states, word } from '#draw';

export const pictures = {
  giftShop: placeCard('shop', { colouring: 'pink' }, rod(190).at(-150, 312)),
  ...states({
    /** With the toy that is to become a surprise. */
    girl: person('sheep', 365, { face: 'worry', pose: 'carry', hold: draw('🧸', 130) }),
    girlStares: person('sheep', 365, { face: 'angry', pose: 'carry', hold: draw('🧸', 130) }),
    girlDone: person('sheep', 365, { face: 'happy', pose: 'cheer' }),
  }),
  /** The fox, who thinks that the present is for him. */
  ...states({
    role: person('fox', 300, { face: 'talk', pose: 'bow' }),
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
  quilt: quilt(170, 150, 'blue'),
  water: bucket(130, { level: 0.9 }),
  /** "Somebody is still looking!" */
  stillSeen: bubble('还有人在看！', 'left'),
  /** "You can look now!" */
  forYou: bubble('可以看啦！', 'left'),
};
