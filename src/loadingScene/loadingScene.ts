import { preloadPictures, ResUtils } from '#catalogue/resUtils';
import { forever, hopBy, inTurn, turnTo } from '#engine/actions';
import { onClick } from '#engine/button';
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { library, loadBundle, loadPicture, openScene } from '#engine/loader';
import { log } from '#engine/log';
import { area, INK, label, layer, picture, plate, scene } from '#engine/scene';
import { hosts } from '#hosts/hosts';
import { sceneToResume } from '#level/newRelease';
import { preloadLevelToEnter } from '#level/nextLevel';
import { AdUtils } from '#services/adUtils';
import { NodeManager } from '#shell/nodeManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { ResRequirer } from '#shell/resRequirer';
import { retryWithBackoff } from '#shell/retry';
import { SubPackageManager } from '#shell/subPackageManager';
import { Toast } from '#shell/toast';
import { showWait } from '#shell/waitingSign';

/** Seconds after which the start scene opens even if the operators' files are still loading. */
const CONFIG_TIMEOUT = 9;
/** Seconds after which a reload is offered if a bundle is still loading. The game still starts if it arrives later. */
const BUNDLE_TIMEOUT = 30;

/** What a level opens first. On Android its code is loaded ahead of time; what fails then is loaded when it opens. */
const WARMED_UP = [
  'levels/LevelTopBar',
  'levels/LevelHelpByShare',
  'levels/LevelTips',
  'levels/LevelTipsCards',
  'common/StartGift/StartGift',
  'common/StartGift2/StartGift2',
  'common/StartGift8/StartGift8',
];

const advice = [
  '抵制不良游戏,拒绝盗版游戏。',
  '注意自我保护,谨防受骗上当。',
  '适度游戏益脑,沉迷游戏伤身。',
  '合理安排时间,享受健康生活。',
];

const page = scene({
  background: picture('commentImage.mainbg'),
  page: picture('page', { y: 150 }),
  question: picture('question', { y: 340 }),
  title: label('健康游戏忠告', { y: -235, fontSize: 30 }),
  text: label(advice.join('\n'), { y: -325, fontSize: 22, lineHeight: 32 }),
  runners: layer(
    { dog: picture('dog', { x: -65 }), rabbit: picture('rabbit', { x: 65, y: 16 }) },
    { x: -130, y: -500 },
  ),
  // Drawn with plates, because pictures may have failed to load too.
  notice: layer(
    {
      sorry: label('没有连上，再试一次吧', { y: 62, fontSize: 26 }),
      retry: area(
        { width: 260, height: 76 },
        {
          rim: plate({ width: 260, height: 76, cornerRadius: 26, tint: INK }),
          face: plate({ width: 253, height: 69, cornerRadius: 23, tint: 0xffb02e }),
          caption: label('重新加载', { fontSize: 32 }),
        },
      ),
    },
    { y: -490, active: false },
  ),
});

/** The first scene: loads the bundles of the levels and the grow system, then opens the start scene. */
export class LoadingScene extends ResRequirer.on(page) {
  #startRequested = false;

  override onLoad(): void {
    // Asked for at once, so that the network is busy during the fixed waits and the start scene opens complete.
    NodeManager.loadScene_Start({ onlyPreload: true });
    const { bg, title } = ResUtils.startImage;
    const buttons = ['levelScene.amber', 'levelScene.white'].map((key) => this.addressOf(key));
    for (const url of [bg, title, ...buttons]) loadPicture(url);
    for (const table of ['StartScene', 'Valley', 'StartSceneStyle']) preloadPictures(table);
    // The line is free again long before the start scene opens. All levels are written with the kit.
    loadBundle('levels_A', (ok) => ok && preloadLevelToEnter());
    engine.line.fetch(() => import('#kit')).catch(() => {});
  }
  override onStart(): void {
    hosts.kuaishou?.ready?.();
    log.info('LoadingScene start！！！！！');
    this.after(0.5, () => {
      SubPackageManager.instance.init_subPackage(() => this.#offerReload());
      const { isSupportSubPack, isLoadSubPackOK } = SubPackageManager;
      log.info(isSupportSubPack ? (isLoadSubPackOK ? '分包已经下载' : '等待分包下载') : '无须分包');
      showWait(() => !SubPackageManager.isLoadSubPackOK);
      if (hosts.system === 'android') this.#warmUp();
    });
    this.every(0.2, () => this.checkCanStart(), { first: 1.5 });
    this.every(8.5, () => this.gotoStart(), { first: CONFIG_TIMEOUT });
    this.after(BUNDLE_TIMEOUT, () => {
      if (!SubPackageManager.isLoadSubPackOK) this.#offerReload();
    });
    onClick(this.retry, () => this.#reload());
  }
  override onReady(): void {
    this.question.run(forever(inTurn(turnTo(12, 0.6), turnTo(-12, 0.6))));
    const run = (x: number) => hopBy({ x }, 1.4, { height: 26, hops: 5 });
    const turn = () => {
      this.runners.scaleX *= -1;
    };
    this.runners.run(forever(inTurn(run(260), turn, run(-260), turn)));
  }

  /** Opens the start scene if all bundles are loaded and none of the operators' files is still loading. */
  checkCanStart(): void {
    if (this.#startRequested) log.info('1');
    else if (OnlineConfig.Instance.getUrlLoadingCount() > 0) log.info('2');
    else if (!SubPackageManager.isLoadSubPackOK) log.info('3');
    else {
      gameEvents.on('show', () => AdUtils.instance.returned());
      this.gotoStart();
    }
  }
  /**
   * Opens the start scene if all bundles are loaded, or the scene that a reload has interrupted. Further calls do
   * nothing.
   */
  gotoStart(): void {
    if (this.#startRequested || !SubPackageManager.isLoadSubPackOK) return;
    this.#startRequested = true;
    const scene = sceneToResume() ?? NodeManager.StartSceneName;
    retryWithBackoff(
      (done) => openScene(scene, done),
      (ok) => {
        if (!ok) this.#offerReload();
      },
    );
  }

  #warmUp(): void {
    const { line } = engine;
    for (const path of WARMED_UP)
      line.ahead('result', () => line.fetch(() => library.fetch('prefabs', path))).catch(() => {});
  }
  async #reload(): Promise<void> {
    this.caption.text = '正在连接…';
    if (await engine.platform.reload()) return;
    this.caption.text = '重新加载';
    Toast.show('没有网络，连上后再试一次');
  }
  #offerReload(): void {
    this.runners.active = false;
    this.notice.active = true;
  }
}
