import { draw, panel, rect, row } from '#draw';

export const pictures = {
  clues: row([draw('1️⃣', 70), draw('🥈', 70), draw('👄', 70), draw('⛰️', 70)], 40),
  paper: panel(420, 400),
  box: rect(96, 96, 'lemon', 16),
};
