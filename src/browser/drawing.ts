import {
  Container,
  extensions,
  GraphicsContextSystem,
  GraphicsPipe,
  NineSliceSpritePipe,
  StencilMask,
  WebGLRenderer,
} from 'pixi.js';
import type { Size } from '#engine/geometry';
import type { Node } from '#engine/node';
import type { Files } from './files';
import { type Moment, Moments } from './life';
import { NodeView } from './nodeView';
import { DENSITY, Textures } from './textures';

/**
 * Draws the running scene on a WebGL canvas, and only when something visible has changed. The game keeps no state here:
 * all views and textures can be made anew from the node tree.
 */
export class Drawing {
  /** Called when a new scene can be seen, before its first frame is rendered. It may resize the canvas. */
  onAppear: () => void = () => {};
  readonly #world = new Container();
  readonly #textures: Textures;
  readonly #moments: Moments;
  #rootView: NodeView | undefined;
  /** Whether the canvas must be drawn even if no node has changed. */
  #invalid = true;

  /** Starts the renderer. Rejects in a browser without WebGL. */
  static async start(files: Files): Promise<Drawing> {
    // The rest of PixiJS (its own touch events, filters, clean-up of textures) would only cost time. A build leaves it
    // out.
    extensions.add(GraphicsContextSystem, GraphicsPipe, NineSliceSpritePipe, StencilMask);
    const renderer = new WebGLRenderer();
    await renderer.init({ skipExtensionImports: true, backgroundAlpha: 0, antialias: true, gcActive: false });
    // Weak graphics cards pay for each texture slot of a batch, and our sprites seldom share a texture.
    renderer.limits.maxBatchableTextures = 4;
    return new Drawing(renderer, files);
  }
  private constructor(
    private readonly renderer: WebGLRenderer,
    files: Files,
  ) {
    this.#textures = new Textures(files, (source) => renderer.texture.initSource(source));
    this.#moments = new Moments((url, x, y) => this.#textures.opacityAt(url, x, y));
    renderer.canvas.addEventListener('webglcontextrestored', () => {
      this.#textures.forget();
      this.#dropViews();
    });
  }

  get canvas(): HTMLCanvasElement {
    return this.renderer.canvas;
  }
  /** Whether pictures are still being decoded. */
  get decoding(): boolean {
    return this.#textures.decoding > 0;
  }

  /** Whether a picture can be drawn now, or must not be waited for any longer. Asking has it decoded. */
  isDecoded(url: string): boolean {
    return this.#textures.isDecoded(url);
  }

  /** Sizes the canvas for a stage of so many design units, shown with `scale` CSS pixels a unit. */
  resize({ width, height }: Size, scale: number): void {
    this.#world.y = height;
    // More pixels than the pictures have would show nothing more.
    this.#textures.canvasDensity = Math.min(DENSITY, scale * window.devicePixelRatio);
    this.renderer.resize(width, height, this.#textures.canvasDensity);
    this.invalidate();
  }

  /** Follows the fingers, for the motion that is only drawn. Call it after each tick of the game. */
  tick(): void {
    this.#moments.tick();
  }
  /**
   * Updates the views from the tree below `root`, and renders a frame if the canvas is out of date.
   * @param seconds The game time, which idle motion follows.
   * @param unseen Leaves the rendering to the next call. Default: false.
   */
  draw(root: Node, seconds: number, unseen = false): void {
    if (this.renderer.gl.isContextLost()) return;
    const invalid = this.#invalid;
    // Stays set if a view throws: the views before it won't report their changes a second time.
    this.#invalid = true;
    const outdated = this.#updateViews(root, this.#moments.next(seconds)) || invalid;
    if (outdated && !unseen) this.renderer.render(this.#world);
    this.#invalid = outdated && unseen;
  }
  /** Makes the next `draw` render a frame even if no node has changed. */
  invalidate(): void {
    this.#invalid = true;
  }
  /** Has all labels written anew, with a font that has just arrived. */
  rewriteLabels(): void {
    this.#textures.fonts += 1;
  }

  /** Makes the next `draw` build all views anew. */
  #dropViews(): void {
    this.#rootView?.destroy();
    this.#rootView = undefined;
  }
  /** Brings the views up to date, and returns whether the canvas has to follow. */
  #updateViews(root: Node, moment: Moment): boolean {
    let view = this.#rootView;
    let changed = false;
    if (view?.node === root) changed = view.update(moment);
    else {
      this.#dropViews();
      const newView = new NodeView(root, this.#textures);
      this.#rootView = view = newView;
      this.#textures.keepOnlyUsedBy(() => newView.update(moment));
    }
    const { container } = view;
    // The canvas goes on showing the last scene until this one can be seen.
    if (container.parent || !container.visible) return changed;
    this.#world.addChild(container);
    this.onAppear();
    return true;
  }
}
