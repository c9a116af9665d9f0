import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { ConfigParent, Key } from '#shell/saved/gameConfigUtils';
import { type Ranking, type RankingWeek, rankingIn } from './remote/serviceHost';

const EMPTY: Ranking = { last_week_rank: { rank_id: '0', data: [] }, week_rank: { rank_id: '0', data: [] }, date: '' };

/** The stored ranking of videos, which serves for the rest of its day, and the player's part in it. */
export class TopVideoConfig extends ConfigParent {
  /** The one instance of the running game, made by `start`. */
  static Instance: TopVideoConfig;
  /** Makes `Instance`, and stores what is not there yet. */
  static start(): void {
    const config = new TopVideoConfig();
    config.initNumber(Key.Top50VideoAward, 0);
    config.initObject(Key.Top50VideoIDArr, []);
    config.initTop50VideoRank();
    TopVideoConfig.Instance = config;
  }

  /** Today's date on this device, such as "2026-01-02". */
  static getCurrentDate(): string {
    const today = engine.date();
    const two = (number: number) => String(number).padStart(2, '0');
    return `${today.getFullYear()}-${two(today.getMonth() + 1)}-${two(today.getDate())}`;
  }

  /** Stores an empty ranking if there is none. */
  initTop50VideoRank(): void {
    this.initObject(Key.Top50VideoRankData, EMPTY);
  }

  /** Stores a ranking that is complete. Returns whether it was. */
  setTop50VideoRankData(ranking: unknown): boolean {
    const complete = rankingIn(ranking);
    if (complete) this.setObjectItem(Key.Top50VideoRankData, complete);
    else log.warn('top50 Video 数据不完整');
    return complete !== undefined;
  }
  /** The day of the stored ranking; `''` if there is none. */
  getTop50Video_date(): string {
    return this.#ranking.date;
  }
  /** Last week's ranking, with the id -1 if there is none. */
  getTop50Video_lastRank(): RankingWeek {
    return known(this.#ranking.last_week_rank);
  }
  /** This week's ranking, with the id -1 if there is none. */
  getTop50Video_curRank(): RankingWeek {
    return known(this.#ranking.week_rank);
  }

  /** Whether last week's award has been received, or was not due. */
  getTop50VideoAward(): boolean {
    return this.getIntItem(Key.Top50VideoAward) !== 0;
  }
  setTop50VideoAward(settled: boolean): void {
    this.setIntItem(Key.Top50VideoAward, settled ? 1 : 0);
  }

  /** The ids of the player's own videos. Nothing in the game adds to them yet. */
  getTop50VideoIDArr(): readonly unknown[] {
    const ids = this.getObjectItem(Key.Top50VideoIDArr);
    return Array.isArray(ids) ? ids : [];
  }
  pushTop50VideoIDArr(id: string): void {
    this.setObjectItem(Key.Top50VideoIDArr, [...this.getTop50VideoIDArr(), id]);
  }

  get #ranking(): Ranking {
    return rankingIn(this.getObjectItem(Key.Top50VideoRankData)) ?? EMPTY;
  }
}

const known = (week: RankingWeek): RankingWeek => (week.rank_id ? week : { rank_id: -1, data: [] });
