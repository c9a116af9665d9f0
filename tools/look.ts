// Shows levels, scenes and dialogs as a real browser draws them, in one sheet:
//   npm run look -- LevelKa9_3 StartScene
//   npm run look -- src/game/level/levels/levels_A/LevelKa9/1-20    all levels of a folder
//   npm run look -- levels/LevelPlayedResult                        a dialog, by its path
//   npm run look -- LevelKa9_7 "LevelKa9_7 tap ball, wait 0.5"      first as it is, then later: what is done
//                                                                   is said in the words of test/sentences.ts
//   --after "tap ball, wait 1"       the same for all
//   --won                            levels also after the first play that wins them
//   --sizes                          also on a long phone and on a desktop
import { existsSync, readdirSync } from 'node:fs';
import { parseArgs } from 'node:util';
import type { GamePage } from '../test/browser/page';
import { startRun } from '../test/browser/run';
import { solutionOf } from '../test/levelPlays';
import { perform } from '../test/sentences';

const phone = { width: 390, height: 664 };
const sizes = [phone, { width: 360, height: 800 }, { width: 1440, height: 900 }];
/** Pages at a time. */
const HANDS = 3;

interface Wanted {
  readonly name: string;
  readonly query: string;
  /** What is done before it is shown. */
  readonly after: string;
  readonly size: typeof phone;
}

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { sizes: { type: 'boolean' }, after: { type: 'string' }, won: { type: 'boolean' } },
});
if (positionals.length === 0) {
  console.error('What shall we look at? npm run look -- LevelKa9_3');
  process.exit(2);
}
const wanted = positionals.flatMap((words) => {
  const [name = '', ...sentences] = words.split(' ');
  const after = sentences.join(' ') || (values.after ?? '');
  return found(name).flatMap((one) =>
    [after, ...(values.won ? [`${winning(one.name)}, wait 0.5`] : [])].flatMap((after) =>
      (values.sizes ? sizes : [phone]).map((size) => ({ ...one, after, size })),
    ),
  );
});

const run = await startRun();
const shots: string[] = new Array(wanted.length);
const rest = [...wanted.entries()];
await Promise.all(
  Array.from({ length: Math.min(HANDS, wanted.length) }, async () => {
    const page = await run.open('?scene=SmallScene&still');
    for (let next = rest.shift(); next; next = rest.shift()) shots[next[0]] = await shoot(page, next[1]);
  }),
);
const first = wanted[0] as Wanted;
const file = `look/${first.name.replaceAll('/', '-')}${wanted.length > 1 ? `-${wanted.length}` : ''}.png`;
const sheet = await run.page({ viewport: { width: 1600, height: 1000 } });
await sheet.setContent(`<!doctype html>
  <style>
    body { margin: 0; display: flex; flex-wrap: wrap; gap: 12px; width: max-content; max-width: 1600px; font: 14px sans-serif }
    figure { margin: 0 } img { display: block }
  </style>
  ${shots.join('')}`);
await sheet.locator('body').screenshot({ path: file });
console.log(file);
await run.end();

async function shoot(page: GamePage, { name, query, after, size }: Wanted): Promise<string> {
  await page.resize(size);
  try {
    await page.go(query);
    // All that comes by itself has come.
    await page.wait(1);
    if (after) await perform(page, after);
  } catch (error) {
    page.errors.push(`${error}`);
  }
  const picture = await page.page.screenshot();
  const errors = [...new Set(page.errors.splice(0))];
  for (const error of errors) console.log(`${name}: ${error}`);
  const caption = `${name} ${size.width} × ${size.height}${errors.length > 0 ? ', with errors' : ''}`;
  return `<figure>${caption}<img src="data:image/png;base64,${picture.toString('base64')}"></figure>`;
}

function found(name: string): { name: string; query: string }[] {
  if (!name.includes('/')) return [{ name, query: `?level=${name}` }];
  if (!existsSync(name)) return [{ name, query: `?dialog=${name}` }];
  return readdirSync(name)
    .filter((file) => /^Level\w+\.ts$/.test(file))
    .map((file) => file.slice(0, -3))
    .map((level) => ({ name: level, query: `?level=${level}` }));
}

function winning(level: string): string {
  const play = solutionOf(level);
  if (!play) throw new Error(`No play wins ${level}`);
  return play;
}
