/*
 * Shows the things with screens, and the remote. Content for a screen is a drawing made
 * beforehand, and a second sample turns the phone and the television off.
 */
import { computer, draw, phone, remote, tv, word } from '#draw';
import type { Exhibit } from '../exhibit';

export const devices: readonly Exhibit[] = [
  {
    call: 'phone(height, { on, content, screen })',
    words: '手机 电话 屏幕 phone mobile screen',
    samples: () => ({ phone: phone(220, { content: word('07:00', 34) }), 'phone off': phone(220, { on: false }) }),
  },
  {
    call: 'tv(width, { on, content, screen, aerial })',
    words: '电视 屏幕 tv television screen',
    // The switched-off set also drops its aerial, so one sample shows both options.
    samples: () => ({ tv: tv(260, { content: draw('🐠', 110) }), 'tv off': tv(260, { on: false, aerial: false }) }),
  },
  {
    call: 'computer(width, { on, content, screen })',
    words: '电脑 显示器 屏幕 computer monitor screen',
    samples: () => ({ computer: computer(240) }),
  },
  { call: 'remote(height)', words: '遥控器 remote control', samples: () => ({ remote: remote(180) }) },
];
