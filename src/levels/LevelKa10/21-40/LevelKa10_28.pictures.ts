import {
  type Art,
  bubble,
  button,
  type Colour,
  column,
  type Drawing,
  draw,
  type Face,
  frame,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  states,
  word,
} from '#draw';

const RADIUS = 205;

/** A slice of the wheel, between two angles clockwise from the top. */
function slice(from: number, to: number, colour: Colour, prize: Art): Art {
  const rim = Array.from({ length: 13 }, (_, i) => {
    const angle = ((from + ((to - from) * i) / 12) * Math.PI) / 180;
    return [RADIUS * Math.sin(angle), RADIUS * Math.cos(angle)] as const;
  });
  return group(poly([[0, 0], ...rim], colour).plain(), prize.at(0, 155).turn((from + to) / 2));
}
/** A chore on the wheel: its tool, and its name. */
const chore = (tool: Drawing, name: string) => column([word(name, 32), draw(tool, 58).ink()], 4);
/** Six slices of work, and a narrow one of rest. */
const wheel = (rim: Colour, work: readonly Art[]) =>
  frame(
    460,
    460,
    oval(446, 446, rim).ink(),
    ...work.map((prize, i) => slice(55 * i - 10, 55 * i + 45, i % 2 ? 'lemon' : 'white', prize)),
    slice(320, 350, 'red', column([word('休', 36, { colour: 'white' }), word('息', 36, { colour: 'white' })])),
  );
const fox = (face: Face, options: PersonOptions = {}) =>
  person('fox', 270, { face, pose: 'wave', clothes: 'vest', colour: 'navy', ...options }).flip();

export const pictures = {
  kitchen: placeCard(
    'kitchen',
    0.3,
    melt(
      poly(
        [
          [-20, 100],
          [20, 100],
          [45, -230],
          [-45, -230],
        ],
        'wood',
      ),
      rect(190, 26, 'bark', 10).at(0, -235),
    ),
  ),
  draw_prize_1: frame(
    110,
    190,
    melt(
      poly(
        [
          [-22, -50],
          [22, -50],
          [0, 66],
        ],
        'navy',
        8,
      ),
      oval(70, 70, 'navy').at(0, -57),
      oval(26, 26, 'silver').at(0, -57),
    ).ink(),
  ),
  draw_prize_2: wheel('orange', [
    chore('🍽️', '洗碗'),
    chore('🧹', '扫地'),
    chore('🧺', '洗衣'),
    chore('🪴', '浇花'),
    chore('🧽', '擦窗'),
    chore('🗑️', '倒垃圾'),
  ]),
  /** The rabbit's wheel: whoever it stops at has to work. */
  wheelOfFoxes: wheel('lime', Array<Art>(6).fill(chore('🦊', '狐狸'))),
  start: button(220, 100, 'rose', '开始'),
  ...states({
    fox: fox('sly'),
    foxLaughing: fox('happy'),
    foxShocked: fox('shock', { pose: 'give', hold: draw('🧹', 150) }),
    foxAtWork: fox('pout', { pose: 'give', hold: draw('🧹', 150) }),
  }),
  /** The rabbit has its day off. */
  rest: group(person('rabbit', 230, { pose: 'sit', face: 'happy', clothes: 'dungarees', colour: 'lime', hold: '🧃' })),
  /** "The dishes again!" */
  jeer: bubble('又是你洗碗！', 'right'),
  /** "The wheel is mine to turn!" */
  mine: bubble('转盘归我管！', 'right'),
  /** The rabbit: "My wheel is very fair!" */
  fair: bubble('我的转盘很公平！', 'left'),
  wail: bubble('指针忘拧紧了！', 'right'),
};
