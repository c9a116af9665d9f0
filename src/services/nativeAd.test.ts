/*
 * Plays a small scene with a native ad and checks its nodes and the flags left on the ad's
 * content. `offer` builds the scene, fills the ad's slot and shows it; the tests then inspect the
 * frame or tap a part.
 */
import { expect, it } from 'vitest';
import { Component } from '#engine/component';
import { area, label, picture, scene } from '#engine/scene';
import { show } from '#play';
import { AdUtils } from './adUtils';
import type { NativeAd } from './nativeAd';

class Offer extends Component.on(
  scene({
    frame: area(
      { width: 500, height: 600 },
      { shower: picture('none'), title: label(''), words: label(''), close: area({ width: 50, height: 50, y: 270 }) },
    ),
  }),
) {}

/**
 * Native ads are off by default and `callShowNative` reads the slot at once, so both are set
 * before the ad is shown.
 */
function offer(qelExt: NativeAd['qelExt']) {
  const play = show(Offer);
  const { frame, shower, title, words, close } = play.component as unknown as Offer;
  AdUtils.start();
  AdUtils.instance.setIsOpenNativeAd(true);
  AdUtils.instance.nativeAdLevelPlayedResultWin = { qelExt };
  const view = { shower, maxWidth: 494, maxHeight: 420, showerControl: frame, clickBgJumpAd: true };
  AdUtils.instance.showNativeLevelPlayedResultWin(view, { closeNode: close }, title, words);
  return { play, frame, shower };
}

it('hides the view of an incomplete ad', () => {
  expect(offer({ feedKey: 'tea', titleStr: '茶' }).frame.active).toBe(false);
});

// With `clickBgJumpAd` on, a tap on the frame clicks the ad too, so the close button has to stop
// its tap from getting there.
it.each([
  ['shower', true],
  ['close', undefined],
])('reports a click only when the player made one: a tap on %s', (part, clicked) => {
  const ccImgTextureList = [{ url: 'tea', width: 100, height: 200 }];
  const ad: NativeAd['qelExt'] = { feedKey: 'tea', titleStr: '茶', descriptionStr: '好茶', ccImgTextureList };
  const { play, frame, shower } = offer(ad);
  play.wait(1);
  // The picture is scaled by min(494 / 100, 420 / 200) = 2.1, which gives 210 × 420.
  expect([shower.width, shower.height, ad.isCalledReportAdShow, ad.isCalledReportAdClick]).toEqual([
    210,
    420,
    true,
    undefined,
  ]);
  play.tap(part);
  expect([frame.active, ad.isCalledReportAdClick]).toEqual([false, clicked]);
});
