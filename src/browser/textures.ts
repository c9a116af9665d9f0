import { ImageSource, Texture } from 'pixi.js';
import { hasPicture, loadPicture } from '#engine/loader';
import { log } from '#engine/log';
import type { Files } from './files';
import { isForeign, shrunk } from './foreignPictures';

/** Pixels a design unit, in picture files and in the textures of labels. */
export const DENSITY = 2;

/** When no picture has been decoded for so long, nobody waits for the others any longer. */
const STUCK_MS = 5000;

/** The rows and columns in which a picture's opacity is kept. */
const GRID = 24;

interface Decoded {
  texture?: Texture;
  /** Red, green, blue and opacity for each cell of a coarse grid, from the upper left. */
  grid?: Uint8ClampedArray | undefined;
  /** Whether the file did not load. */
  failed?: boolean;
  /** Whether the file can't be read. */
  broken?: boolean;
  /** The number of the last scene that asked for this picture. */
  scene: number;
}

/** The pictures on the graphics card. Each is decoded for the scene that shows it, and freed with that scene. */
export class Textures {
  readonly #pictures = new Map<string, Decoded>();
  #scene = 0;
  /** When a picture was last asked for or decoded, by `performance.now`. */
  #lastStep = 0;
  /** How many pictures are being decoded. */
  decoding = 0;
  /** How many font files have arrived. With each, all labels are written anew. */
  fonts = 0;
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

  /** Whether a picture can be drawn now, or must not be waited for any longer. The first call starts loading it. */
  isDecoded(url: string): boolean {
    if (this.picture(url)) return true;
    const picture = this.#pictures.get(url);
    return !picture || !!picture.failed || !!picture.broken || performance.now() - this.#lastStep > STUCK_MS;
  }

  /**
   * How opaque a picture is at a place of it, from 0 to 1, on the average of a small area. It is 1 until it is decoded.
   * @param x as a fraction of the width from the left edge; `y` likewise, from the lower edge
   */
  opacityAt(url: string, x: number, y: number): number {
    const cell = (share: number) => Math.min(GRID - 1, Math.max(0, Math.floor(share * GRID)));
    const alpha = this.#pictures.get(url)?.grid?.[4 * (cell(1 - y) * GRID + cell(x)) + 3];
    return (alpha ?? 255) / 255;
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
    this.#lastStep = performance.now();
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
      if (this.#pictures.get(url) === picture) {
        picture.texture = this.from(bitmap);
        picture.grid = await gridOf(bitmap);
      }
      bitmap.close();
    } catch (error) {
      log.error(`The picture "${url}" can't be read:`, error);
      picture.broken = true;
    }
    this.decoding -= 1;
    this.#lastStep = performance.now();
  }
}

let canvas: CanvasRenderingContext2D | null | undefined;

/** Shrinks a picture to `GRID` rows and columns. */
async function gridOf(picture: ImageBitmap): Promise<Uint8ClampedArray | undefined> {
  const size = { resizeWidth: GRID, resizeHeight: GRID };
  const small = await createImageBitmap(picture, { ...size, resizeQuality: 'medium' });
  canvas ??= document.createElement('canvas').getContext('2d', { willReadFrequently: true });
  canvas?.clearRect(0, 0, GRID, GRID);
  canvas?.drawImage(small, 0, 0);
  small.close();
  return canvas?.getImageData(0, 0, GRID, GRID).data;
}
