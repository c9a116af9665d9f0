import { fadeTo, hide, wait } from '#engine/actions';
import { onClick } from '#engine/button';
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { library, loadPrefab, preloadScene } from '#engine/loader';
import { log } from '#engine/log';
import type { Node } from '#engine/node';
import { area, button, label, layer, picture, scene } from '#engine/scene';
import { pulse } from '#engine/smallMotions';
import type { StartScreen } from '#grow/eggs/screens';
import { hosts } from '#hosts/hosts';
import { GROW_PANEL, hideWives } from '#level/growthHooks';
import { levelToEnter, preloadLevelToEnter } from '#level/nextLevel';
import { isOffered, RETRY_SECONDS } from '#level/overlays/loadOverlays';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { AdUtils } from '#services/adUtils';
import { ShareUtil } from '#services/shareUtil';
import { AudioManager } from '#shell/audioManager';
import { goTo } from '#shell/goTo';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { EagerResRequirer } from '#shell/resRequirer';
import { GameConfig } from '#shell/saved/gameConfig';
import { tellIfNotSaved } from '#shell/storageNotice';
import { Toast } from '#shell/toast';
import { showWait } from '#shell/waitingSign';
import type { StartEntries } from '../panels/entries/startEntries';
import { openPanel } from '../panels/openPanel';
import { enterLevel } from './enterLevel';
import { isForFollowers, isOpen, offerToUnlock } from './levelOrders';
import { levelOrderButtons } from './startSceneStyle';
import { valley } from './valley/valley';

const parts = scene({
  background: picture('startImage.bg'),
  valley: valley(),
  /** The hiding place of a wife, behind the start button. */
  button3_easterEggWife: layer({}, { y: -276 }),
  bt: button(
    'start',
    { y: -276 },
    {
      caption: label('开始游戏', { y: 30, fontSize: 56 }),
      number: label('', { y: -32, fontSize: 46 }),
      /** Takes the drags of the start button. */
      easterEggWifeToucher: area({ width: 380, height: 150 }),
    },
  ),
  releaseVersion: label(`V ${ProductConfig.WXReleaseVersion}`, { x: -222, y: -552, fontSize: 18, opacity: 150 }),
  style: levelOrderButtons({ y: -402 }),
  /** Shown for a moment at the first visit of each run. */
  info: label('眼睛累了就歇歇，答案跑不掉', { x: 30, y: -546, fontSize: 26 }),
});

/** The path of the privacy panel. That of its details adds a word. */
const PRIVACY = 'common/PrivacyAgreement/PrivacyAgreement';

/** Whether a button of `StartEntries` may show. Elsewhere nothing of them is loaded. */
function hasEntries(): boolean {
  const { feedback, peripheralShowMoreGame } = OnlineConfig.Instance;
  return (
    OnlineConfig.isOnMarket || Boolean(feedback.kefuIsOpen) || peripheralShowMoreGame || hosts.kuaishou !== undefined
  );
}

/** The engines that have shown this scene. Keyed by engine, so that each start of the game begins afresh. */
const visited = new WeakSet<object>();

/** The title screen. From here the player continues the main level order, or chooses another. */
export class StartScene extends EagerResRequirer.on(parts) implements StartScreen {
  /** The number of the current level order: another name for `LevelOrderManager.currentOrder`. */
  static get currentStartLevelOrder(): number {
    return LevelOrderManager.currentOrder;
  }
  static set currentStartLevelOrder(order: number) {
    // A level that is still loading belongs to the order before.
    if (order !== LevelOrderManager.currentOrder) library.change = undefined;
    LevelOrderManager.currentOrder = order;
  }

  /** Whether this run of the game has yet to show the scene. */
  static get isFirstLoadStart(): boolean {
    return !visited.has(engine);
  }
  /** Whether this run of the game has shown `info`. */
  static get showInfo(): boolean {
    return !StartScene.isFirstLoadStart;
  }

  /** The buttons of the themed level orders: `btnLevelOrder2` and so on. */
  readonly [button: `btnLevelOrder${number}`]: Node | undefined;
  /** The buttons of the side services, once they have been loaded. */
  entries: StartEntries | undefined;
  /** What the player's last press waits for `entries` to do. */
  #whenEntriesCome = () => {};

  /**
   * Makes the level order that a button's data names the current one: `'LevelOrder5'` stands for order 5,
   * `'LevelOrder'` and an empty text for the main order. Any other text is logged, and leads to the main order too.
   */
  static updateCurrentStartLevelOrder(data = ''): void {
    const isMain = data === '' || data === 'LevelOrder';
    const order = isMain ? 1 : Number.parseInt(/^LevelOrder(.*)/.exec(data)?.[1] ?? '', 10);
    if (Number.isNaN(order)) log.warn('无效的customEventData:', data);
    StartScene.currentStartLevelOrder = order || 1;
  }

  /** Hides the banner, so that the scene has the whole window. */
  static beforeBuild(): void {
    AdUtils.instance.hideBanner();
  }

