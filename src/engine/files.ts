/** Pictures by address: their sizes, known without them, and the files that have arrived. */
import { engine } from './engine';
import type { Size } from './geometry';
import { attempt, log } from './log';

const TRIES = 3;
const PAUSE = 0.1;

const sizes = new Map<string, Size>();

/** Sizes in design units, from the recipes of the pictures. */
export function registerPictureSizes(table: Readonly<Record<string, readonly [width: number, height: number]>>): void {
  for (const [url, [width, height]] of Object.entries(table)) sizes.set(url, { width, height });
}
export const sizeOfPicture = (url: string): Size | undefined => sizes.get(url);

/** Whether the file has arrived. */
export const hasPicture = (url: string): boolean => engine.files.has(url);

/** Fetches a picture's file. One that is here answers before the call returns; three requests may fail. */
export function loadPicture(url: string | undefined, done: (error?: Error) => void = () => {}): void {
  const answer = (error?: Error) => attempt(`The answer for the picture "${url}"`, () => done(error));
  if (!url) {
    log.error('A picture without an address was asked for');
    answer(new Error('no address'));
    return;
  }
  if (engine.files.has(url)) {
    answer();
    return;
  }
  let tries = 0;
  const ask = () =>
    engine.platform.pictures.load(url, (error) => {
      if (!error) {
        engine.files.add(url);
        answer();
        return;
      }
      tries += 1;
      if (tries < TRIES) engine.later(PAUSE, ask);
      else {
        log.error(`The picture "${url}" did not load:`, error);
        answer(error);
      }
    });
  ask();
}
