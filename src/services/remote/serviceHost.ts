/**
 * The three things that the game asks its operators' own server, the service host, and how to read the answers. A
 * reader returns `undefined` for an answer that lacks what the game relies on.
 */
import { engine } from '#engine/engine';
import { ProductConfig } from '#shell/productConfig';
import { recordIn } from '#shell/saved/stored';

/** The paths of the service host, to be appended to its address. */
export const ServicePath = {
  /** The weekly ranking of videos: see `readRanking`. */
  ranking: 'api/stat/video-like/rank',
  /** The server's clock: see `readTimestamp`. */
  timestamp: 'timestamp',
  /** The city that the player's address belongs to: see `readCity`. */
  region: 'api/ip_region',
} as const;

/** One video of the ranking. The server may leave out what it doesn't know. */
export interface RankingRow {
  readonly video_id?: string;
  /** The place in the ranking, from 1. */
  readonly rank?: number;
  readonly cover_url?: string;
  /** How many people like the video. */
  readonly digg_count?: number;
}
const ROW_TYPES: Readonly<Record<string, string>> = {
  video_id: 'string',
  rank: 'number',
  cover_url: 'string',
  digg_count: 'number',
} satisfies Record<keyof RankingRow, string>;

/** The ranking of one week. */
export interface RankingWeek {
  /** 0 if the server gave no whole ranking. */
  readonly rank_id: string | number;
  readonly data: readonly RankingRow[];
}

/** What the service host answers about the ranking. */
export interface Ranking {
  readonly last_week_rank: RankingWeek;
  readonly week_rank: RankingWeek;
  /** The day of the ranking, such as "2026-01-02". */
  readonly date: string;
}

/** Reads the ranking. */
export const readRanking = (text: string): Ranking | undefined => rankingIn(dataOf(text));

/** Returns parsed data as a ranking if it has a date and both weeks. A week that is not whole counts as empty. */
export function rankingIn(found: unknown): Ranking | undefined {
  const { last_week_rank, week_rank, date } = recordIn(found) ?? {};
  const last = weekIn(last_week_rank);
  const current = weekIn(week_rank);
  return last && current && typeof date === 'string' ? { last_week_rank: last, week_rank: current, date } : undefined;
}

/** Reads the server's clock, in seconds since 1970. */
export function readTimestamp(text: string): number | undefined {
  return /^\s*\d+(\.\d+)?\s*$/.test(text) ? Number(text) : undefined;
}

/** Reads the name of the player's city. */
export function readCity(text: string): string | undefined {
  const city = dataOf(text)?.city;
  return typeof city === 'string' && city !== '' ? city : undefined;
}

/**
 * Asks the service host for the time. `done` is called once, with the seconds since 1970, or with nothing if the host
 * can't be reached or answers with something else.
 */
export function askServerTime(done: (seconds?: number) => void): void {
  engine.platform.request({ url: ProductConfig.ServeDomainName + ServicePath.timestamp }, ({ status, text }) =>
    done(status === 200 ? readTimestamp(text) : undefined),
  );
}

/** The record `d` that holds the data of an answer. */
function dataOf(text: string): Readonly<Record<string, unknown>> | undefined {
  try {
    return recordIn(recordIn(JSON.parse(text))?.d);
  } catch {
    return undefined;
  }
}

function weekIn(found: unknown): RankingWeek | undefined {
  const week = recordIn(found);
  if (!week) return undefined;
  const { rank_id, data } = week;
  if ((typeof rank_id !== 'string' && typeof rank_id !== 'number') || !Array.isArray(data))
    return { rank_id: 0, data: [] };
  return { rank_id, data: data.filter(recordIn).map(rowIn) };
}

/** The fields of a video that can be used. */
function rowIn(found: object): RankingRow {
  return Object.fromEntries(Object.entries(found).filter(([field, value]) => typeof value === ROW_TYPES[field]));
}
