/** The native ad: one whose content a host supplies and the game draws itself. */
import { forever, inTurn, wait } from '#engine/actions';
import type { Unsubscribe } from '#engine/events';
import type { Size } from '#engine/geometry';
import type { Label } from '#engine/label';
import { log } from '#engine/log';
import type { Node } from '#engine/node';
import type { Picture } from '#engine/picture';
import { InterstitialAds } from './interstitialAd';

interface AdPicture extends Size {
  readonly url: string;
}

/** A native ad, as a host supplies it. */
export interface NativeAd {
  /** The ad's content, which the host fills in, and two flags from which the host reads what has happened. */
  readonly qelExt: {
    /** Identifies the ad; without it nothing is shown or reported. */
    readonly feedKey?: string;
    /** The ad's pictures; several are shown in turn. */
    readonly ccImgTextureList?: readonly AdPicture[];
    /** The ad's title. */
    readonly titleStr?: string;
    /** The ad's description. */
    readonly descriptionStr?: string;
    /** Set by the game once the ad has been shown. */
    isCalledReportAdShow?: boolean;
    /** Set by the game once the player has tapped the ad. */
    isCalledReportAdClick?: boolean;
    /** Asks the host for another ad. */
    readonly reassign?: () => void;
  };
}

/** The nodes that a native ad is shown in. */
export interface NativeView {
  /** Shows the ad's pictures, as large as fits `maxWidth` and `maxHeight`. A tap on it clicks the ad. */
  readonly shower: Picture;
  /** The greatest width of a picture, in design units. */
  readonly maxWidth: number;
  /** The greatest height of a picture, in design units. */
  readonly maxHeight: number;
  /** The container of the whole ad; hidden while there is no ad, and when it is closed. */
  readonly showerControl: Node;
  /** Whether a tap anywhere on `showerControl` clicks the ad too. Default: false. */
  readonly clickBgJumpAd?: boolean;
  /** A button that clicks the ad too. */
  readonly clickInstallBtn?: Node;
}

/** How a native ad opens and closes. */
export interface NativeBehaviour {
  /** A button that closes the ad without clicking it. */
  readonly closeNode?: Node;
  /** Shows the pictures, and reports the ad as shown, only once `shower` is touched. Default: false. */
  readonly showOnTouchStart?: boolean;
  /** Has no effect: only players click ads, never the game. */
  readonly forceRespondAfterShow?: boolean;
  /** Has no effect: the close button is there from the start. */
  readonly delayShowCloseBtnTime?: number;
}

const SECONDS_PER_PICTURE = 0.1;

/** The members that hold a native ad. */
type Slot = 'nativeAdLevelPlayedResultWin';

/** The native ad's part of `AdUtils.instance`. No host supplies such an ad yet, so its view stays hidden. */
export class NativeAds extends InterstitialAds {
  /** The native ad of the result dialog after a win. A host's adapter would set it. */
  nativeAdLevelPlayedResultWin: NativeAd | undefined;
  /** Whether native ads are shown. */
  isOpenNativeAd = false;

  /** Asks for the native ads, if they are on. */
  initNative(): void {
    log.info('isOpenNativeAd', this.isOpenNativeAd);
    if (this.isOpenNativeAd) this.refreshNativeUnitId();
  }
  /** Would ask the host for the native ads. It only logs, since no host takes such a request. */
  refreshNativeUnitId(): void {
    log.info('refreshNativeUnitId');
  }
  /** Switches native ads on or off. Default: off. */
  setIsOpenNativeAd(on: boolean): void {
    if (on === this.isOpenNativeAd) return;
    this.isOpenNativeAd = on;
    if (on) this.initNative();
  }

  /** Shows an ad in these nodes. Hides them if native ads are off or the ad is incomplete. */
  callShowNative(slot: Slot, view: NativeView, options: NativeBehaviour, title: Label, description: Label): void {
    const ad = this.isOpenNativeAd ? this[slot]?.qelExt : undefined;
    const { shower, showerControl } = view;
    showerControl.active = false;
    if (!ad?.feedKey || !ad.ccImgTextureList?.length || !ad.titleStr || !ad.descriptionStr) return;
    title.text = ad.titleStr;
    description.text = ad.descriptionStr;
    showerControl.active = shower.active = true;

    const closeOnTap = (node: Node | undefined, callback = () => {}) =>
      node?.on('end', (event) => {
        event.stop();
        callback();
        showerControl.active = false;
      });
    const show = () => {
      showPictures(view, ad.ccImgTextureList ?? []);
      for (const node of [shower, view.clickBgJumpAd ? showerControl : undefined, view.clickInstallBtn]) {
        closeOnTap(node, () => this.callClickNative(slot));
      }
      ad.isCalledReportAdShow = true;
    };
    if (options.showOnTouchStart) {
      const unsubscribe: Unsubscribe = shower.on('start', () => {
        unsubscribe();
        show();
      });
    } else show();
    if (options.closeNode) options.closeNode.active = true;
    closeOnTap(options.closeNode);
  }
  /** Reports a click on an ad, which takes the player out of the game. */
  callClickNative(slot: Slot): void {
    const ad = this[slot]?.qelExt;
    if (!ad?.feedKey) return;
    this.beforeActivity = true;
    ad.isCalledReportAdClick = true;
  }
  /** Asks the host for another ad. */
  callRefreshNative(slot: Slot): void {
    this[slot]?.qelExt.reassign?.();
  }

  /** Shows the result dialog's ad: see `callShowNative`. */
  showNativeLevelPlayedResultWin(view: NativeView, options: NativeBehaviour, title: Label, description: Label): void {
    this.callShowNative('nativeAdLevelPlayedResultWin', view, options, title, description);
  }
  /** Reports a click on the result dialog's ad. */
  clickNativeLevelPlayedResultWin(): void {
    this.callClickNative('nativeAdLevelPlayedResultWin');
  }
  /** Asks the host for another ad for the result dialog. */
  refreshNativeLevelPlayedResultWin(): void {
    this.callRefreshNative('nativeAdLevelPlayedResultWin');
  }
}

function showPictures({ shower, maxWidth, maxHeight }: NativeView, pictures: readonly AdPicture[]): void {
  const shows = pictures.map(({ url, width, height }) => () => {
    const scale = Math.min(maxWidth / width, maxHeight / height);
    Object.assign(shower, { url, width: width * scale, height: height * scale });
  });
  shows[0]?.();
  if (shows.length > 1)
    shower.runAs('ad', forever(inTurn(...shows.flatMap((show) => [show, wait(SECONDS_PER_PICTURE)]))));
}
