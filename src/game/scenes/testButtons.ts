import { onClick } from '#engine/button';
import { engine } from '#engine/engine';
import { Node } from '#engine/node';
import { type Part, type Place, scene } from '#engine/scene';
import { eraseAll } from '#engine/storage';
import { captionButton } from '#level/overlays/dialog';
import { AdUtils } from '#services/adUtils';
import { ProductConfig } from '#shell/productConfig';
import { EagerResRequirer } from '#shell/resRequirer';

const parts = scene({
  banner: captionButton('显示或隐藏广告条', { colour: 'white', width: 360, x: -110 }),
  clearData: captionButton('删除数据', { colour: 'white', width: 200, x: 190 }),
});

/** Developers' buttons that toggle the banner and erase the saved game. Shown only with `WXEnableDebug`. */
export class TestButtons extends EagerResRequirer.on(parts) {
  override onLoad(): void {
    this.node.active = ProductConfig.WXEnableDebug;
    let shown = true;
    onClick(this.banner, () => {
      shown = !shown;
      if (shown) AdUtils.instance.showBanner();
      else AdUtils.instance.hideBanner();
    });
    onClick(this.clearData, () => {
      eraseAll();
      engine.platform.reload();
    });
  }
}

/** A scene part that makes the `TestButtons`. */
export const testButtons = (place: Place): Part<TestButtons> => ({
  make: () => new Node().attach(TestButtons, { kind: 'TestButtons' }),
  place,
});
