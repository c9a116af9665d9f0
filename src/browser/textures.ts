/** Pictures as the graphics card has them. They are decoded for the scene that shows them and go with it. */
import { ImageSource, Texture } from 'pixi.js';
import { hasPicture, loadPicture } from '#engine/loader';
import { log } from '#engine/log';
import type { Files } from './files';

/** Pixels for each design unit, in the files of pictures and in writing. */
export const DENSITY = 2;

interface Decoded {
  texture?: Texture;
  failed?: boolean;
  /** The scene that showed it last. */
  scene: number;
}

export class Textures {
  readonly #pictures = new Map<string, Decoded>();
  #scene = 0;
  /** How many are being decoded. */
  waiting = 0;

  /** @param upload brings it to the graphics card at once */
  constructor(
    private readonly files: Files,
    private readonly upload: (source: ImageSource) => void,
  ) {}

  /** Nothing while it is on its way. */
  picture(url: string): Texture | undefined {
    const known = this.#pictures.get(url) ?? this.#ask(url);
    known.scene = this.#scene;
    // The game may have had more luck since.
    if (known.failed && hasPicture(url)) this.#ask(url);
    return known.texture;
  }

  /** From a picture that may change or go from then on. */
  from(resource: ImageBitmap | HTMLCanvasElement, resolution = DENSITY): Texture {
    const source = new ImageSource({ resource, resolution });
    this.upload(source);
    return new Texture({ source });
  }

  /** What the new scene asks for now stays, all else is forgotten. */
  change(draw: () => void): void {
    this.#scene += 1;
    draw();
    for (const [url, { texture, scene }] of this.#pictures) {
      if (scene === this.#scene) continue;
      texture?.destroy(true);
      this.#pictures.delete(url);
    }
  }
  /** The graphics card has lost them all. */
  forget(): void {
    this.#pictures.clear();
  }

  #ask(url: string): Decoded {
    const picture: Decoded = { scene: this.#scene };
    this.#pictures.set(url, picture);
    loadPicture(url, (error) => {
      if (error) picture.failed = true;
      else this.#decode(url, picture);
    });
    return picture;
  }
  async #decode(url: string, picture: Decoded): Promise<void> {
    this.waiting += 1;
    try {
      const bitmap = await createImageBitmap(await this.files.fetch(url));
      if (this.#pictures.get(url) === picture) picture.texture = this.from(bitmap);
      bitmap.close();
    } catch (error) {
      log.error(`The picture "${url}" can't be read:`, error);
    }
    this.waiting -= 1;
  }
}
