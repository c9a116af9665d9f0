import { log } from '#engine/log';
import { hosts } from '#hosts/hosts';

/** The caption of a button in a modal dialog, and its callback. */
interface ModalButton {
  readonly title?: string;
  readonly click?: () => void;
}

/** The host's native dialogs. */
export const Modal = {
  /**
   * Shows the dialog of a `weChat` host with a confirm button, and a cancel button if `cancel.show` is set. Does
   * nothing on such a host that has no dialog. Anywhere else, as in a browser, `confirm.click` is called at once.
   */
  showPrimordial(
    title: string,
    content: string,
    confirm: ModalButton = {},
    cancel: ModalButton & { readonly show?: boolean } = {},
  ): void {
    if (!hosts.weChat) {
      log.error('未实现Modal.show');
      confirm.click?.();
      return;
    }
    const no = cancel.show ? { no: cancel.title ?? '取消' } : {};
    hosts.weChat.confirm?.({ title, content, yes: confirm.title ?? '确定', ...no }, (confirmed) =>
      (confirmed ? confirm : cancel).click?.(),
    );
  },
};
