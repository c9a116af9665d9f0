import { bubble, bucket, curtain, draw, person, placeCard, quilt, rod, states } from '#draw';

export const pictures = {
  giftShop: placeCard('shop', { colouring: 'pink' }, rod(190).at(-150, 312)),
  ...states({
    /** With the toy that is to become a surprise. */
    girl: person('sheep', 365, { face: 'worry', pose: 'carry', hold: draw('🧸', 130) }),
    girlStares: person('sheep', 365, { face: 'angry', pose: 'carry', hold: draw('🧸', 130) }),
    girlDone: person('sheep', 365, { face: 'happy', pose: 'carry', hold: draw('🎁', 130) }),
  }),
  /** The fox who gets the present, and can hardly wait. */
  role: person('fox', 300, { face: 'talk', pose: 'bow' }),
  curtain: curtain(170, 430, 'purple'),
  scissor: draw('✂️', 130),
  quilt: quilt(170, 150, 'blue'),
  water: bucket(130, { level: 0.9 }),
  /** "Somebody is still looking!" */
  stillSeen: bubble('还有人在看！', 'left'),
  /** "Phew, nobody can see me." */
  unseen: bubble('呼，没人看见了', 'left'),
};
