import { hatching } from '../../LevelIP1/1-20/hatching';

/** "The princess has nobody to play with. What now?" The twin of `LevelIP1_16`, with the egg of a dragon. */
export class LevelIP2_16 extends hatching('公主想找个玩伴，怎么办？', 120) {}
