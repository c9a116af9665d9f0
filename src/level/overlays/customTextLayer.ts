/** The typing, checking and sending of the names that a player gives a level's characters. */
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
import { LETTERS, names } from './customTextScene';
import { Dialog } from './dialog';

/** The seconds that the host has to check the names. */
const CHECK_TIMEOUT = 5;

/** Loads the text check, which only some hosts need. */
const textCheck = () => import('#services/remote/contentSecurityUtils');

/** Lets the player name a level's characters, or skip that. `CustomTextLayer2` lays the dialog out. */
export abstract class CustomTextLayer extends Dialog.on(names) {
  /** The number of text boxes, one for each character: 1 to 10. Default: 2. */
  inputBoxLength = 2;
  /** The names of those characters that the player leaves unnamed. Default: letters, from A on. */
  defaultNames: readonly string[] = [];
  /** The names of all characters, as `getAllCustomText` has collected them. */
  boxTextArr: readonly string[] = [];
  /** True while the host is checking the names. */
  isCheckNet = false;

  /** Connects the buttons. */
  override onLoad(): void {
    onClick(this.customStart, () => this.onClickCustom());
    onClick(this.directStart, () => this.onClickDefault());
  }

  /** Handles "自定义开始": begins the level with the names, once the host has accepted them if it can check any. */
  onClickCustom(): void {
    if (this.isCheckNet) return;
    const typed = this.getAllCustomText();
    if (!hosts.douyin) this.dispatch();
    else if (typed === '') Toast.show('未输入自定义内容');
    else if (OnlineConfig.Instance.detectContentSecurityStrict) this.#checkNames();
    else if (this.boxTextArr.every((name) => [...name].length <= 2)) this.dispatch();
    else Toast.show('角色名字不能超过两个字');
  }
  /** Handles "直接开始": begins the level with the names that it has. */
  onClickDefault(): void {
    this.#begin();
  }

  /** Collects the names in `boxTextArr`, and returns all that was typed as one text. */
  getAllCustomText(): string {
    const typed = this.inputBoxArr.slice(0, this.inputBoxLength).map((box) => box.find(TextBox)?.text ?? '');
    this.boxTextArr = typed.map((name, i) => name || this.defaultNames[i] || (LETTERS[i] as string));
    return typed.join('');
  }
  /** Sends the names as "CustomText", and begins the level. */
  dispatch(): void {
    gameEvents.send('CustomText', this.boxTextArr);
    this.#begin();
  }
  /** Starts the screen recording, for which the level has waited. */
  startRecord(): void {
    runningLevel()?.startRecord();
  }

  /** Has the host check the names. Only the first answer counts, and a timeout counts as a failed check. */
  #checkNames(): void {
    const names = this.boxTextArr;
    let open = true;
    const answered = this.guard((fits?: readonly boolean[]) => {
      if (!open || !this.node.active) return;
      open = false;
      this.#setChecking(false);
      const refused = names.filter((_, i) => !fits?.[i]);
      if (!fits) {
        log.error('无法知道文本是否包含违法违规内容');
        Toast.show('网络异常，请稍后重试');
      } else if (refused.length === 0) this.dispatch();
      else Toast.show(`存在违规文字：\n"${escapeMarkup(refused.map((name) => `${name}\n`).join(''))}"`);
    });
    const fail = () => answered();
    this.#setChecking(true);
    this.after(CHECK_TIMEOUT, fail);
    importModule(textCheck, CHECK_TIMEOUT).then(
      ({ ContentSecurityUtils }) =>
        ContentSecurityUtils.detectTexts(names, { success: ({ securities }) => answered(securities), fail }),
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
    this.startRecord();
  }
}
