import { Key } from './keys';
import { initItem, numberIn, recordIn, storedFlag, storedNumber, storedRecord } from './stored';

/** The flags and counters of the saved game: what the player has seen, been told, shared or watched. */
export function counters() {
  const inLevel = storedFlag(Key.inLevel);
  const privacyAgreement = storedNumber(Key.userReadPrivacyAgreement, 0);
  const startGiftShowed = storedFlag(Key.showedStartGift);
  const startGift2Showed = storedFlag(Key.showedStartGift2);
  const startGiftShares = counter(Key.frequencyShareStartGift);
  const startGift2Shares = counter(Key.frequencyShareStartGift2);
  const topbarShares = counter(Key.frequencyShareLevelTopbar);
  const presentMoneyShares = counter(Key.frequencySharePresentMoney);
  const orderVideos = storedRecord(Key.adVideoShowFrequencyForUnlockNewLevelOrder, counts);
  const defaultTipsCard = storedNumber(Key.isSetDefaultTipsCard, 0);
  // The first bit is always set.
  const exchanged = storedRecord(Key.levelExchangedInfo, (found) => numberIn(found) || 1);
  const ipLocal = storedRecord(Key.ipLocal, recordIn);
  initItem(Key.ipLocal, 'unknown');

  return {
    isInLevel: inLevel.get,
    setInLevel: inLevel.set,
    /** Returns 0 until the player has accepted the privacy agreement. */
    getUserReadPrivacyAgreement: privacyAgreement.get,
    setUserReadPrivacyAgreement: privacyAgreement.set,
    getSetDefaultTipsCard: defaultTipsCard.get,
    setSetDefaultTipsCard: defaultTipsCard.set,
    /** The player's region, once the game's server has reported it. */
    getIpLocal: ipLocal.get,
    setIpLocal: ipLocal.set,
    /** Returns nonzero if the exchange code with this bit value has been redeemed. */
    isLevelExchanged: (bit: number): number => exchanged.get() & bit,
    /** Marks the exchange code with this bit value as redeemed. */
    setLevelExchanged: (bit: number): void => exchanged.set(exchanged.get() | bit),

    isStartGiftShowed: startGiftShowed.get,
    setStartGiftWasShowed: () => startGiftShowed.set(true),
    isStartGift2Showed: startGift2Showed.get,
    setStartGift2WasShowed: () => startGift2Showed.set(true),

    getStartGiftShareFrequency: startGiftShares.get,
    addStartGiftShareFrequency: startGiftShares.add,
    getStartGift2ShareFrequency: startGift2Shares.get,
    addStartGift2ShareFrequency: startGift2Shares.add,
    getLevelTopbarShareFrequency: topbarShares.get,
    addLevelTopbarShareFrequency: topbarShares.add,
    getPresentMoneyShareFrequency: presentMoneyShares.get,
    addPresentMoneyShareFrequency: presentMoneyShares.add,

    /** How many videos were watched towards opening a level order. */
    getAdVideoShowFrequencyForUnlockNewLevelOrder: (order: number): number => orderVideos.get()[order] ?? 0,
    addAdVideoShowFrequencyForUnlockNewLevelOrder(order: number, videos = 1): void {
      const watched = orderVideos.get();
      orderVideos.set({ ...watched, [order]: (watched[order] ?? 0) + videos });
    },
    resetAdVideoShowFrequencyForUnlockNewLevelOrder(order: number): void {
      orderVideos.set({ ...orderVideos.get(), [order]: 0 });
    },
  };
}

/** A stored number that starts at 0 and is raised by 1 with `add`. */
export function counter(key: string) {
  const count = storedNumber(key, 0);
  return { get: count.get, add: () => count.set(count.get() + 1) };
}

function counts(found: unknown): Record<string, number> {
  const orders = Object.keys(found ?? {});
  return Object.fromEntries(orders.map((order) => [order, numberIn(found, order) ?? 0]));
}
