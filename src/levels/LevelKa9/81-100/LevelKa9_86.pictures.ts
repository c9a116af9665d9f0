/*
 * Draws what a pig's log crossing needs: the gorge, the pig, a dog, a hen, their speech and
 * thought bubbles, and the panels for spelling an answer. LevelKa9_86 names its pictures by the
 * keys of `pictures`, so a renamed key must change there too.
 */
import { animal, bubble, card, fill, frame, group, line, log, panel, place, ring, states, word } from '#draw';

/** A bark, "汪", struck out. */
const noBark = group(
  word('汪', 46),
  ring(76, 76, 6, 'red').plain(),
  line(
    [
      [-24, 24],
      [24, -24],
    ],
    5,
    'red',
  ).plain(),
);

const feather = fill('M0 -18Q16 0 0 18Q-10 0 0 -18Z', 'white', 3).ink();

/**
 * Unscaled, a `box` is 88 by 78 and the level lays its tiles 98 by 84 apart, which leaves gaps of
 * 10 and 6; a wider box soon touches its neighbour.
 */
export const pictures = {
  bg: card(frame(510, 400, place('gorge', 510, 400, 0.36), log(270).scale(1, 0.5).at(0, -70))),
  ...states({
    pig: animal('pig', 135, { pose: 'walk', face: 'calm' }).flip(),
    pigStunned: animal('pig', 135, { pose: 'walk2', face: 'shock' }).flip(),
    pigProud: animal('pig', 135, { pose: 'walk2', face: 'happy' }).flip(),
  }),
  noBark: bubble(noBark, 'middle'),
  pun: bubble('过“木”不“汪”！', 'middle'),
  ...states({
    dog: animal('dog', 95, { pose: 'walk', face: 'angry', open: true }).flip().turn(-12),
    dogMeows: animal('dog', 95, { pose: 'sit', face: 'shy' }).flip(),
  }),
  /** It has learnt a new sound. */
  meow: bubble('喵～', 'middle'),
  bark: word('汪汪！', 28),
  /** The hen has fluttered up and loses feathers. */
  hen: group(
    animal('hen', 96, { pose: 'fly2', face: 'shock' }).turn(14).ink(),
    feather.turn(25).at(-40, -66),
    feather.turn(-40).at(14, -84),
  ),
  box: panel(88, 78, 'white', 16),
  slot: panel(88, 84, 'lemon', 16),
  button: group(panel(104, 76, 'orange', 22), word('重置', 34, { colour: 'white' })),
};
