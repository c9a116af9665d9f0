// Measures the game's fonts. Writes the character widths (src/engine/glyphs.data.json) and the list of characters that
// `word` accepts (pictures/kit/known.data.json). Run it after a font has changed:
//   node tools/run.js pictures/make/glyphs
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import * as fontkit from 'fontkit';
import { gameFonts, latinRun } from '../kit/gameFonts';

const { resolve } = createRequire(import.meta.url);
const open = ({ file }: { file: string }) => fontkit.create(readFileSync(resolve(file))) as fontkit.Font;
const latin = open(gameFonts.latin);
const chinese = open(gameFonts.chinese);

// The table lists only widths that differ from the engine's defaults. Emptying it makes `glyphWidth` return those.
const table = 'src/engine/glyphs.data.json';
writeFileSync(table, '{}\n');
const { glyphWidth } = await import('#engine/text');

const widths: Record<string, number> = {};
let known = '';
for (const code of [...new Set([...latin.characterSet, ...chinese.characterSet])].sort((a, b) => a - b)) {
  const character = String.fromCodePoint(code);
  const isLatin = latinRun.test(character) && latin.hasGlyphForCodePoint(code);
  // Skip control characters, vertical punctuation, and characters outside `latinRun` that only the Latin font has.
  if (code < 0x20 || (code >= 0xfe10 && code < 0xfe50) || (!isLatin && !chinese.hasGlyphForCodePoint(code))) continue;
  known += character;
  const font = isLatin ? latin : chinese;
  const width = Math.round((font.glyphForCodePoint(code).advanceWidth * 1000) / font.unitsPerEm);
  if (width !== Math.round(glyphWidth(character) * 1000)) widths[character] = width;
}
writeFileSync(table, `${JSON.stringify(widths)}\n`);
writeFileSync('pictures/kit/known.data.json', `${JSON.stringify(known)}\n`);
console.log(`${known.length} characters, ${Object.keys(widths).length} with a width other than the default`);
