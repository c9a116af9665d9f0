import {
  type Art,
  animal,
  bust,
  type Colour,
  column,
  draw,
  frame,
  group,
  hearts,
  musicNotes,
  panel,
  rect,
  states,
  word,
} from '#draw';

/** A picture on the phone's screen. */
const view = (colour: Colour, ...things: readonly Art[]) =>
  frame(176, 176, rect(176, 176, colour), ...things)
    .rounded(18)
    .plain();

const duck = (pose: 'stand' | 'fly', turn: number) =>
  view('lemon', animal('duck', 120, { pose, face: 'happy' }).turn(turn).ink().at(0, -14), musicNotes(44).at(58, 58));

export const pictures = {
  /** The body of the phone, with its screen and the sheet of the keys. */
  phone: group(
    rect(452, 818, 'purple', 50).ink(),
    rect(408, 210, 'smoke', 24).at(0, 290).ink(),
    rect(408, 566, 'plum', 28).at(0, -108).plain(),
  ),
  ...states({
    /** Darlin, the cat. */
    icon1: view(
      'pink',
      bust('cat', 96, { face: 'wink' }).ink().at(0, 8),
      hearts(44).at(56, 56),
      word('Darlin', 32, { rim: 'white' }).at(0, -68),
    ),
    icon2: duck('stand', -12),
    icon3: duck('fly', 12),
  }),
  /** Darlin answers from the snack bar, and fills the whole screen: "Miaow, I'm at the snack bar!" */
  darlinAnswers: frame(
    388,
    188,
    rect(388, 188, 'pink'),
    bust('cat', 104, { face: 'yum' }).ink().at(-110, -34),
    draw('🥟', 84).ink().at(-20, -34),
    animal('duck', 116, { face: 'happy' }).ink().at(100, -32),
    word('喵～我在鸭鸭小吃！', 36, { rim: 'white' }).at(0, 66),
  )
    .rounded(18)
    .plain(),
  /** The duck of the snack bar pushes before the cat: "Quack! She has had 518 legs. You pay!" */
  duckBills: frame(
    388,
    188,
    rect(388, 188, 'lemon'),
    bust('cat', 70, { face: 'shy' }).ink().at(148, -52),
    animal('duck', 176, { face: 'talk' }).flip().ink().at(-128, -32),
    word('嘎！她吃了518只，\n你来买单！', 32, { rim: 'white' }).at(66, 48),
  )
    .rounded(18)
    .plain(),
  /** "Last call", with a heart. */
  lastCall: group(
    panel(190, 176, 'lemon', 18).ink(),
    column([word('最近通话', 34), draw('💖', 52).ink(), word('518518', 42, { colour: 'crimson' })], 10).at(0, 0),
  ),
  calling: group(panel(190, 120, 'lime', 18).ink(), column([draw('📞', 46).ink(), word('正在接通', 32)], 6)),
};
