import { library, loadBundle } from '#engine/loader';
import { log } from '#engine/log';
import { hosts } from '#hosts/hosts';
import { isAtLeast } from '#hosts/systemInfo';
import { ProductConfig } from './productConfig';
import { retryWithBackoff } from './retry';

/** The first version of a chat host's library that can load bundles. */
const LOADS_BUNDLES = '2.1.0';

/** Loads the bundles without which no level opens: those of `ProductConfig.SubPackage`. */
export class SubPackageManager {
  /** The one manager of the running game, made by `start`. */
  static instance: SubPackageManager;
  /** Whether the game waits for bundles: true from `init_subPackage` on. */
  static isSupportSubPack = false;
  /** Whether all bundles are loaded. */
  static isLoadSubPackOK = false;
  /** Called once, when all bundles are loaded. There is room for one listener. Default: none. */
  static onLoadSubPackOK: (() => void) | undefined;

  /** Makes a new `instance`, which has loaded nothing yet. */
  static start(): void {
    log.info('SubPackageManager 构造');
    Object.assign(SubPackageManager, {
      instance: new SubPackageManager(),
      isSupportSubPack: false,
      isLoadSubPackOK: false,
      onLoadSubPackOK: undefined,
    });
  }

  /** The names of the bundles that are still to load. */
  readonly packName = new Set<string>(ProductConfig.SubPackage);
  /** How many bundles are still to load. */
  get packLength(): number {
    return this.packName.size;
  }

  /** Loads all bundles at once. `failed` is called as by `loadSubpackage`. */
  init_subPackage(failed?: (name: string) => void): void {
    log.info('分包开始');
    SubPackageManager.isSupportSubPack = true;
    if (this.packLength === 0) {
      log.info('没有分包');
      this.loadedSubpackage();
    }
    for (const name of ProductConfig.SubPackage) this.loadSubpackage(name, failed);
    log.info('分包结束');
  }
  /**
   * Loads a bundle. `failed` is called with its name once four tries have failed. It still counts if it arrives later.
   */
  loadSubpackage(name: string, failed: (name: string) => void = () => {}): void {
    log.info('load subpackage ', name);
    retryWithBackoff(
      (done) => loadBundle(name, done),
      (ok) => {
        if (!ok) {
          log.warn('[Bundle]', '加载失败', name);
          failed(name);
          // On a very slow line, the first request may still bring it.
          library.openBundle(name).then(
            () => this.loadSubpackage(name),
            () => {},
          );
          return;
        }
        log.info('load subpackage successfully.', name);
        this.packName.delete(name);
        if (this.packLength === 0) this.loadedSubpackage();
      },
    );
  }
  /** Notes that all bundles are loaded, and tells the listener. */
  loadedSubpackage(): void {
    if (SubPackageManager.isLoadSubPackOK) return;
    SubPackageManager.isLoadSubPackOK = true;
    SubPackageManager.onLoadSubPackOK?.();
    log.info('所有分包加载完成');
  }
  /** Takes the place of `init_subPackage` in a package for chat hosts that holds all code, and so has no bundles. */
  init_subPackage_wx(): void {
    SubPackageManager.isSupportSubPack = isAtLeast(hosts.weChat?.systemInfo?.()?.SDKVersion, LOADS_BUNDLES);
    if (SubPackageManager.isSupportSubPack) {
      log.info('没有分包');
      this.loadedSubpackage();
    }
  }
}
