/** What a player is told whose touch nothing has answered: neither a mark nor a joke, nor a change in the scene. */
import { eased, fadeTo, scaleTo, wait } from '#engine/actions';
import { Button } from '#engine/button';
import { engine, TICK } from '#engine/engine';
import type { Finger } from '#engine/fingers';
import { distance, type Point } from '#engine/geometry';
import { INK, Label } from '#engine/label';
import { Mask } from '#engine/mask';
import { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { Plate } from '#engine/plate';
import type { Run } from '#engine/runs';
import { Sketch } from '#engine/sketch';
import type { Level } from '#level/level';
import { isOverlay, resultIconSpriteLocalZOrder } from '#level/overlays/loadOverlays';

/** What is said in turn. Each is true of any picture, from a mountain to an uncle. */
const WORDS = {
  pulled: ['拽不动', '纹丝不动', '稳如泰山', '像生了根', '赖着不走', '使再大劲也没用'],
  /** To a finger that pulls at what listens to touches: it may be the right thing, but pulling isn't the way. */
  forced: ['别拽呀', '不用拽', '拽也白拽'],
  touched: ['没反应', '毫无动静', '装没听见', '啥也没发生'],
};

/** A pull ends at least so many units from where the finger came down. */
const FAR = 50;
/** The share of its way by which a pull leads away from its start. A finger that leaves less behind it rubs. */
const STRAIGHT = 0.7;
/** A thing that moves by no more units than this has only given way. */
const GIVES = 35;
/** The seconds after the lift in which the level can still answer. What gave way is back by then. */
const PATIENCE = 0.15;
/** A further touch belongs to the last one if no more seconds lie between them. */
const PAUSE = 0.6;
/** A picture as large as this, in units, is scenery: it can be pulled at, but a tap on it is meant for nothing. */
const SCENERY = { width: 480, height: 380 };

/**
 * Says a few words where a finger has pulled at a picture or touched a thing, if nothing in the scene has answered it.
 * They are no mistake, and play goes on under them.
 */
export function breakSilence(level: Level): void {
  const words = level.node.add(new Node(), { z: resultIconSpriteLocalZOrder });
  words.ignoresTouches = true;
  const scene = () => level.node.children.filter((node) => node !== words && !isOverlay(node));
  let attempt: Attempt | undefined;
  let said = 0;
  engine.fingers.onPress = (finger) => {
    // In a quick row of taps the first answer counts for all.
    attempt = new Attempt(finger, scene, attempt?.isFreshlyAnswered);
  };
  level.every(0, () => {
    const kind = level.gameOver ? undefined : attempt?.followInVain();
    if (!attempt || !kind) return;
    for (const word of words.children) word.destroy();
    say(WORDS[kind][said % WORDS[kind].length] as string, words, words.fromWorld(attempt.finger.start));
    said += 1;
  });
}

/** How a node looks, as far as a player would call it an answer if that changed. */
interface Look {
  readonly position: Point;
  readonly runs: readonly Run[];
  readonly values: readonly unknown[];
}

/** What a player does with one finger, from the press until the level has had its time to answer. */
class Attempt {
  readonly #before: ReadonlyMap<Node, Look>;
  #way = 0;
  #last: Point;
  /** The seconds since the lift. */
  #lifted = 0;
  /** Whether something has left its place. */
  #isMoved = false;

  /**
   * @param scene Returns the level's parts, with its background first.
   * @param isAnswered Whether the scene has changed in any way. Default: false.
   */
  constructor(
    readonly finger: Finger,
    private readonly scene: () => readonly Node[],
    private isAnswered = false,
  ) {
    this.#last = finger.start;
    this.#before = looksOf(scene());
  }

  get isFreshlyAnswered(): boolean {
    return this.isAnswered && this.#lifted <= PAUSE;
  }

  /** Follows the finger by one tick. Returns once what it has done, when that is over and nothing has answered it. */
  followInVain(): keyof typeof WORDS | undefined {
    const { start, point, down } = this.finger;
    const wasOver = this.#lifted >= PATIENCE;
    if (!down) this.#lifted += TICK;
    if (this.#isMoved || wasOver) return undefined;
    this.#way += distance(this.#last, point);
    this.#last = point;
    const isOver = this.#lifted >= PATIENCE;
    const hasChanged = this.#hasChanged(isOver);
    this.isAnswered ||= hasChanged;
    if (this.#isMoved || !isOver) return undefined;

    const owner = engine.fingers.ownerOf(this.finger);
    const pulls = distance(start, point) >= Math.max(FAR, STRAIGHT * this.#way);
    // A thing that has merely trembled at the press hasn't answered a pull. A button answers by itself.
    if ((pulls ? hasChanged : this.isAnswered) || owner?.get(Button)) return undefined;
    const [, ...parts] = this.scene();
    if (!parts.some((part) => showsAt(part, start, pulls))) return undefined;
    if (!pulls) return 'touched';
    return owner instanceof Picture && !isScenery(owner) ? 'forced' : 'pulled';
  }

  /** Whether the scene looks otherwise than before. */
  #hasChanged(isOver: boolean): boolean {
    const now = looksOf(this.scene());
    const changed = [...now].filter(([node, { position, runs, values }]) => {
      const before = this.#before.get(node);
      if (!before) return true;
      if (distance(position, before.position) > GIVES) this.#isMoved = true;
      if (isOver && differ(runs, before.runs)) return true;
      // What was moving before the touch goes on by itself.
      return before.runs.length === 0 && differ(values, before.values);
    });
    return changed.length > 0 || now.size !== this.#before.size;
  }
}

const differ = (some: readonly unknown[], others: readonly unknown[]): boolean =>
  some.length !== others.length || some.some((one, i) => one !== others[i]);

/** The looks of all nodes that are shown in these branches. */
function looksOf(branches: readonly Node[], looks = new Map<Node, Look>()): ReadonlyMap<Node, Look> {
  for (const node of branches) {
    if (!node.active || node.opacity === 0) continue;
    const { position, rotation, scaleX, scaleY, opacity, tint, width, height } = node;
    // A motion that is over leaves traces in the last digits.
    const pose = [rotation, scaleX, scaleY].map((value) => value.toFixed(3));
    const values = [...pose, opacity, tint, width, height, contentOf(node)];
    looks.set(node, { position, runs: engine.runsOf(node), values });
    looksOf(node.children, looks);
  }
  return looks;
}

function contentOf(node: Node): unknown {
  if (node instanceof Picture) return node.url;
  if (node instanceof Label) return node.text;
  if (node instanceof Mask) return node.shapes;
  return node instanceof Sketch ? node.strokes : undefined;
}

const isScenery = ({ width, height }: Node): boolean => width >= SCENERY.width && height >= SCENERY.height;

/** Whether a picture in this branch lies under a point of the stage. */
function showsAt(node: Node, point: Point, orScenery: boolean): boolean {
  if (!node.active) return false;
  if (node instanceof Picture && node.covers(point) && (orScenery || !isScenery(node))) return true;
  return node.children.some((child) => showsAt(child, point, orScenery));
}

/** Shows words above a place in `parent`, or below one that is high up. They spring up, stay for a second and go. */
function say(text: string, parent: Node, { x, y }: Point): void {
  const label = Object.assign(new Label(text, 38), { tint: INK });
  const [width, height] = [label.width + 44, 62];
  const rim = Object.assign(new Plate(), { width: width + 8, height: height + 8, cornerRadius: 35, tint: INK });
  const paper = Object.assign(new Plate(), { width, height, cornerRadius: 31, tint: 0xfff3b0 });
  const room = 250 - width / 2;
  const place = { x: Math.max(-room, Math.min(room, x)), y: y > 240 ? y - 100 : y + 100, rotation: -5, scale: 0.4 };
  const tag = parent.add(Object.assign(new Node(), place));
  for (const part of [rim, paper, label]) tag.add(part);
  tag.run(eased(scaleTo(1, 0.16), 'backOut'), wait(1.1), fadeTo(0, 0.2), () => tag.destroy());
}
