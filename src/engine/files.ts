/** Loads picture files by address, and knows their sizes before they are loaded. */
import { engine } from './engine';
import type { Silhouette, Size } from './geometry';
import { attempt, log } from './log';
import { withVersion } from './withVersion';

const MAX_TRIES = 3;
/** Seconds between a failed request and the next. */
const RETRY_DELAY = 0.1;

const sizes = new Map<string, Size>();
const versions = new Map<string, string>();
const silhouettes = new Map<string, Silhouette>();

/** What the recipes tell of a picture: its size in design units and, of a level's, its silhouette. */
export type KnownPicture = readonly [
  width: number,
  height: number,
  /** The version of the picture's file, in a build. */
  version?: string | undefined,
  silhouette?: Silhouette | undefined,
];

/** Stores what is known of pictures, by address. */
export function registerPictureSizes(table: Readonly<Record<string, KnownPicture>>): void {
  for (const [url, [width, height, version, silhouette]] of Object.entries(table)) {
    sizes.set(url, { width, height });
    if (version) versions.set(url, version);
    if (silhouette) silhouettes.set(url, silhouette);
  }
}
/** The address of a picture's file. */
export const fileOfPicture = (url: string): string => withVersion(url, versions.get(url));

/** The size of a picture in design units, whether or not it is loaded. Undefined for an unknown address. */
export const sizeOfPicture = (url: string): Size | undefined => sizes.get(url);

/** The silhouette of a level's picture. Undefined if the drawing fills it. */
export const silhouetteOfPicture = (url: string): Silhouette | undefined => silhouettes.get(url);

/** Whether a picture's file has been loaded. */
export const hasPicture = (url: string): boolean => engine.files.has(url);

/** Whether a loaded picture can be drawn at once. Asking has it decoded, which takes graphics memory. */
export const isDecoded = (url: string): boolean => engine.platform.pictures.isDecoded?.(url) ?? true;

/**
 * Forgets a picture's file, so that who needs it next loads it again. Returns false if the file has to stay, because
 * the running scene has asked for it.
 */
export function forgetPicture(url: string): boolean {
  if (engine.neededFiles.has(url)) return false;
  engine.files.delete(url);
  return true;
}

/** Requests a picture's file, perhaps several times, and calls `done` once. */
export type PictureRequest = (url: string, done: (error?: Error) => void) => void;

/**
 * Fetches a picture's file. `done` is called once, with the last error if that fails. For a picture that is already
 * loaded it is called before this function returns.
 * @param request Default: up to three requests 0.1 s apart.
 */
export function loadPicture(
  url: string | undefined,
  done: (error?: Error) => void = () => {},
  request: PictureRequest = requestThrice,
): void {
  const answer = (error?: Error) => attempt(`The answer for the picture "${url}"`, () => done(error));
  if (!url) {
    log.error('A picture without an address was asked for');
    answer(new Error('no address'));
    return;
  }
  engine.neededFiles.add(url);
  if (engine.files.has(url)) {
    answer();
    return;
  }
  engine.line.send((ended) =>
    request(url, (error) => {
      if (error) log.error('因图片请求连续多次失败，不再继续:', url, error);
      else engine.files.add(url);
      answer(error);
      ended(!error);
    }),
  );
}

function requestThrice(url: string, done: (error?: Error) => void): void {
  let tries = 0;
  const request = () =>
    engine.platform.pictures.load(url, (error) => {
      tries += 1;
      if (error && tries < MAX_TRIES) {
        log.warn('因图片请求失败:', error, '将自动重新加载', tries);
        engine.later(RETRY_DELAY, request);
      } else done(error);
    });
  request();
}
