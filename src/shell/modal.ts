import { hosts } from '#hosts/hosts';

interface Answer {
  readonly title?: string;
  readonly click?: () => void;
}

export const Modal = {
  /** Asks in the host's own dialog. Where there is none, the player has confirmed. */
  showPrimordial(
    title: string,
    content: string,
    confirm: Answer = {},
    cancel: Answer & { readonly show?: boolean } = {},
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
