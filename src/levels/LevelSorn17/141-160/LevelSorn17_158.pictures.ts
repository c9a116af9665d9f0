import { bubble, draw, type Face, fill, melt, oval, placeCard, states, stroke, withFace } from '#draw';
import { handSign } from '../181-200/LevelSorn17_198.pictures';

/** A crab, with its claws down or up in a V. */
const crab = (face: Face, claws: 'down' | 'up') => {
  const claw = fill('M-16 8Q-30 -20 -16 -40L0 -12L16 -40Q30 -20 16 8Q0 18 -16 8Z', 'orange', 5);
  const side = melt(
    stroke('M40 16L70 30L74 48M30 28L52 44L52 58', 9, 'orange'),
    claws === 'up'
      ? melt(stroke('M44 -6L72 -44', 11, 'orange'), claw.at(74, 58))
      : melt(stroke('M44 -6L72 -14', 11, 'orange'), claw.scale(0.7).turn(40).at(78, 20)),
  );
  return melt(side, side.flip(), withFace(oval(120, 86, 'orange'), face, { width: 76 }));
};

export const pictures = {
  ...handSign,
  beach: placeCard('beach', { colouring: 'morning', ground: 0.68 }),
  cup: draw('🏆', 130),
  ...states({ crab: crab('smile', 'down'), crabPuzzled: crab('puzzled', 'down'), crabInLove: crab('love', 'up') }),
  /** "The cup doesn't count. Do as I do!" */
  likeMe: bubble('举奖杯不算，学我！', 'right'),
  /** "Are you waving goodbye?" */
  wave: bubble('这是要说再见？', 'right'),
  /** "That's a thumbs-up." */
  praise: bubble('这是给我点赞？', 'right'),
  /** "Rock, paper, scissors?" */
  rock: bubble('石头？要猜拳吗', 'right'),
  /** "That's just a one." */
  one: bubble('这是数字1嘛', 'right'),
  /** "Four? I have eight legs!" */
  four: bubble('4？我有八条腿！', 'right'),
  /** "Hm, it looks a bit like me…" */
  almost: bubble('咦，有点像我了…', 'right'),
  /** "Hello? Who's calling?" */
  phone: bubble('喂？找哪位？', 'right'),
  /** "Have you got a cramp?" */
  cramp: bubble('你手抽筋啦？', 'right'),
  /** "A claw! We are family!" */
  family: bubble('是钳子！亲戚呀！', 'right'),
};
