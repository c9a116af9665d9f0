import { hosts } from '#hosts/hosts';
import { Toast } from './toast';

/** Shows a short message for `seconds`, in the host's own style, or in the game's where the host has none. */
export function hostToast(text: string, seconds = 3): void {
  if (hosts.weChat?.toast) hosts.weChat.toast(text, seconds);
  else Toast.show(text, seconds);
}
