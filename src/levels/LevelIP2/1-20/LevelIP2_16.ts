import { hatching } from '../../LevelIP1/1-20/hatching';

/** "The princess has nobody to play with. What now?" Let her sit on the egg, which hatches a dinosaur. */
export class LevelIP2_16 extends hatching('公主想找个玩伴，怎么办？', 120) {}
