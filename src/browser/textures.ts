import { ImageSource, Texture } from 'pixi.js';
import { hasPicture, loadPicture } from '#engine/loader';
import { log } from '#engine/log';
import type { Files } from './files';
import { isForeign, shrunk } from './foreignPictures';

/** Pixels a design unit, in picture files and in the textures of labels. */
export const DENSITY = 2;

interface Decoded {
  texture?: Texture;
  failed?: boolean;
  /** The number of the last scene that asked for this picture. */
  scene: number;
}

/** The pictures on the graphics card. Each is decoded for the scene that shows it, and freed with that scene. */
export class Textures {
  readonly #pictures = new Map<string, Decoded>();
  #scene = 0;
  /** How many pictures are being decoded. */
  decoding = 0;
  /** The canvas's pixels a design unit. */
  canvasDensity = DENSITY;

  /** @param upload copies a source to the graphics card at once */
  constructor(
    private readonly files: Files,
    private readonly upload: (source: ImageSource) => void,
  ) {}

  /** The texture of a picture. The first call starts loading it; the result is undefined until it is decoded. */
  picture(url: string): Texture | undefined {
    const known = this.#pictures.get(url) ?? this.#load(url);
    known.scene = this.#scene;
    // A retry elsewhere in the game may have fetched the file since.
    if (known.failed && hasPicture(url)) this.#load(url);
    return known.texture;
  }

  /** Makes a texture and uploads it, so that `resource` may be closed afterwards. `resolution` is in pixels a unit. */
  from(resource: ImageBitmap | HTMLCanvasElement, resolution = DENSITY): Texture {
    // Shown at less than half its size, a texture loses thin lines unless it has mipmaps. Above that they only blur.
    const autoGenerateMipmaps = this.canvasDensity < resolution / 2;
    const source = new ImageSource({ resource, resolution, autoGenerateMipmaps });
    this.upload(source);
    return new Texture({ source });
  }

  /** Calls `buildScene`, then frees the texture of every picture that it did not ask for. */
  keepOnlyUsedBy(buildScene: () => void): void {
    this.#scene += 1;
    buildScene();
    for (const [url, { texture, scene }] of this.#pictures) {
      if (scene === this.#scene) continue;
      texture?.destroy(true);
      this.#pictures.delete(url);
    }
  }
  /** Drops all textures without freeing them: for a WebGL context that was lost. */
  forget(): void {
    this.#pictures.clear();
  }

  #load(url: string): Decoded {
    const picture: Decoded = { scene: this.#scene };
    this.#pictures.set(url, picture);
    loadPicture(url, (error) => {
      if (error) picture.failed = true;
      else this.#decode(url, picture);
    });
    return picture;
  }
  async #decode(url: string, picture: Decoded): Promise<void> {
    this.decoding += 1;
    try {
      const decoded = await createImageBitmap(await this.files.fetch(url));
      const bitmap = isForeign(url) ? await shrunk(decoded) : decoded;
      if (this.#pictures.get(url) === picture) picture.texture = this.from(bitmap);
      bitmap.close();
    } catch (error) {
      log.error(`The picture "${url}" can't be read:`, error);
    }
    this.decoding -= 1;
  }
}
