/** The game of `connectionIcon`: lines are pulled from the icons on the left to their partners on the right. */
import type { Finger, FingerEvent } from '#engine/fingers';
import { holds, type Point } from '#engine/geometry';
import { log } from '#engine/log';
import { deepBox, type Node } from '#engine/node';
import type { WriteLevel } from '../writeLevel';

/** A left icon of `connectionIcon`, with what the game notes on it. */
export interface LeftIcon extends Node {
  /** The icon's first child: the line that is pulled out of it. */
  line?: Node;
  /** The icon's partner: the right icon of the same index. */
  rightCollider?: Node;
  /** The right icon on which the line ends. */
  rightGood?: Node | undefined;
  /** Whether the line ends on any right icon. */
  connect?: boolean;
  /** Whether the line was released over the partner. */
  rightConnect?: boolean;
}

/** The options of `connectionIcon`. */
export interface ConnectionIconOptions {
  /** The icons to pull lines from. The first child of each is its line: a picture that begins at its anchor. */
  readonly leftIconArr: readonly LeftIcon[];
  /** Their partners, in the same order. */
  readonly rightIconArr: readonly Node[];
  /** For each right icon, the index of the one whose place it takes: `[1, 0]` swaps two. */
  readonly initOrderArr: readonly number[];
  /** The length of the line's picture at scale 1, in units. Default: 200. */
  readonly lineWidth?: number;
  /** A further condition for the win. Default: none. */
  readonly extraWinFun?: () => boolean;
  /** Called in place of `right` when all icons are joined to their partners. */
  readonly winCallback?: (event: FingerEvent) => void;
  /** Called after each release, with the icon whose line it was. */
  readonly endCallback?: (event: FingerEvent, icon: LeftIcon) => void;
}

/** A line is shown, and follows the finger's distance, only beyond this many units. */
const SHORTEST_LINE = 50;

/** Starts the game. Options that don't fit together are logged, and start nothing. */
export function connectIcons(level: WriteLevel, options: ConnectionIconOptions): void {
  const { leftIconArr: icons, rightIconArr: partners, initOrderArr: order, lineWidth = 200 } = options;
  if (icons.length !== partners.length || !takePlaces(partners, order) || !takeLines(icons, partners)) return;

  let held: { readonly icon: LeftIcon; readonly finger: Finger } | undefined;
  for (const icon of icons)
    icon.on('start', ({ finger }) => {
      // A finger that is gone without a word, as from a hidden icon, holds nothing.
      if (!held?.finger.down) held = { icon, finger };
    });
  level.node.on('move', ({ point }) => {
    if (held) aim(held.icon, point, lineWidth);
  });
  level.node.on(['end', 'cancel'], (event) => {
    if (!held) return;
    const { icon } = held;
    held = undefined;
    release(icon, event, partners, lineWidth);
    options.endCallback?.(event, icon);
    if (icons.every(({ connect }) => connect)) judge(level, event, options);
  });
}

/** Gives each right icon the place of another. Returns whether `order` says so for all of them. */
function takePlaces(partners: readonly Node[], order: readonly number[]): boolean {
  const places = order.map((index) => partners[index]?.position);
  if (order.length !== partners.length) log.warn(`{输入数组长度不合法--${order}}`);
  else if (places.includes(undefined)) log.warn(`{数组元素数字不合法--${order}}`);
  else {
    for (const [i, partner] of partners.entries()) partner.position = places[i] as Point;
    return true;
  }
  return false;
}

/** Hides the line of each icon and notes its partner. Returns whether all icons have a line. */
function takeLines(icons: readonly LeftIcon[], partners: readonly Node[]): boolean {
  for (const [i, icon] of icons.entries()) {
    const [line] = icon.children;
    if (!line) {
      log.warn('没有子节点line');
      return false;
    }
    Object.assign(icon, { line, rightCollider: partners[i] });
    disconnect(icon);
  }
  return true;
}

function disconnect(icon: LeftIcon): void {
  Object.assign(icon, { connect: false, rightConnect: false, rightGood: undefined });
  if (icon.line) icon.line.active = false;
}

/** Turns an icon's line towards a point in world space, and stretches it there unless that is too near. */
function aim(icon: LeftIcon, point: Point, lineWidth: number): void {
  const line = icon.line as Node;
  const end = icon.fromWorld(point);
  const [x, y] = [end.x - line.x, end.y - line.y];
  line.angle = (Math.atan2(y, x) * 180) / Math.PI;
  const length = Math.hypot(x, y);
  if (length > SHORTEST_LINE) Object.assign(line, { active: true, scaleX: length / lineWidth, scaleY: 1 });
}

/** Joins an icon's line to the right icon under the finger, or else hides it. */
function release(icon: LeftIcon, { point, taken }: FingerEvent, partners: readonly Node[], lineWidth: number): void {
  const target = taken ? undefined : partners.filter((partner) => holds(deepBox(partner), point)).at(-1);
  if (!target) {
    disconnect(icon);
    return;
  }
  const rightConnect = holds(deepBox(icon.rightCollider as Node), point);
  Object.assign(icon, { connect: true, rightConnect, rightGood: target });
  aim(icon, target.toWorld({ x: 0, y: 0 }), lineWidth);
}

/** All icons are joined: the level is won if each has its partner; otherwise that is a loss, and all lines go. */
function judge(level: WriteLevel, event: FingerEvent, options: ConnectionIconOptions): void {
  const { leftIconArr: icons, extraWinFun = () => true, winCallback = () => level.right(event) } = options;
  if (extraWinFun() && icons.every(({ rightConnect }) => rightConnect)) winCallback(event);
  else {
    level.wrong(event);
    for (const icon of icons) disconnect(icon);
  }
}
