import { shield } from '#engine/fingers';
import { curtain, label, layer, picture, richLabel, scene } from '#engine/scene';
import { captionButton, Dialog, onAudibleClick, paper } from '#level/overlays/dialog';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { PolicyLink, showPolicy } from './policyLink';

const INFORMATION = `我们会遵循隐私政策收集、使用信息，但不会仅因同意本隐私政策而采用强制捆绑的方式收集信息。
本游戏需要获取、读写设备上储存（用于读取和写入游戏进度）、读取手机状态信息（用于获取IMEI码以保证游戏奖励正常发放）等权限。上述权限均不会默认开启，只有经过您的同意才会在为实现功能或服务时使用。`;

const parts = scene({
  touchEventPropagationStopper: curtain(),
  container: layer({
    background: paper(760),
    title: picture('title', { y: 380 }),
    dog: picture('dog', { y: 262 }),
    information: label(INFORMATION, { y: 20, fontSize: 23, lineHeight: 33, maxWidth: 392, align: 'left' }),
    richText: richLabel(
      '请点击查看完整版<tap=showPrivacyAgreementDetails><color=#0070BB><u>《隐私政策》</u></color></tap>',
      { y: -192, fontSize: 25, lineHeight: 56 },
    ),
    refuse: captionButton('拒绝', { colour: 'white', width: 130, x: -136, y: -278 }),
    agree: captionButton('已阅读并同意', { colour: 'green', width: 250, x: 72, y: -278 }),
  }),
});

/** Asks the player to accept the privacy policy before playing. */
export class PrivacyAgreement extends Dialog.on(parts) {
  override onLoad(): void {
    shield(this.node);
    this.richText.attach(PolicyLink, {
      showPrivacyAgreementDetails: () => this.showPrivacyAgreementDetails(),
    });
    onAudibleClick(this.refuse, () => this.refuseBtn_click());
    onAudibleClick(this.agree, () => this.seenAndAgreedBtn());
  }

  /** Handles the button "拒绝": says that there is no game without consent. */
  refuseBtn_click(): void {
    Toast.show('请查看并同意隐私政策\n才能进入游戏哦~');
  }
  /** Handles the link: shows the policy in place of this panel. */
  showPrivacyAgreementDetails(): void {
    showPolicy(this.node);
  }
  /** Handles the button "已阅读并同意": saves the consent and hides the panel. */
  seenAndAgreedBtn(): void {
    GameConfig.Instance.setUserReadPrivacyAgreement(1);
    this.node.active = false;
  }
}
