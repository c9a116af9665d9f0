import { byOrder } from '../byOrder';

/** The storage keys of one level order's progress. */
export function orderKeys(order: number) {
  const suffix = order === 1 ? '' : `_${order}`;
  return {
    lastLevel: `lastLevel2${suffix}`,
    currentLevel: `currentLevel2${suffix}`,
    unlockAgainLevels: `unlockAgainLevels2${suffix}`,
    lastLevelsIndependent: `lastLevelsIndependent2${suffix}`,
    allLevelTipsOpenState: `allLevelTipsOpenState${suffix}`,
  };
}

/** The storage keys of the saved game. Those of a level order have its number appended, as in `Key.lastLevel12`. */
export const Key = Object.freeze({
  ...byOrder(orderKeys),
  adVideoShowFrequencyForUnlockNewLevelOrder: 'adVideoShowFrequencyForUnlockNewLevelOrder',
  currentHeroIDKey: 'currentHeroIDKey',
  currentHouseIDKey: 'currentHouseIDKey',
  currentHouseIDTipsKey: 'currentHouseIDTipsKey',
  easterEggWifeInfoKey: 'easterEggWifeInfoKey',
  frequencySharePresentMoney: 'frequencySharePresentMoney',
  frequencyShareLevelTopbar: 'frequencyShareLevelTopbar',
  frequencyShareStartGift: 'frequencyShareStartGift',
  frequencyShareStartGift2: 'frequencyShareStartGift2',
  hasShareJudgeCallback: 'hasShareJudgeCallback',
  inLevel: 'inLevel',
  ipLocal: 'ipLocal',
  // The key really is 'false'; saved games depend on it.
  isSetDefaultTipsCard: 'false',
  levelExchangedInfo: 'levelExchangedInfo',
  openGIdKey: 'openGIdKey2',
  presentMoney: 'presentMoney',
  propTipsCards: 'propTipsCards2',
  recordDayFrom19700101: 'recordDayFrom19700101',
  RecordAllLevelState: 'RecordAllLevelState',
  showedStartGift: 'showedStartGift',
  showedStartGift2: 'showedStartGift2',
  tellUserShareFunction: 'tellUserShareFunction',
  todayDate: 'todayDate',
  todayRewardData: 'todayRewardData',
  userReadPrivacyAgreement: 'userReadPrivacyAgreement',
  userRegisterDateTime: 'userRegisterDateTime',
  virtualCoinkey: 'virtualCoinkey2',
  wifeInfoKey: 'wifeInfoKey',
  wifeNumTipsKey: 'wifeNumTipsKey',
  wxShareSameOpenGIDTodayInfoTime: 'wxShareSameOpenGIDTodayInfoTime',
});
