import {
  bubble,
  card,
  curled,
  curtain,
  draw,
  fill,
  frame,
  group,
  oval,
  person,
  place,
  rect,
  rod,
  states,
  window,
} from '#draw';

export const pictures = {
  room: card(
    frame(
      510,
      690,
      place('room', 510, 690, 0.3),
      window(400, 270).at(0, 135),
      oval(360, 110, 'purple').at(0, -265).ink(),
      oval(290, 66, 'lilac').at(0, -252),
    ),
  ),
  sun: draw('☀️', 140),
  /** The curtain rod. */
  line: rod(490),
  curtain: curtain(236, 345, 'rose'),
  sunbeam: fill('M-82 -130H82L170 130H-120Z', 'lemon').plain().fade(0.5),
  ...states({
    dog: person('dog', 300, { face: 'worry', pose: 'sit' }),
    /** The puppy dreams of a bone. */
    dogAsleep: group(curled('dog', 250).at(0, -78), bubble(draw('🦴', 84), 'left').at(10, 66).ink()),
  }),
  darkness: rect(510, 690, 'night', 28).plain().fade(0.45),
};
