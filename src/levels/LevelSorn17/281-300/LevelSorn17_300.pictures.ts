import {
  type AnimalOptions,
  animal,
  bubble,
  cage,
  confetti,
  draw,
  group,
  hammer,
  oval,
  placeCard,
  rect,
  states,
  table,
} from '#draw';

const bird = (options: AnimalOptions) => animal('sparrow', 230, { colour: 'cyan', ...options });

export const pictures = {
  room: placeCard('livingRoom', { ground: 0.36, colouring: 'pink' }),
  table: table(420, 110),
  cageBack: cage(340, { only: 'back' }),
  cage: cage(340, { only: 'front' }),
  ...states({
    bird: bird({ face: 'sad' }),
    birdScared: bird({ face: 'scared' }),
    birdHopeful: bird({ face: 'wow' }),
    birdFree: bird({ face: 'happy', pose: 'fly', open: true }),
  }),
  // A party bomb, full of confetti.
  bomb: group(
    rect(26, 26, 'gold', 5).turn(35).at(30, 42),
    oval(96, 96, 'purple'),
    draw('⭐', 50),
    draw('✨', 36).at(50, 64),
  ),
  hammer: hammer(130).turn(30),
  wrench: draw('🔧', 110),
  confetti: confetti(360, 320),
  /** "The gaps are too narrow for me…" */
  stuck: bubble('缝太窄，我钻不出去……', 'middle'),
  /** "The bars won't give. It's me who is too fat." */
  plump: bubble('掰不动，是我太胖', 'middle'),
  /** "Stop! This cage won't break!" */
  sturdy: bubble('别敲啦，笼子结实着呢！', 'middle'),
  /** "There isn't a single screw on this cage!" */
  screwless: bubble('笼子上一颗螺丝都没有！', 'middle'),
  /** "Only confetti!" */
  dud: bubble('里面全是彩纸呀！', 'middle'),
  /** "Just a little smaller!" */
  almost: bubble('再小一点就好啦！', 'middle'),
  /** "I'm out!" */
  free: bubble('钻出来啦！', 'right'),
  /** "Phew! I nearly burst!" */
  phew: bubble('呼——憋死我啦！', 'right'),
};
