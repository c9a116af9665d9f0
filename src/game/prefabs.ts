/**
 * Registers the panels of this layer's screens, so that `loadPrefab` finds them. A new one needs its row here, a module
 * that exports a class named like the last word of the path, and a table of that name in a `pictures.ts` beside it.
 */
import type { ComponentsOf, Lazy } from '#engine/loader';

/** The module of each panel, by prefab path. Each is loaded on first use. */
export const gamePrefabs = {
  'common/StartEntries/StartEntries': () => import('./panels/entries/startEntries'),
  'common/NewLevelOrderLocker/NewLevelOrderLocker': () => import('./scenes/newLevelOrderLocker'),
  'common/TestButtons/TestButtons': () => import('./scenes/testButtons'),
  'common/StartCompensateStorageClearError/StartCompensateStorageClearError': () =>
    import('./panels/compensation/startCompensateStorageClearError'),
  'common/StartNotice/StartNotice': () => import('./scenes/startNotice'),
  'common/Top50Video/Top50Video': () => import('./panels/ranking/topVideoLayer'),
  'common/PrivacyAgreement/PrivacyAgreement': () => import('./panels/privacy/privacyAgreement'),
  'common/PrivacyAgreement/PrivacyAgreementDetails': () => import('./panels/privacy/privacyAgreementDetails'),
  'common/Feedback/Feedback': () => import('./panels/feedback/feedback'),
} satisfies Readonly<Record<string, Lazy>>;

declare module '#engine/loader' {
  interface Prefabs extends ComponentsOf<typeof gamePrefabs> {}
}
