import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { read } from '#engine/storage';
import { ProductConfig } from '../productConfig';
import { numberIn, numbersIn, storedNumber, storedRecord, wholeNumber } from './stored';

export interface Wives {
  /** How many count against what the player may have. */
  readonly count: number;
  readonly currentID: number;
  /** In the order gained. */
  readonly IDArray: readonly number[];
}

/** The hero's rank, the house and the wives. */
export function growth(mostWives: number) {
  const hero = ladder('currentHeroIDKey', 0);
  const house = ladder('currentHouseIDKey', 1);
  const houseTold = ladder('currentHouseIDTipsKey', 0);
  const wivesTold = ladder('wifeNumTipsKey', -1);

  // Whoever lost progress and wives together gets these five in return.
  const lost = read('wifeInfoKey') !== '' && wholeNumber(read('lastLevel2')) === undefined;
  const wives = storedRecord('wifeInfoKey', (found) => household(found, lost ? [7, 8, 9, 10, 11] : []));
  wives.set(ProductConfig.WXEnableDebug ? household({ IDArray: anyWives(24) }) : wives.get());

  const eggWives = storedRecord('easterEggWifeInfoKey', household);
  eggWives.repair();
  if (ProductConfig.WXEnableDebug) eggWives.set(household({ IDArray: Array.from({ length: 44 }, (_, at) => at + 13) }));

  return {
    getCurrentHeroID: hero.get,
    setCurrentHeroID: hero.raise,
    addCurrentHeroID: hero.step,
    getCurrentHouseID: house.get,
    setCurrentHouseID: house.raise,
    addCurrentHouseID: house.step,

    /** Whether the player hasn't been told yet of this house, or of so many wives. */
    didTipsHouseID: houseTold.isBelow,
    setCurrentHouseIDTips: houseTold.raise,
    didTipsWifeNum: wivesTold.isBelow,
    setWifeNumTipsKey: wivesTold.raise,

    getWifeInfo: wives.get,
    /** Adds a wife; `count` is the number that the player may have. */
    setWifeInfo(count: number, id: number): void {
      const old = wives.get();
      if (old.IDArray.length >= mostWives) log.warn('写入不成功，妻子个数超出最大值');
      else wives.set({ count: Math.min(old.count + 1, count), currentID: id, IDArray: [...old.IDArray, id] });
    },
    /** The player has chosen again. */
    changeLastWifeInfo(id: number): void {
      const old = wives.get();
      if (old.IDArray.length > 0) wives.set({ ...old, IDArray: [...old.IDArray.slice(0, -1), id] });
    },
    /** Lets go of those who don't count. */
    repairWifeInfo(): void {
      const old = wives.get();
      if (old.count < old.IDArray.length) wives.set({ ...old, IDArray: old.IDArray.slice(0, old.count) });
    },

    getEasterEggWifeInfo: eggWives.get,
    setEasterEggWifeInfo(id: number): void {
      const old = eggWives.get();
      eggWives.set({ count: old.count + 1, currentID: id, IDArray: [...old.IDArray, id] });
    },
    isEasterEggWifeInfoIncludesID: (id: number): boolean => eggWives.get().IDArray.includes(id),
  };
}

/** A number that only ever rises. */
function ladder(key: string, first: number) {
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
    /** One up, as far as `limit`; answers whether there was room. */
    step: (limit: number): boolean => isBelow(limit) && raise(step.get() + 1),
  };
}

function household(found: unknown, otherwise: readonly number[] = []): Wives {
  const ids = (found as Partial<Wives> | undefined | null)?.IDArray;
  const IDArray = Array.isArray(ids) ? numbersIn(ids) : otherwise;
  return {
    count: numberIn(found, 'count') ?? IDArray.length,
    currentID: numberIn(found, 'currentID') ?? IDArray.at(-1) ?? 0,
    IDArray,
  };
}

function anyWives(count: number): number[] {
  return Array.from({ length: count }, () => 1 + Math.floor(engine.random() * 12));
}
