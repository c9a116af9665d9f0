import { engine } from '#engine/engine';
import { hosts } from '#hosts/hosts';
import type { Banner } from '#hosts/weChat';
import { ProductConfig } from '#shell/productConfig';

/** In design units. */
const HEIGHT = 216;
const NEXT_ONE = 60;

/** The one banner at the bottom of the screen; another comes every minute. */
export function bannerAd() {
  let banner: Banner | undefined;
  let open: boolean = ProductConfig.WXBannerAd;
  let shown = false;
  let stop: (() => void) | undefined;

  function replace(): void {
    banner?.destroy();
    banner = hosts.weChat?.banner?.(ProductConfig.WXBannerAdUnitId, HEIGHT / engine.stage.height);
    if (shown) banner?.show();
  }
  /** Whoever turns it on again does not put the next one off. */
  function refresh(on: boolean): void {
    if (on && stop) return;
    stop?.();
    stop = undefined;
    if (!on || !hosts.weChat?.banner) return;
    stop = engine.later(NEXT_ONE, () => {
      stop = undefined;
      replace();
      refresh(true);
    });
  }

  return {
    setIsOpenBannerAd(on: boolean): void {
      if (on === open) return;
      open = on;
      if (on) replace();
      refresh(on);
    },
    setAutoRefreshBanner: (on: boolean): void => refresh(on && open),
    showBanner(): void {
      if (!shown) banner?.show();
      shown = true;
    },
    hideBanner(): void {
      banner?.hide();
      shown = false;
    },
    /** How much of the screen's bottom it takes. */
    getBannerDesignHeight: (): number => (banner ? HEIGHT : 0),
  };
}
