/** Turns the description of a scene into nodes, and its named parts into properties of a component. */
import type { Component, Part, SceneParts } from './component';
import { Node } from './node';
import { ScenePicture } from './picture';

/** Receives each built part under its name. */
type Register = (name: string, built: unknown) => void;

/**
 * Builds the parts of all groups inside the component's node, back to front, and assigns each to the component.
 * @throws if a part is named like a member of the component, or like another part of any group
 */
export function buildParts(component: Component, ...groups: readonly SceneParts[]): void {
  const pictures: ScenePicture[] = [];
  const named = new Map<string, unknown>();

  const buildPart = (name: string, { make, place, inside }: Part, parent: Node, register?: Register): unknown => {
    const built = make(component);
    // A text box or a scroll view is a component, which comes with a node of its own.
    const node = built instanceof Node ? built : (built as Component).node;
    node.name = name;
    Object.assign(node, place);
    node.startPos = node.position;
    parent.add(node);
    if (node instanceof ScenePicture) pictures.push(node);
    if (inside) buildGroup(inside as SceneParts, node, register);
    return built;
  };
  const buildGroup = (group: SceneParts, parent: Node, register?: Register): void => {
    for (const [name, value] of Object.entries(group)) {
      // The items of a list may repeat the names of their inner parts, so those are not registered.
      const built = Array.isArray(value)
        ? value.map((item) => buildPart(name, item, parent))
        : buildPart(name, value as Part, parent, register);
      register?.(name, built);
    }
  };
  const register: Register = (name, built) => {
    const { kind } = component;
    if (named.has(name)) throw new Error(`Two parts of ${kind} are named "${name}": rename one of them`);
    if (hasMember(component, name))
      throw new Error(`The part "${name}" is named like a member of ${kind}: rename the part`);
    named.set(name, built);
  };

  for (const group of groups) buildGroup(group, component.node, register);
  Object.assign(component, Object.fromEntries(named));
  component.partsMade(pictures);
}

/** Members named with `#` are left out: no property can replace them. */
const hasMember = (component: Component, name: string): boolean =>
  name in component || (component.constructor as typeof Component).hooks.includes(name);
