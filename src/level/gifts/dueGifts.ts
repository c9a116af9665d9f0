/** Which gifts the online settings offer in a level of the main order. The game ships with all of them off. */
import { gameEvents, type Owner } from '#engine/events';
import type { PrefabPath } from '#engine/loader';
import { hosts } from '#hosts/hosts';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { rewardsShares } from '../overlays/rewardedShare';
import type { RunningLevel } from '../runningLevel';

/** The numbers of the levels that have offered `StartGift3` in this run. Each offers it once. */
export const startGift3ShowedLevels: number[] = [];

/** The path of a gift's prefab. */
export type GiftPath = Extract<PrefabPath, `common/StartGift${string}`> | 'common/PresentMoney/PresentMoney';

/**
 * Calls `load` with the path of each gift that is due in the level. The gifts for a share may be due later, after an
 * update of the online settings.
 */
export function whenGiftsAreDue(level: RunningLevel, load: (path: GiftPath) => void): void {
  if (hosts.weChat?.share)
    onceSettings(rewardsShares, level, () => {
      // The box first: loaded after the pack, it would open as soon as the player closes that.
      load('common/StartGift2/StartGift2');
      load('common/StartGift/StartGift');
    });
  const { levelIndex } = level;
  const { startGift3VideoAD: race, startGift8VideoAD } = OnlineConfig.Instance;
  const onMarket = OnlineConfig.isOnMarket;
  // Asked first, since it begins the record of a player who is still before the first packet.
  if (hasRedPacket() && onMarket) load('common/PresentMoney/PresentMoney');
  if (onMarket && race.status && race.levelsShow.includes(levelIndex) && !startGift3ShowedLevels.includes(levelIndex))
    load('common/StartGift3/StartGift3');
  if (startGift8VideoAD.levelsShow.includes(levelIndex)) load('common/StartGift8/StartGift8');
}

/**
 * Calls `callback` once, as soon as `allow` returns true: now, or after an update of the online settings. The wait ends
 * with its owner.
 */
export function onceSettings(allow: () => boolean, owner: Owner, callback: () => void): void {
  const stop = gameEvents.on(OnlineConfig.Event.Update, () => check(), owner);
  const check = () => {
    if (!allow()) return;
    stop();
    callback();
  };
  check();
}

function hasRedPacket(): boolean {
  if (!OnlineConfig.Instance.presentMoney.status) return false;
  const record = GameConfig.Instance.getPresentMoney();
  return record !== undefined && GameConfig.Instance.getLastLevel() >= record.initiateSmallLevel;
}
