import {
  bubble,
  card,
  type Face,
  group,
  numbered,
  type Pose,
  person,
  place,
  rect,
  ring,
  shower,
  states,
  sweat,
  umbrella,
  watermelon,
  withFace,
} from '#draw';

/** A road sign that forbids melons. */
const noMelon = group(
  rect(14, 250, 'stone', 4).at(0, -150),
  ring(176, 176, 20, 'red').ink(),
  watermelon(112, 88).ink(),
  rect(16, 150, 'red').turn(-45).ink(),
);

const riddle = (face: Face, pose: Pose) => {
  const woman = person('lady', 360, { face, pose, reach: { right: [62, -8] } });
  return group(umbrella(280, 330).pin('grip', [-48, -60]), woman.at(-110, -60), noMelon.at(140, 35));
};

/** The woman in the rain, without her umbrella. */
const drenched = group(
  person('lady', 360, { face: 'shock', pose: 'startle' }).at(-110, -60).ink(),
  ...[-70, -25, 25, 70].map((x) =>
    sweat(44)
      .ink()
      .at(x - 110, 150 - Math.abs(x) / 3),
  ),
  noMelon.at(140, 35),
);

export const pictures = {
  village: card(place('village', 510, 590, 0.35)),
  ...numbered(
    'rain',
    ([1, 2, 3] as const).map((frame) => shower(490, 560, frame)),
  ),
  ...states({
    girlmelon: riddle('calm', 'stand'),
    shrugging: riddle('puzzled', 'shrug'),
    teasing: riddle('wink', 'hips'),
    drenched,
  }),
  /** "None of your business!" */
  joke: bubble('与你无关！'),
  /** "Nearly! Say it with an accent." */
  accent: bubble('意思对了，口音不对！'),
  /** The melon: "They won't have me…" */
  notIn: bubble('又没有我的份……', 'right'),
  ...states({
    melon: withFace(watermelon(130, 104), 'cry'),
    melonSmug: withFace(watermelon(130, 104), 'smug'),
  }),
  /** Her umbrella, over the melon. */
  shelter: umbrella(200, 210),
  /** The melon: "Nor is the umbrella any business of yours!" */
  mineNow: bubble('伞也与你无关！', 'middle'),
  /** The melon: "Shall I go, then?" */
  leaving: bubble('那我走？'),
};
