/** The ad that a host may lay over the upper half of a win's result dialog. It leaves the next button free. */
import type { Label } from '#engine/label';
import type { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { area, button, label, plate } from '#engine/scene';
import { AdUtils } from '#services/adUtils';

const SIZE = { width: 510, height: 560 };

/** The scene part of the ad, hidden until a host fills it. */
export const nativeAd = area(
  { ...SIZE, y: 250, active: false },
  {
    shower_paper: plate({ ...SIZE, cornerRadius: 16, tint: 0xffffff }),
    shower_image: { make: () => new Picture(), place: { y: 62 } },
    shower_mark: label('广告', { x: -218, y: -258, fontSize: 22 }),
    shower_title: label('', { x: -60, y: -176, fontSize: 28, maxWidth: 370 }),
    shower_descriptionLabel: label('', { x: -60, y: -220, fontSize: 20, maxWidth: 370 }),
    clickInstallBtn: button('install', { x: 190, y: -214 }),
    shower_closeBtn: button('dialog.close', { x: 214, y: 240 }),
  },
);

interface NativeAdParts {
  readonly shower: Node;
  readonly shower_image: Picture;
  readonly shower_title: Label;
  readonly shower_descriptionLabel: Label;
  readonly shower_closeBtn: Node;
  readonly clickInstallBtn: Node;
}

/**
 * Asks the host for an ad, and shows it in the parts of `nativeAd`.
 * @param clickBgJumpAd Whether a tap on the ad's background opens the ad too.
 */
export function showNativeAd(parts: NativeAdParts, clickBgJumpAd: boolean): void {
  const { shower, shower_image, clickInstallBtn } = parts;
  AdUtils.instance.showNativeLevelPlayedResultWin(
    { shower: shower_image, showerControl: shower, maxWidth: 494, maxHeight: 420, clickBgJumpAd, clickInstallBtn },
    { closeNode: parts.shower_closeBtn },
    parts.shower_title,
    parts.shower_descriptionLabel,
  );
}
