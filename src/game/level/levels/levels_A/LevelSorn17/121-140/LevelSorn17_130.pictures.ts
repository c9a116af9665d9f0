import {
  animal,
  bubble,
  bush,
  type Face,
  fill,
  frame,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  stroke,
} from '#draw';

const boss = (options: PersonOptions) => person('boss', 330, options);
const pigeon = (face: Face) => animal('sparrow', 120, { colour: 'cyan', face }).flip();

/** A tree at the right whose lowest branch reaches over the man. */
const overhangingTree = frame(
  502,
  812,
  group(
    fill('M126 -240Q136 100 122 270Q116 306 92 322H226Q202 306 198 270Q186 100 194 -240Z', 'wood'),
    stroke('M150 -105Q20 -165 -190 -151', 22, 'wood'),
    stroke('M152 20v70M170 150v80', 5, 'bark'),
  ).ink(),
  bush(330).at(135, 305).ink(),
  bush(150).at(215, 220).ink(),
)
  .rounded(25)
  .plain();

export const pictures = {
  park: placeCard('park', { ground: 0.36 }),
  tree: overhangingTree,
  ...states({
    man1: boss({ pose: 'hips', face: 'angry' }),
    manHit: boss({ pose: 'shrug', face: 'cry' }),
    manSafe: boss({ pose: 'fold', face: 'smug' }),
  }),
  man2: boss({ face: 'happy' }),
  poo: group(
    fill('M-40 14Q-44 -4 -24 -6Q-22 -22 -4 -22Q0 -36 10 -34Q8 -22 22 -16Q26 -6 38 0Q46 16 26 18Q24 36 14 18Z', 'white'),
    oval(18, 8, 'silver').at(0, 4),
  )
    .ink()
    .pad(26),
  ...states({ bird: pigeon('whistle'), birdStraining: pigeon('strain'), birdHolding: pigeon('worry') }),
  nest: group(
    ...[-26, 0, 26].map((x) => oval(32, 42, 'ice').at(x, 22).ink()),
    group(
      fill('M-70 -12Q0 2 70 -12Q66 40 0 42Q-66 40 -70 -12Z', 'tan', 6),
      stroke('M-78 -4L-20 14M-50 22L14 6M-10 30L56 14M24 4L80 -2', 5, 'wood'),
    ).ink(),
  ),
  /** "That's my home! I'll hold it in…" */
  notMyHome: bubble('那是我家！我憋着……', 'left'),
};
