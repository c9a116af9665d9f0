import { gameEvents } from '#engine/events';
import { log } from '#engine/log';
import { ProductConfig } from '../productConfig';
import { Key } from './keys';
import { SavedEvent, storedNumber } from './stored';

/**
 * The saved count of tip cards, which players know as keys, and of virtual keys. The members for virtual keys throw
 * unless `ProductConfig.HasVirtualCoinkey` is on.
 */
export function tipCards() {
  const tipsCards = balance(Key.propTipsCards, SavedEvent.UpdatePropTipsCard, 'PropTipsCard propTipsCard=');
  const virtual = balance(Key.virtualCoinkey, SavedEvent.UpdateVirtualCoinKey, 'VirtualCoinkey virtualCoinkey=');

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

/**
 * A stored count that never goes below 0. `add` and `use` log it after `label`, and send `event` with the new count.
 */
function balance(key: string, event: string, label: string) {
  const stored = storedNumber(key, 0);
  // Damaged storage may hold a negative count.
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
    log.info((by < 0 ? 'use' : 'add') + label, next);
    gameEvents.send(event, next);
    return true;
  }

  return {
    count,
    /** Sets the count without sending its event. */
    set: (amount: number): void => void set(amount),
    /** Whether the count is at least `amount`. */
    holds: (amount: number): boolean => count() >= amount,
    add: (amount: number): void => void change(amount),
    /** Spends `amount` if there is enough. Returns whether there was. */
    use: (amount: number): boolean => change(-amount),
  };
}
