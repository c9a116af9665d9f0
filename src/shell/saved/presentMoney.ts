import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { levelCount } from '../byOrder';
import { OnlineConfig, type OnlineSettings } from '../onlineConfig';
import { Key } from './keys';
import { initItem, numberIn, recordIn, storedNumber, storedRecord } from './stored';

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
type Reward = 'presentMoney';
type Today = Record<RewardSource, Record<Reward, { todayFrequency: number }>>;

const DAY_MS = 86_400_000;

/** The cash red packet's part of the saved game: its record, today's videos and shares, and the plays of each level. */
export function presentMoney(lastLevel: () => number) {
  const stored = storedRecord(Key.presentMoney, (found) => {
    const old = recordIn(found);
    return old && completeRecord(old, lastLevel());
  });
  const registered = storedNumber(Key.userRegisterDateTime, engine.date().getTime());
  const today = storedRecord(Key.todayRewardData, rewards);
  const plays = storedRecord(Key.RecordAllLevelState, levelPlays);
  const initRecordAllLevelState = (): void => void plays.repair();
  initRecordAllLevelState();

  const day = storedNumber(Key.recordDayFrom19700101, 0);
  const now = Math.ceil(engine.date().getTime() / DAY_MS);
  if (day.get() !== now) {
    today.set(rewards(undefined));
    log.info('重置今日奖励数据:', today.get());
    day.set(now);
  }

  /** Returns the record, if any. Begins one if the offer is on and the player hasn't passed the offer's first level. */
  function getPresentMoney({ onInit, onUpdate }: Callbacks = {}): PresentMoney | undefined {
    const offer = OnlineConfig.Instance.presentMoney;
    const old = stored.get();
    if (old) {
      if (stored.repair()) {
        log.info('GameConfig PresentMoney 兼容旧版：', old);
        onUpdate?.(old);
      }
      log.info('新版现金红包数据：', old);
      return old;
    }
    if (!offer.status || lastLevel() > offer.initiateSmallLevel) return undefined;
    const first = completeRecord({ ...offer, quantityReceivedIndex: -1, changedEnergy: false }, lastLevel());
    log.info('GameConfig PresentMoney 初始化：', first);
    stored.set(first);
    log.info('GameConfig PresentMoney 记录：', first);
    onInit?.(first);
    log.info('新版现金红包数据：', first);
    return first;
  }
  /** Stores a record; an existing one is replaced only with `force`. Returns whether it was stored. */
  function setPresentMoney(record: PresentMoney, force = false): boolean {
    const may = force || !getPresentMoney();
    if (may) {
      stored.set(record);
      log.info('GameConfig PresentMoney 重置：', record);
    } else log.error('现金已保存，不能再次保存');
    return may;
  }
  function change(to: Partial<PresentMoney>): void {
    const record = stored.get();
    if (record) setPresentMoney({ ...record, ...to }, true);
  }
  const received = (): number => getPresentMoney()?.quantityReceivedIndex ?? -1;

  /** Returns how often today's rewards were received (by UTC): all of them, those of one source, or a single one. */
  function getTodayRewardData(): Today;
  function getTodayRewardData(source: RewardSource): Today[RewardSource];
  function getTodayRewardData(source: RewardSource, reward: Reward): Today[RewardSource][Reward];
  function getTodayRewardData(source?: RewardSource, reward?: Reward) {
    const all = today.get();
    if (!source) return all;
    return reward ? all[source][reward] : all[source];
  }

  return {
    getPresentMoney,
    setPresentMoney,
    getPresentMoneyQuantityReceivedIndex: received,
    addPresentMoneyQuantityReceivedIndex: () => change({ quantityReceivedIndex: received() + 1 }),
    isPresentMoneyChangedEnergy: (): boolean => stored.get()?.changedEnergy ?? false,
    setPresentMoneyIsChangedEnergy: () => change({ changedEnergy: true }),

    /** Notes the current time as that of the first start if none is stored. Each start does so. */
    initUserRegisterDateTime: (): void => initItem(Key.userRegisterDateTime, String(engine.date().getTime())),
    /** When the game was first started. */
    getUserRegisterDateTime: () => new Date(registered.get()),
    resetUserRegisterDateTime(time = engine.date().getTime()): void {
      registered.set(time);
      log.info('GameConfig用户注册时间：', time, '->', new Date(time));
    },

    getTodayRewardData,
    /** How often the reward was received for a video, or for a share, today (by UTC). */
    getTodayRewardGetFrequency: (source: RewardSource, reward: Reward): number =>
      getTodayRewardData(source, reward).todayFrequency,
    addTodayRewardGetFrequency(source: RewardSource, reward: Reward, times = 1): void {
      const rewards = today.get();
      rewards[source][reward].todayFrequency += times;
      today.set(rewards);
      log.info('修改今日奖励数据:', rewards);
    },

    /** Stores a count of 0 for the levels that the stored list lacks. Called at each start. */
    initRecordAllLevelState,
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

/**
 * Makes a valid record of a stored one. What is missing or damaged comes from the online settings; the packets received
 * are then counted from the levels passed.
 */
function completeRecord(old: object, lastLevel: number): PresentMoney {
  const offer: Readonly<Record<string, unknown>> = OnlineConfig.Instance.presentMoney;
  const intact = Object.entries(old).filter(([field, value]) => !(field in offer) || isLike(offer[field], value));
  const record = { ...offer, ...Object.fromEntries(intact) } as Partial<PresentMoney> & OnlineSettings['presentMoney'];
  const { initiateSmallLevel, spaceNextSmallLevel, quantityReceivedIndex: index, changedEnergy } = record;
  const gaps = (old as Partial<PresentMoney>).spaceNextSmallLevel_1;
  const passed = Math.floor((lastLevel - initiateSmallLevel) / Math.max(1, spaceNextSmallLevel));
  return {
    ...record,
    spaceNextSmallLevel_1: [gaps, [spaceNextSmallLevel]].find(areGaps) ?? [],
    quantityReceivedIndex: Math.max(-1, Number.isInteger(index) ? (index as number) : passed),
    changedEnergy: changedEnergy === true,
  };
}

/** Whether `value` has the type of `model`. All lists hold numbers. */
const isLike = (model: unknown, value: unknown): boolean =>
  Array.isArray(model)
    ? Array.isArray(value) && value.every((item) => typeof item === 'number')
    : typeof value === typeof model;

/** Whether these are gaps between levels with packets, each of at least one level. */
const areGaps = (found: unknown): found is number[] =>
  Array.isArray(found) && found.every((gap) => Number.isInteger(gap) && gap >= 1);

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
