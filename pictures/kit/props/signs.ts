/** Things that show words or pictures: signs, boards, frames and mirrors. */
import type { Art } from '../art';
import { rect } from '../shapes';
import { group } from '../together';

/**
 * A wooden sign on a post, centred on the origin. `content` is centred on the board, which is `width` wide and takes
 * the upper 46 % of the height.
 */
export function signpost(width: number, height: number, content: Art): Art {
  const board = height * 0.46;
  return group(
    rect(14, height, 'bark', 4),
    group(rect(width, board, 'bark', 10), rect(width - 10, board - 10, 'tan', 7), content.centre()).at(
      0,
      height * 0.27,
    ),
  );
}
