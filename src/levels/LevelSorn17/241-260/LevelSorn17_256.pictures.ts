/*
 * Draws the candidates of a flying test: a dog in a training plane, mounted on a spring, with a
 * bus as the other ending. The looks are layered from shared parts, and later parts lie over
 * earlier ones.
 */
import {
  bigFace,
  bubble,
  dizzyStars,
  type Face,
  group,
  melt,
  oval,
  placeCard,
  rect,
  ring,
  sign,
  states,
  stroke,
  word,
} from '#draw';

/**
 * Worn on the forehead: the plane puts it at 104, near the top of a head that is 104 high around
 * 62.
 */
const goggles = group(
  rect(104, 12, 'bark', 4),
  ...[-22, 22].flatMap((x) => [oval(38, 30, 'sky').at(x, 0), ring(40, 32, 6, 'bark').at(x, 0)]),
);

/**
 * The path counts y downwards but at() counts it upwards, so the zigzag's end at 110 meets the
 * foot at -116.
 */
const spring = melt(
  stroke('M0 50L-24 62L24 74L-24 86L24 98L0 110', 8, 'silver'),
  rect(100, 16, 'stone', 7).at(0, -116),
).ink();

/** A candidate in a training plane. */
const plane = (face: Face) =>
  group(
    bigFace('dog', 104, { face }).centre().at(0, 62),
    melt(goggles).at(0, 104).ink(),
    rect(224, 22, 'amber', 11).at(0, -24).ink(),
    oval(112, 84, 'red').at(0, -22).ink(),
    melt(oval(84, 16, 'white').turn(-30), oval(22, 22, 'yellow'))
      .at(0, -24)
      .ink(),
  );

/**
 * The spring comes first, so that the hull hides its upper end. A candidate who passes is drawn as
 * the bare plane, free of the spring.
 */
const pilot = (face: Face) => group(spring, plane(face));

/** The one who has changed his trade, behind the window of a bus. */
const busDriver = group(
  melt(...[-72, 72].map((x) => rect(44, 50, 'coal', 12).at(x, -96))).ink(),
  rect(230, 206, 'green', 30).at(0, 8).ink(),
  rect(196, 128, 'ice', 18).at(0, 28).ink(),
  bigFace('dog', 100, { face: 'happy' }).centre().at(0, 20),
  melt(...[-84, 84].map((x) => oval(30, 30, 'lemon').at(x, -66))).ink(),
  word('公交', 34, { colour: 'white' }).at(0, -66),
);

export const pictures = {
  gym: placeCard('gym', { colouring: 'blue', ground: 0.56 }),
  subject: sign('今日科目：试飞'),
  ...states({
    pilot1: pilot('smug'),
    pilotOffended: pilot('angry'),
    pilotPassed: plane('happy'),
    pilot2: group(pilot('dizzy'), dizzyStars(140).at(0, 135)),
    pilotDriving: busDriver,
  }),
  /** "I'm not dizzy. Why me?" */
  steady: bubble('我又不晕，凭什么！', 'middle'),
  /** "I'd better drive a bus…" */
  bus: bubble('我还是去开公交吧……', 'right'),
};
