import { behindTheCover } from '../../LevelKaIP1/1-20/behindTheCover';

/** The sofa up to the lower edge of the lampshade behind it. */
const SOFA = [
  [-150, -150],
  [150, -150],
  [150, -15],
  [122, 28],
  [-122, 28],
  [-150, -15],
] as const;

/** "Hide-and-seek in the living room: who is still missing?" Push the sofa aside and tap the lamp: it has feet. */
export class LevelKaIP2_2 extends behindTheCover('客厅捉迷藏，还有谁没找到？', -70, SOFA, 110) {}
