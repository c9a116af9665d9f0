/*
 * Draws the safe, the people and the seven parts that make up the four characters of the code.
 * `piece` squeezes a glyph to the shape it has inside the whole character. The part numbers follow
 * the order of the level's list of target places, so neither can be reordered alone.
 */
import {
  bubble,
  card,
  draw,
  frame,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  place,
  rect,
  row,
  safe,
  states,
  word,
} from '#draw';

/** A piece of a character, squeezed as it is in the whole one. */
const piece = (text: string, across: number, high: number) =>
  frame(130 * across + 10, Math.max(76, 130 * high), word(text, 125, { colour: 'navy' }).scale(across, high));

const teacher = (options: PersonOptions) => person('teacher', 215, options);

/**
 * `part5` and `part7` are one glyph in two widths: at 0.72 it is the right side of 城, beside
 * `part4`, and at 1 a character of its own. Flat parts get the least frame height: for `part1`,
 * 130 * 0.5 = 65 is raised to 76.
 */
export const pictures = {
  library: card(place('library', 510, 590, { colouring: 'cream', ground: 0.2 })),
  frame: group(
    melt(rect(440, 340, 'tan', 14), rect(416, 316, 'paper', 6)),
    melt(rect(150, 40, 'rose', 8), word('密码提示', 28, { colour: 'white' }), oval(8, 8, 'white').at(-66, 0)).at(
      0,
      166,
    ),
  ).ink(),
  part1: piece('人', 0.95, 0.5),
  part2: piece('士', 0.9, 0.55),
  part3: piece('从', 1, 0.6),
  part4: piece('土', 0.45, 0.85),
  part5: piece('成', 0.72, 1),
  part6: piece('心', 1, 0.52),
  part7: piece('成', 1, 1),
  safeShut: safe(170),
  safeOpen: safe(170, { open: true, content: group(draw('🍭', 74).at(-26, 8), draw('🍩', 66).at(22, -8)) }),
  ...states({
    teacherStern: teacher({ face: 'calm', pose: 'fold' }),
    teacherSmug: teacher({ face: 'smug', pose: 'hips' }),
    teacherCaught: teacher({ face: 'shy', pose: 'coverMouth' }),
  }),
  pupils: row(
    [person('boy', 145, { face: 'yum', pose: 'lift' }), person('girl', 145, { face: 'happy', pose: 'lift' })],
    4,
  ),
  /** "Then let's have a lesson!" */
  lesson: bubble('那快上课！', 'middle'),
  /** "They're… teaching aids!" */
  excuse: bubble('是教具！', 'left'),
};
