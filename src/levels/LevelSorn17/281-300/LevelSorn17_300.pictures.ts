import {
  type AnimalOptions,
  animal,
  bubble,
  cage,
  confetti,
  draw,
  group,
  hammer,
  melt,
  oval,
  placeCard,
  rect,
  ring,
  states,
  stroke,
  table,
} from '#draw';

const bird = (options: AnimalOptions) => animal('sparrow', 230, { colour: 'cyan', ...options });

/** The front of the cage, with its middle bars bent apart by `by` units. */
const bentCage = (by: number) => {
  const bar = (x: number, to: number) =>
    stroke(`M${x} 108C${x} 84 ${to} 74 ${to} 46S${x} 8 ${x} -20C${x} -80 ${x / 2} -108 0 -110`, 4, 'gold');
  return melt(
    ...[-90, 90].map((x) => bar(x, x)),
    bar(-46, -46 - by / 2),
    bar(0, -by),
    bar(46, 46 + by),
    stroke('M-90 -20H90', 5, 'gold'),
    ring(32, 32, 6, 'gold').at(0, 132),
    oval(44, 18, 'gold').at(0, 110),
    rect(200, 24, 'amber', 9).at(0, -116),
    rect(20, 24, 'gold', 5).at(-50, -84),
    oval(7, 7, 'ink').at(-50, -84),
  )
    .scale(1.7)
    .ink();
};

export const pictures = {
  room: placeCard('livingRoom', { ground: 0.36, colouring: 'pink' }),
  table: table(420, 110),
  cageBack: cage(340, { only: 'back' }),
  ...states({ cage: cage(340, { only: 'front' }), cageBending: bentCage(16), cageBent: bentCage(36) }),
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
  /** "Stop! This cage won't break!" */
  sturdy: bubble('别敲啦，笼子结实着呢！', 'middle'),
  /** "There isn't a single screw on this cage!" */
  screwless: bubble('笼子上一颗螺丝都没有！', 'middle'),
  /** "Only confetti!" */
  dud: bubble('里面全是彩纸呀！', 'middle'),
  /** "Just a little smaller!" */
  almost: bubble('再小一点就好啦！', 'middle'),
  /** "It bends! A little wider!" */
  wider: bubble('弯了弯了！再宽一点！', 'middle'),
  /** "I'm out!" */
  free: bubble('钻出来啦！', 'right'),
  /** "Phew! I nearly burst!" */
  phew: bubble('呼——憋死我啦！', 'right'),
};
