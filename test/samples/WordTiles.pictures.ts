/*
 * Art for the character level: two friends, the paper, a box and two halves fitted to the same
 * bounds.
 */
import { moon, panel, row, sun, word } from '#draw';

export const pictures = {
  friends: row([sun(100, 'happy'), moon(82, 'happy')], -4),
  paper: panel(400, 400),
  box: panel(150, 150, 'lemon'),
  sun: word('日', 220, { colour: 'red' }).fit({ width: 104, height: 200 }),
  moon: word('月', 220, { colour: 'blue' }).fit({ width: 104, height: 200 }),
};
