/** The recipes of the grow system's panel on the start scene. */
import { type Art, bubble, draw, oval, panel, rect } from '#draw';

export const pictures: Readonly<Record<string, Readonly<Record<string, Art | readonly Art[]>>>> = {
  StartSceneGrowSystem: {
    bubble: bubble(rect(210, 72, 'white'), 'left'),
    hand: draw('👆', 60),
    plate: panel(190, 52, 'lemon'),
    banner: panel(440, 62, 'lemon'),
    stone: [0, 1, 2, 3, 4].map((i) => oval(230 - 10 * i, 200, 'stone')),
    light: oval(420, 420, 'lemon').plain(),
    star: draw('✨', 40),
  },
};
