/** The banner ad at the bottom of the screen. */
import { engine, HEIGHT } from '#engine/engine';
import type { Box, Size } from '#engine/geometry';
import { beforeNextScene } from '#engine/loader';
import { log } from '#engine/log';
import { hosts } from '#hosts/hosts';
import type { Banner } from '#hosts/weChat';
import { ProductConfig } from '#shell/productConfig';

/** The height of the band that is kept for the banner, in 1136ths of the window's height. */
const BAND_HEIGHT = 216;
const REFRESH_SECONDS = 60;

/** The share of the window's height that the stage leaves free for the banner. */
let freeShare = 0;

/** The banner's part of `AdUtils.instance`. While banners are on, a new one regularly replaces the old. */
export class BannerAds {
  /** The current banner, which the host may have refused. */
  bannerAd: Banner | undefined;
  /** Stops the timer that replaces the banner, while it runs. */
  intervalFunc: (() => void) | undefined;
  /** The seconds after which a new banner replaces the old. A change counts from the next banner on. */
  intervalTime = REFRESH_SECONDS;
  /** Whether there are to be banners. */
  isOpenBannerAd: boolean = ProductConfig.WXBannerAd;
  /** Whether each new banner shows itself. */
  isAutoRefreshBanner = false;
  /** Whether the banner was hidden on purpose, and not shown since. */
  bannerManualLock = false;
  /** 1 from `showBanner` to `hideBanner`, and 0 otherwise. */
  showBannerCount = 0;
  /** Whether a rewarded video is on the screen; no banner is shown meanwhile. */
  videoIsShowing = false;
  /** Whether the running scene leaves the banner's band free while the banner is hidden, too. */
  #keepsBand = false;

  /** Creates the first banner and starts the refresh, if banners are on. */
  initBanner(): void {
    if (this.isOpenBannerAd) this.refreshBannerUnitId();
    this.#refresh(this.isOpenBannerAd);
    this.#updateStage();
  }
  /** Replaces the banner. The new one is shown if the old one was. */
  refreshBannerUnitId(): void {
    this.bannerAd?.destroy();
    this.bannerAd = newBanner();
    if (this.showBannerCount && !this.videoIsShowing) this.bannerAd?.show();
    this.#updateStage();
  }
  /** Switches banners on, which creates one, or off, which only stops the refresh. Default: `WXBannerAd`. */
  setIsOpenBannerAd(on: boolean): void {
    if (on === this.isOpenBannerAd) return;
    this.isOpenBannerAd = on;
    this.initBanner();
  }

  /** Starts replacing the banner every `intervalTime` seconds, if banners are on. */
  startRefreshBanner(): void {
    this.#refresh(this.isOpenBannerAd);
  }
  /** Stops replacing the banner. */
  stopRefreshBanner(): void {
    this.#refresh(false);
  }
  /** Stops all that goes on by itself: the replacing of the banner. */
  destroy(): void {
    this.stopRefreshBanner();
  }
  /**
   * Starts or stops the refresh. While this is on, each new banner is shown unless `hideBanner` has hidden the last,
   * and the banner is also shown after each video. Default: off.
   */
  setAutoRefreshBanner(on: boolean): void {
    this.isAutoRefreshBanner = on;
    this.#refresh(on && this.isOpenBannerAd);
  }

  /**
   * Shows the banner, and those that replace it. With `wholeScene`, the stage doesn't move while dialogs of the running
   * scene hide the banner for a while. Default: false.
   */
  showBanner(wholeScene = false): void {
    if (!this.showBannerCount) this.bannerAd?.show();
    this.showBannerCount = 1;
    this.bannerManualLock = false;
    if (wholeScene && !this.#keepsBand) {
      this.#keepsBand = true;
      beforeNextScene(() => {
        this.#keepsBand = false;
        this.#updateStage();
      });
    }
    this.#updateStage();
  }
  /** Hides the banner, and those that replace it. */
  hideBanner(): void {
    this.bannerAd?.hide();
    this.showBannerCount = 0;
    this.bannerManualLock = true;
    this.#updateStage();
  }
  /** Shows the banner again if it should be seen: one that was created during a video is still hidden. */
  protected showBannerAfterVideo(): void {
    if (this.isAutoRefreshBanner) this.showBannerCount = 1;
    if (this.showBannerCount) this.bannerAd?.show();
    this.#updateStage();
  }

