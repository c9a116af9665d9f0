/** The recipes of the pictures that all levels share: answer inputs, marks, and some small dialogs. */
import { type Art, bubble, button, type Colour, draw, group, melt, panel, rect, ribbon, stroke } from '#draw';
import { pictures as shell } from '../shell/pictures';

/** Marks are shown at half their size, so their lines are twice as wide. */
const mark = (shape: string, colour: Colour): Art =>
  melt(stroke(shape, 76, 'white'), stroke(shape, 48, colour)).ink('ink', 7);

const step = (...bars: Art[]) => group(button(84, 84, 'cyan'), ...bars.map((bar) => bar.at(0, 3)));

/** The recipes, by table and key. */
export const pictures: Record<string, Record<string, Art>> = {
  /** The buttons and the sheet of paper of the answer inputs. */
  levelScene: {
    amber: button(120, 84, 'amber'),
    green: button(120, 84, 'green'),
    white: button(120, 84, 'white'),
    sheet: panel(120, 88, 'white', 20),
    plus: step(rect(42, 11, 'white', 5), rect(11, 42, 'white', 5)),
    minus: step(rect(42, 11, 'white', 5)),
  },
  rightSprite: { mark: mark('M-78 -6L-22 56L86 -70', 'green') },
  errorSprite: { mark: mark('M-64 -64L64 64M-64 64L64 -64', 'red') },
  LevelForceVideo: {
    badge: group(button(92, 92, 'rose'), draw('🎬', 60).at(0, 4)),
    tips: bubble('看视频得提示', 'left', 'lemon'),
  },
  levelStrategyImage: {
    background: shell.commentImage!.smallbg!,
    title: ribbon('过关秘籍', 'blue'),
    envelop: draw('💌', 170),
    btn: button(230, 96, 'green', '打开看看'),
  },
  NewLevelLocker: { title: ribbon('暂未解锁', 'purple'), lock: draw('🔒', 120) },
};
