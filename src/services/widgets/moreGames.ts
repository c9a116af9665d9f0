/** The places for the host's button for more games. The button itself is loaded only where a host has one. */
import { loadPrefab } from '#engine/loader';
import { log } from '#engine/log';
import type { Node } from '#engine/node';
import { area, type Part, type Place } from '#engine/scene';
import { hosts } from '#hosts/hosts';

/** A scene part: room for the button for more games, 83 units wide and 85 high. Hidden until `offerMoreGames`. */
export const moreGames = (place: Place = {}): Part<Node> => area({ ...place, width: 83, height: 85, active: false });

/**
 * Shows the button for more games in `room`, a part made by `moreGames`. Without a host that has such a button, as in a
 * browser, the room stays hidden. Call it once the room stands where it will stay, since the host's button doesn't
 * move.
 */
export function offerMoreGames(room: Node): void {
  if (!hosts.douyin?.moreGamesButton) {
    log.info('此平台不支持更多游戏');
    return;
  }
  room.active = true;
  loadPrefab('common/MoreGamesButton/MoreGamesButton', (root) => {
    if (!root) room.active = false;
    else if (room.alive && room.children.length === 0) room.add(root);
    else root.destroy();
  });
}
