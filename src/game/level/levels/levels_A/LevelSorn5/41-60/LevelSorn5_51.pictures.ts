import {
  bubble,
  type Colour,
  type Face,
  group,
  melt,
  musicNotes,
  type Pose,
  person,
  placeCard,
  rect,
  states,
  stool,
  word,
} from '#draw';

const singer = (height: number, colour: Colour, face: Face, pose: Pose = 'stand') =>
  person('rabbit', height, { face, pose, clothes: 'dungarees', colour });

export const pictures = {
  stage: placeCard('stage'),
  notes: musicNotes(90, { count: 3 }),
  ...states({
    girl1: singer(350, 'blue', 'talk'),
    girl1Proud: singer(350, 'blue', 'smug', 'hips'),
  }),
  ...states({
    girl2: singer(322, 'lime', 'happy'),
    girl2Proud: singer(322, 'lime', 'pout', 'hips'),
  }),
  ...states({
    girl3: singer(256, 'rose', 'talk'),
    girl3Sly: singer(256, 'rose', 'sly'),
    girl3Caught: singer(256, 'rose', 'shy', 'shrug'),
  }),
  /** Two stools, one on the other. */
  stools: group(stool(74, { colour: 'amber' }).at(0, -34), stool(74, { colour: 'cyan' }).at(0, 34)),
  /** The banner that hangs before the choir. */
  streamer: group(
    melt(rect(494, 168, 'crimson', 10), rect(470, 144, 'red', 6), rect(494, 16, 'gold', 8).at(0, 82)).ink(),
    word('小兔合唱团', 66, { colour: 'lemon' }).at(0, -6),
  ),
  /** "Me? I'm the tallest!" */
  tallest: bubble('我可是最高的！', 'right'),
};
