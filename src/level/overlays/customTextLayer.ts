/** The dialog in which the player names a level's characters. `customNames` opens it. */
import { onClick } from '#engine/button';
import { gameEvents } from '#engine/events';
import { importModule } from '#engine/loader';
import { log } from '#engine/log';
import { escapeMarkup } from '#engine/richLabel';
import { TextBox } from '#engine/textBox';
import { hosts } from '#hosts/hosts';
import { OnlineConfig } from '#shell/onlineConfig';
import { Toast } from '#shell/toast';
import { runningLevel } from '../runningLevel';
import { LETTERS, layOut, type NamesHandler, type NamesOptions, names } from './customTextScene';
import { Dialog } from './dialog';

/** The seconds that the host has to check the names. */
const CHECK_TIMEOUT = 5;

/** Loads the text check, which only some hosts need. */
const textCheck = () => import('#services/remote/contentSecurityUtils');

/** Lets the player name a level's characters, or skip that. Sends the names as "CustomText". */
export class CustomTextLayer extends Dialog.on(names) {
  /** The number of characters, from 1 to 10. Default: 2. */
  count = 2;
  /** The addresses of the pictures that show the characters. */
  icons: readonly string[] = [];
  /** What the dialog shows, and what it calls as it begins. */
  options: NamesOptions = {};
  /** True while the host is checking the names. */
  isCheckNet = false;

  /** Lays out the dialog and connects the buttons. */
  override onLoad(): void {
    this.tipsNode.active = hosts.kuaishou?.recorder !== undefined;
    layOut(this, this.count, this.icons, this.options);
    onClick(this.customStart, () => this.#submitNames());
    onClick(this.directStart, () => this.#begin());
    this.#call(this.options.onLoadEventHandle);
  }
  override onStart(): void {
    const { startEventHandle, firstFrameAfterStartEventHandle } = this.options;
    this.#call(startEventHandle);
    this.after(0, () => this.#call(firstFrameAfterStartEventHandle));
  }
  #call(handlers: readonly NamesHandler[] = []): void {
    for (const handler of handlers) handler(this);
  }

  /** The text of each box. */
  get #typed(): readonly string[] {
    return this.inputBoxArr.slice(0, this.count).map((box) => box.find(TextBox)?.text ?? '');
  }

  #submitNames(): void {
    if (this.isCheckNet) return;
    const typed = this.#typed;
    const all = typed.map((name, i) => name || (LETTERS[i] as string));
    const accept = () => {
      gameEvents.send('CustomText', all);
      this.#begin();
    };
    if (!hosts.douyin) accept();
    else if (typed.join('') === '') Toast.show('未输入自定义内容');
    else if (!OnlineConfig.Instance.detectContentSecurityStrict) {
      if (all.every((name) => [...name].length <= 2)) accept();
      else Toast.show('角色名字不能超过两个字');
    } else this.#checkNames(all, accept);
  }

  /** Has the host check the names. Only the first answer counts, and a timeout counts as a failed check. */
  #checkNames(all: readonly string[], accept: () => void): void {
    let open = true;
    const answered = this.guard((fits?: readonly boolean[]) => {
      if (!open || !this.node.active) return;
      open = false;
      this.#setChecking(false);
      const refused = all.filter((_, i) => !fits?.[i]);
      if (!fits) {
        log.error('无法知道文本是否包含违法违规内容');
        Toast.show('网络异常，请稍后重试');
      } else if (refused.length === 0) accept();
      else Toast.show(`存在违规文字：\n"${escapeMarkup(refused.map((name) => `${name}\n`).join(''))}"`);
    });
    const fail = () => answered();
    this.#setChecking(true);
    this.after(CHECK_TIMEOUT, fail);
    importModule(textCheck, CHECK_TIMEOUT).then(
      ({ ContentSecurityUtils }) =>
        ContentSecurityUtils.detectTexts(all, { success: ({ securities }) => answered(securities), fail }),
      fail,
    );
  }

  /** Pales the button while a press would do nothing. */
  #setChecking(checking: boolean): void {
    this.isCheckNet = checking;
    this.customStart.opacity = checking ? 110 : 255;
  }

  /** Closes the dialog, and with it the curtain over the level. */
  #begin(): void {
    this.node.active = false;
    if (this.node.parent) this.node.parent.active = false;
    runningLevel()?.startRecord();
  }
}
