/*
 * Draws a room's furnishings, a kitten, its mother and a tin of fish biscuits for the level's
 * scene. The biscuit, tin and lid are each built once and reused, so a change to one shows in both
 * the shut and the open tin, and the biscuit also in the munching kitten's picture.
 */
import {
  type Art,
  animal,
  bubble,
  cabinet,
  door,
  draw,
  type Face,
  group,
  melt,
  oval,
  type Pose,
  person,
  placeCard,
  rect,
  states,
} from '#draw';

const kitten = (face: Face, pose: Pose = 'sit') =>
  person('cat', 210, { face, pose, clothes: 'jumper', colour: 'lemon', second: 'lemon' });
/**
 * The hold key is added only when something is passed, so the hugging mother gets none.
 */
const mum = (face: Face, pose: Pose, hold?: Art) =>
  person('cat', 300, { face, pose, clothes: 'dress', colour: 'rose', extra: ['lashes'], ...(hold && { hold }) });
const biscuit = animal('fish', 34, { face: 'none', colour: 'tan', second: 'wood' });
const tin = melt(rect(112, 76, 'cyan', 12), rect(112, 12, 'blue').at(0, -24));
/**
 * At height 46 its lower edge is at 35, which overlaps the tin's top edge at 38 and leaves no gap.
 */
const lid = rect(124, 22, 'blue', 9);
/** A tin of fish biscuits. */
const shutTin = group(tin, lid.at(0, 46), oval(66, 48, 'white').plain().at(0, 4), biscuit.at(0, 4));

export const pictures = {
  home: placeCard('room', { ground: 0.42, colouring: 'mint' }),
  ...states({
    baby: kitten('sad'),
    babyCrying: kitten('cry'),
    babyHappy: kitten('yum'),
    babyMunching: group(kitten('chew').ink(), biscuit.scale(1.6).at(34, -46)),
  }),
  cabinet: cabinet(195),
  ...states({
    cup1: shutTin,
    cup2: group(
      lid.turn(-28).at(-92, -20),
      biscuit.at(-20, 50),
      biscuit.turn(30).at(22, 54),
      tin,
      oval(66, 48, 'white').plain().at(0, 4),
      biscuit.at(0, 4),
      biscuit.turn(-20).at(86, -28),
      biscuit.turn(160).at(118, -14),
    ),
  }),
  door1: door(170, 330),
  door2: door(170, 330, { open: true }),
  horse: draw('🧶', 110),
  ...states({
    mom: mum('wow', 'hug'),
    momEating: mum('yum', 'carry', shutTin.scale(0.8)),
  }),
  /** "Next time I'll call her like this again!" */
  nextTime: bubble('下次还这么叫！', 'middle'),
  /** "Fish biscuits?!" */
  question: bubble('小鱼饼干？！', 'right'),
};
