import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { write } from '#engine/storage';
import { counter } from './counters';
import { Key } from './keys';
import { storedFlag, storedNumber, storedRecord } from './stored';

/** Sharing's part of the saved game: the chat groups shared to today, and what the player was told about sharing. */
export function sharedGroups() {
  const getTodayDate = (): number => engine.date().getDate();
  const told = storedFlag(Key.tellUserShareFunction);
  const judged = storedFlag(Key.hasShareJudgeCallback, true);
  const sameGroupNotices = counter(Key.wxShareSameOpenGIDTodayInfoTime);
  const day = storedNumber(Key.todayDate, getTodayDate());
  const used = storedRecord<string[] | undefined>(Key.openGIdKey, (found) =>
    Array.isArray(found) ? found : undefined,
  );

  const today = {
    isToldUserShareFunction: told.get,
    toldUserShareFunction: () => told.set(true),
    hasShareJudgeCallback: judged.get,
    setShareJudgeCallback: judged.set,

    /** Whether to tell the player again that a group was already used today. In practice always true. */
    shouldInfoWXShareSameOpenGIDToday: () => sameGroupNotices.get() < Number.MAX_VALUE,
    getWXShareSameOpenGIDTodayInfoTime: sameGroupNotices.get,
    addWXShareSameOpenGIDTodayInfoOneTime: sameGroupNotices.add,

    /** The ids of the groups that were shared to today. */
    getOpenGIdKey(): readonly string[] {
      const groups = used.get() ?? [];
      log.info('getOpenGIdKey: ', groups, groups.length);
      return groups;
    },
    isInOpenGIdArray(group: string): boolean {
      log.info('isInOpenGIdArray: ', group);
      return today.isInArray(today.getOpenGIdKey(), group);
    },
    isInArray: (list: readonly unknown[], value: unknown): boolean => list.includes(value),
    /** Adds a group to those shared to today. */
    setOpenGIdKey(group: string): void {
      if (!today.isInOpenGIdArray(group)) used.set([...today.getOpenGIdKey(), group]);
    },
    removeAllOpenGIdArray: () => used.set(undefined),

    /** Today's day of the month, in local time. */
    getTodayDate,
    setTodayDate: (date: number): void => write(Key.todayDate, String(date)),
    /** Empties the list of groups if the day has changed. */
    checkDateIsSame(): void {
      if (day.get() === getTodayDate()) return;
      today.removeAllOpenGIdArray();
      today.setTodayDate(getTodayDate());
    },
  };
  return today;
}
