// Measures all drawings and gathers their names: node tools/run.js pictures/make/drawings
import { writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { Resvg } from '@resvg/resvg-js';

type Icons = { icons: Record<string, { body: string }> };
interface Entry {
  hexcode: string;
  emoji: string;
  label: string;
  tags?: string[];
}
type Box = [x: number, y: number, width: number, height: number];

const require = createRequire(import.meta.url);
const { icons: drawings } = require('@iconify-json/fluent-emoji-flat/icons.json') as Icons;
const { icons: sketches } = require('@iconify-json/game-icons/icons.json') as Icons;
const codes = require('@iconify-json/fluent-emoji-flat/chars.json') as Record<string, string>;

const plain = (code: string) => code.toLowerCase().replaceAll('-fe0f', '');
const dictionary = (language: string) =>
  new Map((require(`emojibase-data/${language}/data.json`) as Entry[]).map((entry) => [plain(entry.hexcode), entry]));
const chinese = dictionary('zh');
const english = dictionary('en');

const boxes: Record<string, Box> = {};
const signs: Record<string, string> = {};
const words: Record<string, { sign: string; zh: string; en: string }> = {};
for (const [code, name] of Object.entries(codes)) {
  // Skin tones are variants, and flags are left out.
  if (/1f3f[b-f]/.test(code) || name.startsWith('flag-') || name in boxes) continue;
  const drawing = drawings[`${name}-light`] ?? drawings[name];
  if (!drawing) continue;
  boxes[name] = edges(drawing.body, 32, 8, 24);
  const sign = String.fromCodePoint(...code.split('-').map((part) => Number.parseInt(part, 16)));
  const [zh, en] = [chinese.get(plain(code)), english.get(plain(code))];
  for (const form of [sign, sign.replaceAll('\ufe0f', ''), en?.emoji ?? sign]) signs[form] = name;
  words[name] = { sign: en?.emoji ?? sign, zh: said(zh), en: said(en) };
}
const sketched = Object.entries(sketches).map(([name, { body }]) => [
  name,
  edges(body.replaceAll('currentColor', '#000'), 512, 0.25, 60),
]);

write('drawings', boxes);
write('signs', signs);
write('words', words);
write('sketches', Object.fromEntries(sketched));
console.log(`${Object.keys(boxes).length} drawings, ${Object.keys(signs).length} signs, ${sketched.length} sketches`);

function said(entry: Entry | undefined): string {
  return entry ? [entry.label, ...(entry.tags ?? [])].join(' ') : '';
}

/** The part of a drawing's grid that is more than faintly painted, measured at so many pixels a unit. */
function edges(body: string, grid: number, scale: number, faint: number): Box {
  const size = grid * scale;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 ${grid} ${grid}">${body}</svg>`;
  const { pixels } = new Resvg(svg, { font: { loadSystemFonts: false } }).render();
  const painted = Array.from({ length: size * size }, (_, i) => i).filter((i) => pixels[i * 4 + 3]! > faint);
  const columns = painted.map((i) => i % size);
  const rows = painted.map((i) => Math.floor(i / size));
  const [left, top] = [lowest(columns), lowest(rows)];
  return [left, top, highest(columns) + 1 - left, highest(rows) + 1 - top].map((edge) => edge / scale) as Box;
}

function lowest(numbers: readonly number[]): number {
  return numbers.reduce((a, b) => Math.min(a, b), Number.POSITIVE_INFINITY);
}

function highest(numbers: readonly number[]): number {
  return numbers.reduce((a, b) => Math.max(a, b), Number.NEGATIVE_INFINITY);
}

/** One entry a line, so that changes can be read. */
function write(name: string, entries: Record<string, unknown>): void {
  const lines = Object.entries(entries).map(([key, value]) => `${JSON.stringify(key)}: ${JSON.stringify(value)}`);
  writeFileSync(`pictures/kit/${name}.data.json`, `{\n${lines.join(',\n')}\n}\n`);
}
