// Searches the drawing kit and both drawing sets, in Chinese or English:
//   npm run find 锁
//   npm run find red fruit       what matches both words
//
// Prints the calls to write into a recipe, and draws the hits on look/find.png.
import { parseArgs } from 'node:util';
import { type Art, type Drawing, draw, type Sketch, sketch } from '#draw';
import { gallery } from '../pictures/gallery';
import sketches from '../pictures/kit/sketches.data.json';
import { writeSheet } from '../pictures/sheet';
import drawings from '../pictures/words/drawings.data.json';
import { sketchWords } from '../pictures/words/sketches';

const query = parseArgs({ allowPositionals: true }).positionals.join(' ').toLowerCase().split(/\s+/).filter(Boolean);
if (query.length === 0) {
  console.error('What are you looking for? npm run find 汽车');
  process.exit(2);
}

/**
 * How well a text matches the query: the score of its worst-matching word, from 4 (the text's first word) to 0
 * (missing).
 */
function score(text: string): number {
  const words = text.toLowerCase().split(/[\s-]+/);
  const scoreTerm = (asked: string) => {
    if (words[0] === asked) return 4;
    if (words.includes(asked)) return 3;
    if (words.some((one) => one.startsWith(asked))) return 2;
    return /[\u4e00-\u9fff]/.test(asked) && text.includes(asked) ? 1 : 0;
  };
  return Math.min(...query.map(scoreTerm));
}

/** The best hits of the coloured set. */
const foundDrawings = Object.entries(drawings)
  .map(([name, { sign, zh, en }]) => ({
    name: name as Drawing,
    sign,
    zh,
    en,
    score: Math.max(score(zh), score(`${name} ${en}`)),
  }))
  .filter((hit) => hit.score > 0)
  .sort((a, b) => b.score - a.score)
  .slice(0, 24);

/**
 * The hits of the one-colour set. Its names are English, so the English names of the best drawings are searched for
 * too.
 */
function findSketches(): Sketch[] {
  const best = foundDrawings.filter((hit) => hit.score >= 3).slice(0, 4);
  const names = best.flatMap(({ en }) => en.toLowerCase().split(' ').slice(0, 3));
  const asked = new Set(
    [...query, ...names].filter((name) => /^[a-z]{3,}$/.test(name) && !/^(and|with|the)$/.test(name)),
  );
  const inChinese = Object.entries(sketchWords)
    .filter(([chinese]) => query.some((one) => chinese.includes(one) || one.includes(chinese)))
    .flatMap(([, those]) => those);
  const inEnglish = (Object.keys(sketches) as Sketch[])
    .filter((name) => name.split('-').some((part) => asked.has(part)))
    .sort((a, b) => a.length - b.length);
  return [...new Set([...inChinese, ...inEnglish])].slice(0, 16);
}

const proportions = (art: Art) => `${(art.width / art.height).toFixed(1)}:1`;

/** The kit's own drawings come first: they have the cast's look, and states. */
const ours = Object.values(gallery)
  .flat()
  .filter(({ words }) => score(words) >= 2);

const hits = [
  ...foundDrawings.map(({ name, sign, zh }) => {
    const art = draw(name, 96);
    return {
      name,
      art,
      line: `draw('${sign}', 100)  ${proportions(art)}  ${name}  ${zh.split(' ').slice(0, 5).join(' ')}`,
    };
  }),
  ...findSketches().map((name) => {
    const art = sketch(name, 90, 'wood');
    return { name, art, line: `sketch('${name}', 100)  ${proportions(art)}` };
  }),
];
if (ours.length + hits.length === 0) {
  console.error(`Nothing is called "${query.join(' ')}". Try another word, also in the other language.`);
  process.exit(1);
}
for (const { call } of ours) console.log(call);
for (const { line } of hits) console.log(line);
const pictures = [
  ...ours.flatMap(({ samples }) => Object.entries(samples()).slice(0, 4)),
  ...hits.map(({ name, art }) => [name, art] as const),
];
await writeSheet('find.png', pictures);
