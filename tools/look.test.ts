/**
 * `npm run look` as an author uses it, in a copy of the project. Each test goes on from the state of the one before.
 */

import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { readdir, readlink } from 'node:fs/promises';
import sharp from 'sharp';
import { afterAll, beforeAll, describe, expect, onTestFinished, test, vi } from 'vitest';
import { browserPath } from '../test/browser/chromium';
import { LEVELS } from '../test/levelFolders';
import { ProjectCopy } from '../test/projectCopy';

const NAME = 'LevelKa9_901';
const FOLDER = `${LEVELS}/LevelKa9/901-920`;
const [LEVEL, RECIPES] = [`${FOLDER}/${NAME}.ts`, `${FOLDER}/${NAME}.pictures.ts`];
const [TEXTS, PLAYS] = [`${FOLDER}/texts.ts`, `${FOLDER}/plays.ts`];

/** A red square that turns blue when a finger lifts from it. It complains of anything that an earlier shot has left. */
const files = {
  [LEVEL]: `
    import { engine, levelScene, picture, SornLevel } from '#kit';
    import { TextManager } from '#progression/textManager';
    const scene = levelScene('', { square: picture(['before', 'after']) });
    export class ${NAME} extends SornLevel.on(scene) {
      openTouch() {
        if (localStorage.getItem('seen') || engine.fingers.down.length > 0) throw new Error('not a new game');
        localStorage.setItem('seen', 'yes');
        this.touch(this.square, () => { this.square.picture = 'after'; });
        const text = TextManager.instance.winText('${NAME}');
        if (text !== 'fine') throw new Error(text);
      }
    }`,
  [RECIPES]: `
    import { rect } from '#draw';
    export const pictures = {
      before: rect(200, 200, '#ff0000'),
      after: rect(200, 200, '#0000ff'),
    };`,
  [TEXTS]: `export const texts = { ${NAME}: ['fine', '', '', ''] };`,
  [PLAYS]: `export const plays = { ${NAME}: { 'tap square': 'won' } };`,
};

