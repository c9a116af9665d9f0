import { Container, Matrix } from 'pixi.js';
import { Label } from '#engine/label';
import { Mask } from '#engine/mask';
import { LONGEST_WAIT, type Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { Plate } from '#engine/plate';
import { Sketch } from '#engine/sketch';
import { Clip } from './clip';
import { LabelView } from './labelView';
import { type Moment, Stirring, stirred } from './life';
import { PictureView } from './pictureView';
import { PlateView } from './plateView';
import { SketchView } from './sketchView';
import { Snapshot } from './snapshot';
import type { Textures } from './textures';
import type { View } from './view';

/** What a branch has to show. Its own value is the greatest of its nodes' values. */
const NOTHING = 0;
const WHOLE = 1;
const INCOMPLETE = 2;

/** Mirrors one node, with all its descendants, as a PixiJS container. */
export class NodeView {
  readonly container = new Container();
  readonly #view: View | undefined;
  readonly #children = new Map<Node, NodeView>();
  readonly #pose = new Snapshot();
  readonly #order = new Snapshot();
  readonly #stirring: Stirring;
  #clip: Clip | undefined;
  #content = NOTHING;
  /** The second at which a node that `appearsWhole` is shown as it is. Undefined while it has nothing to show. */
  #shownFrom: number | undefined;

  constructor(
    readonly node: Node,
    private readonly textures: Textures,
  ) {
    this.#stirring = new Stirring(node);
    this.#view = viewOf(node, textures);
    if (this.#view) this.container.addChild(this.#view.content);
  }

  /** Brings the container up to date with the node. Returns whether anything visible has changed. */
  update(moment: Moment): boolean {
    const { node, container } = this;
    let changed = this.#updatePose(moment);
    if (node.clips || node instanceof Mask) this.#clip ??= new Clip(node, container, this.textures);
    if (this.#clip?.update()) changed = true;
    // Hidden nodes are updated too, so that their pictures are decoded before they are shown.
    if (this.#view?.update()) changed = true;
    if (this.#updateOrder()) changed = true;
    let content = NOTHING;
    if (this.#view) content = this.#view.incomplete ? INCOMPLETE : WHOLE;
    for (const child of this.#children.values()) {
      if (child.update(moment)) changed = true;
      content = Math.max(content, child.#content);
    }

    const wasVisible = container.visible;
    const isShown = node.active && node.opacity > 0 && !this.#clip?.hidesAll;
    this.#content = isShown ? content : NOTHING;
    container.visible = isShown && !this.#isHeldBack(moment.seconds);
    return container.visible ? changed || !wasVisible : wasVisible;
  }

  /** Frees the container and the views of all descendants. */
  destroy(): void {
    for (const child of this.#children.values()) child.destroy();
    this.container.destroy({ children: true, context: true });
    this.#view?.destroy();
  }

  /** Whether a node that is to appear whole still waits for its pictures. */
  #isHeldBack(seconds: number): boolean {
    if (!this.node.appearsWhole) return false;
    if (this.#content === NOTHING) this.#shownFrom = undefined;
    else if (this.#content === WHOLE) this.#shownFrom = 0;
    else this.#shownFrom ??= seconds + LONGEST_WAIT;
    return seconds < (this.#shownFrom ?? 0);
  }
  #updatePose(moment: Moment): boolean {
    const { pivot, x, y, scaleX, scaleY, rotation } = stirred(this.node, this.#stirring.at(moment));
    const strain = moment.strains.get(this.node);
    const { opacity } = this.node;
    if (!this.#pose.update([pivot.x, pivot.y, x, y, scaleX, scaleY, rotation, opacity, ...(strain ?? [])]))
      return false;
    const { container } = this;
    // The engine's y axis points up, that of PixiJS down.
    container.pivot.set(pivot.x, -pivot.y);
    container.position.set(x, -y);
    container.scale.set(scaleX, scaleY);
    container.skew.set(0, 0);
    container.angle = rotation;
    if (strain) {
      const [a, b, c, d, right, up] = strain;
      container.updateLocalTransform();
      container.setFromMatrix(new Matrix(a, -b, -c, d, right, -up).append(container.localTransform));
    }
    container.alpha = opacity / 255;
    return true;
  }

  /** Adds, removes and sorts the views of the children. */
  #updateOrder(): boolean {
    const order = this.node.drawOrder;
    if (!this.#order.update(order)) return false;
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
    return true;
  }
}

/** Makes the view of a node. A node that only holds children has none. */
function viewOf(node: Node, textures: Textures): View | undefined {
  if (node instanceof Picture) return new PictureView(node, textures);
  if (node instanceof Label) return new LabelView(node, textures);
  if (node instanceof Plate) return new PlateView(node);
  if (node instanceof Sketch) return new SketchView(node);
  return undefined;
}
