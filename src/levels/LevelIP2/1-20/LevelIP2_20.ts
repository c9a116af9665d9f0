import { emptyLamp } from '../../LevelIP1/1-20/emptyLamp';

/** The princess with the ghost behind her, without the corner above the ghost. */
const PRINCESS = [
  [-121, -202],
  [121, -202],
  [121, 202],
  [-27, 202],
  [-121, -115],
] as const;
/** The ghost up to her dress. */
const GHOST = {
  x: -182,
  y: -268,
  width: 116,
  height: 150,
  outline: [
    [-58, 75],
    [58, 75],
    [22, -75],
    [-58, -75],
  ],
  exact: true,
} as const;

/** "The princess fears the dark, and the lantern is dark too." Drag the firefly into it: it is on night shift. */
export class LevelIP2_20 extends emptyLamp('公主怕黑，灯笼却不亮，怎么办？', GHOST, PRINCESS) {}
