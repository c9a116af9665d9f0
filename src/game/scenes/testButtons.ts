import { onClick } from '#engine/button';
import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { scene } from '#engine/scene';
import { eraseAll } from '#engine/storage';
import { hosts } from '#hosts/hosts';
import { captionButton } from '#level/overlays/dialog';
import { AdUtils } from '#services/adUtils';
import { EagerResRequirer } from '#shell/resRequirer';

const parts = scene({
  banner: captionButton('显示或隐藏广告条', { colour: 'white', width: 360, x: -110 }),
  clearData: captionButton('删除数据', { colour: 'white', width: 200, x: 190 }),
});

/**
 * Developers' buttons that toggle the banner and erase the saved game. The start scene loads them only with
 * `WXEnableDebug`.
 */
export class TestButtons extends EagerResRequirer.on(parts) {
  #showsBanner = true;

  override onLoad(): void {
    Object.assign(this.node, { x: -70, y: 528, scale: 0.62 });
    log.info('测试模式:开启', this.node.name);
    onClick(this.banner, () => this.test_onClickBanner_());
    onClick(this.clearData, () => this.test_onClickClearData_());
  }

  /** Hides the banner, and shows it again at the next call. */
  test_onClickBanner_(): void {
    this.#showsBanner = !this.#showsBanner;
    if (this.#showsBanner) AdUtils.instance.showBanner();
    else AdUtils.instance.hideBanner();
  }
  /** Erases the saved game and leaves the game. Where no host can do that, the game starts anew. */
  test_onClickClearData_(): void {
    eraseAll();
    if (hosts.weChat?.exit) hosts.weChat.exit();
    else engine.platform.reload();
  }
  /** Logs how much the game has stored, on hosts that can tell. No button calls it. */
  test_onClickAddData_(): void {
    hosts.douyin?.storageInfo?.((info) => {
      if (info === undefined) log.warn('getStorageInfo调用失败');
      else log.info('getStorageInfo:', info);
    });
  }
}
