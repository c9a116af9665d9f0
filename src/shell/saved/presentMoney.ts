import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { levelCount } from '../byOrder';
import { OnlineConfig, type OnlineSettings } from '../onlineConfig';
import { numberIn, recordIn, storedNumber, storedRecord } from './stored';

/** The offer as it stood when the first packet was due, and how far the player has come with it. */
export interface PresentMoney extends Readonly<OnlineSettings['presentMoney']> {
  /** The last packet received, from 0 on. */
  readonly quantityReceivedIndex: number;
  /** The balance expired and was turned into virtual keys. */
  readonly changedEnergy: boolean;
}

/** Who wants to know that the record was begun, or that one of an earlier version was made whole. */
type Told = Partial<Record<'onInit' | 'onUpdate', (record: PresentMoney) => void>>;

type Way = 'adVideo' | 'share';
type Today = Record<Way, { presentMoney: { todayFrequency: number } }>;

const DAY = 86_400_000;

/** What the cash red packet goes by: its record, today's videos and shares, the plays of each level. */
export function presentMoney(lastLevel: () => number) {
  const stored = storedRecord('presentMoney', (found) => whole(found, lastLevel()));
  const registered = storedNumber('userRegisterDateTime', engine.date().getTime());
  const today = storedRecord('todayRewardData', rewards);
  const plays = storedRecord('RecordAllLevelState', levelPlays);
  plays.repair();

  const day = storedNumber('recordDayFrom19700101', 0);
  const now = Math.ceil(engine.date().getTime() / DAY);
  if (day.get() !== now) {
    today.set(rewards(undefined));
    day.set(now);
  }

  /** Begins the record when the offer is on and the player hasn't passed its first level. */
  function getPresentMoney({ onInit, onUpdate }: Told = {}): PresentMoney | undefined {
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
    /** Only by force does it take the place of another; answers whether it was stored. */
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

    getUserRegisterDateTime: () => new Date(registered.get()),
    resetUserRegisterDateTime: (time = engine.date().getTime()): void => registered.set(time),

    getTodayRewardData: today.get,
    getTodayRewardGetFrequency: (way: Way, reward: 'presentMoney'): number => today.get()[way][reward].todayFrequency,
    addTodayRewardGetFrequency(way: Way, reward: 'presentMoney', times = 1): void {
      const rewards = today.get();
      rewards[way][reward].todayFrequency += times;
      today.set(rewards);
    },

    getRecordAllLevelState: plays.get,
    setRecordAllLevelState: plays.set,
    /** How often a level of the main order was played. */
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

/** Records of earlier versions lack fields. Theirs counted the packets by the levels alone. */
function whole(found: unknown, lastLevel: number): PresentMoney | undefined {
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
  const times = (way: Way) => ({
    presentMoney: { todayFrequency: numberIn(found, way, 'presentMoney', 'todayFrequency') ?? 0 },
  });
  return { adVideo: times('adVideo'), share: times('share') };
}

function levelPlays(found: unknown) {
  return Array.from({ length: levelCount(1) }, (_, at) => ({
    levelTag: at + 1,
    playFrequency: numberIn(found, at, 'playFrequency') ?? 0,
  }));
}
