import { engine, HEIGHT } from '#engine/engine';
import type { Box, Size } from '#engine/geometry';
import { log } from '#engine/log';
import { hosts } from '#hosts/hosts';
import type { Banner } from '#hosts/weChat';
import { ProductConfig } from '#shell/productConfig';

/** In design units. */
const BAND = 216;
const NEXT_ONE = 60;

/** The one banner at the bottom of the screen; another comes every minute. */
export function bannerAd(videoIsShowing: () => boolean) {
  let banner: Banner | undefined;
  let open: boolean = ProductConfig.WXBannerAd;
  let shown = false;
  let auto = false;
  let stop: (() => void) | undefined;

  function replace(): void {
    banner?.destroy();
    banner = newBanner();
    if (shown && !videoIsShowing()) banner?.show();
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
  function raise(designTop: number): void {
    if (banner) banner.style.top = getBanneUIBoundBox(designTop).y;
  }

  if (open) replace();
  refresh(open);

  return {
    setIsOpenBannerAd(on: boolean): void {
      if (on === open) return;
      open = on;
      if (on) replace();
      refresh(on);
    },
    startRefreshBanner: (): void => refresh(open),
    stopRefreshBanner: (): void => refresh(false),
    setAutoRefreshBanner(on: boolean): void {
      auto = on;
      refresh(on && open);
    },
    showBanner(): void {
      if (!shown) banner?.show();
      shown = true;
    },
    hideBanner(): void {
      banner?.hide();
      shown = false;
    },
    /** It may have been replaced behind the video. */
    showBannerAfterVideo(): void {
      shown ||= auto;
      if (shown) banner?.show();
    },

    /** How much of the screen's bottom it takes. */
    getBannerDesignHeight: (): number => (banner ? BAND : 0),
    getBanneUIBoundBox,
    upBannerPosition: (designTop = 360): void => raise(designTop),
    downBannerPosition: (): void => raise(BAND),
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

function sizeIn(window: Size): Size {
  const height = (window.height * BAND) / HEIGHT;
  if (!hosts.douyin) return { width: window.width, height };
  const width = Math.min(Math.max((height * 16) / 9, 128), 208);
  return { width, height: (width * 9) / 16 };
}

/** The band in the upright window, y downwards, when its top lies so many design units above the bottom. */
function getBanneUIBoundBox(designTop = BAND): Box {
  const { width, height } = hostWindow();
  const long = Math.max(width, height);
  const unit = long / HEIGHT;
  return { x: 0, y: long - designTop * unit, width: Math.min(width, height), height: BAND * unit };
}

const hostWindow = (): Size => hosts.weChat?.window?.() ?? engine.stage;
