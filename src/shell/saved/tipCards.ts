import { gameEvents } from '#engine/events';
import { log } from '#engine/log';
import { ProductConfig } from '../productConfig';
import { SavedEvent, storedNumber } from './stored';

/** Tip cards, which players know as keys, and the virtual keys of products that have them. */
export function keys() {
  const tipsCards = purse('propTipsCards2', SavedEvent.UpdatePropTipsCard);
  const virtual = purse('virtualCoinkey2', SavedEvent.UpdateVirtualCoinKey);

  function virtualKeys() {
    if (!ProductConfig.HasVirtualCoinkey) throw new Error('未开启钥匙的虚拟币功能');
    return virtual;
  }

  return {
    getPropTipsCard: tipsCards.count,
    setPropTipsCard: tipsCards.set,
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
  // A damaged store may hold debts, which no key could ever pay.
  const count = () => Math.max(0, stored.get());

  function set(next: number): boolean {
    if (!Number.isFinite(next)) log.error(`${key} can't become ${next}`);
    if (!Number.isFinite(next) || next < 0) return false;
    stored.set(next);
    return true;
  }
  function change(by: number): boolean {
    const next = count() + by;
    if (!set(next)) return false;
    gameEvents.send(notice, next);
    return true;
  }

  return {
    count,
    /** Tells nobody. */
    set: (amount: number): void => void set(amount),
    holds: (amount: number): boolean => count() >= amount,
    add: (amount: number): void => void change(amount),
    /** Spends the amount if there is enough; answers whether there was. */
    use: (amount: number): boolean => change(-amount),
  };
}
