// Measures the drawings of both sets and collects their emoji and search words, into the *.data.json files of
// pictures/kit and pictures/words. Run it after a set has been updated:
//   node tools/run.js pictures/make/drawings
import { writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { Resvg } from '@resvg/resvg-js';

import type { Point } from '../kit/box';
import { type Extents, extentsOf } from '../kit/hull';
import { isUnfit } from './unfit';

type Icons = { icons: Record<string, { body: string }> };
interface Entry {
  hexcode: string;
  emoji: string;
  label: string;
  tags?: string[];
}

const require = createRequire(import.meta.url);
const { icons: drawings } = require('@iconify-json/fluent-emoji-flat/icons.json') as Icons;
const { icons: sketches } = require('@iconify-json/game-icons/icons.json') as Icons;
const codes = require('@iconify-json/fluent-emoji-flat/chars.json') as Record<string, string>;

const normalise = (code: string) => code.toLowerCase().replaceAll('-fe0f', '');
const dictionary = (language: string) =>
  new Map(
    (require(`emojibase-data/${language}/data.json`) as Entry[]).map((entry) => [normalise(entry.hexcode), entry]),
  );
const chinese = dictionary('zh');
const english = dictionary('en');

const extents: Record<string, Extents> = {};
const signs: Record<string, string> = {};
const words: Record<string, { sign: string; zh: string; en: string }> = {};
for (const [code, name] of Object.entries(codes)) {
  // Skin tones are variants, and flags are left out.
  if (/1f3f[b-f]/.test(code) || name.startsWith('flag-') || isUnfit(name) || name in extents) continue;
  const drawing = drawings[`${name}-light`] ?? drawings[name];
  if (!drawing) continue;
  extents[name] = measure(drawing.body, 32, 8, 24);
  const sign = String.fromCodePoint(...code.split('-').map((part) => Number.parseInt(part, 16)));
  const [zh, en] = [chinese.get(normalise(code)), english.get(normalise(code))];
  for (const form of [sign, sign.replaceAll('\ufe0f', ''), en?.emoji ?? sign]) signs[form] = name;
  words[name] = { sign: en?.emoji ?? sign, zh: searchWords(zh), en: searchWords(en) };
}
const sketched = Object.entries(sketches)
  .filter(([name]) => !isUnfit(name))
  .map(([name, { body }]) => [name, measure(body.replaceAll('currentColor', '#000'), 512, 0.25, 60)]);

write('kit/drawings', extents);
write('kit/signs', signs);
write('words/drawings', words);
write('kit/sketches', Object.fromEntries(sketched));
console.log(`${Object.keys(extents).length} drawings, ${Object.keys(signs).length} signs, ${sketched.length} sketches`);

function searchWords(entry: Entry | undefined): string {
  return entry ? [entry.label, ...(entry.tags ?? [])].join(' ') : '';
}

/**
 * The extents of the pixels whose alpha exceeds `minAlpha`, in units of a square grid rendered at `scale` pixels a
 * unit.
 */
function measure(body: string, grid: number, scale: number, minAlpha: number): Extents {
  const size = grid * scale;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 ${grid} ${grid}">${body}</svg>`;
  const { pixels } = new Resvg(svg, { font: { loadSystemFonts: false } }).render();
  const edges: Point[] = [];
  for (let y = 0; y < size; y++) {
    const painted = Array.from({ length: size }, (_, x) => x).filter((x) => pixels[(y * size + x) * 4 + 3]! > minAlpha);
    const [left, right] = [painted[0], painted.at(-1)];
    if (left === undefined || right === undefined) continue;
    edges.push([left, y], [left, y + 1], [right + 1, y], [right + 1, y + 1]);
  }
  return extentsOf(edges).map((edge) => edge / scale);
}

/** Writes a data file with one entry a line, so that its diffs can be read. */
function write(name: string, entries: Record<string, unknown>): void {
  const lines = Object.entries(entries).map(([key, value]) => `${JSON.stringify(key)}: ${JSON.stringify(value)}`);
  writeFileSync(`pictures/${name}.data.json`, `{\n${lines.join(',\n')}\n}\n`);
}
