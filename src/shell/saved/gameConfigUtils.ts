/** Storage for features that keep records of their own, apart from the saved game. */
import { recordIn } from './stored';
import { StoredItems } from './storedItems';

/** The storage keys of these records. */
export const Key = Object.freeze({
  Top50VideoRankData: 'top50_VideoRank_Data',
  Top50VideoAward: 'top50_VideoAward',
  Top50VideoIDArr: 'top50_VideoID_Arr',
});

/** The base of a feature's stored settings. Its writes send no event. */
export class ConfigParent extends StoredItems {
  isNotExistString(value: unknown): boolean {
    return value == null || value === '' || value === 'NaN';
  }
  isNotExistNumber(value: unknown): boolean {
    return Number.isNaN(Number.parseFloat(String(value)));
  }
  /** Whether the value is neither a record nor a list. */
  isNotExistObject(value: unknown): boolean {
    return !Array.isArray(value) && !recordIn(value);
  }

  /** Stores a text under a key that holds none yet. */
  initString(key: string, value: string): void {
    if (this.isNotExistString(this.getItem(key))) this.setStringItem(key, value);
  }
  /** Stores a number under a key that holds none yet. */
  initNumber(key: string, value: number): void {
    if (this.isNotExistNumber(this.getItem(key))) this.setFloatItem(key, value);
  }
  /** Stores a record or a list under a key that holds none yet. */
  initObject(key: string, value: object): void {
    if (this.isNotExistObject(this.getObjectItem(key))) this.setObjectItem(key, value);
  }
}
