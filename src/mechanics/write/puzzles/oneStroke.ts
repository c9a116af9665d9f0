/** The game of `oneStroke`: the player writes characters without lifting the finger. */
import { fadeTo, wait } from '#engine/actions';
import { onClick } from '#engine/button';
import type { Finger } from '#engine/fingers';
import { distance, holds, type Point } from '#engine/geometry';
import type { Label } from '#engine/label';
import { log } from '#engine/log';
import { deepBox, type Node } from '#engine/node';
import type { Pen } from '#engine/sketch';
import type { WriteLevel } from '../writeLevel';
import { fitted, matches, type TemplateFit, usualFit } from './strokeMatching';

/** The options of `oneStroke`. All but the last are needed. */
export interface OneStrokeOptions {
  /** The prompt that is shown while the player draws. */
  readonly zi_content: string;
  /** The characters to find, joined by commas, in the order of `points`. */
  readonly child: string;
  /** For each character the points that its stroke passes, in order, with y downwards. */
  readonly points: readonly (readonly Point[])[];
  /** The node in whose space strokes and templates are compared. */
  readonly content: Node;
  /** The area to draw in. */
  readonly frame: Node & {
    /** Whether strokes are accepted: until the level is won. */
    canDraw?: boolean;
  };
  /** The sketch that shows the stroke. */
  readonly graphicsNode: Node;
  /** The label of the prompt. */
  readonly contentLab: Label;
  /** The label that shows each character when it is found. */
  readonly rightLab: Label;
  /** The boxes that the found characters go into. The first child of each is a label. */
  readonly boxs: readonly Node[];
  /** The button that confirms a stroke. */
  readonly button: Node & {
    /** Whether the last stroke is still being answered; further clicks are ignored. */
    click?: boolean;
  };
  /** How the templates are laid over `content`. Default: for templates on a square of 750 units. */
  readonly errorValueData?: TemplateFit;
}

/** The options of `drawLine`. Both points are in the level's space. */
export interface DrawLineOptions extends Partial<Pen> {
  /** The sketch to draw on. Any other node stays as it is. */
  readonly graphicsNode: Node;
  /** Where the line begins. */
  readonly prePointPos: Point;
  /** Where the line ends. */
  readonly currentPointPos: Point;
}

/** A level that can draw lines. */
interface LineLevel extends WriteLevel {
  drawLine(options: DrawLineOptions): void;
  clearLine(graphicsNode: Node): void;
}

const NEEDED = [
  ...(['zi_content', 'child', 'points', 'content', 'frame', 'graphicsNode'] as const),
  ...(['contentLab', 'rightLab', 'boxs', 'button'] as const),
];

/** The level is won by this many characters, however many there are. */
const WORDS_TO_FIND = 4;
/** A stroke takes a new point when the finger is more than this far from the last one, in units. */
const SHORTEST_STEP = 10;
/** A finger that is this far from the last point, or further, has left the stroke, which waits for its return. */
const LOST = 50;
/** A stroke of no more points is taken for a slip. */
const SLIP = 3;

/** Starts the game. Without one of the needed options it logs a warning, and does nothing. */
export function drawInOneStroke(level: LineLevel, options: OneStrokeOptions): void {
  const missing = NEEDED.find((name) => options[name] === undefined);
  if (missing) {
    log.warn(`${missing}为undefined`);
    return;
  }
  const { content, frame, graphicsNode, contentLab, rightLab, button } = options;
  const words = options.child.split(',');
  const boxLabels = options.boxs.map((box) => box.children[0] as Label);
  const fit = options.errorValueData ?? usualFit;
  const templates = options.points.map((template) => fitted(template, fit));
  const found: string[] = [];
  let finger: Finger | undefined;
  /** The present stroke, in the level's space. */
  let stroke: Point[] = [];

  const reset = () => {
    button.click = false;
    finger = undefined;
    stroke = [];
    level.clearLine(graphicsNode);
    // The player may go on before the last answer has faded.
    for (const node of [contentLab, rightLab]) node.stopRuns('answer');
    Object.assign(graphicsNode, { active: true, opacity: 255 });
    contentLab.opacity = 255;
    rightLab.opacity = 0;
  };
  const inFrame = (point: Point) => holds(deepBox(frame), level.node.toWorld(point));

  contentLab.text = options.zi_content;
  rightLab.opacity = 0;
  for (const label of boxLabels) label.active = false;
  frame.canDraw = true;

  frame.on('start', (event) => {
    const point = level.node.fromWorld(event.point);
    if (!frame.canDraw || !inFrame(point)) return;
    reset();
    finger = event.finger;
    stroke = [point];
  });
  frame.on('move', (event) => {
    const last = stroke.at(-1);
    if (!frame.canDraw || event.finger !== finger || !last) return;
    const point = level.node.fromWorld(event.point);
    const length = distance(last, point);
    if (length <= SHORTEST_STEP || length >= LOST || !fifths(last, point).every(inFrame)) return;
    stroke.push(point);
    level.drawLine({ graphicsNode, prePointPos: last, currentPointPos: point, lineWidth: 20 });
  });
  frame.on(['end', 'cancel'], (event) => {
    if (frame.canDraw && event.finger === finger && stroke.length <= 1) reset();
  });

  /** The word whose template the stroke follows, in either direction, among those not found yet. */
  const wordOf = (drawn: readonly Point[]) =>
    words.find((word, i) => !found.includes(word) && matches(drawn, templates[i] ?? [], fit.errorValue));
  const answer = (word: string) => {
    const label = boxLabels[found.length];
    found.push(word);
    if (label) Object.assign(label, { text: word, active: true });
    rightLab.text = word;
    graphicsNode.active = false;
    contentLab.runAs('answer', fadeTo(0, 0.5));
    rightLab.runAs('answer', fadeTo(255, 0.5), wait(1), reset);
    if (found.length !== WORDS_TO_FIND) return;
    frame.canDraw = false;
    level.right(button, 1.5);
  };
  onClick(button, () => {
    if (stroke.length <= SLIP) reset();
    else if (!button.click) {
      button.click = true;
      const drawn = stroke.map((point) => content.fromWorld(level.node.toWorld(point)));
      const word = wordOf(drawn) ?? wordOf(drawn.reverse());
      if (word !== undefined) answer(word);
      else {
        reset();
        level.wrong(button);
      }
    }
  });
}

/** The ends of the five equal parts of the way from one point to another. */
const fifths = (from: Point, to: Point): Point[] =>
  [0.2, 0.4, 0.6, 0.8, 1].map((part) => ({
    x: from.x + (to.x - from.x) * part,
    y: from.y + (to.y - from.y) * part,
  }));
