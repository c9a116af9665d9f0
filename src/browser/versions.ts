/** Browsers may keep pictures for ever, so a built game asks for each with the version of its file. */
import versions from 'virtual:pictures/versions';
import { timeoutSignal } from './timeoutSignal';

type Versions = Readonly<Record<string, string>>;

let levels: Promise<Versions> | undefined;

/**
 * The URL to fetch for a picture: its address with `?v=` and its version. The first level picture waits for the table
 * of the levels' versions. If that doesn't come, the promise rejects and the next call asks for the table again.
 */
export async function versioned(url: string, cache: RequestCache): Promise<string> {
  if (!versions) return url;
  const version = versions.screens[url] ?? (await levelVersions(versions.levelsFile, cache))[url];
  return version ? `${url}?v=${version}` : url;
}

const TIMEOUT_MS = 20_000;

function levelVersions(file: string, cache: RequestCache): Promise<Versions> {
  levels ??= fetch(file, { cache, signal: timeoutSignal(TIMEOUT_MS) })
    .then((response) => (response.ok ? response.json() : Promise.reject(new Error(`${response.status} for ${file}`))))
    .catch((error) => {
      levels = undefined;
      throw error;
    });
  return levels;
}
