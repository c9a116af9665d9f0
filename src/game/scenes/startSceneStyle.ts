/** The start scene's buttons for the themed level orders. */
import { fadeTo, forever, inTurn, times, turnTo, wait } from '#engine/actions';
import { onClick } from '#engine/button';
import { engine } from '#engine/engine';
import { shield } from '#engine/fingers';
import { grid, row } from '#engine/layout';
import { Node } from '#engine/node';
import type { Run } from '#engine/runs';
import { button, layer, type Part, type Place, picture, scene, scrollView } from '#engine/scene';
import { pulse } from '#engine/smallMotions';
import { write } from '#engine/storage';
import { paper } from '#level/overlays/dialog';
import { type ButtonColour, CaptionButton } from '#level/scene/buttons';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { STORED_TITLES } from '#progression/levelTitles';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { EagerResRequirer } from '#shell/resRequirer';
import { GameConfig } from '#shell/saved/gameConfig';
import { assignSlots } from './levelOrders';

const FADE_SECONDS = 0.5;

/** The drawer's two states, which are also the `scaleY` of its arrow. */
const OPEN = 1;
const CLOSED = -1;
type DrawerState = typeof OPEN | typeof CLOSED;
/** The events that the drawer's arrow sends before and after each change, for the wives hidden there. */
const drawerEvents = {
  start: 'dnc-sss-moreoldlevelorderbtnsctrlstatechange-start',
  done: 'dnc-sss-moreoldlevelorderbtnsctrlstatechange-done',
};

/** The size of a button, and the space between two, in design units. */
const SIZE = { width: 152, height: 80 };
const GAP = 10;
const DRAWER = { width: 516, height: 370 };
const DRAWER_GRID = { columns: 3, stepX: SIZE.width + 6, stepY: SIZE.height + 8 };

const sizedButton = (caption: string, colour: ButtonColour): Part<CaptionButton> => ({
  make: (style) => Object.assign(new CaptionButton(style, caption, { colour, width: SIZE.width }), SIZE),
});

const parts = scene({
  newLevelOrders: layer({}),
  oldLevelOrders: layer(
    {
      more: {
        ...sizedButton('往期', 'white'),
        inside: { moreOldLevelOrderBtnsCtrlState: picture('arrow', { x: 57, y: 4, scaleY: CLOSED }) },
      },
    },
    { y: -SIZE.height - GAP },
  ),
  moreOldLevelOrderBtns: layer(
    {
      drawerPaper: paper(DRAWER.height, DRAWER.width),
      subButtonsScrollView: scrollView({ width: 480, height: 290, y: -24 }),
      // Low and small, so that the drawer leaves the hero's buttons free.
      drawerTitle: picture('title', { y: DRAWER.height / 2 - 34, scale: 0.74 }),
      closeDrawer: button('dialog.close', { x: 212, y: DRAWER.height / 2 - 32, scale: 0.8 }),
    },
    { ...DRAWER, y: 20, active: false },
  ),
  /** A button for each level order from 2 to `LevelOrderMainCount`, which is read anew for each start scene. */
  get levelOrderButtons() {
    return themedOrders().map(() => sizedButton('', 'amber'));
  },
});

/**
 * The buttons of the themed level orders: the newest above, older ones below, the others in a drawer. A click sends the
 * event `levelOrder` with the order's name, such as `'LevelOrder5'`.
 */
export class StartSceneStyle extends EagerResRequirer.on(parts) {
  /** The last level order that has a button on the start scene, at most 30. */
  static LevelOrderMainCount = 5;
  /** The titles that the operators have sent, by level order. */
  static readonly LevelOrderTitleForOnline: Record<number, string> = {};
  /** The current titles, by level order. */
  static get LevelOrderTitle(): Readonly<Record<number, string>> {
    return LevelOrderManager.titles;
  }

  /** The buttons of the newest level orders. */
  btnLevelOrderNewArr: readonly CaptionButton[] = [];
  /** The buttons of older level orders that lie outside the drawer. */
  btnLevelOrderOldArr: readonly CaptionButton[] = [];

  /** The buttons that pulse. */
  get latestLevelOrderBtnNodes(): readonly Node[] {
    return this.btnLevelOrderNewArr.slice(-1);
  }

  /** The run that fades the drawer in or out. Undefined while the drawer is at rest. */
  get moreOldLevelOrderBtnsCtrlAction(): Run | undefined {
    return engine.runsOf(this.moreOldLevelOrderBtns)[0];
  }
  /** Each level order's button, by the number of the order. */
  get buttons(): ReadonlyMap<number, CaptionButton> {
    return new Map(themedOrders().map((order, i) => [order, this.levelOrderButtons[i] as CaptionButton]));
  }

  override onLoad(): void {
    for (const [order, one] of this.buttons) {
      onClick(one, () => this.node.send('levelOrder', `LevelOrder${order}`));
      // A hidden title would load its font all the same.
      one.on<boolean>('inPlay', ({ data: seen }) => {
        if (seen) one.text = titleOf(order);
      });
    }
    onClick(this.more, () => this.onMoreOldLevelOrderBtnClickEventHandle());
    onClick(this.closeDrawer, () => this.onMoreOldLevelOrderBtnClickEventHandle('-1'));
    shield(this.drawerPaper);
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
    for (const [order, one] of this.buttons) if (one.inPlay) one.text = titleOf(order);
  }

