/** Reloads the game's page, and finds out whether the server has a new release of it. */
import { timeoutSignal } from './timeoutSignal';

/** A reload that comes later than this would take the player out of whatever they have begun since. */
const TIMEOUT_MS = 5000;
/** How long a page that was handed something asks for no other release. */
const REST_MS = 60_000;

/** What the page before this one passed to `reload`. The browser keeps it with the page's entry in the history. */
export const handover: unknown = history.state;
history.replaceState(null, '');

/** Reloads the page. Resolves with false if no server answers: offline, an error page would replace the game. */
export async function reload(next: () => unknown = () => null): Promise<boolean> {
  if (!(await askForPage())) return false;
  history.replaceState(next(), '');
  location.reload();
  return true;
}

/** Whether the server's page names other code than this one. False if no server answers. */
export async function isReplaced(): Promise<boolean> {
  // While several servers change over, they could send the player to and fro.
  if (handover && performance.now() < REST_MS) return false;
  const page = await askForPage();
  const code = page && codeOf(new DOMParser().parseFromString(page, 'text/html'));
  return !!code && code !== codeOf(document);
}

const codeOf = (page: Document): string =>
  Array.from(page.querySelectorAll('script[type=module]'), (script) => script.getAttribute('src')).join();

/** The server's present page. Undefined if it doesn't come. */
async function askForPage(): Promise<string | undefined> {
  try {
    const answer = await fetch(location.href, { cache: 'no-store', signal: timeoutSignal(TIMEOUT_MS) });
    return answer.ok ? await answer.text() : undefined;
  } catch {
    return undefined;
  }
}
