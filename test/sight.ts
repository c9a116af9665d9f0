/**
 * What the simulated player sees in the running scene, with and without a browser: where things are, where to press
 * them, and how they look. Points are in design units from the middle of the scene.
 */
import { engine } from '#engine/engine';
import { holds, meets, type Point, shrink } from '#engine/geometry';
import { Label } from '#engine/label';
import { Mask, type Shape } from '#engine/mask';
import { deepBox, type Node, worldBox } from '#engine/node';
import { encloses } from '#engine/outline';
import { ScenePicture } from '#engine/picture';
import { TextBox } from '#engine/textBox';
import { AnswerInput } from '#level/scene/levelScene';
import type { Play } from '#play';
import { assertGetsTouch, branch, captions, getsTouch, lineage, middleOf, nodesNamed, ownerAt } from './parts';
import { minus, plus, times } from './vectors';
import type { Target } from './words';

/** A leaning press is a quarter of a part's size from its middle, but at most this many units along each axis. */
const LEAN_ON_PART = 30;
/** The units along each axis by which a leaning press misses a point. */
const LEAN_ON_POINT = 8;
/** The units from a place within which a thing counts as being there. */
const NEAR = 20;

const screen = () => ({ x: 0, y: 0, width: engine.stage.width, height: engine.stage.height });
const centre = (): Point => ({ x: engine.stage.width / 2, y: engine.stage.height / 2 });
const written = ({ x, y }: Point): string => `${Math.round(x)}/${Math.round(y)}`;

/** Converts a point from the middle of the scene to world space. */
export const toWorld = (point: Point): Point => plus(point, centre());

/** The middle of a part. A point is returned as it is. */
export const locate = (play: Play, place: Target): Point =>
  typeof place === 'string' ? minus(play.point(place), centre()) : place;

/**
 * Where to press a place. A press that leans goes beside the middle, unless the screen ends or the part is covered
 * there.
 * @throws if the place is off the screen, or is a part that doesn't get the touch
 */
export function aim(play: Play, place: Target, lean: Point): Point {
  const middle = locate(play, place);
  if (!holds(screen(), toWorld(middle)))
    throw new Error(`${written(middle)} is off the screen, which ends at ±${written(centre())}`);
  const node = play.node(place);
  if (node) assertGetsTouch(node, place as string);
  const beside = plus(middle, node ? leanOn(node, lean) : times(lean, LEAN_ON_POINT));
  return holds(screen(), toWorld(beside)) && (!node || getsTouch(node, toWorld(beside))) ? beside : middle;
}

function leanOn(node: Node, lean: Point): Point {
  const { width, height } = worldBox(node);
  return { x: lean.x * Math.min(LEAN_ON_PART, width / 4), y: lean.y * Math.min(LEAN_ON_PART, height / 4) };
}

/** Throws unless a part is shown at a place. */
export function seeAt(play: Play, part: string, place: Target): void {
  see(play, part, 'shown');
  const [at, wanted, holder] = [locate(play, part), locate(play, place), play.node(place)];
  if (Math.hypot(at.x - wanted.x, at.y - wanted.y) > NEAR && !holder?.covers(toWorld(at)))
    throw new Error(`"${part}" is at ${written(at)}, not at ${written(wanted)}`);
}

/** Throws unless a part is in this state: `shown`, `hidden`, or shown with this look or text. */
export function see(play: Play, part: string, state: string): void {
  const [node] = nodesNamed(play.root, part);
  const states = isShown(node) ? [...contentOf(node), 'shown'] : ['hidden'];
  if (!states.includes(state)) throw new Error(`"${part}" is "${states[0]}", not "${state}"`);
}

/** A node's look, and the texts in it. */
function contentOf(node: Node): string[] {
  if (node instanceof AnswerInput) return [node.value];
  const texts = branch(node).flatMap((one) => (one instanceof Label && one.inPlay ? one.text : []));
  return node instanceof ScenePicture ? [node.picture, ...texts] : texts;
}

function isShown(node: Node): boolean {
  // A thing that only touches the edge, as after `beyondEdge`, is off the screen.
  return node.inPlay && meets(shrink(screen(), 0.999, 0.999), deepBox(node)) && !isHiddenAt(node, middleOf(node));
}

/**
 * Whether a node is invisible at a point of the world: transparent, cut off or masked, or something that it lies in is.
 */
export const isHiddenAt = (node: Node, point: Point): boolean =>
  lineage(node).some(
    (outer) =>
      outer.opacity === 0 ||
      outer.scaleX * outer.scaleY === 0 ||
      (outer.clips && !outer.covers(point)) ||
      (outer instanceof Mask && outer.shapes.some((one) => inShape(one, outer.fromWorld(point))) === outer.inverted),
  );

function inShape(shape: Shape, point: Point): boolean {
  if ('circle' in shape) return Math.hypot(point.x - shape.circle.x, point.y - shape.circle.y) <= shape.radius;
  return 'rect' in shape ? holds(shape.rect, point) : encloses(shape.polygon, point);
}

/**
 * How to enter a text into a part, or into what takes a text at a point: through its text `box`, or by tapping its
 * `keys`; then `ok`.
 * @throws if the part can't take this text
 */
export function typing(play: Play, into: Target, text: string) {
  const nodes = typeof into === 'string' ? nodesNamed(play.root, into) : ([inputAt(play, into)] as const);
  const [node] = nodes;
  const box = node.find(TextBox);
  const ok = node instanceof AnswerInput && node.ok.inPlay ? node.ok : undefined;
  if (box) return { box, keys: [], ok };
  const stepped = node instanceof AnswerInput && node.child('plus');
  return { box, keys: stepped ? stepKeys(node, text) : captionKeys(nodes, text), ok };
}

/** The input or the text box that lies at a point. */
function inputAt(play: Play, point: Point): Node {
  const input = branch(play.root).find(
    (node) => (node instanceof AnswerInput || node.get(TextBox)) && node.inPlay && holds(deepBox(node), toWorld(point)),
  );
  if (!input) throw new Error(`Nothing takes a text at ${written(point)}`);
  return input;
}

/** The plus and minus keys that bring a counter or digits to a number. */
function stepKeys(input: AnswerInput, text: string): Node[] {
  const named = (name: string): readonly Node[] => input.children.filter((child) => child.name === name);
  const [up, down] = [named('plus'), named('minus')];
  // A pair of keys for each digit, or one for the whole number.
  const [now, wanted] = [input.value, text.padStart(up.length, '0')].map((value) =>
    up.length > 1 ? [...value].map(Number) : [Number(value)],
  ) as [number[], number[]];
  if (wanted.length !== up.length || !wanted.every(Number.isInteger)) throw new Error(`It can't show "${text}"`);
  return up.flatMap((key, i) => {
    const steps = (wanted[i] ?? 0) - (now[i] ?? 0);
    return Array<Node>(Math.abs(steps)).fill(steps > 0 ? key : (down[i] as Node));
  });
}

/** The captions that spell a text. Of several alike, each is used once before any is used again. */
function captionKeys(within: readonly Node[], text: string): Node[] {
  const keys: Node[] = [];
  for (const character of text) {
    const alike = captions(within, character).filter((key) => getsTouch(key) && ownerAt(middleOf(key))?.parent);
    const key = alike.find((one) => !keys.includes(one)) ?? alike[0];
    if (!key) throw new Error(`No key "${character}" takes a touch`);
    keys.push(key);
  }
  return keys;
}
