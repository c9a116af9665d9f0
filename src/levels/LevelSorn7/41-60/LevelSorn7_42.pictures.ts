/*
 * Builds the artwork for a level in which a peach has to be hidden from a monkey. Small helpers
 * fix the size of each recurring figure, and the exported record combines them with props and
 * speech bubbles under the keys that the level's scene looks up.
 */
import {
  box,
  bubble,
  cloud,
  type Face,
  fill,
  glow,
  group,
  melt,
  moon,
  type Pose,
  paperLantern,
  person,
  placeCard,
  states,
  stroke,
  tree,
} from '#draw';

/**
 * All three of her looks keep the default pose, because the level pins the peach and the mouth
 * area at fixed offsets on her, such as y 54 for the mouth; another size or pose would shift her
 * away from them.
 */
const fairy = (face: Face, pose: Pose = 'give') => person('fairy', 390, { face, pose });
const monkey = (face: Face, pose: Pose) => person('monkey', 310, { face, pose });
/**
 * Both looks share the size 200, so swapping 'moon' for 'moonHome' doesn't make it jump.
 */
const fullMoon = (face: Face) => moon(200, face);
/** A peach of immortality, with its tip up and two leaves. */
const peach = melt(
  fill('M0 30Q-34 40 -44 16Q-18 6 0 30Q18 6 44 16Q34 40 0 30Z', 'green'),
  fill('M0 -42C12 -26 40 -18 40 8C40 28 22 38 0 32C-22 38 -40 28 -40 8C-40 -18 -12 -26 0 -42Z', 'pink'),
  stroke('M2 -34Q12 -14 6 8', 5, 'rose'),
);

/**
 * Keys are matched as strings by the level, so rename them in both places.
 */
export const pictures = {
  yard: placeCard('garden', { ground: 0.42, colouring: 'night' }),
  ...states({ girl: fairy('worry'), fairyStartled: fairy('shock'), fairyEating: fairy('chew') }),
  ...states({
    boy: monkey('yum', 'sneak').flip(),
    monkeyCheering: monkey('happy', 'carry'),
    monkeyShocked: monkey('shock', 'coverMouth'),
  }),
  jewel: group(glow(104), peach.ink()),
  ...states({
    stone: melt(
      fill('M0 -30C18 -20 26 -4 18 14Q10 28 0 30Q-10 28 -18 14C-26 -4 -18 -20 0 -30Z', 'wood'),
      stroke('M-6 -14Q2 0 -6 16M8 -8Q12 4 6 12', 4, 'bark'),
    ),
    /** Without a single peach. */
    peachTree: tree(160).ink().at(0, 50),
  }),
  ...states({
    moon: fullMoon('smile'),
    moonHome: group(fullMoon('none'), person('fairy', 168, { face: 'happy', pose: 'wave' }).at(0, -6)),
  }),
  cloud: cloud(150),
  ...states({ box1: box(150), box2: box(150, { open: true }) }),
  glim: paperLantern('orange'),
  /** "Where is it safest?" */
  nmgv: bubble('藏哪儿好呢？', 'middle'),
  ...states({
    found: bubble('藏哪儿我\n都闻得到！', 'right'),
    stays: bubble('没吃到桃，\n我不走！', 'right'),
    onlyStone: bubble('就给我\n剩个核？！', 'right'),
    /** "I'll wait for the peaches!" */
    waiting: bubble('不动了，\n等它结桃！', 'right'),
  }),
  /** "I can't get up there yet!" */
  tooHeavy: bubble('现在还飞不动！', 'middle'),
  /** "It would only drop out of my sleeve." */
  sleeve: bubble('袖子会漏的！', 'middle'),
};
