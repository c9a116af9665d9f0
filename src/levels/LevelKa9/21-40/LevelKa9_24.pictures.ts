import {
  type Art,
  animal,
  basket,
  bubble,
  bush,
  draw,
  type Face,
  frame,
  group,
  oval,
  type Pose,
  panel,
  person,
  placeCard,
  poly,
  rect,
  row,
  states,
  word,
} from '#draw';

const pig = (face: Face, height: number, pose: 'stand' | 'sit' = 'stand') => animal('pig', height, { face, pose });

/** An animal with mud up to its belly, and some on its back. */
const muddy = (dirty: Art) =>
  group(
    dirty,
    oval(dirty.width * 0.8, 44, 'bark')
      .ink()
      .at(0, 14 - dirty.height / 2),
    ...[0.12, 0.24].map((share, i) =>
      oval(24, 16, 'bark')
        .plain()
        .at(share * dirty.width, -12 - 12 * i),
    ),
  );

/** The farmer stands in the mud up to his knees. */
const farmer = (pose: Pose, face: Face) =>
  group(
    person('grandpa', 250, { pose, face, clothes: 'dungarees', colour: 'cyan', second: 'blue' }).ink(),
    oval(62, 26, 'bark').ink().at(4, 118),
    oval(26, 18, 'bark').plain().at(-30, 62),
    oval(30, 22, 'bark').plain().at(14, -30),
    oval(140, 44, 'wood').plain().at(0, -112),
  );

export const pictures = {
  farm: placeCard(
    'farm',
    0.4,
    group(oval(216, 84, 'bark').ink(), oval(150, 40, 'wood').plain().at(-8, 8)).at(-140, -325),
  ),
  direction: frame(
    450,
    560,
    rect(36, 420, 'wood', 6).ink().at(0, -65),
    bush(110).at(0, -240),
    rect(430, 320, 'tan', 22).ink().at(0, 110),
    word('开饭啦！请向', 44).plain().at(0, 112),
    word('走', 44).plain().at(178, 22),
  ),
  /** It hangs on a single nail. */
  arrow: group(
    poly(
      [
        [-130, 22],
        [50, 22],
        [50, 52],
        [135, 0],
        [50, -52],
        [50, -22],
        [-130, -22],
      ],
      'red',
      6,
    ).ink(),
    oval(20, 20, 'silver').ink(),
  ),
  corrected: group(panel(306, 92), word('右', 60, { colour: 'teal' }).plain()),
  dinner: basket(180, { content: row([draw('🌽', 85), draw('🍎', 72)], -14) }),
  ...states({
    wallower: muddy(pig('dizzy', 130, 'sit')),
    wallowerSplashed: muddy(pig('strain', 130, 'sit')),
    wallowerFed: pig('yum', 130, 'sit').flip(),
    wallowerAmazed: pig('shock', 130, 'sit').flip(),
  }),
  ...states({
    pig: pig('puzzled', 150),
    pigMuddy: muddy(pig('strain', 150)),
    pigFed: pig('yum', 150).flip(),
    pigAmazed: pig('shock', 150).flip(),
  }),
  // "There is nothing here but mud!"
  complaint: bubble('左边只有泥巴！', 'left'),
  // "But it says left!"
  reading: bubble('可牌子写着左呀！', 'left'),
  /** Once there is no word left on the sign: "And where to this time?" */
  whereTo: bubble('这回往哪儿走？', 'left'),
  /** "Now the dinner is full of mud!" */
  muddyDinner: bubble('饭都掉泥里啦！', 'left'),
  ...states({ farmer: farmer('shrug', 'shy'), farmerLost: farmer('shrug', 'puzzled') }),
  /** "Er, I wrote that sign..." */
  ...states({
    confession: bubble('牌子……是我写的', 'left'),
    /** "Right? Which side is that?" */
    which: bubble('右……是哪边？', 'left'),
  }),
};
