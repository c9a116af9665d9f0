import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { png, svgOf } from '../render';
import { place, placeCard, placeKinds } from './place';

const sizes = [
  { width: 510, height: 820, ground: 0.32 },
  { width: 510, height: 400, ground: 0.9 },
  { width: 510, height: 700, ground: 0 },
  { width: 2000, height: 1136, ground: 0.5 },
];

test.each(placeKinds)('%s leaves no gap at any size', (kind) => {
  for (const { width, height, ground } of sizes) {
    const svg = svgOf(place(kind, width, height, ground), 0.1);
    expect(svg).not.toMatch(/NaN|undefined|(width|height)="-/);
    const { pixels } = new Resvg(svg, { font: { loadSystemFonts: false } }).render();
    const hasGap = pixels.some((value, i) => i % 4 === 3 && value < 128);
    expect(hasGap, `${width} × ${height}, ground ${ground}`).toBe(false);
  }
});

test("nothing is seen outside a card's round corners", async () => {
  const card = sharp(await png(placeCard('office', { colouring: 'lilac' })));
  expect((await card.ensureAlpha().raw().toBuffer())[3]).toBeLessThan(2);
});
