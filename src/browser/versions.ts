/** Browsers may keep pictures for ever, so a built game asks for each with the version of its file. */
import versions from 'virtual:pictures/versions';
import { timeoutSignal } from './timeoutSignal';

type Versions = Readonly<Record<string, string>>;

let levels: Promise<Versions> | undefined;

/**
 * The URL to fetch for a picture: its address with `?v=` and its version. The first level picture waits for the table
 * of the levels' versions. If that doesn't come, the promise rejects and the next call asks for the table again.
 */
export async function versioned(url: string): Promise<string> {
  if (!versions) return url;
  const version = versions.screens[url] ?? (await levelVersions(versions.levelsFile))[url];
  return version ? `${url}?v=${version}` : url;
}

const TIMEOUT_MS = 20_000;

function levelVersions(file: string): Promise<Versions> {
  levels ??= get(file, 'default')
    // It may have arrived cut off, and would stay so in the browser's cache.
    .catch(() => get(file, 'reload'))
    .catch((error) => {
      levels = undefined;
      throw error;
    });
  return levels;
}

async function get(file: string, cache: RequestCache): Promise<Versions> {
  const response = await fetch(file, { cache, signal: timeoutSignal(TIMEOUT_MS) });
  if (!response.ok) throw new Error(`${response.status} for ${file}`);
  return response.json();
}
