import {
  balloon,
  bubble,
  burst,
  type Face,
  fill,
  flower,
  group,
  oval,
  placeCard,
  rect,
  states,
  stroke,
  withFace,
} from '#draw';

/** A heart-shaped cactus in its pot. */
const cactus = (face: Face) => {
  const spines = (
    [
      [-34, 46, -25],
      [-60, 18, -60],
      [-58, -14, -90],
      [34, 46, 25],
      [60, 18, 60],
      [58, -14, 90],
      [-8, 28, -12],
      [8, 28, 12],
    ] as const
  ).map(([x, y, angle]) => stroke('M0 6V-16', 5, 'ink').turn(angle).at(x, y));
  return group(
    ...spines.map((spine) => spine.plain()),
    withFace(
      fill('M0 62C-30 40 -68 12 -62 -24C-56 -60 -14 -62 0 -32C14 -62 56 -60 62 -24C68 12 30 40 0 62Z', 'green'),
      face,
    ).ink(),
    flower(34, 'pink').at(34, 50),
    group(fill('M-42 -24H42L32 34H-32Z', 'orange', 6), rect(96, 20, 'amber', 8).at(0, 22))
      .ink()
      .at(0, -78),
  );
};

const face = (mood: Face) => withFace(oval(140, 140, 'red').fade(0), mood).plain();

/** What is left of a balloon, and what that says. */
const lastWords = (text: string) => group(bubble(text, 'middle'), balloon(96, { popped: true }).centre().at(0, -84));

export const pictures = {
  desert: placeCard('desert', { ground: 0.42 }),
  ...states({ heart: cactus('sly'), heartAmazed: cactus('shock'), heartMoved: cactus('love') }),
  ...states({
    balloon: balloon(175),
    explode1: group(balloon(200, { string: false }), burst(120, { frame: 1 })),
    explode2: balloon(190, { popped: true }),
  }),
  // What the balloons are like: a fierce one with a headband, a cool one and a timid one.
  ...states({
    fierce: group(face('angry'), rect(118, 20, 'white', 4).at(0, 44).ink(), oval(14, 14, 'orange').at(0, 44)),
    cool: face('smug'),
    timid: face('cry'),
    proud: face('happy'),
  }),
  dare: bubble('谁敢来抱抱？', 'middle'),
  /** The last words of the fierce one, the cool one and the timid one: "Mummy!", "So much for cool", "I knew it!" */
  lastFierce: lastWords('妈妈呀！'),
  lastCool: lastWords('没…没绷住'),
  lastTimid: lastWords('我就知道！'),
  /** "A hug at last!" */
  hug: bubble('终于能抱抱了！', 'left'),
  awe: bubble('刺都扎弯了！', 'middle'),
};
