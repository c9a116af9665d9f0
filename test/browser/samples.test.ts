/** The samples play in a browser as they do without a screen. */
import { afterAll, beforeAll, describe, expect, inject, it } from 'vitest';
import { samples } from '../samples';
import { perform, splitSetup } from '../sentences';
import { AFTERMATH, outcomeOf, rowsOf } from '../table';
import { browserPath } from './chromium';
import type { GamePage } from './page';
import { type Run, startRun } from './run';

const tables = await Promise.all(Object.entries(samples).map(async ([name, load]) => ({ name, ...(await load()) })));

describe.skipIf(!browserPath)('in a browser', () => {
  let run: Run;
  let page: GamePage;
  beforeAll(async () => {
    run = await startRun(inject('home'));
    page = await run.open('?scene=SmallScene&still', { viewport: { width: 390, height: 664 } });
  });
  afterAll(() => run.end());

  for (const { name, plays, unheard } of tables)
    describe(name, () => {
      it.each(rowsOf(plays))('%s', async (row, outcome) => {
        const { setup, sentences } = splitSetup(row);
        await page.restart(setup);
        await page.begin(name);
        await perform(page, sentences);
        await page.wait(AFTERMATH);
        const record = (await page.record).filter((entry) => entry !== unheard);
        expect([outcomeOf(record), page.errors]).toEqual([outcome, []]);
      });
    });
});
