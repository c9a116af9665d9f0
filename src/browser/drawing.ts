/** Shows the running scene. It reads the tree and owns nothing that the game needs: all can be made anew from it. */
import { Container, WebGLRenderer } from 'pixi.js';
import type { Size } from '#engine/geometry';
import { Mask } from '#engine/mask';
import type { Node } from '#engine/node';
import { Clip } from './clip';
import type { Files } from './files';
import { DENSITY, Textures } from './textures';
import { type View, viewOf } from './view';

export class Drawing {
  readonly #world = new Container();
  readonly #textures: Textures;
  #shown: NodeView | undefined;

  static async start(files: Files): Promise<Drawing> {
    const renderer = new WebGLRenderer();
    // The rest of the library (its own touches, filters, clean-up of textures) would only cost time.
    await renderer.init({ skipExtensionImports: true, backgroundAlpha: 0, antialias: true, gcActive: false });
    // Weak graphics cards pay for each texture that a picture could have, and ours seldom have one in common.
    renderer.limits.maxBatchableTextures = 4;
    return new Drawing(renderer, files);
  }
  private constructor(
    private readonly renderer: WebGLRenderer,
    files: Files,
  ) {
    this.#textures = new Textures(files, (source) => renderer.texture.initSource(source));
    renderer.canvas.addEventListener('webglcontextrestored', () => {
      this.#textures.forget();
      this.renew();
    });
  }

  get canvas(): HTMLCanvasElement {
    return this.renderer.canvas;
  }
  /** Whether pictures are still being decoded. */
  get decoding(): boolean {
    return this.#textures.waiting > 0;
  }

  /** @param scale pixels of the page for one unit */
  resize({ width, height }: Size, scale: number): void {
    this.#world.y = height;
    // More pixels than the pictures have would show nothing more.
    this.renderer.resize(width, height, Math.min(DENSITY, scale * window.devicePixelRatio));
  }

  draw(root: Node): void {
    if (this.renderer.gl.isContextLost()) return;
    if (this.#shown?.node === root) this.#shown.update();
    else this.#textures.change(() => this.#begin(root));
    this.renderer.render(this.#world);
  }
  /** Draws all words and shapes again: a font has come. */
  renew(): void {
    this.#shown?.destroy();
    this.#shown = undefined;
  }

  #begin(root: Node): void {
    this.renew();
    this.#shown = new NodeView(root, this.#textures);
    this.#world.addChild(this.#shown.container);
    this.#shown.update();
  }
}

/** One node on the screen, with all in it. */
class NodeView {
  readonly container = new Container();
  readonly #view: View | undefined;
  readonly #children = new Map<Node, NodeView>();
  #clip: Clip | undefined;
  #order: readonly Node[] = [];

  constructor(
    readonly node: Node,
    private readonly textures: Textures,
  ) {
    this.#view = viewOf(node, textures);
    if (this.#view) this.container.addChild(this.#view.content);
  }

  update(): void {
    const { node, container } = this;
    container.position.set(node.x, -node.y);
    container.scale.set(node.scaleX, node.scaleY);
    container.angle = node.rotation;
    container.alpha = node.opacity / 255;
    if (node.clips || node instanceof Mask) this.#clip ??= new Clip(node, container);
    container.visible = node.active && (this.#clip?.update() ?? true);
    // Hidden things are kept ready, or they would come a moment late.
    this.#view?.update();
    if (node.drawOrder !== this.#order) this.#arrange(node.drawOrder);
    for (const child of this.#children.values()) child.update();
  }
  destroy(): void {
    for (const child of this.#children.values()) child.destroy();
    this.container.destroy({ children: true, context: true });
    this.#view?.destroy();
  }

  #arrange(order: readonly Node[]): void {
    this.#order = order;
    for (const [node, view] of this.#children) {
      if (order.includes(node)) continue;
      view.destroy();
      this.#children.delete(node);
    }
    for (const node of order) {
      const view = this.#children.get(node) ?? new NodeView(node, this.textures);
      this.#children.set(node, view);
      this.container.addChild(view.container);
    }
  }
}
