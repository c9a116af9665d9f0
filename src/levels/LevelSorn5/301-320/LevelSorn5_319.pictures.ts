import {
  bubble,
  type Colour,
  cape,
  fill,
  glow,
  group,
  melt,
  panel,
  person,
  placeCard,
  rect,
  ring,
  speedLines,
  states,
  stroke,
  table,
  wearing,
  word,
} from '#draw';

/** A flask with a label, on which the level writes one or two virtues. */
function flask(juice: Colour) {
  const glass = melt(rect(50, 50, 'ice', 10).at(0, 62), rect(112, 128, 'ice', 34).at(0, -18));
  return group(
    glass,
    fill('M-50 -56Q-25 -70 0 -56T50 -56V28Q50 52 26 52H-26Q-50 52 -50 28Z', juice).at(0, -24).plain(),
    rect(76, 84, 'white', 10).at(0, -22).plain(),
    rect(40, 22, 'wood', 6).at(0, 92),
  );
}

const shape = melt(
  rect(50, 50, 'night', 10).at(0, 62),
  rect(112, 128, 'night', 34).at(0, -18),
  rect(40, 22, 'night', 6).at(0, 92),
);
const taster = person('cat', 215, { face: 'smug', pose: 'hips' });

/** A brush for bottles. The cat has left her the washing-up. */
const bottleBrush = group(
  stroke('M0 84V-50', 10, 'silver'),
  rect(54, 84, 'pink', 18).at(0, 36),
  ...[14, 36, 58].map((y) => stroke('M-24 0H24', 5, 'rose').plain().at(0, y)),
).withSpots({ grip: [0, -50] });

export const pictures = {
  lab: placeCard('room', { colouring: 'blue' }, table(500, 130).at(0, -372)),
  machine: group(
    glow(330).at(0, 180),
    melt(rect(490, 190, 'teal', 28).at(0, -60), rect(200, 30, 'teal', 14).at(0, 40)),
    panel(170, 84, 'night', 18).at(-140, -30).plain(),
    word('轻点瓶子，自动进罩', 28, { colour: 'white' }).at(0, -118),
  ).centre(),
  shadow: shape.fade(0.25).plain(),
  dome: group(rect(146, 236, 'white', 66).fade(0.25).plain(), ring(150, 240, 7, 'silver', 68).plain()),
  ...states({
    bottle1: flask('orange'),
    bottle2: flask('pink'),
    bottle3: flask('cyan'),
    bottle4: flask('lime'),
    // The mixtures, in the colours that two of those four give.
    bottle5: flask('red'),
    bottle6: flask('green'),
    bottle7: flask('wood'),
    bottle8: flask('gold'),
    bottle9: flask('purple'),
    bottle10: flask('tan'),
  }),
  boy: wearing(cape('red'))(person('heroine', 220, { face: 'dizzy', pose: 'fall' })),
  /** A cat in a superhero's cape, who has drunk what was left: "I've licked a bottle too!" */
  sidekick: group(
    fill('M-30 0H30L78 92Q0 112 -78 92Z', 'red')
      .ink()
      .at(...taster.spot('neck')),
    taster.ink(),
    bubble('我也舔了一口！', 'left').at(165, 60),
  ),
  ...states({
    girl: wearing(cape('red'))(person('heroine', 275, { face: 'happy', pose: 'hips' })),
    girlAmazed: wearing(cape('red'))(person('heroine', 275, { face: 'shock', pose: 'give', hold: bottleBrush })),
  }),
  sidekickFlying: group(
    fill('M-150 60Q-190 10 -160 -30Q-100 -50 -10 -20L0 34Q-80 30 -150 60Z', 'red').ink(),
    person('cat', 300, { face: 'happy', pose: 'swim' }).ink().centre(),
    speedLines(110, 90).at(-200, -20),
  ),
};
