import { forever, inTurn, wait } from '#engine/actions';
import type { Unsubscribe } from '#engine/events';
import type { Size } from '#engine/geometry';
import type { Label } from '#engine/label';
import type { Node } from '#engine/node';
import type { Picture } from '#engine/picture';

interface AdPicture extends Size {
  readonly url: string;
}
/** An ad that the game shows itself. A host fills the record, and reads from it what has happened. */
export interface NativeAd {
  readonly qelExt: {
    readonly feedKey?: string;
    readonly ccImgTextureList?: readonly AdPicture[];
    readonly titleStr?: string;
    readonly descriptionStr?: string;
    isCalledReportAdShow?: boolean;
    isCalledReportAdClick?: boolean;
    /** Asks for another. */
    readonly reassign?: () => void;
  };
}
export interface NativeView {
  /** Shows the ad's pictures, as large as these bounds allow. */
  readonly shower: Picture;
  readonly maxWidth: number;
  readonly maxHeight: number;
  /** Holds all of the ad. */
  readonly showerControl: Node;
  readonly clickBgJumpAd?: boolean;
  readonly clickInstallBtn?: Node;
}
export interface NativeBehaviour {
  readonly closeNode?: Node;
  readonly showOnTouchStart?: boolean;
}

const NEXT_PICTURE = 0.1;

/** The native ad of the result dialog. No host makes one yet, so its view is hidden. `left`: a click led away. */
export function nativeAds(current: () => NativeAd | undefined, left: () => void) {
  let open = false;

  function click(): void {
    const ad = current()?.qelExt;
    if (!ad?.feedKey) return;
    left();
    ad.isCalledReportAdClick = true;
  }

  return {
    setIsOpenNativeAd(on: boolean): void {
      open = on;
    },
    clickNativeLevelPlayedResultWin: click,
    refreshNativeLevelPlayedResultWin: (): void => current()?.qelExt.reassign?.(),

    showNativeLevelPlayedResultWin(view: NativeView, options: NativeBehaviour, title: Label, description: Label): void {
      const ad = open ? current()?.qelExt : undefined;
      const { shower, showerControl } = view;
      showerControl.active = false;
      if (!ad?.feedKey || !ad.ccImgTextureList?.length || !ad.titleStr || !ad.descriptionStr) return;
      title.text = ad.titleStr;
      description.text = ad.descriptionStr;
      showerControl.active = shower.active = true;

      const closes = (node: Node | undefined, act = () => {}) =>
        node?.on('end', (event) => {
          event.stop();
          act();
          showerControl.active = false;
        });
      const show = () => {
        turn(view, ad.ccImgTextureList ?? []);
        for (const node of [shower, view.clickBgJumpAd ? showerControl : undefined, view.clickInstallBtn]) {
          closes(node, click);
        }
        ad.isCalledReportAdShow = true;
      };
      if (options.showOnTouchStart) {
        const off: Unsubscribe = shower.on('start', () => {
          off();
          show();
        });
      } else show();
      if (options.closeNode) options.closeNode.active = true;
      closes(options.closeNode);
    },
  };
}

function turn({ shower, maxWidth, maxHeight }: NativeView, pictures: readonly AdPicture[]): void {
  const shows = pictures.map(({ url, width, height }) => () => {
    const scale = Math.min(maxWidth / width, maxHeight / height);
    Object.assign(shower, { url, width: width * scale, height: height * scale });
  });
  shows[0]?.();
  if (shows.length > 1) shower.runAs('ad', forever(inTurn(...shows.flatMap((show) => [show, wait(NEXT_PICTURE)]))));
}
