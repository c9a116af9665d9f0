import { animal, bubble, draw, type Face, group, hearts, oval, placeCard, states, stroke, tree, withFace } from '#draw';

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

/** It reaches as high as the giraffe's mouth, and has leaves of its own. */
const feaster = group(
  tortoise('smile').crop(128, 110, 26, 50).endsAt('left'),
  tortoise('smile').crop(154, 37, 13, 13.5).endsAt('top'),
  group(
    stroke('M-36 -48Q-58 -50 -58 -90V-340Q-58 -400 -10 -410', 34, '#B5DE6B'),
    withFace(oval(104, 92, '#B5DE6B'), 'yum', { width: 76 }).at(16, 424),
  ).ink(),
  draw('🌿', 84).turn(50).at(62, 398),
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
  /** "I'm no stool!" */
  noStool: bubble('我不是板凳！', 'right'),
  leaf: draw('🌿', 64),
  // The tortoise gets whatever falls.
  ...states({
    tortoise: tortoise('smile'),
    tortoiseHiding: animal('tortoise', 95, { pose: 'hide' }).pin('feet').ink(),
    tortoiseFed: tortoise('yum'),
    tortoiseAmazed: longTortoise,
    tortoiseFeasting: feaster,
  }),
  /** "Thank you, master!" */
  thanks: bubble('谢谢师父！', 'middle'),
  hearts: hearts(90),
};
