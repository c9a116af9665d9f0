import { type Art, button, group, panel, rect } from '#draw';

const step = (across: Art, ...rest: Art[]) =>
  group(button(84, 84, 'cyan'), ...[across, ...rest].map((bar) => bar.at(0, 3)));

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
};
