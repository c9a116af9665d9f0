/** The recipes of the start scene's buttons for side services. */
import type { Art } from '#draw';
import { entry } from '#grow/panel/pictures';

export const pictures: Readonly<Record<string, Readonly<Record<string, Art>>>> = {
  StartEntries: {
    follow: entry('❤️', '关注'),
    ranking: entry('🏆', '排行'),
    compensation: entry('🎁', '找回'),
    exchange: entry('🎟️', '兑换'),
    feedback: entry('💬', '反馈'),
  },
};