describe.skipIf(!browserPath)('npm run look', () => {
  let copy: ProjectCopy;
  beforeAll(() => {
    // Longer than a socket's path may be.
    copy = new ProjectCopy('look'.repeat(30));
  });
  afterAll(async () => {
    if (existsSync(copy.root)) await look('--stop');
    copy.remove();
  });

  const look = (...args: string[]) => copy.npm('run', 'look', '--', ...args);

  /** The main colour of each shot, a little to the right of its middle: red, green, blue, or none for a pale one. */
  async function colours(...args: string[]): Promise<string[]> {
    const { ok, output } = await look(...args);
    expect({ ok, output }).toEqual({ ok: true, output: expect.stringMatching(/^(Level.*\n)*look\/.*\.png\n$/) });
    const { data, info } = await sharp(readFileSync(copy.path(output.trim().split('\n').at(-1) as string)))
      .raw()
      .toBuffer({ resolveWithObject: true });
    return Array.from({ length: Math.round(info.width / 400) }, (_, i) => {
      const at = (350 * info.width + i * 402 + 230) * info.channels;
      const bright = ['red', 'green', 'blue'].filter((_, channel) => (data[at + channel] as number) > 128);
      return bright.length === 1 ? (bright[0] as string) : 'none';
    });
  }

  /** One entry for each process that works in the copy: the server, its browser and its picture worker. Needs Linux. */
  async function processes(): Promise<string[]> {
    const folders = await Promise.all(
      (await readdir('/proc')).map((pid) => readlink(`/proc/${pid}/cwd`).catch(() => '')),
    );
    return folders.filter((folder) => folder.startsWith(copy.root));
  }

  test('two first calls at once are both answered, whatever lies where the socket belongs', async () => {
    mkdirSync(copy.path('.tmp'));
    writeFileSync(copy.path('.tmp/look.sock'), '');
    expect(await Promise.all([look('LevelKa9_3', 'StartScene'), look('levels/LevelPlayedResult')])).toEqual([
      { ok: true, output: 'look/LevelKa9_3-2.png\n' },
      { ok: true, output: 'look/levels-LevelPlayedResult.png\n' },
    ]);
  });

  test('finds a new folder, and starts each shot with a new game', async () => {
    expect(await look(NAME)).toEqual({ ok: false, output: `${NAME}: There is no scene "${NAME}"\n` });
    mkdirSync(copy.path(FOLDER));
    for (const [file, text] of Object.entries(files)) writeFileSync(copy.path(file), text);
    expect(await colours('--won', 'LevelKa9/901-920')).toEqual(['red', 'blue']);
    const [press, lift] = [`${NAME} press square`, `${NAME} press square, lift square`];
    expect(await colours(press, lift, NAME)).toEqual(['red', 'blue', 'red']);
  });

  test('films a gesture with its life, alike in every run, and names no part', async () => {
    onTestFinished(copy.edit(LEVEL, "picture(['before', 'after'])", "picture(['before', 'after'], { life: 'sway' })"));
    const play = `${NAME} press 0/0, pull 0/0 50 20, lift 0/0`;
    const film = async (...others: string[]) => {
      const { output } = await look('--film', play, ...others);
      expect(output).toContain(`${play}: click\nlook/${NAME}-film.png\n`);
      return { output, file: readFileSync(copy.path(`look/${NAME}-film.png`)) };
    };
    const { file } = await film();
    const { output, file: again } = await film(`${NAME} tap nothing`);
    expect(again.equals(file)).toBe(true);
    expect(output).toContain('There is no "nothing"');
    expect(output).not.toContain('square');

    const size = { width: 306, height: 664 };
    const pictures = await Promise.all(
      [0, 1, 2, 3].map((i) =>
        sharp(file)
          .removeAlpha()
          .extract({ left: (i % 3) * 318, top: 18 + Math.floor(i / 3) * 694, ...size })
          .raw()
          .toBuffer(),
      ),
    );
    const [red, blue] = ['ff0000', '0000ff'];
    const besideMiddle = (380 * size.width + 190) * 3;
    expect(pictures.map((one) => one.toString('hex', besideMiddle, besideMiddle + 3))).toEqual([red, blue, blue, blue]);
    expect(pictures[2]?.equals(pictures[3] as Buffer)).toBe(false);
  });

  test('tells what followed the sentences, with the chance and the date of a play without a screen', async () => {
    const rule = 'this.touch(this.square, () => this.win(engine.date().getMonth() + engine.random()));';
    const undo = copy.edit(LEVEL, /if \(localStorage.*'after'; }\);/s, rule);
    const play = 'seed 7, date 2026-03-15, tap square';
    onTestFinished(undo);
    const [, outcome] = /square: (click won 2\.\d+)\n/.exec((await look('--grid', `${NAME} ${play}`)).output) ?? [];
    onTestFinished(copy.edit(PLAYS, "'tap square': 'won'", `'${play}': '${outcome}'`));
    expect(await copy.npm('run', 'plays', '--', NAME)).toMatchObject({ ok: true });
  });

  test.each([
    ['the level', LEVEL, "['before', 'after']", "['after', 'before']", ['blue', 'blue']],
    ["a picture's colour", RECIPES, '#ff0000', '#00ff00', ['green', 'blue']],
    ["a picture's size", RECIPES, '200, 200', '80, 80', ['none', 'blue']],
    ['the plays', PLAYS, 'tap square', 'wait 0', ['red', 'red']],
  ])('shows a change of %s', async (_, file, old, replacement, expected) => {
    const undo = copy.edit(file, old, replacement);
    expect(await colours('--won', NAME).finally(undo)).toEqual(expected);
  });

  test.each([
    ['a syntax error', LEVEL, 'const scene', 'const =', `${NAME}.ts:4`],
    ['a broken recipe', RECIPES, 'before: rect', 'before: wreck', 'wreck is not defined'],
    ['a missing picture', RECIPES, 'after:', 'other:', 'has no picture "after"'],
    ['a logged error, from changed texts', TEXTS, 'fine', 'changed', 'Error: changed'],
    ['an error in the kit', 'src/mechanics/kit.ts', /$/, 'throw new Error("no kit");', 'no kit'],
    ['an error in its own code', 'tools/look/shots.ts', /$/, 'throw new Error("no tool");', 'no tool'],
  ])('fails with %s', async (_, file, old, replacement, message) => {
    const undo = copy.edit(file, old, replacement);
    expect(await look(NAME).finally(undo)).toEqual({ ok: false, output: expect.stringContaining(message) });
  });

  test('works again once a file that was missing is there', async () => {
    copy.edit(LEVEL, /^/, "import './helper';");
    for (const _ of [1, 2]) expect((await look(NAME)).output).toContain('Failed to resolve import "./helper"');
    writeFileSync(copy.path(`${FOLDER}/helper.ts`), '');
    expect(await colours(NAME)).toEqual(['red']);
  });

  test.runIf(process.platform === 'linux').each([
    ['--stop', '300', () => look('--stop')],
    ['idle time', '2', () => {}],
    ['the deletion of its checkout', '300', () => copy.remove()],
  ])('leaves no process behind after %s', async (_, idleSeconds, act) => {
    vi.stubEnv('LOOK_IDLE_SECONDS', idleSeconds);
    // A call for a folder without levels starts the server, and needs no page.
    await look('src/engine');
    expect(await processes()).not.toEqual([]);
    await act();
    await expect.poll(processes, { interval: 500 }).toEqual([]);
  });
});
