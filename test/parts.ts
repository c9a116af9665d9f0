/** Finds the nodes that plays name: `ball`, `hats.1`, `hats.1.ribbon`, or a caption. */
import type { Component } from '#engine/component';
import { engine } from '#engine/engine';
import type { Point } from '#engine/geometry';
import { Label } from '#engine/label';
import { sceneName } from '#engine/loader';
import { Node } from '#engine/node';

/**
 * The nodes that a name stands for: one, or all of a list. Its first word is a part of the scene, or else the name of
 * active nodes; each further word is an index, or the name of what lies inside. Failing that, the name is a caption.
 * @throws if there is none, with a list of the scene's parts
 */
export function nodesNamed(root: Node, name: string): readonly [Node, ...Node[]] {
  const [first = '', ...path] = name.split('.');
  const scene = root.components[0] as Component & Record<string, unknown>;
  let nodes = nodesOf(scene[first]);
  if (nodes.length === 0) nodes = branch(root).filter((node) => node.name === first && node.inPlay);
  for (const word of path)
    nodes = /^\d+$/.test(word)
      ? nodes.slice(Number(word), Number(word) + 1)
      : nodes.flatMap((outer) => outer.children.flatMap(branch)).filter((node) => node.name === word);
  const [node, ...others] = nodes.length > 0 ? nodes : captions([root], name);
  if (!node) throw new Error(`There is no "${name}" in "${sceneName() || scene.kind}". Its parts: ${partsOf(scene)}`);
  return [node, ...others];
}

/** The active labels in these branches that read `text`. Those that a finger can reach come first. */
export function captions(within: readonly Node[], text: string): Node[] {
  const labels = within.flatMap(branch).filter((node) => node instanceof Label && node.text === text && node.inPlay);
  return labels.sort((a, b) => Number(getsTouch(b)) - Number(getsTouch(a)));
}

/** A node and all its descendants, depth first. */
export const branch = (node: Node): Node[] => [node, ...node.children.flatMap(branch)];

/** A node and all its ancestors, from the inside out. */
export const lineage = (node: Node): Node[] => [node, ...(node.parent ? lineage(node.parent) : [])];

/** The middle of a node's rectangle, in world space. */
export function middleOf(node: Node): Point {
  const { x, y, width, height } = node.rectangle;
  return node.toWorld({ x: x + width / 2, y: y + height / 2 });
}

/** The node that would own a press at a point of the world. */
export const ownerAt = (point: Point): Node | undefined => engine.root && engine.fingers.ownerAt(point, engine.root);

/** Whether a press at a point of the world goes to this node, to one inside it, or to one that it lies in. */
export function getsTouch(node: Node, point = middleOf(node)): boolean {
  const owner = ownerAt(point);
  return !!owner && (lineage(owner).includes(node) || lineage(node).includes(owner));
}

/** Throws unless a press at the middle of this node reaches it. */
export function assertGetsTouch(node: Node, name: string): void {
  if (getsTouch(node)) return;
  const owner = ownerAt(middleOf(node));
  throw new Error(`"${name}" does not get the touch: ${owner ? `"${owner.name}" lies over it` : 'nobody does'}`);
}

/** The nodes in a property of a scene, which may hold a node, a component, a list of either, or anything else. */
const nodesOf = (value: unknown): Node[] =>
  [value]
    .flat()
    .map((one) => (one instanceof Node ? one : (one as Component | undefined)?.node))
    .filter((node) => node instanceof Node);

const partsOf = (scene: Component): string =>
  Object.entries(scene)
    .filter(([name, value]) => name !== 'node' && nodesOf(value).length > 0)
    .map(([name, value]) => (Array.isArray(value) ? `${name}.0-${value.length - 1}` : name))
    .join(', ');
