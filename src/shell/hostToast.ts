import { hosts } from '#hosts/hosts';
import { Toast } from './toast';

/**
 * Shows a short message in the host's own style, or in the game's where the host has none.
 * @param seconds How long the game's toast stays; a host decides by itself. Default: 3.
 */
export function hostToast(text: string, seconds?: number): void {
  if (hosts.weChat?.toast) hosts.weChat.toast(text);
  else Toast.show(text, seconds);
}
