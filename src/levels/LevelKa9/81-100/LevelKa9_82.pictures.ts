/*
 * Draws a snow globe with a claw machine's parts and three dolls in several moods. One helper
 * builds the dolls, so that they differ only in animal, colour, face and the snow on their eyes.
 * The level swaps these pictures while the game runs, which works without a jump because body and
 * head keep their places in each of them.
 */
import {
  bigFace,
  bubble,
  type Colour,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  placeCard,
  rect,
  states,
  steps,
  stroke,
  word,
} from '#draw';

/** A snow globe with a claw in its roof, on a table. */
const snowGlobe = group(
  oval(490, 490, 'ice').ink().at(0, 90),
  fill('M-190 60Q-90 26 0 44T190 60A242 242 0 0 1 -190 60Z', 'snow').plain(),
  stroke('M-196 40Q-190 -90 -90 -150', 16, 'white').plain().at(0, 120),
  group(rect(150, 46, 'gold', 12), word('雪花球', 32))
    .ink()
    .at(0, 331),
  melt(
    fill('M-150 -112H150L200 70Q200 90 180 90H-180Q-200 90 -200 70Z', 'rose', 8),
    rect(330, 30, 'gold', 12).at(0, 62),
    ...[-128, 128].map((x) => draw('❄️', 64).at(x, 0)),
  )
    .ink()
    .at(0, -275),
);

/** Snow that whirls up when the globe is shaken. */
const flurry = group(
  ...steps(0, 26).map((i) => {
    // The flakes lie on a spiral. Each is turned 2.4 radians further than the last, close to the
    // golden angle of 137.5 degrees, so they spread evenly instead of forming spokes. Flake 10,
    // for example, has an angle of 24 and a reach of 40 + 62 = 102.
    const [angle, reach] = [i * 2.4, 40 + 6.2 * i];
    // The remainder of `i` by 3 gives diameters of 12, 16 and 20 in turn.
    return oval(12 + (i % 3) * 4, 12 + (i % 3) * 4, 'white').at(reach * Math.cos(angle), reach * Math.sin(angle));
  }),
).plain();

/** A roly-poly, and the snow that lies on its eyes after a shake. */
const doll = (who: 'monkey' | 'bear' | 'cat', colour: Colour, face: Face, snowedIn = false) => {
  // Kept in a constant because the snow asks the placed head for its eyes, and so lands on them
  // whichever animal it is.
  const head = bigFace(who, 84, { face }).ink().at(0, 34);
  // Body, head and snow are stacked in this order. Without `snowedIn` an empty list is spread,
  // which adds no layer.
  return group(
    melt(oval(112, 92, colour), oval(60, 50, 'white').at(0, -8), draw('🌸', 30).at(0, -14))
      .ink()
      .at(0, -30),
    head,
    ...(snowedIn
      ? [
          fill(
            'M-42 4Q-48 -14 -34 -24Q-26 -46 0 -44Q26 -46 34 -24Q48 -14 42 4Q31 16 20 4Q10 16 0 5Q-10 16 -20 4Q-31 16 -42 4Z',
            'snow',
          )
            .ink()
            .at(...head.spot('eyes')),
        ]
      : []),
  );
};
/**
 * The right finger only; `tongs` mirrors it for the left. It starts at the origin, where the rod
 * ends too: 330 long and centred at 165, the rod runs from 0 to 330. The red oval covers the
 * joint.
 */
const finger = stroke('M0 0Q62 20 52 78L36 92', 12, 'silver');

export const pictures = {
  bg: placeCard('tableTop', { colouring: 'lilac', ground: 0.26 }),
  snowGlobe,
  dizzy: flurry,
  tongs: group(rect(9, 330, 'stone').at(0, 165), finger, finger.flip(), oval(52, 44, 'red')),
  button: group(oval(140, 130, 'white'), oval(112, 104, 'red').ink(), word('抓', 54, { colour: 'white' })),
  ...states({
    animal_1_1: doll('monkey', 'lime', 'sly'),
    animal_1_2: doll('monkey', 'lime', 'happy', true),
    monkeyKeen: doll('monkey', 'lime', 'wow'),
    monkeyLaughing: doll('monkey', 'lime', 'happy'),
  }),
  ...states({
    animal_2_1: doll('bear', 'rose', 'smug'),
    animal_2_2: doll('bear', 'rose', 'happy', true),
    bearFlying: doll('bear', 'rose', 'wow'),
    bearTeasing: doll('bear', 'rose', 'yum'),
  }),
  ...states({
    animal_3_1: doll('cat', 'cyan', 'wink'),
    animal_3_2: doll('cat', 'cyan', 'happy', true),
    catKeen: doll('cat', 'cyan', 'love'),
    catTeasing: doll('cat', 'cyan', 'yum'),
  }),
  taunt: bubble('抓不着～', 'middle'),
  /** "Me next!" */
  meNext: bubble('下一个抓我！', 'topLeft'),
  mumble: bubble('我……飞起来了？', 'middle'),
};
