/*
 * Runs shownText and fontSlices together on small source trees written to a temporary directory,
 * and checks which Chinese characters come out and in which slice. File paths matter here as much
 * as file contents, since they decide whether text counts at all and when its turn comes.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { expect, it, onTestFinished } from 'vitest';
import { fontSlices } from './fontSlices';
import { shownText } from './shownText';

const LEVELS = 'levels/LevelKa9/1-20';

/** The slices of the Chinese font for a game of just these source files, without the space that is always there. */
function slicesOf(files: Record<string, string>): string[] {
  const src = mkdtempSync(join(tmpdir(), 'quorvane-fonts-'));
  onTestFinished(() => rmSync(src, { recursive: true }));
  for (const [file, code] of Object.entries(files)) {
    mkdirSync(dirname(join(src, file)), { recursive: true });
    writeFileSync(join(src, file), code);
  }
  return fontSlices(shownText(src)).chinese.map((slice) => slice.trim());
}

it('holds the characters that players can see, and no others', () => {
  const slices = slicesOf({
    'loadingScene/scene.ts': `
      // 注
      log.info('记', f('录'));
      label('一', \`\${count}二\`, '\\u4e09 and Latin');
      throw new Error('错');`,
    'loadingScene/scene.test.ts': "'测'",
    'loadingScene/pictures.ts': "'图'",
    [`${LEVELS}/LevelKa9_3.pictures.ts`]: "'画'",
    [`${LEVELS}/plays.ts`]: "'玩'",
  });
  // All are in one slice because the file belongs to the loading scene. The order is that of the
  // code points, U+4E00, U+4E09 and U+4E8C; the middle one is an escape in the source, so it has
  // to be decoded to appear.
  expect(slices).toEqual(['一三二']);
});

it("puts the first scenes first, then each level with its row of texts, in the players' order", () => {
  const twoHundredFrom = (first: number) => String.fromCharCode(...Array.from({ length: 200 }, (_, i) => first + i));
  // Each run fills one slice of 200 exactly, so one character out of turn would shift the others.
  // The run for the later level has the lower code points, so an order by code point would fail
  // the test.
  const [early, late] = [twoHundredFrom(0x7000), twoHundredFrom(0x6000)];
  // In the main order, LevelKa9_10 comes before LevelKa9_3.
  const slices = slicesOf({
    [`${LEVELS}/LevelKa9_10.ts`]: `'始${early.slice(0, 100)}'`,
    [`${LEVELS}/LevelKa9_3.ts`]: `'${late.slice(0, 100)}'`,
    [`${LEVELS}/texts.ts`]: `const texts = { LevelKa9_3: ['${late.slice(100)}'], LevelKa9_10: ['${early.slice(100)}'] };`,
    'game/scenes/startScene.ts': "'始'",
    'level/gifts/startGift.ts': "'礼'",
  });
  // 始 is in LevelKa9_10 too, but stays with the start scene, which is met first. 礼 is in a seldom
  // seen gift panel: placed before the levels, it would push a character of the first run into the
  // next slice.
  expect(slices).toEqual(['始', early, late, '礼']);
});
