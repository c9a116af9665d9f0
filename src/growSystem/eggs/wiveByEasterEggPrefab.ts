/** The dialog that hands over a wife whom the player has found in a hiding place. */
import { fadeTo, forever, inTurn, wait } from '#engine/actions';
import { onClick } from '#engine/button';
import type { Run } from '#engine/runs';
import { label, picture, scene } from '#engine/scene';
import { captionButton, Dialog, sheet, springUp } from '#level/overlays/dialog';
import { type PopupPlace, placePopup } from '#level/overlays/popup';
import { AdUtils } from '#services/adUtils';
import { AudioManager } from '#shell/audioManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { loadDialog } from '#shell/waitingSign';
import { wifeFigure } from '../wife/wifeManager';

const offer = scene({
  container: sheet('title', 560, {
    light1: picture('light1', { y: 58 }),
    light2: picture('light2', { y: 58 }),
    wifeNode: wifeFigure({ y: -62, scale: 1.7 }),
    exclusive: label('', { y: -108, fontSize: 38 }),
    btn_Receive: captionButton('领取', { colour: 'green', width: 220, y: -194 }),
    receiveVideoIcon: picture('video', { x: 98, y: -160 }),
  }),
});

/** How an offer is shown, and what follows from it. Everything may be left out. */
export interface OfferOptions extends PopupPlace {
  /** Called after the wife has been saved, just before the dialog goes. */
  readonly onReceived?: (offer: wiveByEasterEggPrefab) => void;
  /** Called when the player leaves the wife, just before the dialog goes. */
  readonly onClose?: (offer: wiveByEasterEggPrefab) => void;
  /** Called once the dialog is in the scene, already showing its wife. */
  readonly onAddToScene?: (offer: wiveByEasterEggPrefab) => void;
}

/** Offers one easter-egg wife. "领取" saves her; the close button leaves her. */
export class wiveByEasterEggPrefab extends Dialog.on(offer) {
  static readonly path = 'common/GrowSystem/prefab/wiveByEasterEggPrefab';
  /** The ids of the wives whom other screens offer by name. */
  static readonly WifeID = {
    StartSceneGrowSystemMoveHero: 15,
    LevelSelectSceneMoveRangItem: 16,
    FollowAweme: 23,
  } as const;

  /** The id of the wife on offer. Default: 13, the first who has a hiding place. */
  wifeID = 13;
  onReceived: OfferOptions['onReceived'];
  onClose: OfferOptions['onClose'];
  /** The pulse of `light2`, once it runs. */
  actionOfLight2: Run | undefined;
  /** Whether the player has asked for the wife and a video may be running. */
  #asked = false;

  /** Offers the wife with this id over the running scene. Doesn't check whether the player has her already. */
  static loadPrefab(id: number, options: OfferOptions = {}): void {
    const { onReceived, onClose, onAddToScene } = options;
    loadDialog(wiveByEasterEggPrefab.path, (root) => {
      const dialog = root?.get(wiveByEasterEggPrefab);
      if (!root || !dialog) return;
      Object.assign(dialog, { wifeID: id, onReceived, onClose });
      if (placePopup(root, options)) onAddToScene?.(dialog);
    });
  }

  override onLoad(): void {
    onClick(this.btn_Receive, () => this.onReceiveClickEventHandle());
    onClick(this.close, () => this.onCloseClickEventHandle());
    this.show(this.wifeID);
    springUp(this.container);
  }

  /** Offers this wife. */
  show(id: number): void {
    this.wifeID = id;
    this.wifeNode.init(id, true, true, false, true);
    this.receiveVideoIcon.active =
      OnlineConfig.Instance.easterEggWifeWiveByVideoAD && id !== wiveByEasterEggPrefab.WifeID.FollowAweme;
    this.actionOfLight2 ??= this.light2.run(forever(inTurn(fadeTo(0, 3), wait(1), fadeTo(255, 3), wait(1))));
    this.exclusive.text = GameConfig.Instance.wife.find((wife) => wife.id === id)?.name ?? '';
    AudioManager.Instance.playEffectWX('upgrade');
  }

  /** Handles "领取": saves the wife, after a video if the settings ask for one. */
  onReceiveClickEventHandle(): void {
    AudioManager.Instance.playEffectWX('clickOut');
    if (this.#asked) return;
    this.#asked = true;
    if (!this.receiveVideoIcon.active) {
      this.#grant();
      return;
    }
    // The player may have left the dialog before the video began.
    AdUtils.instance.showVideoWivePrefab((earned) => {
      this.#asked = false;
      if (earned) this.#grant();
      else Toast.show('中途退出视频\n无法领取', 2.3);
    });
  }
  /** Handles the close button. Nothing is saved. */
  onCloseClickEventHandle(): void {
    AudioManager.Instance.playEffectWX('clickOut');
    this.onClose?.(this);
    this.node.destroy();
  }

  #grant(): void {
    GameConfig.Instance.setEasterEggWifeInfo(this.wifeID);
    this.onReceived?.(this);
    this.node.destroy();
  }
}
