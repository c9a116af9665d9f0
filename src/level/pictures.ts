import { type Art, bubble, button, draw, group, line, panel, rect, ribbon } from '#draw';
import { pictures as shell } from '../shell/pictures';

type Stroke = readonly (readonly [number, number])[];

/** Marks are shown at half their size, so their lines are twice as wide. */
const mark = (colour: 'green' | 'red', ...strokes: readonly Stroke[]) => {
  const drawn = (width: number, paint: 'white' | typeof colour) => strokes.map((stroke) => line(stroke, width, paint));
  return group(...drawn(76, 'white'), ...drawn(48, colour)).ink('ink', 7);
};

const step = (...bars: Art[]) => group(button(84, 84, 'cyan'), ...bars.map((bar) => bar.at(0, 3)));

export const pictures: Record<string, Record<string, Art>> = {
  /** What the answers of all levels are entered with. */
  levelScene: {
    amber: button(120, 84, 'amber'),
    green: button(120, 84, 'green'),
    white: button(120, 84, 'white'),
    sheet: panel(120, 88, 'white', 20),
    plus: step(rect(42, 11, 'white', 5), rect(11, 42, 'white', 5)),
    minus: step(rect(42, 11, 'white', 5)),
  },
  rightSprite: {
    mark: mark('green', [
      [-78, 6],
      [-22, -56],
      [86, 70],
    ]),
  },
  errorSprite: {
    mark: mark(
      'red',
      [
        [-64, 64],
        [64, -64],
      ],
      [
        [-64, -64],
        [64, 64],
      ],
    ),
  },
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
