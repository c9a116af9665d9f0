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
  steps,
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
  draw_prize_2: frame(
    460,
    460,
    oval(446, 446, 'orange').ink(),
    slice(-10, 45, 'white', chore('🍽️', '洗碗')),
    slice(45, 100, 'lemon', chore('🧹', '扫地')),
    slice(100, 155, 'white', chore('🧺', '洗衣')),
    slice(155, 210, 'lemon', chore('🪴', '浇花')),
    slice(210, 265, 'white', chore('🧽', '擦窗')),
    slice(265, 320, 'lemon', chore('🗑️', '倒垃圾')),
    slice(320, 350, 'red', column([word('休', 36, { colour: 'white' }), word('息', 36, { colour: 'white' })])),
  ),
  /** The rabbit's wheel: whoever it stops at has to work. */
  wheelOfFoxes: frame(
    460,
    460,
    oval(446, 446, 'lime').ink(),
    ...steps(0, 360, 60).map((angle, i) =>
      slice(angle - 30, angle + 30, i % 2 ? 'white' : 'lemon', column([word('狐狸', 40), draw('🦊', 76).ink()], 4)),
    ),
  ),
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
