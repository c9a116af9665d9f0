/*
 * Draws a park where a bird sits on a branch above a man, with the nest before and after hatching
 * and the bubbles for their talk. Helpers hold the size and colouring shared by the states of the
 * man and of the bird. The exported table is what the level's scene picks from by key.
 */
import {
  animal,
  bubble,
  bush,
  cardLayer,
  type Face,
  fill,
  group,
  nest,
  oval,
  type PersonOptions,
  person,
  placeCard,
  row,
  states,
  stroke,
  word,
} from '#draw';

const boss = (options: PersonOptions) => person('boss', 330, options);
/**
 * All moods of the bird pass through here, so the flip keeps it facing the same way in each.
 */
const pigeon = (face: Face) => animal('sparrow', 120, { colour: 'cyan', face }).flip();

const egg = oval(32, 52, 'ice').ink();

/** A tree at the right whose lowest branch reaches over the man. */
const overhangingTree = cardLayer(
  group(
    fill('M126 -240Q136 100 122 270Q116 306 92 322H226Q202 306 198 270Q186 100 194 -240Z', 'wood'),
    stroke('M150 -105Q20 -165 -190 -151', 22, 'wood'),
    stroke('M152 20v70M170 150v80', 5, 'bark'),
  ).ink(),
  bush(330).at(135, 305).ink(),
  bush(150).at(215, 220).ink(),
);

/**
 * In 'nestHatched' the order is depth: the outer chicks at -52 and 52, then the middle one, 16
 * higher, then the front of the nest over their lower parts.
 */
export const pictures = {
  park: placeCard('park', { ground: 0.36 }),
  tree: overhangingTree,
  ...states({
    man1: boss({ pose: 'hips', face: 'angry' }),
    manHit: boss({ pose: 'shrug', face: 'cry' }),
    manSafe: boss({ pose: 'fold', face: 'smug' }),
    manDad: boss({ pose: 'startle', face: 'shock' }),
  }),
  man2: boss({ face: 'happy' }),
  poo: group(
    fill('M-40 14Q-44 -4 -24 -6Q-22 -22 -4 -22Q0 -36 10 -34Q8 -22 22 -16Q26 -6 38 0Q46 16 26 18Q24 36 14 18Z', 'white'),
    oval(18, 8, 'silver').at(0, 4),
  )
    .ink()
    .pad(0, 26),
  ...states({
    bird: pigeon('whistle'),
    birdStraining: pigeon('strain'),
    birdHolding: pigeon('worry'),
    birdAmazed: pigeon('shock'),
  }),
  nest: nest(163, 64, { content: row([egg, egg, egg], -13) }),
  nestHatched: group(
    ...[-52, 52, 0].map((x) =>
      animal('chick', 104, { colour: 'ice', face: 'love', open: true })
        .ink()
        .at(x, x ? 40 : 56),
    ),
    nest(190, 64, { only: 'front' }).ink(),
  ),
  /** "Daddy!" */
  dad: bubble(word('爸爸！', 44), 'left'),
  /** "The view is better from here!" */
  view: bubble('还是这儿风景好！', 'left'),
  /** "Where you go, I go!" */
  follow: bubble('你走哪儿，我跟哪儿！', 'left'),
  /** "That's my home! I'll hold it in…" */
  notMyHome: bubble('那是我家！我憋着……', 'left'),
};
