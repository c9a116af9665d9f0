import { shield } from '#engine/fingers';
import type { Node } from '#engine/node';
import { curtain, layer, picture, scene } from '#engine/scene';
import { webPanel } from '#engine/webPanel';
import { captionButton, Dialog, onAudibleClick, paper } from '#level/overlays/dialog';
import { ProductConfig } from '#shell/productConfig';

/** The page lies in the folder `public`. */
const POLICY = 'game-static/kq4/privacy_policy/pobrenx_privacy_policy_20210624.html';

const parts = scene({
  touchEventPropagationStopper: curtain(),
  container: layer({
    background: { ...paper(1010, 510), place: { y: -15 } },
    title: picture('title', { y: 490 }),
    webview: webPanel({ url: ProductConfig.StaticDomainName + POLICY, y: 28, width: 456, height: 794 }),
    close: captionButton('已知晓', { colour: 'green', width: 220, y: -430 }),
  }),
});

/** Shows the privacy policy. */
export class PrivacyAgreementDetails extends Dialog.on(parts) {
  /** The panel to show again when this one closes. Default: none. */
  showPreNode: Node | undefined;

  override onLoad(): void {
    shield(this.node);
    onAudibleClick(this.close, () => this.close_click());
  }

  /** Handles the button "已知晓": hides the panel and returns to `showPreNode`. */
  close_click(): void {
    this.node.active = false;
    if (this.showPreNode) this.showPreNode.active = true;
    this.showPreNode = undefined;
  }
}
