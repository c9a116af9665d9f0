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
const FADE = 0.5;

/** The drawer's state; its arrow is scaled by it. */
const OPEN = 1;
const SHUT = -1;
/** What the drawer's arrow tells the wives that hide in it, before and after each change. */
const drawerEvents = {
  start: 'dnc-sss-moreoldlevelorderbtnsctrlstatechange-start',
  done: 'dnc-sss-moreoldlevelorderbtnsctrlstatechange-done',
};

const parts = scene({
  btnLevelOrderNewArr: [-172, 0].map((x) => captionButton('', { width: 160, x })),
  more: captionButton('往期', { colour: 'white', width: 160, x: 172 }),
  moreOldLevelOrderBtnsCtrlState: picture('arrow', { x: 229, y: 4, scaleY: SHUT }),
  moreOldLevelOrderBtns: layer(
    { btnLevelOrderOldArr: [-86, 86].map((x) => captionButton('', { colour: 'white', width: 160, x })) },
    { y: -95, active: false },
  ),
});

/** The way into the themed level orders: the latest ones side by side, the others in a drawer. */
export class StartSceneStyle extends EagerResRequirer.on(parts) {
  /** Titles that the operators have sent. */
  static readonly LevelOrderTitleForOnline: Record<number, string> = {};
  static get LevelOrderTitle(): Readonly<Record<number, string>> {
    return LevelOrderManager.titles;
  }

  readonly #orders = new Map<CaptionButton, number>();

  override onLoad(): void {
    const { btnLevelOrderNewArr, btnLevelOrderOldArr, more } = this;
    for (const seat of [...btnLevelOrderNewArr, ...btnLevelOrderOldArr])
      onClick(seat, () => this.node.send('levelOrder', this.#orders.get(seat)));
    onClick(more, () => this.toggleMoreOldLevelOrderState(true));
    pulse(btnLevelOrderNewArr.at(-1) as Node);
  }

  /** Under a new title a themed order is a new one: it begins again, locked. */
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

  /** Only players see them, not those who review the game. */
  onBtnsLevelOrderActiveChange(): void {
    const onMarket = OnlineConfig.Instance.status === OnlineConfig.Status.OnMarket;
    const shown = orders.filter((order) => onMarket && controlOf(order).activeState);
    const seats = seatsOf(shown, (order) => controlOf(order).showOrderPriority);
    this.#fill(this.btnLevelOrderNewArr, seats.new);
    this.#fill(this.btnLevelOrderOldArr, seats.old);
    this.more.active = this.moreOldLevelOrderBtnsCtrlState.active = seats.old.length > 0;
  }
  #fill(seats: readonly CaptionButton[], orders: readonly number[]): void {
    const sorted = orders.toSorted((a, b) => controlOf(a).sortSiblingIndex - controlOf(b).sortSiblingIndex);
    seats.forEach((seat, i) => {
      const order = sorted[i];
      seat.active = order !== undefined;
      if (order === undefined) return;
      seat.name = `LevelOrder${order}`;
      this.#orders.set(seat, order);
      seat.text = StartSceneStyle.LevelOrderTitle[order] ?? '';
    });
  }

  toggleMoreOldLevelOrderState(animated: boolean): void {
    this.setMoreOldLevelOrderState(this.moreOldLevelOrderBtnsCtrlState.scaleY === OPEN ? SHUT : OPEN, animated);
  }
  setMoreOldLevelOrderState(state: typeof OPEN | typeof SHUT, animated: boolean): void {
    const { moreOldLevelOrderBtns: drawer, moreOldLevelOrderBtnsCtrlState: control } = this;
    if (drawer.busy) return;
    const opacity = state === OPEN ? 255 : 0;
    const finish = () => {
      Object.assign(drawer, { opacity, active: state === OPEN });
      control.send(drawerEvents.done);
    };
    control.send(drawerEvents.start);
    control.scaleY = state;
    if (animated) Object.assign(drawer, { opacity: 255 - opacity, active: true }).run(fadeTo(opacity, FADE), finish);
    else finish();
  }
}

const controlOf = (order: number) => OnlineConfig.Instance.order(order).levelOrderActiveControl;

export const levelOrderButtons = (place: Place): Part<StartSceneStyle> => ({
  make: () => new Node().attach(StartSceneStyle, { kind: 'StartSceneStyle' }),
  place,
});

/** Two new seats and two old ones. An order may ask for one kind; the highest orders choose first. */
export function seatsOf(orders: readonly number[], priority: (order: number) => number) {
  const seats: { readonly new: number[]; readonly old: number[] } = { new: [], old: [] };
  const hasRoom = (row: readonly number[]) => row.length < 2;
  const wishes: Readonly<Record<number, number[]>> = { 2: seats.new, 1: seats.old };
  const others: number[] = [];
  for (const order of orders.toReversed()) {
    const wish = wishes[priority(order)];
    if (wish && hasRoom(wish)) wish.unshift(order);
    else others.push(order);
  }
  for (const order of others) [seats.new, seats.old].find(hasRoom)?.unshift(order);
  return seats;
}
