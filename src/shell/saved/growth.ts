/** What the hero can gain in the grow system, and what the player has gained and saved. */
import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { read } from '#engine/storage';
import { ProductConfig } from '../productConfig';
import { Key } from './keys';
import { numberIn, numbersIn, parsed, recordIn, storedNumber, storedRecord, wholeNumber } from './stored';

/** One step of a ladder that the hero climbs as the player unlocks levels of the main order. */
export interface Rung {
  /** The rung's position in its ladder, from 1. */
  readonly id: number;
  /** The level of the main order that must be unlocked to reach this rung. */
  level: number;
  /** The `id` of the next rung; -1 at the top. */
  nextId: number;
}

/** Rungs from the lowest to the highest. `Gain` is what each one grants, such as a name. */
export type Ladder<Gain = object> = (Rung & Readonly<Gain>)[];

/** What there is to gain: the ladders of ranks, houses and wives, and all wives by name. */
export interface GrowTables {
  /** The hero's ranks. */
  readonly nameData: Ladder<{ name: string }>;
  /** The hero's houses. */
  readonly buildData: Ladder<{ name: string }>;
  /** How many wives the hero may recruit. */
  readonly wifeData: Ladder<{ wifenum: number }>;
  /** All wives, with `id` from 1. */
  readonly wife: readonly { readonly id: number; readonly name: string }[];
}

/** The wives that the player has gained. */
export interface Wives {
  /** How many of them count as owned; it may be less than the length of `IDArray`. */
  readonly count: number;
  /** The id of the wife gained last. */
  readonly currentID: number;
  /** The ids of the wives, in the order gained. */
  readonly IDArray: readonly number[];
}

/** The grow system's part of the saved game: the hero's rank, the house and the wives. */
export function growth(tables: GrowTables) {
  const hero = risingNumber(Key.currentHeroIDKey, 0);
  const house = risingNumber(Key.currentHouseIDKey, 1);
  const houseTold = risingNumber(Key.currentHouseIDTipsKey, 0);
  const wivesTold = risingNumber(Key.wifeNumTipsKey, -1);

  const wives = storedRecord(Key.wifeInfoKey, wivesIn);
  const eggWives = storedRecord(Key.easterEggWifeInfoKey, wivesIn);

  /** Makes the record of the wives whole. Each start does so. */
  function initWifeInfo(): void {
    // A wife record without any progress is a sign of lost storage. If it is damaged too, these five make up for it.
    const lost = read(Key.wifeInfoKey) !== '' && wholeNumber(read(Key.lastLevel)) === undefined;
    if (ProductConfig.WXEnableDebug) wives.set(wivesIn({ IDArray: randomWives(24) }));
    else if (lost && !isWhole(parsed(read(Key.wifeInfoKey)))) wives.set(wivesIn({ IDArray: [7, 8, 9, 10, 11] }));
    else wives.set(wives.get());
  }
  /** Makes the record of the wives from hiding places whole. Each start does so. */
  function initEasterEggWifeInfo(): void {
    if (ProductConfig.WXEnableDebug) eggWives.set(wivesIn({ IDArray: Array.from({ length: 44 }, (_, at) => at + 13) }));
    else eggWives.repair();
  }
  initWifeInfo();
  initEasterEggWifeInfo();

  return {
    ...tables,
    /** Whether the start scene has shown the grow system's panel. From then on the ladders' levels may be changed. */
    didLoadedGrowData: false,

    getCurrentHeroID: hero.get,
    /** Raises the hero's rank to this id, never lowers it. Returns whether it rose. */
    setCurrentHeroID: hero.raise,
    /** Raises the hero's rank by 1 unless it has reached `limit`. Returns whether it rose. */
    addCurrentHeroID: hero.step,
    getCurrentHouseID: house.get,
    /** Raises the house to this id, never lowers it. Returns whether it rose. */
    setCurrentHouseID: house.raise,
    /** Raises the house by 1 unless it has reached `limit`. Returns whether it rose. */
    addCurrentHouseID: house.step,

    /** True while the player has not yet been told of this house, although the name suggests the opposite. */
    didTipsHouseID: houseTold.isBelow,
    /** Notes that the player has been told of this house. */
    setCurrentHouseIDTips: houseTold.raise,
    /** True while the player has not yet been told of this number of wives. */
    didTipsWifeNum: wivesTold.isBelow,
    /** Notes that the player has been told of this number of wives. */
    setWifeNumTipsKey: wivesTold.raise,

    initWifeInfo,
    getWifeInfo: wives.get,
    /** Adds the wife `id`. `count` is the number of wives that the player may have now. */
    setWifeInfo(count: number, id: number): void {
      const old = wives.get();
      const most = tables.wifeData.at(-1)?.wifenum ?? Infinity;
      if (old.IDArray.length >= most) log.warn('写入不成功，妻子个数超出最大值');
      else wives.set({ count: Math.min(old.count + 1, count), currentID: id, IDArray: [...old.IDArray, id] });
    },
    /** Replaces the last id in the list, when the player has chosen again. */
    changeLastWifeInfo(id: number): void {
      const old = wives.get();
      if (old.IDArray.length > 0) wives.set({ ...old, IDArray: [...old.IDArray.slice(0, -1), id] });
    },
    /** Cuts the list of wives down to `count`. */
    repairWifeInfo(): void {
      const old = wives.get();
      if (old.count < old.IDArray.length) wives.set({ ...old, IDArray: old.IDArray.slice(0, old.count) });
    },

    /** The wives that were found in hiding places. */
    initEasterEggWifeInfo,
    getEasterEggWifeInfo: eggWives.get,
    /** Adds a wife that was found in a hiding place. */
    setEasterEggWifeInfo(id: number): void {
      const old = eggWives.get();
      eggWives.set({ count: old.count + 1, currentID: id, IDArray: [...old.IDArray, id] });
    },
    isEasterEggWifeInfoIncludesID: (id: number): boolean => eggWives.get().IDArray.includes(id),
  };
}

/** A stored number that only ever rises. */
function risingNumber(key: string, first: number) {
  const step = storedNumber(key, first);
  const isBelow = (to: number): boolean => step.get() < to;

  function raise(to: number): boolean {
    if (!isBelow(to)) return false;
    step.set(to);
    return true;
  }

  return {
    get: step.get,
    isBelow,
    raise,
    /** Raises the number by 1 unless it has reached `limit`. Returns whether it rose. */
    step: (limit: number): boolean => isBelow(limit) && raise(step.get() + 1),
  };
}

/** Makes a valid record of a stored one. What is missing comes from the list of ids; without a list nothing is kept. */
function wivesIn(found: unknown): Wives {
  const ids = recordIn(found)?.IDArray;
  if (!Array.isArray(ids)) return { count: 0, currentID: 0, IDArray: [] };
  const IDArray = numbersIn(ids);
  return {
    count: numberIn(found, 'count') ?? IDArray.length,
    currentID: numberIn(found, 'currentID') ?? IDArray.at(-1) ?? 0,
    IDArray,
  };
}

function isWhole(found: unknown): boolean {
  const { count, currentID, IDArray } = recordIn(found) ?? {};
  return typeof count === 'number' && typeof currentID === 'number' && Array.isArray(IDArray);
}

function randomWives(count: number): number[] {
  return Array.from({ length: count }, () => 1 + Math.floor(engine.random() * 12));
}
