/** How the operators' level settings change the ladders, and the events that tell of it. */
import { gameEvents } from '#engine/events';
import { log } from '#engine/log';
import { GameConfig } from '#shell/saved/gameConfig';
import type { Ladder } from '#shell/saved/growth';

/** The events that tell of the grow system's tables. */
export const GrowDataEvent = {
  /** Sent each time the start scene's panel has published the tables. */
  loaded: 'StartSceneGrowSystem.didLoadedGrowData',
  /** Sent after `resetData` has changed the levels of the ladders. */
  reloaded: 'StartSceneGrowSystem.reloadedGrowData',
};

/** The ladders by the operators' code for them, and the warnings for codes without a rung and rungs without a code. */
const ladders = {
  F: {
    ladder: (): Ladder => GameConfig.Instance.buildData,
    tooMany: (rungs: number, key: string) =>
      log.warn(`可买房关卡配置过多，最多只有${rungs}个房子可升级，后面的配置${key}将忽略`),
    tooFew: (rungs: number, rest: string) =>
      log.warn(`可买房关卡配置过少，有${rungs}个房子可升级，后续房子（${rest}）不再使用`),
  },
  Q: {
    ladder: (): Ladder => GameConfig.Instance.wifeData,
    tooMany: (rungs: number, key: string) =>
      log.warn(`可娶妻关卡配置过多，最多只有${rungs}个妻可娶，后面的配置${key}将忽略`),
    tooFew: (rungs: number, rest: string) =>
      log.warn(`可娶妻关卡配置过少，有${rungs}个个妻可娶，后续妻（${rest}）不再使用`),
  },
  G: {
    ladder: (): Ladder => GameConfig.Instance.nameData,
    tooMany: (rungs: number, key: string) =>
      log.warn(`可升官关卡配置过多，最多只有${rungs}个官位可升级，后面的配置${key}将忽略`),
    tooFew: (rungs: number, rest: string) =>
      log.warn(`可升官关卡配置过少，有${rungs}个官位可升级，后官位（${rest}）不再使用`),
  },
};

/**
 * Gives the ladders new levels from the operators' level settings: level → code, where each "F" is the level of the
 * next house, "Q" of the next wife and "G" of the next rank. A ladder without a code stays as it is. Waits until the
 * start scene has published the tables.
 */
export function resetData(config: Readonly<Record<string, unknown>>): void {
  if (GameConfig.Instance.didLoadedGrowData) {
    apply(config);
    return;
  }
  const off = gameEvents.on(GrowDataEvent.loaded, () => {
    off();
    apply(config);
  });
}

function apply(config: Readonly<Record<string, unknown>>): void {
  for (const [code, { ladder, tooMany, tooFew }] of Object.entries(ladders)) {
    const keys = Object.keys(config).filter((key) => config[key] === code);
    if (keys.length === 0) continue;
    const rows = ladder();
    // The first rung keeps level 0.
    let next = 1;
    for (const key of keys) {
      const row = rows[next];
      const level = Number.parseInt(key, 10);
      if (!row) tooMany(rows.length - 1, key);
      else if (Number.isFinite(level)) {
        row.level = level;
        next += 1;
      }
    }
    const unused = rows[next];
    if (!unused) continue;
    tooFew(rows.length - 1, JSON.stringify(unused));
    for (const row of rows.slice(next - 1)) row.nextId = -1;
  }
  gameEvents.send(GrowDataEvent.reloaded);
}
