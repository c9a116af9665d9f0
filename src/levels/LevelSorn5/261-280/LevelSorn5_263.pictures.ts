import {
  type Art,
  box,
  bubble,
  confetti,
  draw,
  frame,
  ghost,
  group,
  lastWord,
  type PersonOptions,
  person,
  placeCard,
  portrait,
  word,
} from '#draw';

const woman = (options: PersonOptions) => person('mum', 380, { hat: 'pointed', ...options });
/** Two pictures on the wall, each turned by some degrees. */
const wall = (first: number, second: number, drop = 0) =>
  frame(
    432,
    230,
    portrait(120, 130, { content: draw('🎂', 80) })
      .turn(first)
      .at(-135, 20 - drop),
    portrait(120, 130, { content: draw('🎈', 80) })
      .turn(second)
      .at(135, 20 - drop),
  );
const present = (...inside: readonly Art[]) => frame(190, 210, ...inside);

export const pictures = {
  room: placeCard('room', { colouring: 'lilac' }),
  wall1: wall(0, 0),
  wall2: wall(18, -14),
  wall3: wall(95, -100, 36),
  girl: woman({ face: 'wow', pose: 'hug' }),
  womanPouting: woman({ face: 'pout', pose: 'fold' }),
  /** Without her hat. */
  womanStartled: person('mum', 380, { face: 'shock', pose: 'startle' }),
  hat: woman({ only: 'hat' }).centre(),
  /** The ghost: "It fits!" */
  mine: bubble('正合适！', 'middle'),
  womanHappy: woman({ face: 'happy', pose: 'cheer' }),
  box1: present(draw('🎁', 160)),
  /** Open and empty. */
  box2: present(box(130, { open: true, colour: 'rose' }).at(0, -20)),
  box3: present(
    confetti(180, 110).at(0, 45),
    group(box(130, { open: true, colour: 'rose', content: draw('🧸', 110) })).at(0, -20),
    word('喜', 50, { colour: 'white' }).at(0, -58),
  ),
  /** The other half of the surprise. */
  box4: present(
    group(box(130, { open: true, colour: 'rose', content: ghost(100, { pose: 'boo', face: 'happy' }) })).at(0, -20),
    word('惊', 50, { colour: 'white' }).at(0, -58),
  ),
  /** "I've seen those already!" */
  seenThem: bubble('这些我早看见啦！', 'left'),
  /** "I'm too big a present!" */
  notMe: bubble('我可装不下！', 'left'),
  // The question: "Put into a gift box" and "a surprise".
  title1: word('往礼物盒里装点', 44, { colour: 'white' }),
  title2: lastWord(90, 76, '惊喜', 44),
};
