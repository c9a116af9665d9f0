// Measures the house fonts, for the game's labels and for the writing in pictures:
//   node tools/run.js pictures/make/glyphs
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import * as fontkit from 'fontkit';
import { gameFonts, latinRun } from '../kit/gameFonts';

const { resolve } = createRequire(import.meta.url);
const open = ({ file }: { file: string }) => fontkit.create(readFileSync(resolve(file))) as fontkit.Font;
const latin = open(gameFonts.latin);
const chinese = open(gameFonts.chinese);

// With an empty table the engine answers by its rule alone; the table names what departs from it.
const table = 'src/engine/glyphs.data.json';
writeFileSync(table, '{}\n');
const { glyphWidth } = await import('#engine/text');

const widths: Record<string, number> = {};
let known = '';
for (const code of [...new Set([...latin.characterSet, ...chinese.characterSet])].sort((a, b) => a - b)) {
  const sign = String.fromCodePoint(code);
  const round = latinRun.test(sign) && latin.hasGlyphForCodePoint(code);
  // The game writes no control characters, no vertical signs and no letters that only the round font has.
  if (code < 0x20 || (code >= 0xfe10 && code < 0xfe50) || (!round && !chinese.hasGlyphForCodePoint(code))) continue;
  known += sign;
  const font = round ? latin : chinese;
  const width = Math.round((font.glyphForCodePoint(code).advanceWidth * 1000) / font.unitsPerEm);
  if (width !== Math.round(glyphWidth(sign) * 1000)) widths[sign] = width;
}
writeFileSync(table, `${JSON.stringify(widths)}\n`);
writeFileSync('pictures/kit/known.data.json', `${JSON.stringify(known)}\n`);
console.log(`${known.length} characters, ${Object.keys(widths).length} of a width of their own`);
