import { label, picture, richLabel, scene } from '#engine/scene';
import { Dialog, onAudibleClick, sheet } from '#level/overlays/dialog';
import { OnlineConfig } from '#shell/onlineConfig';
import { PolicyLink, showPolicy } from '../privacy/policyLink';

const parts = scene({
  container: sheet('title', 560, {
    helper: picture('helper', { y: 142 }),
    greeting: label('你好，在体验小游戏过程中遇到任何问题可以随时咨询客服哟~', {
      y: 6,
      fontSize: 27,
      lineHeight: 40,
      maxWidth: 390,
    }),
    invitation: label('请添加客服QQ：', { y: -70, fontSize: 27 }),
    qqText: label('', { y: -112, fontSize: 34 }),
    richText: richLabel('<tap=showPrivacyAgreementDetails><color=black><b><u>查看隐私政策</u></b></color></tap>', {
      y: -190,
      fontSize: 25,
      lineHeight: 56,
    }),
  }),
});

/** Tells the player how to reach customer service, and links to the privacy policy. */
export class Feedback extends Dialog.on(parts) {
  override onLoad(): void {
    this.richText.attach(PolicyLink, {
      showPrivacyAgreementDetails: () => this.showPrivacyAgreementDetails(),
    });
    this.qqText.text = OnlineConfig.Instance.feedback.qqCode;
    onAudibleClick(this.close, () => this.onClick_closeBtn());
  }

  /** Handles the close button. */
  onClick_closeBtn(): void {
    this.node.active = false;
  }
  /** Handles the link: shows the policy in place of this panel. */
  showPrivacyAgreementDetails(): void {
    showPolicy(this.node);
  }
}