  override onLoad(): void {
    const { bt, style } = this;
    this.info.active = !StartScene.showInfo;
    if (StartScene.isFirstLoadStart) {
      AdUtils.instance.setIsOpenBannerAd(true);
      AdUtils.instance.setIsOpenNativeAd(true);
      AdUtils.instance.callShowSplashAd();
      visited.add(engine);
    }
    for (const [order, one] of style.buttons) Object.assign(this, { [`btnLevelOrder${order}`]: one });
    bt.run(pulse(Infinity, 0.96, 2));
    onClick(bt, () => this.clickbt_fast_last());
    style.node.on<string>('levelOrder', ({ data }) => this.clickbt(data));
    this.updateButtons();
    gameEvents.on(OnlineConfig.Event.Update, () => this.updateButtons(), this);
    this.#askForConsent();
    this.#fillGrowSystem();
    if (hosts.douyin) this.#offerDiagnostic();
    if (ProductConfig.WXEnableDebug)
      loadPrefab(
        'common/TestButtons/TestButtons',
        this.guard((buttons) => void (buttons && this.node.add(buttons))),
      );
  }
  override onStart(): void {
    ShareUtil.show();
    this.info.run(wait(1.5), fadeTo(0, 0.5), hide());
    AudioManager.Instance.playMusicWX(AudioManager.AudioName.bg);
  }
  override onReady(): void {
    tellIfNotSaved();
    AdUtils.instance.setAutoRefreshBanner(false);
    preloadLevelToEnter();
    engine.line.ahead('picker', () => preloadScene('LevelSelectSceneV2'));
  }

  /** Handles the start button: enters the highest open level of the main order. */
  clickbt_fast_last(): void {
    StartScene.updateCurrentStartLevelOrder();
    enterLevel(levelToEnter());
  }
  /** Handles the button of a level order, whose data names it: `'LevelOrder5'`. */
  clickbt(data: string): void {
    AudioManager.Instance.playEffectWX(AudioManager.AudioName.clickOut);
    this.handleClickLevelOrder(data, () => goTo('LevelSelectSceneV2'));
  }
  /**
   * Makes the level order that `data` names the current one. Calls `onOpen` if it is unlocked; otherwise shows the
   * dialog that unlocks it and calls `onLocked`.
   */
  handleClickLevelOrder(data: string, onOpen: () => void, onLocked = () => {}): void {
    StartScene.updateCurrentStartLevelOrder(data);
    const order = StartScene.currentStartLevelOrder;
    if (isForFollowers(order)) {
      this.#whenEntriesCome = () => this.entries?.openToFollower(order, onOpen, onLocked);
      if (this.entries) this.#whenEntriesCome();
      else showWait(() => !this.entries);
      return;
    }
    if (isOpen(order)) {
      onOpen();
      return;
    }
    offerToUnlock(this, order);
    onLocked();
  }
  /**
   * Shows the details of the privacy agreement in place of `fromNode`, which shows again when they are closed. If it is
   * closed while they are loading, they don't show.
   */
  showPrivacyAgreementDetails(fromNode: Node): void {
    openPanel(this, `${PRIVACY}Details`, {
      isWanted: () => fromNode.active,
      opened(panel) {
        panel.components[0].showPreNode = fromNode;
        fromNode.active = false;
      },
    });
  }

  /** Shows what the settings offer and how far the player has come. */
  updateButtons(): void {
    LevelOrderManager.updateGameLevelCount();
    this.number.text = `第${levelToEnter()}关`;
    for (const [order, one] of this.style.buttons) one.active = this.offers(order);
    this.style.resetLevelOrderTitle();
    this.style.onBtnsLevelOrderActiveChange();
    if (this.entries) this.entries.updateButtons();
    else if (hasEntries()) this.#loadEntries();
  }

  /** Whether a themed level order has a button here. One without levels would lead nowhere. */
  protected offers(order: number): boolean {
    const { activeState } = OnlineConfig.Instance.order(order).levelOrderActiveControl;
    const hasLevels = LevelOrderManager.getGameLevelCount(order) > 0;
    return OnlineConfig.isOnMarket && Boolean(activeState) && hasLevels;
  }

  /** Loads the buttons of the side services. */
  #loadEntries(): void {
    loadPrefab(
      'common/StartEntries/StartEntries',
      this.guard((root) => {
        if (this.entries) return;
        if (!root) {
          this.after(RETRY_SECONDS, () => this.#loadEntries());
          return;
        }
        this.entries = root.components[0];
        this.entries.startScene = this;
        this.node.add(root, { index: this.style.node.index });
        this.#whenEntriesCome();
      }),
    );
  }
  /** Opens the privacy panel if consent is needed. Until it has loaded, nothing takes touches. */
  #askForConsent(): void {
    if (!OnlineConfig.Instance.privacyAgreement.show || GameConfig.Instance.getUserReadPrivacyAgreement() !== 0) return;
    this.node.ignoresTouches = true;
    loadPrefab(
      PRIVACY,
      this.guard((panel) => {
        if (!panel) {
          Toast.show('网络异常，请稍后重试');
          this.after(RETRY_SECONDS, () => this.#askForConsent());
          return;
        }
        this.node.add(panel, { z: 10 });
        this.node.ignoresTouches = false;
      }),
    );
  }
  /** Lets ten clicks on the version show how the host has launched the game. */
  #offerDiagnostic(): void {
    import('#services/ttLaunchScene023001').then(
      this.guard(({ TTLaunchScene023001 }) => void this.releaseVersion.attach(TTLaunchScene023001)),
      (error) => log.error('The diagnostic of the launch did not load:', error),
    );
  }
  /**
   * Shows the grow system's panel in the valley as soon as it has loaded, then hides wives in the scene. If the panel
   * fails, it is asked for again while the rest of the scene can be used.
   */
  #fillGrowSystem(): void {
    const hide = () => hideWives('StartScene', { startScene: this });
    if (!isOffered(GROW_PANEL)) {
      hide();
      return;
    }
    engine.line.ahead('panel', () =>
      loadPrefab(
        GROW_PANEL,
        this.guard((panel) => {
          if (!panel) {
            this.after(RETRY_SECONDS, () => this.#fillGrowSystem());
            return;
          }
          this.node.add(panel, { index: this.valley.node.index + 1 });
          hide();
        }),
      ),
    );
  }
}
