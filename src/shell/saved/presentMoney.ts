import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { levelCount } from '../byOrder';
import { OnlineConfig, type OnlineSettings } from '../onlineConfig';
import { numberIn, recordIn, storedNumber, storedRecord } from './stored';

/** A player's cash red packet record: the offer as it stood when the record began, and their progress in it. */
export interface PresentMoney extends Readonly<OnlineSettings['presentMoney']> {
  /** The index of the last packet received; -1 before the first. */
  readonly quantityReceivedIndex: number;
  /** Whether the balance has expired and was turned into virtual keys. */
  readonly changedEnergy: boolean;
}

/** `onInit` is called when the record is begun, `onUpdate` when one of an earlier version is completed. */
type Callbacks = Partial<Record<'onInit' | 'onUpdate', (record: PresentMoney) => void>>;

type RewardSource = 'adVideo' | 'share';
type Today = Record<RewardSource, { presentMoney: { todayFrequency: number } }>;

const DAY_MS = 86_400_000;

/** The cash red packet's part of the saved game: its record, today's videos and shares, and the plays of each level. */
export function presentMoney(lastLevel: () => number) {
  const stored = storedRecord('presentMoney', (found) => completeRecord(found, lastLevel()));
  const registered = storedNumber('userRegisterDateTime', engine.date().getTime());
  const today = storedRecord('todayRewardData', rewards);
  const plays = storedRecord('RecordAllLevelState', levelPlays);
  plays.repair();

  const day = storedNumber('recordDayFrom19700101', 0);
  const now = Math.ceil(engine.date().getTime() / DAY_MS);
  if (day.get() !== now) {
    today.set(rewards(undefined));
    day.set(now);
  }

  /** Returns the record, if any. Begins one if the offer is on and the player hasn't passed the offer's first level. */
  function getPresentMoney({ onInit, onUpdate }: Callbacks = {}): PresentMoney | undefined {
    const offer = OnlineConfig.Instance.presentMoney;
    const old = stored.get();
    if (old) {
      if (stored.repair()) onUpdate?.(old);
      return old;
    }
    if (!offer.status || lastLevel() > offer.initiateSmallLevel) return undefined;
    const first = { ...offer, quantityReceivedIndex: -1, changedEnergy: false };
    stored.set(first);
    onInit?.(first);
    return first;
  }
  function change(to: Partial<PresentMoney>): void {
    const record = stored.get();
    if (record) stored.set({ ...record, ...to });
  }
  const received = (): number => getPresentMoney()?.quantityReceivedIndex ?? -1;

  return {
    getPresentMoney,
    /** Stores a record; an existing one is replaced only with `force`. Returns whether it was stored. */
    setPresentMoney(record: PresentMoney, force = false): boolean {
      const may = force || !getPresentMoney();
      if (may) stored.set(record);
      else log.error('现金已保存，不能再次保存');
      return may;
    },
    getPresentMoneyQuantityReceivedIndex: received,
    addPresentMoneyQuantityReceivedIndex: () => change({ quantityReceivedIndex: received() + 1 }),
    isPresentMoneyChangedEnergy: (): boolean => stored.get()?.changedEnergy ?? false,
    setPresentMoneyIsChangedEnergy: () => change({ changedEnergy: true }),

    /** When the game was first started. */
    getUserRegisterDateTime: () => new Date(registered.get()),
    resetUserRegisterDateTime: (time = engine.date().getTime()): void => registered.set(time),

    getTodayRewardData: today.get,
    /** How often the reward was received for a video, or for a share, today (by UTC). */
    getTodayRewardGetFrequency: (source: RewardSource, reward: 'presentMoney'): number =>
      today.get()[source][reward].todayFrequency,
    addTodayRewardGetFrequency(source: RewardSource, reward: 'presentMoney', times = 1): void {
      const rewards = today.get();
      rewards[source][reward].todayFrequency += times;
      today.set(rewards);
    },

    getRecordAllLevelState: plays.get,
    setRecordAllLevelState: plays.set,
    /** The entry with the play count of a level of the main order, by its number from 1. */
    getRecordLevelStateByIndex: (level: number) => plays.get().find(({ levelTag }) => levelTag === level),
    addRecordLevelStateForPlay(level: number, times = 1): void {
      const levels = plays.get();
      const played = levels.find(({ levelTag }) => levelTag === level);
      if (!played) return;
      played.playFrequency += times;
      plays.set(levels);
    },
  };
}

/** Fills in the fields that records of earlier versions lack. Their packets are counted from the levels passed. */
function completeRecord(found: unknown, lastLevel: number): PresentMoney | undefined {
  const old: Partial<PresentMoney> | undefined = recordIn(found);
  if (!old) return undefined;
  const record = { ...OnlineConfig.Instance.presentMoney, ...old };
  const passed = lastLevel - record.initiateSmallLevel;
  return {
    ...record,
    spaceNextSmallLevel_1: old.spaceNextSmallLevel_1 ?? [record.spaceNextSmallLevel],
    quantityReceivedIndex:
      record.quantityReceivedIndex ?? Math.max(-1, Math.floor(passed / record.spaceNextSmallLevel)),
    changedEnergy: record.changedEnergy ?? false,
  };
}

function rewards(found: unknown): Today {
  const times = (source: RewardSource) => ({
    presentMoney: { todayFrequency: numberIn(found, source, 'presentMoney', 'todayFrequency') ?? 0 },
  });
  return { adVideo: times('adVideo'), share: times('share') };
}

function levelPlays(found: unknown) {
  return Array.from({ length: levelCount(1) }, (_, at) => ({
    levelTag: at + 1,
    playFrequency: numberIn(found, at, 'playFrequency') ?? 0,
  }));
}
