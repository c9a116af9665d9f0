/** The dialog in which the player names a level's characters, and `customNames`, which adds it to a scene. */
import { onClick } from '#engine/button';
import { gameEvents } from '#engine/events';
import type { Label } from '#engine/label';
import { grid } from '#engine/layout';
import { importModule } from '#engine/loader';
import { log } from '#engine/log';
import { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { escapeMarkup } from '#engine/richLabel';
import { curtain, label, layer, type Part, picture, scene, textBox } from '#engine/scene';
import { TextBox } from '#engine/textBox';
import { hosts } from '#hosts/hosts';
import { OnlineConfig } from '#shell/onlineConfig';
import { Toast } from '#shell/toast';
import { runningLevel } from '../runningLevel';
import { captionButton, Dialog, paper } from './dialog';

const LETTERS = [...'ABCDEF'];
/** The most characters that a name may have. */
const LONGEST = 5;
/** The seconds that the host has to check the names. */
const CHECK_TIMEOUT = 5;
const RED = 0xf8312f;
/** The y of the lowest row of text boxes. */
const BOTTOM = -126;
/** The units from one row of text boxes to the next. */
const ROW = 88;
/** The greatest size of the characters' picture, and the y of the top of its space. */
const ICON = { width: 400, height: 260, top: 305 };

const nameBox = picture(
  'nameBox',
  {},
  { field: textBox({ width: 200, height: 76, placeholder: '点击编辑昵称', maxLength: LONGEST, fontSize: 26 }) },
);

const names = scene({
  curtain: curtain(),
  background: paper(720),
  title: picture('title', { y: 360 }),
  boxes: layer({ inputBoxArr: LETTERS.map(() => nameBox) }),
  customStart: captionButton('自定义开始', { colour: 'green', width: 200, x: -105, y: -222 }),
  directStart: captionButton('直接开始', { width: 200, x: 105, y: -222 }),
  tipsNode: label('温馨提示：胜利后可将\n视频分享给好友', { y: -297, fontSize: 24, lineHeight: 28, tint: RED }),
});

/** Loads the text check, which only some hosts need. */
const textCheck = () => import('#services/remote/contentSecurityUtils');

/** Covers a level until the player has named its characters or skipped that. Sends the names as "CustomText". */
export class CustomTextLayer extends Dialog.on(names) {
  /** The number of characters, from 1 to 6. Default: 2. */
  count = 2;
  /** The address of the picture that shows the characters. */
  customIcon: string | undefined;
  /** True while the host is checking the names. */
  isCheckNet = false;

  /** Lays out the text boxes and the picture, and connects the buttons. */
  override onLoad(): void {
    const { boxes, inputBoxArr, count } = this;
    for (const box of inputBoxArr.slice(count)) box.destroy();
    grid(inputBoxArr.slice(0, count), { columns: 2, stepX: 212, stepY: ROW });
    if (count % 2 === 1) (inputBoxArr[count - 1] as Node).x = 0;
    // The lowest row has its place; what it leaves free above is for the picture.
    const rows = Math.ceil(count / 2);
    boxes.y = BOTTOM + ((rows - 1) * ROW) / 2;
    this.#showIcon(BOTTOM + (rows - 0.5) * ROW);
    this.tipsNode.active = hosts.kuaishou?.recorder !== undefined;
    onClick(this.customStart, () => this.#submitNames());
    onClick(this.directStart, () => this.#begin());
  }

  #showIcon(bottom: number): void {
    const icon = Object.assign(new Picture(), { name: 'customIcon', y: (bottom + ICON.top) / 2 });
    icon.show(this.customIcon);
    icon.scale = Math.min(1, ICON.width / icon.width, Math.min(ICON.height, ICON.top - bottom - 16) / icon.height);
    this.node.add(icon);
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
      else Toast.show('角色名字不能超过俩个字');
    } else this.#checkNames(all, accept);
  }

  /** Has the host check the names. Only the first answer counts, and a timeout counts as a failed check. */
  #checkNames(all: readonly string[], accept: () => void): void {
    let open = true;
    const answered = this.guard((fits?: readonly boolean[]) => {
      if (!open || !this.node.active) return;
      open = this.isCheckNet = false;
      const refused = all.filter((_, i) => !fits?.[i]);
      if (!fits) {
        log.error('无法知道文本是否包含违法违规内容');
        Toast.show('网络异常，请稍后重试');
      } else if (refused.length === 0) accept();
      else Toast.show(`存在违规文字：\n"${escapeMarkup(refused.map((name) => `${name}\n`).join(''))}"`);
    });
    const fail = () => answered();
    this.isCheckNet = true;
    this.after(CHECK_TIMEOUT, fail);
    importModule(textCheck, CHECK_TIMEOUT).then(
      ({ ContentSecurityUtils }) =>
        ContentSecurityUtils.detectTexts(all, { success: ({ securities }) => answered(securities), fail }),
      fail,
    );
  }

  #begin(): void {
    this.node.active = false;
    runningLevel()?.startRecord();
  }
}

/**
 * A scene part: a dialog that covers the level at first and lets the player name `count` characters, 1 to 6.
 * The level needs a picture with the key `customIcon`, which the dialog shows. The names go to the scene's list of
 * labels `customLabel`. To record the screen only after the dialog, the level sets `shouldDelayAutoStartRecord`.
 * @example
 * const scene = levelScene('谁在说谎？', { customLabel: [label('小美'), label('小帅')], names: customNames(2) });
 */
export const customNames = (count: number): Part<Node> => ({
  make: (level) => {
    const show = (all: readonly string[]) => {
      const { customLabel = [] }: { readonly customLabel?: readonly Label[] } = level as object;
      for (const [i, label] of customLabel.entries()) label.text = all[i] ?? label.text;
    };
    gameEvents.on('CustomText', show, level);
    const node = new Node();
    const customIcon = level.addressOf('customIcon');
    node.attach(CustomTextLayer, { kind: 'CustomTextLayer', count, ...(customIcon && { customIcon }) });
    return node;
  },
  place: { z: Infinity },
});
