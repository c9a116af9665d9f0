/**
 * What the operators' files change in higher layers. `src/start.ts` sets `resetData`, which gives the grow system new
 * levels for its upgrades.
 */
export const remoteHooks: { resetData?: (levels: Readonly<Record<string, unknown>>) => Promise<void> } = {};
