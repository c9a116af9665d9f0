/*
 * Draws the high jump in the gym: posts, bar, mat and scoreboard, the grandmother and the ant in
 * their states, and their speech bubbles. The posts and the bar are separate pictures, so that the
 * bar can slide while the posts stand still.
 */
import { animal, bubble, draw, type Face, group, person, placeCard, rect, ribbon, states, word } from '#draw';

const athlete = (face: Face, pose: 'hips' | 'jump' | 'cheer' | 'shrug') =>
  person('grandma', 310, { face, pose, clothes: 'shorts', colour: 'red', second: 'navy' });
/**
 * The pegs are 52 apart, and the level's bounds for the bar rely on them. With the posts at y
 * -235, the lowest peg is at -362 in the scene. A bar 20 high resting on it has its middle at
 * -348, which is -148 from the rail's origin at -200, just inside the bound of -150.
 */
const post = group(
  rect(18, 330, 'blue', 6),
  rect(90, 22, 'navy', 8).at(0, -165),
  ...[-127, -75, -23, 29, 81, 133].map((y) => rect(34, 8, 'amber', 4).at(0, y)),
);

export const pictures = {
  gym: placeCard('gym', { ground: 0.5 }, ribbon('跳高决赛').at(0, 305)),
  /** The scoreboard on the wall, with her record: five centimetres. */
  score: group(rect(118, 78, 'night', 8).ink(), word('5厘米', 36, { colour: 'lemon' })),
  highjump: group(post.ink().at(-200, 0), post.ink().at(200, 0)),
  mat: group(rect(360, 70, 'green', 20).ink(), rect(320, 18, 'lime', 9).at(0, 14).plain()),
  /** The bar, with a margin for the finger. */
  sticker: group(
    rect(424, 20, 'white', 8).ink(),
    ...[-170, -85, 0, 85, 170].map((x) => rect(40, 20, 'red').plain().at(x, 0)),
  ).pad(0, 34),
  ...states({
    oldwoman: athlete('smile', 'hips'),
    jumping: athlete('strain', 'jump'),
    baffled: athlete('puzzled', 'shrug'),
    champion: athlete('happy', 'cheer'),
  }),
  /** The other finalist. */
  ...states({
    ant: animal('ant', 66, { face: 'smug' }),
    antFlexing: animal('ant', 66, { face: 'strain', pose: 'walk' }),
    antBeaten: group(animal('ant', 112, { face: 'cry' }).ink(), draw('🥈', 48).ink().at(14, -40)),
  }),
  /** "I only managed four!" */
  sob: bubble('我才跳\n四厘米！', 'middle'),
  ready: bubble('看我的！点我就跳', 'middle'),
  bump: bubble('哎呀，就差一点点', 'middle'),
  record: bubble('新纪录！', 'middle', 'lemon'),
};
