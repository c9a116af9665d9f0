/*
 * Turns stored flags, numbers and one record into plain getters and setters, so that callers need
 * no storage keys. Simple counts go through `counter`, which raises a number by one for each call.
 * The videos of all level orders share one record, which passes through `counts` and is replaced
 * as a whole at every change.
 */
import { numberIn, storedFlag, storedNumber, storedRecord } from './stored';

/** What the player has already seen, been told, shared or watched. */
export function counters() {
  const inLevel = storedFlag('inLevel');
  const privacyAgreement = storedNumber('userReadPrivacyAgreement', 0);
  const startGiftShowed = storedFlag('showedStartGift');
  const startGift2Showed = storedFlag('showedStartGift2');
  const startGiftShares = counter('frequencyShareStartGift');
  const startGift2Shares = counter('frequencyShareStartGift2');
  const topbarShares = counter('frequencyShareLevelTopbar');
  const presentMoneyShares = counter('frequencySharePresentMoney');
  const sameGroupNotices = counter('wxShareSameOpenGIDTodayInfoTime');
  const orderVideos = storedRecord('adVideoShowFrequencyForUnlockNewLevelOrder', counts);

  return {
    isInLevel: inLevel.get,
    setInLevel: inLevel.set,
    /** 0 until the player agrees. */
    getUserReadPrivacyAgreement: privacyAgreement.get,
    setUserReadPrivacyAgreement: privacyAgreement.set,

    isStartGiftShowed: startGiftShowed.get,
    // Goes one way only: nothing in this object sets the flag back to false.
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

    /** Whether to say once more that a group was already used today: there is no limit. */
    shouldInfoWXShareSameOpenGIDToday: () => sameGroupNotices.get() < Number.MAX_VALUE,
    addWXShareSameOpenGIDTodayInfoOneTime: sameGroupNotices.add,

    /** How many videos were watched towards opening a level order. */
    getAdVideoShowFrequencyForUnlockNewLevelOrder: (order: number): number => orderVideos.get()[order] ?? 0,
    addAdVideoShowFrequencyForUnlockNewLevelOrder(order: number, videos = 1): void {
      const watched = orderVideos.get();
      // The copy keeps the counts of the other orders. With `{ 2: 1 }` stored, two videos for
      // order 3 give `{ 2: 1, 3: 2 }`; an order without an entry starts from 0.
      orderVideos.set({ ...watched, [order]: (watched[order] ?? 0) + videos });
    },
    resetAdVideoShowFrequencyForUnlockNewLevelOrder(order: number): void {
      // Writes a 0 instead of dropping the entry; the getter answers 0 in both cases.
      orderVideos.set({ ...orderVideos.get(), [order]: 0 });
    },
  };
}

/**
 * A stored number that starts at 0 and only goes up. `add` takes no argument, so it can be handed
 * on as a bare callback.
 */
function counter(key: string) {
  const count = storedNumber(key, 0);
  // Reads the stored number at each call instead of remembering it, so two calls in a row lead
  // from 0 to 2.
  return { get: count.get, add: () => count.set(count.get() + 1) };
}

/**
 * Builds a clean record from whatever was stored: null or undefined gives an empty one.
 */
function counts(found: unknown): Record<string, number> {
  const orders = Object.keys(found ?? {});
  // An entry for which `numberIn` finds no number becomes 0, so that adding videos to it later
  // still works.
  return Object.fromEntries(orders.map((order) => [order, numberIn(found, order) ?? 0]));
}
