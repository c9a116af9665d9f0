import {
  type Art,
  animal,
  bubble,
  card,
  dirt,
  draw,
  frame,
  group,
  panel,
  place,
  poster,
  safe,
  states,
  stroke,
  word,
} from '#draw';

const DIGIT_X = [-72, 0, 72];
/** The upright at the right of each digit, which alone looks like a 1. */
const uprights = DIGIT_X.map((x) => stroke('M20 -42V42', 11, 'red').at(x, -20));
/** The strokes that make the three uprights 4, 7 and 9. */
const otherStrokes = ['M-16 -42V2H20', 'M-16 -30V-42H20', 'M20 -42H-16V0H20M-16 42H20'].map((d, i) =>
  stroke(d, 11, 'red').at(DIGIT_X[i]!, -20),
);

const note = (...strokes: Art[]) =>
  group(poster(256, 220, { colour: 'paper' }), word('密码', 36).at(0, 62), ...strokes.map((one) => one.plain()));

/** The lodger's tail, caught in the door. */
const tail = stroke('M46 40Q72 44 70 64T96 78', 7, 'pink').ink();
const lodger = group(animal('mouse', 95, { pose: 'sit', face: 'shock' }).at(8, 4), draw('🧀', 52).at(-30, -24));

export const pictures = {
  office: card(place('office', 510, 290, { ground: 0.09, colouring: 'mint' })),
  ...states({ safe: group(safe(175), tail), safeOpen: safe(175, { open: true, content: lodger }) }),
  giggle: bubble('吱吱，不对！', 'middle'),
  /** "No mouse in here!" */
  noMouse: bubble('没有老鼠！', 'middle'),
  /** "Who gave the code away?" */
  leak: bubble('谁泄的密？', 'middle'),
  sneeze: bubble('阿——嚏！', 'middle'),
  secret_1: note(...otherStrokes, ...uprights),
  secret_2: note(...otherStrokes.map((one) => one.fade(0.5)), ...uprights),
  /** Three streaks of dust, which leave only the uprights to be seen. */
  dust: frame(
    256,
    170,
    dirt(230, 150).shape('lilac').fade(0.35).plain(),
    ...DIGIT_X.map((x) =>
      stroke('M-14 -48L2 -50L-18 -20L2 -24L-18 8L2 2L-18 48L2 48V-48', 25, '#DDD3CC').plain().at(x, 0),
    ),
  ),
  button_machine: panel(440, 548, 'lilac'),
};
