import {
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
  states,
  table,
  wearing,
  word,
} from '#draw';

/** A flask that the level writes one or two virtues on. */
function flask(juice: Colour) {
  const glass = melt(rect(50, 50, 'ice', 10).at(0, 62), rect(112, 128, 'ice', 34).at(0, -18));
  return group(
    glass,
    fill('M-48 -22Q-24 -36 0 -22T48 -22V18Q48 38 28 38H-28Q-48 38 -48 18Z', juice).at(0, -24).plain(),
    rect(40, 22, 'wood', 6).at(0, 92),
  );
}

const shape = melt(
  rect(50, 50, 'night', 10).at(0, 62),
  rect(112, 128, 'night', 34).at(0, -18),
  rect(40, 22, 'night', 6).at(0, 92),
);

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
    bottle5: flask('purple'),
    bottle6: flask('gold'),
  }),
  boy: wearing(cape('red'))(person('heroine', 220, { face: 'dizzy', pose: 'fall' })),
  girl: wearing(cape('red'))(person('heroine', 275, { face: 'happy', pose: 'hips' })),
};
