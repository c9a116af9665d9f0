import type { BrowserContextOptions } from 'playwright-core';
import { afterAll, beforeAll, describe, expect, inject, it } from 'vitest';
import { browserPath } from '../../test/browser/chromium';
import { type Run, startRun } from '../../test/browser/run';
import { levelsNamed } from '../levelsNamed';
import { Phone } from './phone';

const LEVEL = 'LevelKa9_3';

describe.skipIf(!browserPath)('the playthrough', () => {
  let run: Run;
  beforeAll(async () => {
    run = await startRun(inject('home'));
  });
  afterAll(() => run.end());

  it('passes a level that is won, and reports a logged error and a missed win', async () => {
    const phone = new Phone({ newPage: run.page }, run.home);
    const [played] = await levelsNamed(LEVEL);
    expect(await phone.faultsOf(LEVEL, played?.plays ?? {})).toEqual([]);
    expect(await phone.faultsOf('SmallScene', { 'tap paper': 'won' })).toEqual([
      expect.stringContaining('torn'),
      'Not won: "tap paper" gives nothing',
    ]);
  });

  it('reports a missing picture', async () => {
    const newPage = async (options?: BrowserContextOptions) => {
      const page = await run.page(options);
      await page.route(/Ka9_3\b.*\.(png|jpg|webp)/i, (route) => route.fulfill({ status: 404 }));
      return page;
    };
    const [fault] = await new Phone({ newPage }, run.home).faultsOf(LEVEL, { 'wait 0': 'won' });
    expect(fault).toMatch(/Ka9_3.* is missing/i);
  });
});
