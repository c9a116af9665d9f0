/** The games of `drawnSuitableGraphics` and `drawnSuitableGraphics_1`: one stroke has to pass through some nodes. */
import type { FingerEvent } from '#engine/fingers';
import { holds, type Point } from '#engine/geometry';
import { type Node, worldBox } from '#engine/node';
import type { Sketch } from '#engine/sketch';
import type { WriteLevel } from '../writeLevel';

/** A node that a stroke has to pass through. */
export interface CheckNode extends Node {
  /** Whether the stroke that was judged last has passed through the node. */
  isDrawnOK?: boolean;
}

/** The options that both drawing games share. */
interface DrawingOptions {
  /** The node on which the player draws. Default: the level's own node. */
  readonly elementNode?: Node;
  /** The sketch that shows the stroke. Default: the level's part `graphicsCom`. */
  readonly graphicsCom?: Sketch;
  /** The nodes that the stroke has to pass through. Default: none, and any stroke will do. */
  readonly checkNodeArr?: readonly CheckNode[];
}

/** The options of `drawnSuitableGraphics`. */
export interface DrawnOptions extends DrawingOptions {
  /** Called after a stroke that passes. */
  readonly winCallback?: (event: FingerEvent) => void;
  /** Returns whether a stroke passes, in place of the check nodes. */
  readonly isQualifiedCallback?: () => boolean;
}

/** The options of `drawnSuitableGraphics_1`. */
export interface DrawnAnywhereOptions extends DrawingOptions {
  /** Called after every stroke. */
  readonly endCallback?: (event: FingerEvent, passed: boolean) => void;
  /** How far from the beginning of the stroke the pattern is tried on each side, in units. Default: 30. */
  readonly dis?: number;
}

/** A level on which strokes are drawn. */
export interface DrawingLevel extends WriteLevel {
  /** Where the finger has been during the present stroke, in world space. */
  touchPointArr: Point[];
  /** The sketch that is used where the options name none. */
  readonly graphicsCom?: Sketch;
  /** While it is true, `drawnSuitableGraphics_1` ignores all touches. */
  readonly isFire?: boolean;
}

/** What a drawing game does with a stroke. */
interface StrokeHandlers {
  readonly ignores?: () => boolean;
  readonly begun?: (sketch: Sketch | undefined) => void;
  readonly ended: (event: FingerEvent, sketch: Sketch | undefined) => void;
  /** Called in place of `ended` when the finger is taken away. */
  readonly taken?: (sketch: Sketch | undefined) => void;
}

/** Draws what one finger draws on the element, and notes its way in `touchPointArr`. */
export function followStrokes(level: DrawingLevel, options: DrawingOptions, handlers: StrokeHandlers): void {
  const { elementNode = level.node, graphicsCom: sketch = level.graphicsCom } = options;
  const { ignores = () => false, begun, ended, taken } = handlers;
  level.touchPointArr = [];
  level.clickTarget({
    elementNode,
    singlePoint: true,
    oneFinger: true,
    limitedRange: 'callback',
    endType: 'userCallback',
    startCallback({ point }) {
      if (ignores()) return;
      begun?.(sketch);
      sketch?.moveTo(sketch.fromWorld(point));
      level.touchPointArr = [point];
    },
    moveCallback({ point }) {
      if (ignores() || level.touchPointArr.length === 0) return;
      sketch?.lineTo(sketch.fromWorld(point));
      sketch?.stroke();
      level.touchPointArr.push(point);
    },
    endCallback(event) {
      if (ignores()) return;
      ended(event, sketch);
      level.touchPointArr = [];
    },
    takenCallback() {
      if (ignores()) return;
      taken?.(sketch);
      level.touchPointArr = [];
    },
  });
}

/** Whether a stroke passes through the own box of every node. Notes it on each of them. */
export function passesThrough(stroke: readonly Point[], nodes: readonly CheckNode[]): boolean {
  for (const node of nodes) {
    const box = worldBox(node);
    node.isDrawnOK = stroke.some((point) => holds(box, point));
  }
  return nodes.every(({ isDrawnOK }) => isDrawnOK);
}

/**
 * Puts the pattern, which is the parent of the check nodes, `distance` units to the left of the stroke's beginning,
 * then to the right, below and above, until the stroke passes through all of them. Returns whether it ever does.
 */
export function passesNear(stroke: readonly Point[], nodes: readonly CheckNode[], distance: number): boolean {
  const [first] = stroke;
  if (!first) return false;
  const pattern = nodes[0]?.parent;
  const { x, y } = pattern?.parent?.fromWorld(first) ?? first;
  const places = [
    { x: x - distance, y },
    { x: x + distance, y },
    { x, y: y - distance },
    { x, y: y + distance },
  ];
  return places.some((place) => {
    if (pattern) pattern.position = place;
    return passesThrough(stroke, nodes);
  });
}
