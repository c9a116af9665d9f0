import { hosts } from '#hosts/hosts';

/** The caption of a button in a modal dialog, and its callback. */
interface ModalButton {
  readonly title?: string;
  readonly click?: () => void;
}

/** The host's native dialogs. */
export const Modal = {
  /**
   * Shows the host's native dialog with a confirm button, and a cancel button if `cancel.show` is set. Without such a
   * dialog, as in a browser, `confirm.click` is called at once.
   */
  showPrimordial(
    title: string,
    content: string,
    confirm: ModalButton = {},
    cancel: ModalButton & { readonly show?: boolean } = {},
  ): void {
    const ask = hosts.weChat?.confirm;
    if (!ask) {
      confirm.click?.();
      return;
    }
    const no = cancel.show ? { no: cancel.title ?? '取消' } : {};
    ask({ title, content, yes: confirm.title ?? '确定', ...no }, (confirmed) =>
      (confirmed ? confirm : cancel).click?.(),
    );
  },
};
