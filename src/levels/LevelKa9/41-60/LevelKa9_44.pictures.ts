import { animal, draw, type Face, group, hearts, oval, placeCard, rect, states, stroke, tree, withFace } from '#draw';

/** The whole giraffe at full stretch, with its feet on the origin. Head, neck and body are cut out of it. */
const giraffe = (face: Face) => animal('giraffe', 440, { neck: 3, face }).pin('feet').ink();

/** The head, with room round it for a thumb. */
const head = (face: Face) => giraffe(face).crop(220, 180, -57, 600).pad(0, 44);

/** The head with its mouth full. */
const munching = (face: Face) => group(head(face), draw('🌿', 84).flip().turn(-50).at(-108, 524));

const tortoise = (face: Face) => animal('tortoise', 95, { face }).pin('feet').ink();

/** The tortoise stretches its neck as well. */
const longTortoise = group(
  // Its own head is left out.
  tortoise('smile').crop(128, 110, 26, 50).endsAt('left'),
  tortoise('smile').crop(154, 37, 13, 13.5).endsAt('top'),
  group(
    stroke('M-36 -48Q-58 -50 -58 -90V-220', 30, '#B5DE6B'),
    withFace(oval(78, 70, '#B5DE6B'), 'happy', { width: 56 }).at(-62, 240),
  ).ink(),
);

export const pictures = {
  savannah: placeCard('savannah'),
  tree: tree(700, { look: 'tall' }),
  ...states({
    giraffe_1: head('worry'),
    headPouting: head('pout'),
    headStraining: head('strain'),
    headAmazed: head('shock'),
    headChewing: munching('chew'),
    headDelighted: munching('happy'),
  }),
  giraffe_2: giraffe('worry').crop(76, 286, -47, 343).endsAt('top', 'bottom'),
  giraffe_3: giraffe('worry').crop(240, 210, 10, 99).endsAt('top'),
  leaf: draw('🌿', 64),
  ladder: group(
    ...[-110, -55, 0, 55, 110].map((y) => rect(70, 14, 'tan', 5).at(0, y)),
    ...[-38, 38].map((x) => rect(14, 320, 'wood', 6).at(x, 0)),
  ),
  // The tortoise gets whatever falls.
  ...states({
    tortoise: tortoise('smile'),
    tortoiseFed: tortoise('yum'),
    tortoiseAmazed: longTortoise,
  }),
  hearts: hearts(90),
};