  /** Returns the height that the banner takes at the bottom of the screen, in design units; 0 without a banner. */
  getBannerDesignHeight(): number {
    return this.bannerAd ? BAND_HEIGHT : 0;
  }
  /**
   * Returns the banner's band in the host window's pixels, y down, for a top edge `designTop` design units above the
   * bottom (default 216). The window is measured upright, whichever way it is turned now.
   */
  getBanneUIBoundBox(designTop = BAND_HEIGHT): Box {
    const { width, height } = hostWindow();
    const long = Math.max(width, height);
    const unit = long / HEIGHT;
    return { x: 0, y: long - designTop * unit, width: Math.min(width, height), height: BAND_HEIGHT * unit };
  }
  /** Moves the banner's top edge to `designTop` design units above the bottom. Default: 360. */
  upBannerPosition(designTop = 360): void {
    if (this.bannerAd) this.bannerAd.style.top = this.getBanneUIBoundBox(designTop).y;
  }
  /** Moves the banner back into its band at the bottom. */
  downBannerPosition(): void {
    this.upBannerPosition(BAND_HEIGHT);
  }

  /** Starts or stops the refresh timer. Starting it while it runs doesn't delay the next refresh. */
  #refresh(on: boolean): void {
    if (on && this.intervalFunc) return;
    this.intervalFunc?.();
    this.intervalFunc = undefined;
    if (!on || !hosts.weChat?.banner) return;
    if (!(this.intervalTime > 0)) this.intervalTime = REFRESH_SECONDS;
    this.intervalFunc = engine.later(this.intervalTime, () => {
      this.intervalFunc = undefined;
      if (this.isAutoRefreshBanner && !this.bannerManualLock && !this.videoIsShowing) this.showBannerCount = 1;
      this.refreshBannerUnitId();
      this.#refresh(true);
    });
  }
  /** Moves the stage out of the banner's way, or back. It doesn't move for a video or a new banner. */
  #updateStage(): void {
    freeShare = this.bannerAd && (this.showBannerCount || this.#keepsBand) ? BAND_HEIGHT / HEIGHT : 0;
    engine.platform.leaveRoomForBanner?.(freeShare);
  }
}

function newBanner(): Banner | undefined {
  const window = hostWindow();
  const atBottom = ({ width, height }: Size) => ({ left: (window.width - width) / 2, top: window.height - height });
  const size = sizeIn(window);
  const banner = hosts.weChat?.banner?.(ProductConfig.WXBannerAdUnitId, { ...atBottom(size), width: size.width });
  banner?.onResize((real) => {
    if (real.width && real.height) Object.assign(banner.style, atBottom(real));
  });
  banner?.onError((error) => log.error('【横幅广告】错误 => ', error));
  return banner;
}

/** Returns the size to request for a banner, in window pixels. `douyin` hosts take 16:9 and 128 to 208 wide. */
function sizeIn(window: Size): Size {
  const height = (window.height * BAND_HEIGHT) / HEIGHT;
  if (!hosts.douyin) return { width: window.width, height };
  const width = Math.min(Math.max((height * 16) / 9, 128), 208);
  return { width, height: (width * 9) / 16 };
}

/** The size of the host's window, in its pixels. Without a host, that of the stage. */
const hostWindow = (): Size => hosts.weChat?.window?.() ?? engine.stage;

/** The size of the upper part of the host's window, in its pixels. The stage has it for itself; a banner lies below. */
export function windowAboveBanner(): Size {
  const { width, height } = hostWindow();
  return { width, height: height * (1 - freeShare) };
}
