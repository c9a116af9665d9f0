/** The recipes of the start scene's buttons for side services. */
import { type Art, button, type Drawing, draw, group, word } from '#draw';

/** A white button with a small drawing and its name. */
export const entry = (sign: Drawing, caption: string): Art =>
  group(
    button(70, 70, 'white'),
    draw(sign, 60).fit({ width: 38, height: 31 }).ink().centre().at(0, 12),
    word(caption, 19).at(0, -18),
  );

export const pictures: Readonly<Record<string, Readonly<Record<string, Art>>>> = {
  StartEntries: {
    follow: entry('❤️', '关注'),
    ranking: entry('🏆', '排行'),
    compensation: entry('🎁', '找回'),
    exchange: entry('🎟️', '兑换'),
    feedback: entry('💬', '反馈'),
  },
};
