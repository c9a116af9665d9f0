/** The pictures of the grow system's figures, which are known by their paths and change from time to time. */
import { ownPictures } from '#catalogue/resUtils';
import { Component } from '#engine/component';
import { loadPicture } from '#engine/loader';
import { log } from '#engine/log';
import { Picture } from '#engine/picture';
import type { Part, Place } from '#engine/scene';

/** A scene part: a picture that shows nothing yet. */
export const sprite = (place: Place = {}): Part<Picture> => ({ make: () => new Picture(), place });

/** The address of a picture by its path, such as `common/GrowSystem/house/house_3`. Undefined, and logged, if unknown. */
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
   * Loads pictures by their paths, and gives their addresses to `show` when all have arrived. The promise rejects if one
   * fails, and stays open if the figure has changed or gone meanwhile.
   */
  protected load(paths: readonly string[], show: (urls: readonly string[]) => void): Promise<void> {
    const round = this.#round;
    const urls = paths.map((path) => growPicture(path) ?? '');
    let missing = urls.length;
    return new Promise((resolve, reject) => {
      const onAnswer = this.guard((error?: Error) => {
        if (error) reject(error);
        else missing -= 1;
        if (missing > 0 || error || round !== this.#round) return;
        show(urls);
        resolve();
      });
      for (const url of urls) loadPicture(url, onAnswer);
    });
  }
}
