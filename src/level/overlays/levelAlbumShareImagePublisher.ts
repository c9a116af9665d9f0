/** The panel that puts a picture of the game into the phone's album, for the player to share. */
import { forever, inTurn, turnBy } from '#engine/actions';
import { onClick } from '#engine/button';
import { sceneName } from '#engine/loader';
import { log } from '#engine/log';
import { button, curtain, label, layer, picture, scene } from '#engine/scene';
import { hosts } from '#hosts/hosts';
import { TextManager } from '#progression/textManager';
import { AdUtils } from '#services/adUtils';
import { hostToast } from '#shell/hostToast';
import { Modal } from '#shell/modal';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { fitText } from '../scene/lineBreaks';
import { captionButton, Dialog, onAudibleClick, paper } from './dialog';
import { rewardsShares } from './rewardedShare';

/** Seconds after which the buttons have left the screen, so that the picture doesn't show them. */
const REDRAWN = 0.1;

const panel = scene({
  showButton: button('open', { x: -196, anchorY: 0 }, { caption: label('生成分享图', { y: 36, fontSize: 17 }) }),
  container: layer(
    {
      touchEventPropagationStopper: curtain({ opacity: 255 }),
      backdrop: picture('startImage.bg'),
      sheet: { ...paper(820, 500), place: { y: 70 } },
      content: layer({
        name: picture('startImage.title', { y: 400, scale: 0.7 }),
        bubble: picture('bubble', { y: 210 }),
        question: label('', { y: 226 }),
        figure: picture('figure', { y: -14 }),
      }),
      qrCode: picture('code', { x: -136, y: -226 }),
      invitation: label('快来帮我想想！', { x: 76, y: -226, fontSize: 36 }),
      buttons: layer({
        publishButton: captionButton('存入相册', { colour: 'green', width: 240, y: -470 }),
        close: button('dialog.close', { x: 216, y: 460 }),
      }),
    },
    { active: false },
  ),
});

/** Shows a picture that invites friends, and saves a screenshot of it on hosts that can. Nothing opens this panel. */
export class LevelAlbumShareImagePublisher extends Dialog.on(panel) {
  /** Hides the panel unless the online settings encourage shares, and connects its buttons. */
  override onLoad(): void {
    const { showButton, node } = this;
    this.node.active = this.#isOffered();
    showButton.run(forever(inTurn(turnBy(10, 0.2), turnBy(-10, 0.2), turnBy(-10, 0.2), turnBy(10, 0.2))));
    showButton.y = node.fromWorld({ x: 0, y: 0 }).y;
    fitText(this.question, TextManager.instance.shareText(sceneName()) || '这一关，你会吗？', 370, 110, 42);
    onClick(showButton, () => this.onClickShowButton());
    onAudibleClick(this.publishButton, () => this.onClickPublishButton());
    onAudibleClick(this.close, () => this.#shut());
  }

  /** Shows the picture in place of the banner. */
  onClickShowButton(): void {
    AdUtils.instance.hideBanner();
    this.container.active = true;
    this.showButton.active = false;
  }

  /** Saves a screenshot of the picture into the phone's album, tells how that went, and closes the picture. */
  onClickPublishButton(): void {
    const { weChat } = hosts;
    if (!weChat?.screenshot) {
      log.info('暂未实现');
      this.#shut();
      return;
    }
    this.buttons.active = false;
    this.after(REDRAWN, () => weChat.screenshot?.(this.guard((path) => this.#save(path))));
  }

  #isOffered(): boolean {
    if (!ProductConfig.WXReleaseVersion) {
      log.info('调试模式下始终出现:截屏生成分享图');
      return true;
    }
    return rewardsShares() || (OnlineConfig.isOnMarket && ProductConfig.UseRididezoPartnerSdk);
  }
  #save(path: string | undefined): void {
    const tell = (problem: string) => Modal.showPrimordial('截屏图片', problem);
    const saved = (error?: Error) => (error ? tell('保存到相册时失败') : hostToast('截屏已存入相册'));
    if (!path) tell('保存到临时文件路径时失败');
    else if (hosts.weChat?.saveToAlbum) hosts.weChat.saveToAlbum(path, saved);
    else saved(new Error('The host has no album'));
    this.buttons.active = true;
    this.#shut();
  }
  #shut(): void {
    this.container.active = false;
    this.showButton.active = true;
    AdUtils.instance.showBanner();
  }
}
