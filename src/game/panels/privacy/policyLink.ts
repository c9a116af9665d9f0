/** The way from a panel to the privacy policy, and back. */
import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';

/** Answers the tap tag `showPrivacyAgreementDetails` of the label that it is attached to. */
export class PolicyLink extends Component {
  /** Called with each tap on the tagged words. */
  showPrivacyAgreementDetails = (): void => {};
}

/** Has the start scene show the policy in place of `panel`, which comes back when the player closes the policy. */
export function showPolicy(panel: Node): void {
  const startScene = engine.root?.components[0] as { showPrivacyAgreementDetails?(from: Node): void } | undefined;
  startScene?.showPrivacyAgreementDetails?.(panel);
}
