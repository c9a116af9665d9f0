/** The start scene's buttons for the themed level orders. */
import { fadeTo } from '#engine/actions';
import { onClick } from '#engine/button';
import { Node } from '#engine/node';
import { layer, type Part, type Place, picture, scene } from '#engine/scene';
import { write } from '#engine/storage';
import { captionButton } from '#level/overlays/dialog';
import type { CaptionButton } from '#level/scene/buttons';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { STORED_TITLES } from '#progression/levelTitles';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { EagerResRequirer } from '#shell/resRequirer';
import { GameConfig } from '#shell/saved/gameConfig';
import { pulse } from './pulse';

/** The level orders that have a button here, beside the main one. */
const orders = [2, 3, 4, 5];
const FADE_SECONDS = 0.5;

/** The drawer's two states, which are also the `scaleY` of its arrow. */
const OPEN = 1;
const CLOSED = -1;
/** The events that the drawer's arrow sends before and after each change, for the wives hidden there. */
const drawerEvents = {
  start: 'dnc-sss-moreoldlevelorderbtnsctrlstatechange-start',
  done: 'dnc-sss-moreoldlevelorderbtnsctrlstatechange-done',
};

const parts = scene({
  btnLevelOrderNewArr: [-172, 0].map((x) => captionButton('', { width: 160, x })),
  more: captionButton('往期', { colour: 'white', width: 160, x: 172 }),
  moreOldLevelOrderBtnsCtrlState: picture('arrow', { x: 229, y: 4, scaleY: CLOSED }),
  moreOldLevelOrderBtns: layer(
    { btnLevelOrderOldArr: [-86, 86].map((x) => captionButton('', { colour: 'white', width: 160, x })) },
    { y: -95, active: false },
  ),
});

/**
 * The buttons of the themed level orders: the newest side by side, the others in a drawer. A click sends the event
 * `levelOrder` with the number of the order.
 */
export class StartSceneStyle extends EagerResRequirer.on(parts) {
  /** The titles that the operators have sent, by level order. */
  static readonly LevelOrderTitleForOnline: Record<number, string> = {};
  /** The current titles, by level order. */
  static get LevelOrderTitle(): Readonly<Record<number, string>> {
    return LevelOrderManager.titles;
  }

  readonly #orders = new Map<CaptionButton, number>();

  override onLoad(): void {
    const { btnLevelOrderNewArr, btnLevelOrderOldArr, more } = this;
    for (const slot of [...btnLevelOrderNewArr, ...btnLevelOrderOldArr])
      onClick(slot, () => this.node.send('levelOrder', this.#orders.get(slot)));
    onClick(more, () => this.toggleMoreOldLevelOrderState(true));
    pulse(btnLevelOrderNewArr.at(-1) as Node);
  }

  /** Adopts and saves the operators' titles. A themed order whose title changes counts as new and is locked again. */
  resetLevelOrderTitle(): void {
    const titles = { ...StartSceneStyle.LevelOrderTitle };
    for (const [key, title] of Object.entries(StartSceneStyle.LevelOrderTitleForOnline)) {
      const order = Number(key);
      if (!titles[order] || titles[order] === title) continue;
      titles[order] = title;
      if (order === 1 || order > ProductConfig.LevelOrderCount) continue;
      GameConfig.Instance.progress(order).setLastLevelForce(0);
      GameConfig.Instance.resetAdVideoShowFrequencyForUnlockNewLevelOrder(order);
    }
    LevelOrderManager.titles = titles;
    write(STORED_TITLES, JSON.stringify(titles));
  }

  /** Assigns the level orders to the buttons, by the online settings. None shows while the game is in review. */
  onBtnsLevelOrderActiveChange(): void {
    const onMarket = OnlineConfig.Instance.status === OnlineConfig.Status.OnMarket;
    const shown = orders.filter((order) => onMarket && controlOf(order).activeState);
    const slots = assignSlots(shown, (order) => controlOf(order).showOrderPriority);
    this.#fill(this.btnLevelOrderNewArr, slots.new);
    this.#fill(this.btnLevelOrderOldArr, slots.old);
    this.more.active = this.moreOldLevelOrderBtnsCtrlState.active = slots.old.length > 0;
  }
  #fill(slots: readonly CaptionButton[], orders: readonly number[]): void {
    const sorted = orders.toSorted((a, b) => controlOf(a).sortSiblingIndex - controlOf(b).sortSiblingIndex);
    slots.forEach((slot, i) => {
      const order = sorted[i];
      slot.active = order !== undefined;
      if (order === undefined) return;
      slot.name = `LevelOrder${order}`;
      this.#orders.set(slot, order);
      slot.text = StartSceneStyle.LevelOrderTitle[order] ?? '';
    });
  }

  /** Opens or closes the drawer of older level orders. */
  toggleMoreOldLevelOrderState(animated: boolean): void {
    this.setMoreOldLevelOrderState(this.moreOldLevelOrderBtnsCtrlState.scaleY === OPEN ? CLOSED : OPEN, animated);
  }
  /** Opens (1) or closes (-1) the drawer, with a fade if `animated`. Ignored while a fade is running. */
  setMoreOldLevelOrderState(state: typeof OPEN | typeof CLOSED, animated: boolean): void {
    const { moreOldLevelOrderBtns: drawer, moreOldLevelOrderBtnsCtrlState: control } = this;
    if (drawer.busy) return;
    const opacity = state === OPEN ? 255 : 0;
    const finish = () => {
      Object.assign(drawer, { opacity, active: state === OPEN });
      control.send(drawerEvents.done);
    };
    control.send(drawerEvents.start);
    control.scaleY = state;
    if (animated)
      Object.assign(drawer, { opacity: 255 - opacity, active: true }).run(fadeTo(opacity, FADE_SECONDS), finish);
    else finish();
  }
}

const controlOf = (order: number) => OnlineConfig.Instance.order(order).levelOrderActiveControl;

/** A scene part that makes the `StartSceneStyle` buttons. */
export const levelOrderButtons = (place: Place): Part<StartSceneStyle> => ({
  make: () => new Node().attach(StartSceneStyle, { kind: 'StartSceneStyle' }),
  place,
});

/**
 * Deals ascending `orders` to two new and two old slots, the highest order first. A `priority` of 2 prefers a new slot
 * and 1 an old one. Orders that find no slot are left out.
 */
export function assignSlots(orders: readonly number[], priority: (order: number) => number) {
  const slots: { readonly new: number[]; readonly old: number[] } = { new: [], old: [] };
  const hasRoom = (row: readonly number[]) => row.length < 2;
  const preferredRows: Readonly<Record<number, number[]>> = { 2: slots.new, 1: slots.old };
  const others: number[] = [];
  for (const order of orders.toReversed()) {
    const preferred = preferredRows[priority(order)];
    if (preferred && hasRoom(preferred)) preferred.unshift(order);
    else others.push(order);
  }
  for (const order of others) [slots.new, slots.old].find(hasRoom)?.unshift(order);
  return slots;
}
