import type { Hosts } from '#hosts/hosts';
import { ProductConfig } from '#shell/productConfig';

/**
 * Returns a host that draws its banner over the bottom 216 of the window's 1136 units. A press on it logs an error.
 * Also switches banners on for each game that starts from now on.
 */
export function bannerHost(): Hosts {
  Object.assign(ProductConfig, { WXBannerAd: true });
  const banner = () => {
    const element = document.createElement('div');
    element.style.cssText =
      'position: fixed; z-index: 9; inset: auto 0 0; height: calc(100% * 216 / 1136); background: #4a7; display: none';
    element.addEventListener('pointerdown', () => console.error('A press fell on the banner'));
    document.documentElement.append(element);
    const display = (value: string) => () => {
      element.style.display = value;
    };
    return {
      style: { left: 0, top: 0, width: 0 },
      onResize() {},
      onError() {},
      show: display('block'),
      hide: display('none'),
      destroy: () => element.remove(),
    };
  };
  return { weChat: { banner, window: () => ({ width: innerWidth, height: innerHeight }) } };
}
