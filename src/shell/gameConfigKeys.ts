import { gameEvents } from '#engine/events';
import { log } from '#engine/log';
import { ProductConfig } from './productConfig';
import { storedNumber } from './stored';

/** Tip cards, which players know as keys, and the virtual keys of products that have them. */
export function keys() {
  const tipsCards = purse('propTipsCards2', 'GameConfigEventUpdatePropTipsCard');
  const virtual = purse('virtualCoinkey2', 'GameConfigEventUpdateVirtualcoinkey');

  function virtualKeys() {
    if (!ProductConfig.HasVirtualCoinkey) throw new Error('未开启钥匙的虚拟币功能');
    return virtual;
  }

  return {
    getPropTipsCard: tipsCards.count,
    addPropTipsCard: tipsCards.add,
    usePropTipsCard: tipsCards.use,
    hasPropTipsCard: tipsCards.holds,
    getVirtualCoinkey: () => virtualKeys().count(),
    addVirtualCoinkey: (amount: number) => virtualKeys().add(amount),
    useVirtualCoinkey: (amount: number) => virtualKeys().use(amount),
    hasVirtualCoinkey: (amount: number) => virtualKeys().holds(amount),
  };
}

/** Every change is announced under `notice` with the new count. */
function purse(key: string, notice: string) {
  const stored = storedNumber(key, 0);

  function change(by: number): boolean {
    const count = stored.get() + by;
    if (!Number.isFinite(count)) log.error(`${key} can't change by ${by}`);
    if (!Number.isFinite(count) || count < 0) return false;
    stored.set(count);
    gameEvents.send(notice, count);
    return true;
  }

  return {
    count: stored.get,
    holds: (amount: number): boolean => stored.get() >= amount,
    add: (amount: number): void => void change(amount),
    /** Spends the amount if there is enough; answers whether there was. */
    use: (amount: number): boolean => change(-amount),
  };
}
