/*
 * Shows writing and the parts that dialogs and screens are put together from. Captions are passed
 * as plain text to buttons, ribbons, dialogs and bubbles, while digits and icons are picked by
 * number or name. Optional arguments, such as a ribbon's colour, are mostly left out to show the
 * defaults.
 */
import { bubble, button, closeButton, dialog, icon, mainbg, panel, penDigit, ribbon, row, word } from '#draw';
import type { Exhibit } from './exhibit';

/** Writing, and the pieces that screens and dialogs are made of. */
export const screens: readonly Exhibit[] = [
  { call: 'mainbg()', words: '背景 background', samples: () => ({ mainbg: mainbg() }) },
  {
    call: 'word(text, size)',
    words: '字 文字 数字 text word title number',
    samples: () => ({ word: word('脑洞', 60) }),
  },
  {
    call: 'penDigit(height, digit)',
    words: '数字 手写 digit number handwriting pen',
    // Four digits are joined by row into one drawing under one label.
    samples: () => ({
      penDigit: row(
        [2, 4, 6, 8].map((digit) => penDigit(60, digit)),
        8,
      ),
    }),
  },
  {
    call: 'icon(name, size)',
    words:
      '图标 钥匙 锁 皇冠 星 礼物 提示 声音 静音 对 错 主页 重玩 下一关 列表 分享 关闭 icon key lock crown star gift hint sound silence tick cross home replay next list share close',
    // Two icons stand for the whole set; the words above name more of them.
    samples: () => ({ key: icon('key', 90), hint: icon('hint', 90) }),
  },
  {
    call: 'button(width, height, colour, content)',
    words: '按钮 button',
    samples: () => ({ button: button(220, 90, 'amber', '确定') }),
  },
  { call: 'closeButton()', words: '关闭 按钮 close button', samples: () => ({ closeButton: closeButton() }) },
  {
    call: 'ribbon(caption, colour)',
    words: '丝带 标题 ribbon title banner',
    samples: () => ({ ribbon: ribbon('提示') }),
  },
  {
    call: 'dialog(width, height, title)',
    words: '对话框 弹窗 dialog',
    samples: () => ({ dialog: dialog(460, 360, '提示') }),
  },
  {
    call: 'panel(width, height, colour)',
    words: '面板 纸 牌子 panel paper sheet',
    samples: () => ({ panel: panel(240, 160) }),
  },
  {
    call: 'bubble(content, tail)',
    words: '气泡 对话框 speech bubble dialogue',
    // The first bubble passes no tail, and the others name the side for it, which is repeated in
    // the label.
    samples: () => ({
      bubble: bubble('你好'),
      'bubble, top': bubble('你好', 'top'),
      'bubble, leftSide': bubble('你好', 'leftSide'),
    }),
  },
];