  /** Puts each active button of a level order into its place, by the online settings. */
  onBtnsLevelOrderActiveChange(): void {
    const { buttons, newLevelOrders, oldLevelOrders, more, subButtonsScrollView } = this;
    const shown = [...buttons.keys()].filter((order) => buttons.get(order)?.active);
    const slots = assignSlots(shown, (order) => controlOf(order).showOrderPriority);
    const fill = (parent: Node, orders: readonly number[]) =>
      [...orders]
        .sort((a, b) => controlOf(a).sortSiblingIndex - controlOf(b).sortSiblingIndex)
        .map((order) => parent.add(buttons.get(order) as CaptionButton));
    this.btnLevelOrderNewArr = fill(newLevelOrders, slots.new);
    this.btnLevelOrderOldArr = fill(oldLevelOrders, slots.old);
    fill(subButtonsScrollView.content, slots.drawer);
    more.active = slots.drawer.length > 0;
    if (!more.active) this.setMoreOldLevelOrderState(CLOSED, false);
    row(this.btnLevelOrderNewArr, GAP);
    row(more.active ? [...this.btnLevelOrderOldArr, more] : this.btnLevelOrderOldArr, GAP);
    this.updateMoreOldLevelOrderBtnsContentLayout();
    subButtonsScrollView.toStart();
    this.startLatestLevelOrderButtonAction();
  }
  /** Arranges the buttons in the drawer. */
  updateMoreOldLevelOrderBtnsContentLayout(): void {
    const { content } = this.subButtonsScrollView;
    const shown = content.children.filter(({ active }) => active);
    grid(shown, DRAWER_GRID);
    content.height = Math.ceil(shown.length / DRAWER_GRID.columns) * DRAWER_GRID.stepY;
  }
  /** Lets the button of the newest level order pulse. */
  startLatestLevelOrderButtonAction(): void {
    for (const one of this.levelOrderButtons) {
      one.stopRuns();
      one.scale = 1;
    }
    for (const one of this.latestLevelOrderBtnNodes) one.run(pulse(Infinity, 0.96, 2));
  }
  /** Lets the button that leads to the exchange of codes pulse. */
  startExchangeInStartScene(exchangeInStartScene: Node): void {
    exchangeInStartScene.run(pulse(Infinity, 0.88, 2));
  }
  /** Lets the button that leads to the followed account wiggle for ever. Further calls change nothing. */
  runFollowAwemeAction(followAweme: Node): void {
    const wiggle = inTurn(turnTo(15, 0.1), turnTo(0, 0.1), turnTo(-15, 0.1), turnTo(0, 0.1));
    followAweme.runIfIdle(forever(inTurn(times(3, wiggle), wait(0.18))));
  }

  /** Handles the drawer's buttons: `'1'` opens it, `'-1'` closes it, and an empty text (the default) does either. */
  onMoreOldLevelOrderBtnClickEventHandle(data = ''): void {
    if (data === '') this.toggleMoreOldLevelOrderState(true);
    else if (data === '1') this.setMoreOldLevelOrderState(OPEN, true);
    else if (data === '-1') this.setMoreOldLevelOrderState(CLOSED, true);
  }
  /** Opens or closes the drawer of older level orders. */
  toggleMoreOldLevelOrderState(animated: boolean): void {
    this.setMoreOldLevelOrderState(this.moreOldLevelOrderBtnsCtrlState.scaleY === OPEN ? CLOSED : OPEN, animated);
  }
  /** Opens (1) or closes (-1) the drawer, with a fade if `animated`. Ignored while a fade is running. */
  setMoreOldLevelOrderState(state: DrawerState, animated: boolean): void {
    const { moreOldLevelOrderBtns: drawer, moreOldLevelOrderBtnsCtrlState: control } = this;
    if (this.moreOldLevelOrderBtnsCtrlAction) return;
    const opacity = state === OPEN ? 255 : 0;
    const finish = () => {
      Object.assign(drawer, { opacity, active: state === OPEN });
      this.updateMoreOldLevelOrderBtnsContentLayout();
      control.send(drawerEvents.done);
    };
    control.send(drawerEvents.start);
    control.scaleY = state;
    if (animated)
      Object.assign(drawer, { opacity: 255 - opacity, active: true }).run(fadeTo(opacity, FADE_SECONDS), finish);
    else finish();
  }
}

/** The themed level orders that have a button on the start scene. */
const themedOrders = (): number[] =>
  Array.from(
    { length: Math.min(StartSceneStyle.LevelOrderMainCount, ProductConfig.LevelOrderCount) - 1 },
    (_, i) => i + 2,
  );
const titleOf = (order: number): string => StartSceneStyle.LevelOrderTitle[order] || '无标题';
const controlOf = (order: number) => OnlineConfig.Instance.order(order).levelOrderActiveControl;

/** A scene part that makes the `StartSceneStyle` buttons. */
export const levelOrderButtons = (place: Place): Part<StartSceneStyle> => ({
  make: () => new Node().attach(StartSceneStyle, { kind: 'StartSceneStyle' }),
  place,
});
