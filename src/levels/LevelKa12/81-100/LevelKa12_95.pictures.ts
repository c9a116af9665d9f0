import { banana, bubble, draw, fill, group, melt, type PersonOptions, person, placeCard, rect, states } from '#draw';

const brother = (options: PersonOptions) => person('monkey', 270, options);
const rabbit = (options: PersonOptions) => person('rabbit', 320, { pose: 'give', ...options });
const cat = (options: PersonOptions) => person('cat', 320, { pose: 'give', ...options }).flip();

export const pictures = {
  street: placeCard('forest', { ground: 0.55 }),
  /** Two friends who aren't his sister. */
  ...states({
    girl_1: rabbit({ face: 'smile' }),
    girl1Refusing: rabbit({ face: 'puzzled' }),
    rabbitGreedy: rabbit({ face: 'yum' }),
  }),
  ...states({ girl_2: cat({ face: 'smile' }), girl2Refusing: cat({ face: 'puzzled' }) }),
  ...states({
    boy: brother({ face: 'worry', pose: 'give' }),
    boyHappy: brother({ face: 'happy', pose: 'give' }),
    boyProud: brother({ face: 'happy', pose: 'hips' }),
  }),
  /** His sister, who jumps for the banana. */
  girl_3: person('monkey', 230, { face: 'yum', pose: 'jump', hat: '🎀', clothes: 'dress', colour: 'rose' }),
  ...states({
    horn: draw('📣', 120).flip(),
    hornLoud: group(
      draw('📣', 150).flip(),
      ...[40, 0, -40].map((angle) => rect(34, 9, 'red', 4).turn(-angle).at(105, angle)),
    ),
  }),
  /** The bear, torn out of his winter sleep. */
  bear: person('bear', 270, { face: 'angry', pose: 'coverEars' }),
  /** "Stop shouting! It isn't spring yet!" */
  tooLoud: bubble('别喊啦！\n还没到春天呢！', 'middle'),
  sweets: banana(120).pad(6, 18),
  /** An empty banana peel, like a hat. */
  peel: melt(
    rect(16, 24, 'bark', 5).at(0, 40),
    ...[-78, -38, 0, 38, 78].map((angle) =>
      fill('M-12 -34Q-22 24 0 66Q22 24 12 -34Z', angle ? 'yellow' : 'lemon', 4)
        .turn(-angle)
        .at(0, 0),
    ),
  ),
  carrot: draw('🥕', 90),
  /** "Sister, where are you?" */
  call: bubble('妹妹，你在哪儿？', 'middle'),
  /** "It isn't me!" */
  notMe: bubble('不是我呀！', 'middle'),
  /** "My carrot! Wait for me!" */
  myCarrot: bubble('我的胡萝卜！等等我！', 'right'),
  /** "A banana! I'm coming!" */
  mine: bubble('香蕉！我来啦！', 'middle', 'lemon'),
  /** "And I get a hat!" */
  newHat: bubble('我有新帽子啦！', 'middle', 'lemon'),
  /** "One isn't enough for all!" */
  notEnough: bubble('一根不够分呀！', 'middle', 'lemon'),
};
