// Vitest runs this before each test file: the settings that tests rely on, whatever the operators have switched on.
import { afterAll, vi } from 'vitest';
import { ProductConfig } from '#shell/productConfig';

Object.assign(ProductConfig, {
  isTemporaryBlankPackage: true,
  HideToggleAd: true,
  WXBannerAd: false,
  WXInterstitialAd: false,
  WXVideoAd: false,
});

// What a game loads ahead of time may still be on its way when a file's tests are over. Vitest would break it off, and
// the next file, which shares its modules, would never get it.
afterAll(() => vi.dynamicImportSettled());
