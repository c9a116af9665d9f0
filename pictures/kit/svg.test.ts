import { Resvg } from '@resvg/resvg-js';
import { expect, test } from 'vitest';
import {
  type Art,
  card,
  draw,
  fill,
  frame,
  group,
  melt,
  person,
  pieces,
  place,
  rect,
  ring,
  stroke,
  word,
} from './index';
import { shadeOn } from './light';
import { svgOf } from './render';

/** The colour of a finished picture at a point of its drawing, as `#RRGGBB`; `none` where it is transparent. */
function colourAt(art: Art, x: number, y: number): string {
  const { width, height, pixels } = new Resvg(svgOf(art, 4), { font: { loadSystemFonts: false } }).render();
  const { left, right, bottom, top } = art.ink().box;
  const column = Math.floor(width / 2 + 4 * (x - (left + right) / 2));
  const row = Math.floor(height / 2 - 4 * (y - (bottom + top) / 2));
  const pixel = pixels.subarray(4 * (row * width + column)).subarray(0, 4);
  return pixel[3] === 0 ? 'none' : `#${pixel.subarray(0, 3).toString('hex').toUpperCase()}`;
}

const [INK, RED] = ['#402A32', '#F8312F'];
const square = rect(40, 40, 'red');

// Each of these is red up to x = 20, at y = 0.
test.each<[string, Art]>([
  ['a shape', square],
  ['a scaled and turned shape', rect(10, 10, 'red').scale(4).turn(90)],
  ['a stretched shape', rect(10, 40, 'red').scale(4, 1)],
  ['a cropped shape', rect(100, 100, 'red').crop(40, 40)],
  ['a ring', ring(40, 40, 8, 'red')],
  ['a stroke with flat ends', stroke('M-20 0H20', 30, 'red', { flat: true })],
  ['a path left open', fill('M20 -20H-20V20H20m-60 0h-5v-5', 'red')],
  ['a drawing of the set', draw('🟥', 40)],
])('%s gets an outline 3.5 wide', (_, art) => {
  const padded = art.ink().pad(5);
  expect([19, 20.5, 22.8, 24.5].map((x) => colourAt(padded, x, 0))).toEqual([RED, INK, INK, 'none']);
});

test('a second outline goes round the first', () => {
  const sticker = melt(square.ink('white', 6)).ink().pad(5);
  expect([19, 25, 29, 30].map((x) => colourAt(sticker, x, 0))).toEqual([RED, '#FFFFFF', INK, 'none']);
});

test('an outline shows in a crop that its shape lies outside of', () => {
  expect(colourAt(square.ink().crop(10, 10, 26, 0), 22, 0)).toBe(INK);
});

test('a crop cuts inside a larger picture', () => {
  const cut = frame(20, 20, square.plain()).pad(10);
  expect([9, 11].map((x) => colourAt(cut, x, 0))).toEqual([RED, 'none']);
});

// A failure here is a crash of the renderer, which ends the test's process.
test.each<[string, Art]>([
  ['outlined', draw('⭐', 40).ink()],
  ['faded', square.fade(0.5)],
  ['tinted', square.tint('blue')],
  ['cropped', square.crop(20, 20)],
  ['shaded', melt(square, ...shadeOn([square], 'blue', 4))],
])('a part that is %s may lie far outside a crop', (_, part) => {
  const art = group(rect(100, 100, 'red').ink(), part.at(400, 0)).crop(100, 100);
  expect(colourAt(art, 0, 0)).toBe(RED);
});

test('a small piece of a large picture keeps its recoloured parts', () => {
  const whole = card(frame(600, 80, rect(600, 80, 'blue').plain(), square.shape('red').plain().at(290, 0)));
  expect(colourAt(pieces(whole, 15, 1)[14]!, 5, 0)).toBe(RED);
});

test('a card that shows one end of a long thing keeps its recoloured parts', () => {
  const long = rect(900, 40, 'blue').plain().at(-400, 0);
  expect(colourAt(card(frame(80, 80, long, square.shape('red').plain().at(30, 0))), 30, 0)).toBe(RED);
});

test('a card with figures and writing needs no blurred outline and only one clip path', () => {
  const svg = svgOf(card(frame(400, 500, place('meadow', 400, 500), person('boy', 200), word('嗨', 40))));
  expect(svg.match(/<(feGaussianBlur|clipPath)/g)).toEqual(['<clipPath']);
});

test('a drawing in two frames of one size is cut at their edge', () => {
  const framed = frame(40, 40, frame(40, 40, rect(80, 80, 'red').plain()));
  expect([15, 25].map((x) => colourAt(group(framed, rect(80, 1, 'red').plain().at(0, 35)), x, 0))).toEqual([
    RED,
    'none',
  ]);
});

test('an unknown colour is refused, which would come out black', () => {
  expect(() => svgOf(rect(60, 60, 'mint' as never), 1)).toThrow('No colour "mint"');
});
