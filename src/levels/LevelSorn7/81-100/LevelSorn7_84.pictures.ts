import {
  bubble,
  type Colour,
  draw,
  type Face,
  fill,
  group,
  melt,
  type Pose,
  person,
  placeCard,
  rect,
  ring,
  sign,
  states,
  stroke,
  word,
} from '#draw';

/** A magnifying glass without its pane, so that one can see what a mask shows behind it. */
export const seeThroughGlass = (radius: number, colour: Colour) =>
  melt(
    stroke(`M${radius * 0.8} ${radius * 0.8}L${radius * 1.75} ${radius * 1.75}`, 26, 'bark'),
    ring(2 * radius + 20, 2 * radius + 20, 13, colour),
  );

const musician = (face: Face, pose: Pose) => person('singer', 420, { face, pose });
const caseShape =
  'M-46 190C-110 180 -112 90 -76 54C-54 24 -92 -6 -74 -54C-64 -84 -34 -90 -30 -110V-180Q0 -206 30 -180V-110C34 -90 64 -84 74 -54C92 -6 54 24 76 54C112 90 110 180 46 190Z';

export const pictures = {
  airport: placeCard('office', { ground: 0.34, colouring: 'mint' }, sign('安检').at(0, 320)),
  ...states({
    girl1: musician('whistle', 'back'),
    musicianCaught: musician('shy', 'shrug'),
    musicianStartled: musician('shock', 'startle'),
  }),
  /** The case of her cello. */
  girl2: group(fill(caseShape, 'crimson', 8), rect(12, 90, 'gold', 6).at(64, -80), rect(60, 14, 'gold', 6).at(0, 76)),
  lining: fill(caseShape, 'ice', 8),
  banana: draw('🍌', 66),
  teddy: draw('🧸', 84),
  socks: draw('🧦', 62),
  ...states({
    spear: draw('🔱', 92),
    /** With a label of the security check: "Forbidden" */
    spearForbidden: group(
      draw('🔱', 92),
      rect(66, 32, 'red', 8).at(42, -36),
      word('违禁', 26, { colour: 'white' }).at(42, -36),
    ),
  }),
  magnifier: seeThroughGlass(60, 'navy'),
  innocent: bubble('里面只有琴呀', 'middle'),
  /** "Don't look any further!" */
  nervous: bubble('别……别再找啦！', 'middle'),
  /** "The banana is my bow!", "The bear is my bodyguard!" and "The socks are my mute!" */
  aboutBanana: bubble('香蕉是我的琴弓！', 'middle'),
  aboutTeddy: bubble('小熊是我的保镖！', 'middle'),
  aboutSocks: bubble('袜子能消音呀！', 'middle'),
  /** "The zip is stuck!" */
  locked: bubble('拉、拉链卡住了！', 'middle'),
  caught: bubble('叉……叉水果的！', 'middle'),
  /** "Oh no, where's my cello?" */
  forgotten: bubble('糟了，琴呢？！', 'middle'),
};
