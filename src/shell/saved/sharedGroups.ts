import { engine } from '#engine/engine';
import { write } from '#engine/storage';
import { counter } from './counters';
import { storedFlag, storedNumber, storedRecord } from './stored';

/** The chat groups that the player has shared to today, and what they were told about sharing. */
export function groups() {
  const getTodayDate = (): number => engine.date().getDate();
  const told = storedFlag('tellUserShareFunction');
  const judged = storedFlag('hasShareJudgeCallback', true);
  const sameGroupNotices = counter('wxShareSameOpenGIDTodayInfoTime');
  const day = storedNumber('todayDate', getTodayDate());
  const used = storedRecord<string[] | undefined>('openGIdKey2', (found) => (Array.isArray(found) ? found : undefined));

  const today = {
    isToldUserShareFunction: told.get,
    toldUserShareFunction: () => told.set(true),
    hasShareJudgeCallback: judged.get,
    setShareJudgeCallback: judged.set,

    /** Whether to say once more that a group was already used today: there is no limit. */
    shouldInfoWXShareSameOpenGIDToday: () => sameGroupNotices.get() < Number.MAX_VALUE,
    getWXShareSameOpenGIDTodayInfoTime: sameGroupNotices.get,
    addWXShareSameOpenGIDTodayInfoOneTime: sameGroupNotices.add,

    getOpenGIdKey: (): readonly string[] => used.get() ?? [],
    isInOpenGIdArray: (group: string): boolean => today.getOpenGIdKey().includes(group),
    /** Adds a group. */
    setOpenGIdKey(group: string): void {
      if (!today.isInOpenGIdArray(group)) used.set([...today.getOpenGIdKey(), group]);
    },
    removeAllOpenGIdArray: () => used.set(undefined),

    /** The day of the month, where the player is. */
    getTodayDate,
    setTodayDate: (date: number): void => write('todayDate', String(date)),
    /** On another day all groups are new again. */
    checkDateIsSame(): void {
      if (day.get() === getTodayDate()) return;
      today.removeAllOpenGIdArray();
      today.setTodayDate(getTodayDate());
    },
  };
  return today;
}
