/** The pictures of the grow system's figures, which are known by their paths and change from time to time. */
import { ownPictures } from '#catalogue/resUtils';
import { Component } from '#engine/component';
import { loadPicture } from '#engine/loader';
import { log } from '#engine/log';
import { Picture } from '#engine/picture';
import type { Part, Place } from '#engine/scene';
import { RETRY_SECONDS } from '#level/overlays/loadOverlays';

/** A scene part: a picture that shows nothing yet. */
export const sprite = (place: Place = {}): Part<Picture> => ({ make: () => new Picture(), place });

/**
 * The address of a picture by its path, such as `common/GrowSystem/house/house_3`. Undefined, and logged, if unknown.
 */
export function growPicture(path: string): string | undefined {
  const slash = path.lastIndexOf('/');
  const url = ownPictures(path.slice(0, slash))?.[path.slice(slash + 1)];
  if (typeof url === 'string') return url;
  log.error(`The grow system has no picture "${path}"`);
  return undefined;
}

/** The base of the hero's, the houses' and the wives' figures: it shows pictures as they arrive. */
export abstract class Figure extends Component {
  #round = 0;

  /** Begins another figure: pictures that are still on their way for the old one will be ignored. */
  protected beginFigure(): void {
    this.#round += 1;
  }

  /**
   * Loads pictures by their paths, and gives their addresses to `show` when all have arrived. The promise rejects as
   * soon as one fails. Such a picture is asked for again every 3 s, until the figure changes, and is shown all the
   * same.
   */
  protected load(paths: readonly string[], show: (urls: readonly string[]) => void): Promise<void> {
    const round = this.#round;
    const urls = paths.map((path) => growPicture(path) ?? '');
    let missing = urls.length;
    return new Promise((resolve, reject) => {
      const ask = (url: string) => {
        if (round === this.#round)
          loadPicture(
            url,
            this.guard((error) => onAnswer(url, error)),
          );
      };
      const onAnswer = (url: string, error?: Error) => {
        if (error) reject(error);
        else missing -= 1;
        if (error && url) this.after(RETRY_SECONDS, () => ask(url));
        if (missing > 0 || round !== this.#round) return;
        show(urls);
        resolve();
      };
      urls.forEach(ask);
    });
  }
}
