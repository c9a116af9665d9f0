import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import type { Point } from '#engine/geometry';
import { fitAround } from '#engine/layout';
import { Node } from '#engine/node';
import { INK, plate, richLabel, scene } from '#engine/scene';

const LEMON = 0xfff478;
const MARGIN = 28;
const RIM = 3.5;
/** The units between two toasts. */
const GAP = 10;

// Made of plates alone, because a toast must also show when pictures don't load.
const parts = scene({
  rim: plate({ width: 0, height: 0, cornerRadius: 28, tint: INK }),
  paper: plate({ width: 0, height: 0, cornerRadius: 28 - RIM, tint: LEMON }),
  text: richLabel('', { fontSize: 34, maxWidth: 420 }),
});

/** A short message that lies above everything else and takes no touches. */
export class Toast extends Component.on(parts) {
  #cancelRemoval = () => {};

  /**
   * Shows a message, which may have rich text markup. Earlier toasts that it would cover move up. One that stands there
   * already only gets its time anew.
   * @param seconds how long it stays. Default: 3.
   * @param position its place in `parent`; ignored without a parent
   * @param parent Default: the running scene, with the toast in its middle.
   * @param z its order among the parent's children. Default: in front of all.
   */
  static show(text: string, seconds = 3, position: Point = { x: 0, y: 0 }, parent?: Node, z = Infinity): void {
    const place = parent ?? engine.root;
    const there = toastsIn(place).find((toast) => toast.text.text === text);
    if (there) {
      there.#stay(seconds);
      return;
    }
    const node = Object.assign(new Node(), { name: 'Toast' });
    const toast = node.attach(Toast, { kind: 'Toast' });
    const { rim, paper, text: label } = toast;
    label.text = text;
    fitAround(paper, label, MARGIN);
    fitAround(rim, paper, RIM);
    if (parent) node.position = position;
    place?.add(node, { z });
    toast.#pushOthersUp();
    toast.#stay(seconds);
  }

  #stay(seconds: number): void {
    this.#cancelRemoval();
    this.#cancelRemoval = engine.later(seconds, () => this.node.destroy());
  }

  #pushOthersUp(): void {
    const others = toastsIn(this.node.parent).filter((toast) => toast !== this);
    let below: Toast = this;
    for (const other of others.sort((a, b) => a.node.y - b.node.y)) {
      const distance = (below.rim.height + other.rim.height) / 2 + GAP;
      if (other.node.y <= this.node.y - distance) continue;
      other.node.y = Math.max(other.node.y, below.node.y + distance);
      below = other;
    }
  }
}

const toastsIn = (parent: Node | undefined): Toast[] =>
  (parent?.children ?? []).flatMap((node) => (node.alive && node.get(Toast)) || []);
