import { draw, group, line, panel, rect, row } from '#draw';

const dashes = line(
  [
    [-150, 0],
    [150, 0],
  ],
  4,
  'rose',
  { dash: [14, 14] },
)
  .plain()
  .fade(0.6);

export const pictures = {
  clues: row([draw('1️⃣', 70), draw('🥈', 70), draw('👄', 70), draw('⛰️', 70)], 40),
  /** The paper of a copybook: its lines show how large to write. */
  paper: group(panel(420, 400), dashes, dashes.turn(90)),
  box: rect(96, 96, 'lemon', 16),
};
