import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  frame,
  groundShadow,
  group,
  melt,
  oval,
  type Pose,
  person,
  placeCard,
  rect,
  sign,
  states,
} from '#draw';

const prince = (face: Face, pose: Pose) => person('prince', 310, { face, pose });
/** Cut off below the chin. */
const frogHead = animal('frog', 160, { face: 'love' }).crop(134, 130, 0, 48).rounded(48);

/** The prince's red carpet, with a fringe at its near end. */
const carpet = melt(
  ...[-75, -45, -15, 15, 45, 75].map((x) => rect(12, 40, 'gold', 6).at(x, -320)),
  rect(190, 640, 'gold', 4).at(0, 10),
  rect(164, 626, 'crimson').at(0, 17),
);

/**
 * A fish down to the waist, and a lady from there on. She stands on the carpet, with her waist 130 above its middle.
 */
const mermaid = (face: Face) =>
  frame(
    250,
    690,
    carpet.ink(),
    oval(170, 36, 'ink').fade(0.35).plain().at(0, -52),
    person('jogger', 600, {
      clothes: 'shorts',
      colour: 'cyan',
      second: 'cyan',
      skin: 'skin',
      without: ['head', 'leftArm', 'rightArm'],
    })
      .pin('feet', [0, -56])
      .ink()
      .crop(230, 240, 0, 60),
    animal('fish', 150, { face }).turn(12).at(8, 208).ink(),
  );

/** The front of the beach hut. Its door ends well above the sand. */
const hut = group(
  melt(
    rect(260, 260, 'white'),
    ...[-104, -35, 35, 104].map((x) => rect(35, 260, 'sea').at(x, 0)),
    oval(22, 22, 'gold').at(-95, -40),
  ).ink(),
  sign('海滩小屋').at(0, 70),
  fill('M-150 0L0 -76L150 0Z', 'red', 8).ink().at(0, 125),
);

export const pictures = {
  bg: placeCard(
    'beach',
    { ground: 0.52, colouring: 'evening' },
    groundShadow(320).at(95, -78),
    rect(250, 130, 'tan').ink().at(95, 20),
    ...[-30, 220].map((x) => rect(22, 200, 'wood', 5).ink().at(x, 20)),
  ),
  mermaid: mermaid('shock'),
  mermaidShy: mermaid('shy'),
  mermaidInLove: mermaid('love'),
  hut,
  ...states({
    prince: prince('love', 'wave'),
    princeSad: prince('pout', 'bow'),
    princeStunned: prince('shock', 'coverEars'),
    /** Where his head was, there is a frog with his crown. */
    princeFrog: group(
      person('prince', 310, { pose: 'wave', without: ['head'] }).ink(),
      frogHead.ink().at(0, 46),
      draw('👑', 70).ink().at(0, 160),
    ),
  }),
  /** "What a coincidence, I'm a frog!" */
  same: bubble('巧了，我是青蛙！', 'middle'),
  plea: bubble('红毯都铺好啦！', 'middle'),
  refusal: bubble('我不出去！', 'right'),
  locked: bubble('门锁着呢！', 'right'),
  confession: bubble('魔法只变了一半……', 'right'),
};
