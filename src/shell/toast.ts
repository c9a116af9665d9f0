import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import type { Point } from '#engine/geometry';
import { fitAround } from '#engine/layout';
import { Node } from '#engine/node';
import { INK, plate, richLabel, scene } from '#engine/scene';

const LEMON = 0xfff478;
const MARGIN = 28;
const LINE = 3.5;

// Made of plates alone: it also tells that pictures don't load.
const toast = scene({
  rim: plate({ width: 0, height: 0, cornerRadius: 28, tint: INK }),
  paper: plate({ width: 0, height: 0, cornerRadius: 28 - LINE, tint: LEMON }),
  text: richLabel('', { fontSize: 34, maxWidth: 420 }),
});

/** A short message over everything, which takes no touches. */
export class Toast extends Component.on(toast) {
  /** Without a parent it lies in the middle of the scene. The text may have markup. */
  static show(text: string, seconds = 3, position: Point = { x: 0, y: 0 }, parent?: Node, z = Infinity): void {
    const node = Object.assign(new Node(), { name: 'Toast' });
    const { rim, paper, text: label } = node.attach(Toast, { kind: 'Toast' });
    label.text = text;
    fitAround(paper, label, MARGIN);
    fitAround(rim, paper, LINE);
    if (parent) node.position = position;
    (parent ?? engine.root)?.add(node, { z });
    engine.later(seconds, () => node.destroy());
  }
}
