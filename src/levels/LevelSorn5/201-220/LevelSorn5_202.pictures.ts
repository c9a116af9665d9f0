import {
  type Art,
  animal,
  button,
  draw,
  type Face,
  frame,
  ghost,
  group,
  musicNotes,
  panel,
  placeCard,
  rect,
  row,
  shade,
  sparkles,
  states,
  word,
} from '#draw';

/** The bat hangs by its feet. */
const bat = (face: Face) => animal('bat', 185, { face }).turn(180);

/** What fills the phone, over the keys. */
const view = (...parts: readonly Art[]) => frame(322, 486, ...parts).rounded(26);

export const pictures = {
  cave: placeCard('cave'),
  ...states({ bat: bat('sleep'), batAnnoyed: bat('pout'), batAwake: bat('happy') }),
  /** The bat has written its code the way it hangs, and pinned the note at what is the upper edge to it. */
  note: group(
    panel(196, 130, 'lemon', 10).ink(),
    rect(150, 6, 'amber', 3).at(0, -34).plain(),
    word('869908', 50).at(0, 6),
    draw('📌', 44).at(0, 62),
  ).turn(180),
  phoneBG: group(rect(352, 524, 'purple', 44).ink(), rect(322, 486, 'plum', 26).plain()),
  bt: button(127, 92, 'rose'),
  ghost: view(
    rect(322, 486, 'night'),
    ghost(260, { pose: 'boo', face: 'yum' }).turn(180).ink().at(0, 20),
    word('嘿嘿', 46, { colour: 'white' }).turn(180).at(0, -170),
  ),
  /** The home screen: a picture of the bat with its friends, and its games. */
  screen: view(
    shade(322, 486, 'sky', 'pink'),
    row([animal('bat', 110, { face: 'wink' }), animal('bat', 130, { face: 'love', colour: 'tan' })], -34)
      .turn(180)
      .ink()
      .at(0, 90),
    musicNotes(60).at(105, 195),
    sparkles(60).at(-110, 195),
    row([draw('🦟', 74), draw('🎮', 84), draw('🌙', 70)], 22)
      .ink()
      .at(0, -90),
    row([draw('🎧', 74), draw('🍓', 70), draw('🗺️', 80)], 22)
      .ink()
      .at(0, -180),
  ),
};
