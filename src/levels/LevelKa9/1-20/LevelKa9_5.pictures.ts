/*
 * Draws the art for a level about a missing horse: a hobby horse's head, fruit, a blanket, a
 * saddle, a notice, a girl and a donkey. Small builders take a face, or the contents of the
 * notice, and return a finished figure, and the table at the end calls them once for each state.
 * Parts that must not jump when a state changes, such as the bush, are built once and used again.
 */
import {
  type Art,
  animal,
  banana,
  bubble,
  bush,
  draw,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  person,
  picnicCloth,
  placeCard,
  rect,
  states,
  stroke,
  watermelon,
  withFace,
  word,
} from '#draw';

/**
 * The x positions come to -51, -17, 17 and 51, and the last two bananas are mirrored, so the bunch
 * is symmetrical under its band.
 */
const bananas = group(
  ...[1, 1, -1, -1].map((way, i) =>
    banana(120)
      .turn(80)
      .scale(way, 1)
      .at(i * 34 - 51, 0),
  ),
  rect(96, 18, 'bark', 8).at(0, 56).ink(),
).centre();

/** The head of a hobby horse, with a ribbon round its neck. */
function head(face: Face) {
  const ear = fill('M-12 14Q-14 -10 0 -24Q14 -10 12 14Z', 'tan', 4);
  // Later shapes cover earlier ones, so the mane comes first and the forelock last. The skull's
  // top is at 10 + 58 = 68, the height at which the ears are set, and it is painted after them to
  // cover their roots.
  return withFace(
    melt(
      fill('M10 -70C60 -74 78 -30 76 0Q92 30 84 62L30 50Z', 'rose', 6),
      stroke('M14 10L36 62', 62, 'tan'),
      stroke('M2 68L58 46', 14, 'blue'),
      ear.turn(-15).at(-32, 68),
      ear.turn(15).at(28, 68),
      oval(104, 116, 'tan').at(0, 10),
      oval(92, 66, 'paper').at(-6, -30),
      ...[-30, 16].map((x) => oval(7, 10, 'wood').at(x, -16)),
      fill('M24 -64C4 -84 -38 -68 -32 -36Q-18 -40 -12 -48Q-8 -38 0 -36Q22 -44 24 -64Z', 'rose', 3),
    ),
    face,
    { width: 84, at: [-4, -4] },
  );
}

/** What a child holds the head by. It comes off when the head gets a body. */
const hobbyStick = melt(stroke('M34 40L64 138', 15, 'wood'), oval(28, 28, 'red').at(64, -138));

/** An ordinary horse, whose outline tells nothing about fruit. */
const horse = melt(
  oval(190, 112, 'white'),
  stroke('M-50 -10L-84 -100M-90 -116L-112 -76', 58, 'white'),
  stroke('M-94 -140L-98 -166M-72 -138L-64 -164', 16, 'white'),
  stroke('M-58 30L-64 150M-28 30L-26 150M30 30L28 150M58 30L66 150', 20, 'white'),
  stroke('M88 -20Q136 -44 138 36', 26, 'white'),
);

/** The girl's notice, "Missing horse", with her drawing of it. */
const poster = (...content: readonly Art[]) =>
  frame(
    380,
    430,
    rect(366, 416, 'paper', 10).ink(),
    ...content,
    ...[-160, 160].map((x) => oval(16, 16, 'red').ink().at(x, 186)),
  );

/** Its long ears tell it from a horse. */
function donkey(face: Face) {
  // The ears are placed from the head's own spot, so they follow it if the size of the body
  // changes.
  const body = animal('horse', 140, { colour: 'grey', face });
  const [x, y] = body.spot('head');
  const ear = melt(oval(20, 62, 'grey'), oval(9, 42, 'pink'));
  // Each ear leans outwards by 14 degrees and reaches down to about 42 - 31 = 11 above the head's
  // spot, where the body, painted later, can cover its root. The flip comes last and so turns ears
  // and body together.
  return group(...[-1, 1].map((side) => ear.turn(14 * side).at(x + 17 * side, y + 42)), body)
    .flip()
    .ink();
}
/**
 * Its place is fixed here for both donkey pictures that use it: the donkey rises by 38, from 18 to
 * 56, while the bush stays still.
 */
const berryBush = bush(180, { fruit: 'red' }).ink().at(14, -14);
const girl = (face: Face) => person('girl', 196, { face });

/**
 * The head has the same coordinates with and without the stick, so mounting it takes away only the
 * stick. Both notices come from the same frame, and the second simply leaves out the horse.
 */
export const pictures = {
  meadow: placeCard('meadow', { ground: 0.6 }, ...[-90, 214].map((x) => rect(16, 120, 'bark', 4).ink().at(x, -100))),
  blanket: picnicCloth(480, 240).ink(),
  saddle: picnicCloth(96, 70).ink(),
  fruit_1: watermelon(196, 130),
  fruit_2: bananas,
  fruit_3: draw('🍇', 116).turn(-20).centre(),
  ...states({
    horse_1: group(hobbyStick.ink(), head('smile').ink()),
    headMounted: head('smile'),
    headHappy: head('happy'),
  }),
  horse_2: poster(horse.ink('wood').fade(0.5).at(0, -30), word('寻马启事', 42).at(72, 170)),
  posterFound: poster(word('找到啦！', 84, { colour: 'red' }).turn(-8).at(20, 140)),
  ...states({
    girlWorried: girl('worry'),
    girlPuzzled: girl('puzzled'),
    girlAmazed: girl('wow'),
    girlRiding: person('girl', 190, { pose: 'sideSeated', face: 'happy' }).flip(),
  }),
  ...states({
    /** Ears and a tail behind a bush look promising. */
    donkeyHidden: group(donkey('smile').at(-6, 18), berryBush),
    donkeyFound: group(donkey('bored').at(0, 56), berryBush, bubble('我是驴！').ink().at(160, 86)),
    donkeyNibbling: donkey('chew').flip().scale(1.15),
  }),
};
