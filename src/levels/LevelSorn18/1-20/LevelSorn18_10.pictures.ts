import {
  bubble,
  type Face,
  fill,
  group,
  hoop,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

const mascot = (face: Face, pose: 'hips' | 'lift') =>
  person('man', 320, { face, pose, clothes: 'shorts', colour: 'orange', second: 'navy' });

const flying = mascot('shock', 'lift');
/** From his hands up to the balloon. */
const strings = (['leftHand', 'rightHand'] as const).map((hand) => {
  const [x, y] = flying.spot(hand);
  return stroke(`M${x} ${-y}L0 -205`, 5, 'ink').plain();
});

/** A basketball whose seams leave room for a face. */
const ball = group(
  oval(160, 160, 'orange'),
  stroke('M-54 -59Q-26 0 -54 59M54 -59Q26 0 54 59M0 -80V-46M0 80V50M-80 0H-40M80 0H40', 6, 'ink').plain(),
);

export const pictures = {
  gym: placeCard('gym', { ground: 0.3 }),
  /** The gym's scoreboard, with the two points. */
  score: group(rect(124, 84, 'navy', 8), word('02', 62, { colour: 'lemon' }).plain()),
  basket: hoop(300, { only: 'back' }),
  basketFront: hoop(300, { only: 'front' }),
  ...states({
    body: mascot('hot', 'hips'),
    bodyCheering: mascot('happy', 'lift'),
    bodyFlying: group(...strings, flying.ink()),
  }),
  /** A balloon that is painted like a ball: only its knot tells. */
  balloon: group(
    stroke('M0 84Q16 96 4 112', 5, 'white').ink(),
    melt(ball, fill('M0 76L14 96H-14Z', 'orange')).ink(),
  ).scale(0.8),
  /** "That's a balloon!" */
  justAir: bubble('那是气球！', 'middle'),
  /** "I'm afraid of heights!" */
  heights: bubble('我恐高啊！', 'top'),
  ...states({
    circle: withFace(ball, 'smile'),
    circleShocked: withFace(ball, 'shock'),
    circleGlad: withFace(ball, 'happy'),
  }),
};
