// Vitest runs this before each test file: the settings that tests rely on, whatever the operators have switched on.
import { ProductConfig } from '#shell/productConfig';

Object.assign(ProductConfig, {
  isTemporaryBlankPackage: true,
  HideToggleAd: true,
  WXBannerAd: false,
  WXInterstitialAd: false,
  WXVideoAd: false,
});
