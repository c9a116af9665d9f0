/** Wires the layers together: creates the singletons, lists the bundles, and sets the hooks of lower layers. */
import screenPictures from 'virtual:pictures/screens';
import { registerPictures } from '#catalogue/resUtils';
import { startEngine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { type Bundle, startLibrary } from '#engine/loader';
import { log } from '#engine/log';
import type { Platform } from '#engine/platform';
import { gamePrefabs } from '#game/prefabs';
import { judgeUpgrade } from '#grow/judgeUpgrade';
import { growTables } from '#grow/tables';
import { findHosts, type Hosts, hosts } from '#hosts/hosts';
import { growth } from '#level/growthHooks';
import { followRelease } from '#level/newRelease';
import { levelPrefabs } from '#level/prefabs';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { TextManager } from '#progression/textManager';
import { AdUtils } from '#services/adUtils';
import { Analytics } from '#services/analytics';
import { remoteHooks } from '#services/remote/hooks';
import { ShareUtil } from '#services/shareUtil';
import { VideoRecorderManager } from '#services/videoRecorderManager';
import { ImageManager } from '#shell/imageManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { SubPackageManager } from '#shell/subPackageManager';

/** Starts the game afresh on a platform, in a browser or under test. Opens no bundle and no scene yet. */
export function startGame(platform: Platform & { readonly hosts?: Hosts }): void {
  startEngine(platform);
  findHosts(platform);
  initHosts();
  startLibrary().offer(bundles);
  registerPictures(screenPictures);
  // The order matters: each singleton may use those above it.
  OnlineConfig.start();
  GameConfig.start(growTables());
  LevelOrderManager.start();
  TextManager.start();
  SubPackageManager.start();
  ImageManager.start();
  AdUtils.start();
  Analytics.start();
  ShareUtil.start();
  VideoRecorderManager.start();
  gameEvents.on('missing', followRelease);
  growth.judgeUpgrade = judgeUpgrade;
  remoteHooks.resetData = async (levels) =>
    (await import('#grow/panel/startSceneGrowSystem')).StartSceneGrowSystem.resetData(levels);
}

function initHosts(): void {
  const { WxAppId, WXReleaseVersion } = ProductConfig;
  hosts.kuaishou?.init?.(WxAppId);
  if (hosts.weChat) log.info(`微信小游戏的版本号为${WXReleaseVersion},请自行修改保证后台版本号并与本地保持一致`);
  if (hosts.douyin?.systemInfo?.()?.appName === 'Douyin') reportLaunches();
}

/**
 * Listens from the first moment, when the host may tell of the launch. The code that reports it is loaded only then.
 */
function reportLaunches(): void {
  hosts.douyin?.onShow?.((info) =>
    import('#services/ttLaunchScene023001').then(
      ({ TTLaunchScene023001 }) => TTLaunchScene023001.onShow(info),
      (error) => log.error('A launch is not reported:', error),
    ),
  );
}

/** The lazily loaded code by bundle name. `page.ts` opens the first two, the loading scene the others. */
const bundles: Readonly<Record<string, () => Promise<Bundle>>> = {
  main: async () => ({
    scenes: {
      LoadingScene: () => import('./loadingScene/loadingScene'),
      StartScene: () => import('#game/scenes/startScene'),
      LevelSelectSceneV2: () => import('#game/scenes/levelSelectSceneV2'),
      LevelOrderSelectSceneV2: () => import('#game/scenes/levelOrderSelectSceneV2'),
      LevelSelectScene: () => import('#game/scenes/levelSelectScene'),
      PPGame_MainScene: () => import('#game/tappingGame/ppGameMainScene'),
    },
  }),
  resources: async () => ({
    prefabs: {
      ...levelPrefabs,
      ...gamePrefabs,
    },
  }),
  levels_A: () => import('#levels/index'),
  resources_growSystem: () => import('#grow/bundle'),
};
