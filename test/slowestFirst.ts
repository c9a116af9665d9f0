import { BaseSequencer } from 'vitest/node';

type Files = Parameters<BaseSequencer['sort']>[0];

/** The files that take longest. Whichever started last would keep the whole run waiting. */
const SLOWEST = [
  'test/browser/samples.test.ts',
  'tools/new.test.ts',
  'tools/look.test.ts',
  'test/browser/page.test.ts',
  'pictures/plugin.test.ts',
  'pictures/store.test.ts',
  'test/mainLine.test.ts',
  'test/browser/road.test.ts',
  'test/browser/remote.test.ts',
  'test/browser/growth.test.ts',
];

/** Starts the slowest test files first, also on a fresh clone, where Vitest doesn't know yet how long each takes. */
export class SlowestFirst extends BaseSequencer {
  override async sort(files: Files): Promise<Files> {
    const rank = ({ moduleId }: Files[number]) => {
      const found = SLOWEST.findIndex((file) => moduleId.endsWith(`/${file}`));
      return found < 0 ? SLOWEST.length : found;
    };
    return (await super.sort(files)).sort((a, b) => rank(a) - rank(b));
  }
}
