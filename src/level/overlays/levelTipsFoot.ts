/** The foot that the hints dialog has in place of its close button where the setting `HideToggleAd` is off. */
import { Toggle } from '#engine/button';
import { scene } from '#engine/scene';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { captionButton, Dialog } from './dialog';
import { videoToggle, wantsVideo } from './videoToggle';

/** The height that the button takes, and that the toggle above it adds, in units. */
const HEIGHT = { button: 90, toggle: 62 };

const foot = scene({
  toggleAd: videoToggle(),
  okBtn: captionButton('关闭', { colour: 'green', width: 220 }),
});

/** A button that closes the hints, or shows a video while the toggle above it is ticked. */
export class LevelTipsFoot extends Dialog.on(foot) {
  /** The foot's height in units. Its node is placed by its top. */
  height = HEIGHT.button;

  /** Hides the toggle, except in the levels of the main order that the online settings list. */
  fitTo(level: number): void {
    const { levelTipsUseAddTipsCardAD } = OnlineConfig.Instance;
    this.toggleAd.active = LevelOrderManager.getCurrentStartType() === 1 && levelTipsUseAddTipsCardAD.includes(level);
    this.height = HEIGHT.button + (this.toggleAd.active ? HEIGHT.toggle : 0);
    this.toggleAd.y = -36;
    this.okBtn.y = 36 - this.height;
    this.toggleAd.on('toggle', () => this.updateBtnLabelString());
  }

  /** Whether the player asks for a video. */
  get wantsVideo(): boolean {
    return this.toggleAd.active && wantsVideo(this.toggleAd);
  }
  set wantsVideo(ticked: boolean) {
    Object.assign(this.toggleAd.get(Toggle) as Toggle, { checked: ticked });
    this.updateBtnLabelString();
  }

  /** Updates the button's caption from the toggle. */
  updateBtnLabelString(): void {
    this.okBtn.text = this.wantsVideo ? '确定' : '关闭';
  }
}
