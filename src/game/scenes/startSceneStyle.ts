import { fadeTo, hide } from '#engine/actions';
import { onClick } from '#engine/button';
import { Node } from '#engine/node';
import { layer, type Part, type Place, picture, scene } from '#engine/scene';
import type { CaptionButton } from '#level/buttons';
import { captionButton } from '#level/overlays/dialog';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { ResRequirer } from '#shell/resRequirer';
import { pulse } from './pulse';

/** The level orders that have a button here, beside the main one. */
const orders = [2, 3, 4, 5];
const FADE = 0.5;

const parts = scene({
  btnLevelOrderNewArr: [-172, 0].map((x) => captionButton('', { width: 160, x })),
  more: captionButton('往期', { look: 'white', width: 160, x: 172 }),
  moreOldLevelOrderBtnsCtrlState: picture('arrow', { x: 229, y: 4, scaleY: -1 }),
  moreOldLevelOrderBtns: layer(
    { btnLevelOrderOldArr: [-86, 86].map((x) => captionButton('', { look: 'white', width: 160, x })) },
    { y: -95, active: false },
  ),
});

/** The way into the themed level orders: the latest ones side by side, the others in a drawer. */
export class StartSceneStyle extends ResRequirer.on(parts) {
  readonly #orders = new Map<CaptionButton, number>();

  override onLoad(): void {
    const { btnLevelOrderNewArr, btnLevelOrderOldArr, more } = this;
    for (const seat of [...btnLevelOrderNewArr, ...btnLevelOrderOldArr])
      onClick(seat, () => this.node.send('levelOrder', this.#orders.get(seat)));
    onClick(more, () => this.toggleMoreOldLevelOrderState());
    pulse(btnLevelOrderNewArr.at(-1) as Node);
  }

  /** Only players see them, not those who review the game. */
  onBtnsLevelOrderActiveChange(): void {
    const { status, order } = OnlineConfig.Instance;
    const shown = orders.filter(
      (one) => status === OnlineConfig.Status.OnMarket && order(one).levelOrderActiveControl.activeState,
    );
    const seats = seatsOf(shown, (one) => order(one).levelOrderActiveControl.showOrderPriority);
    this.#fill(this.btnLevelOrderNewArr, seats.new);
    this.#fill(this.btnLevelOrderOldArr, seats.old);
    this.more.active = this.moreOldLevelOrderBtnsCtrlState.active = seats.old.length > 0;
  }
  #fill(seats: readonly CaptionButton[], orders: readonly number[]): void {
    seats.forEach((seat, i) => {
      const order = orders[i];
      seat.active = order !== undefined;
      if (order === undefined) return;
      seat.name = `LevelOrder${order}`;
      this.#orders.set(seat, order);
      seat.text = LevelOrderManager.titles[order] ?? '';
    });
  }

  toggleMoreOldLevelOrderState(): void {
    const { moreOldLevelOrderBtns: drawer, moreOldLevelOrderBtnsCtrlState: control } = this;
    if (drawer.busy) return;
    const opening = !drawer.active;
    control.scaleY = opening ? 1 : -1;
    if (opening) {
      Object.assign(drawer, { opacity: 0, active: true });
      drawer.run(fadeTo(255, FADE));
    } else drawer.run(fadeTo(0, FADE), hide());
  }
}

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
