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

/** What the banner goes by. */
interface BannerState {
  /** Whether a video is on the screen; no banner is shown meanwhile. */
  readonly videoIsShowing: boolean;
  /** The seconds after which a new banner replaces the old. Set to 60 if it isn't positive. */
  intervalTime: number;
}

/** Creates the banner's part of `AdUtils.instance`. While banners are on, a new one regularly replaces the old. */
export function bannerAd(state: BannerState) {
  let banner: Banner | undefined;
  let isOpenBannerAd: boolean = ProductConfig.WXBannerAd;
  let shown = false;
  /** Whether the banner was hidden on purpose, and not shown since. */
  let bannerManualLock = false;
  let isAutoRefreshBanner = false;
  let cancelRefresh: (() => void) | undefined;
  /** Whether the running scene leaves the banner's band free while the banner is hidden, too. */
  let keepsBand = false;

  /** Moves the stage out of the banner's way, or back. It doesn't move for a video or a new banner. */
  function updateStage(): void {
    freeShare = banner && (shown || keepsBand) ? BAND_HEIGHT / HEIGHT : 0;
    engine.platform.leaveRoomForBanner?.(freeShare);
  }

  function refreshBannerUnitId(): void {
    banner?.destroy();
    banner = newBanner();
    if (shown && !state.videoIsShowing) banner?.show();
    updateStage();
  }

  /** Starts or stops the refresh timer. Starting it while it runs doesn't delay the next refresh. */
  function refresh(on: boolean): void {
    if (on && cancelRefresh) return;
    cancelRefresh?.();
    cancelRefresh = undefined;
    if (!on || !hosts.weChat?.banner) return;
    if (!(state.intervalTime > 0)) state.intervalTime = REFRESH_SECONDS;
    cancelRefresh = engine.later(state.intervalTime, () => {
      cancelRefresh = undefined;
      shown ||= isAutoRefreshBanner && !bannerManualLock && !state.videoIsShowing;
      refreshBannerUnitId();
      refresh(true);
    });
  }
  function moveTop(designTop: number): void {
    if (banner) banner.style.top = getBanneUIBoundBox(designTop).y;
  }

  /** Creates the first banner and starts the refresh, if banners are on. */
  function initBanner(): void {
    if (isOpenBannerAd) refreshBannerUnitId();
    refresh(isOpenBannerAd);
  }

  initBanner();
  updateStage();

  return {
    /** Switches banners on, which creates one, or off, which only stops the refresh. Default: `WXBannerAd`. */
    setIsOpenBannerAd(on: boolean): void {
      if (on === isOpenBannerAd) return;
      isOpenBannerAd = on;
      initBanner();
    },

    /** Starts replacing the banner every `intervalTime` seconds, if banners are on. */
    startRefreshBanner: (): void => refresh(isOpenBannerAd),
    /** Stops replacing the banner. */
    stopRefreshBanner: (): void => refresh(false),
    /** Stops all that goes on by itself: the replacing of the banner. */
    destroy: (): void => refresh(false),
    /**
     * Starts or stops the refresh. While this is on, each new banner is shown unless `hideBanner` has hidden the last, and
     * the banner is also shown after each video. Default: off.
     */
    setAutoRefreshBanner(on: boolean): void {
      isAutoRefreshBanner = on;
      refresh(on && isOpenBannerAd);
    },

    /**
     * Shows the banner, and those that replace it. With `wholeScene`, the stage doesn't move while dialogs of the running
     * scene hide the banner for a while. Default: false.
     */
    showBanner(wholeScene = false): void {
      if (!shown) banner?.show();
      shown = true;
      bannerManualLock = false;
      if (wholeScene && !keepsBand) {
        keepsBand = true;
        beforeNextScene(() => {
          keepsBand = false;
          updateStage();
        });
      }
      updateStage();
    },

    /** Hides the banner, and those that replace it. */
    hideBanner(): void {
      banner?.hide();
      shown = false;
      bannerManualLock = true;
      updateStage();
    },

    /** Shows the banner again if it should be seen: one that was created during a video is still hidden. */
    showBannerAfterVideo(): void {
      shown ||= isAutoRefreshBanner;
      if (shown) banner?.show();
      updateStage();
    },

    /** Returns the height that the banner takes at the bottom of the screen, in design units; 0 without a banner. */
    getBannerDesignHeight: (): number => (banner ? BAND_HEIGHT : 0),
    /**
     * Returns the banner's band in the host window's pixels, y down, for a top edge `designTop` design units above the
     * bottom (default 216).
     */
    getBanneUIBoundBox,
    /** Moves the banner's top edge to `designTop` design units above the bottom. Default: 360. */
    upBannerPosition: (designTop = 360): void => moveTop(designTop),
    /** Moves the banner back into its band at the bottom. */
    downBannerPosition: (): void => moveTop(BAND_HEIGHT),
  };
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

/** Measures the band in the window held upright, whichever way it is turned now. */
function getBanneUIBoundBox(designTop = BAND_HEIGHT): Box {
  const { width, height } = hostWindow();
  const long = Math.max(width, height);
  const unit = long / HEIGHT;
  return { x: 0, y: long - designTop * unit, width: Math.min(width, height), height: BAND_HEIGHT * unit };
}

/** The size of the host's window, in its pixels. Without a host, that of the stage. */
const hostWindow = (): Size => hosts.weChat?.window?.() ?? engine.stage;

/** The size of the upper part of the host's window, in its pixels. The stage has it for itself; a banner lies below. */
export function windowAboveBanner(): Size {
  const { width, height } = hostWindow();
  return { width, height: height * (1 - freeShare) };
}
