/** The oldest browsers that the game supports, and pages that can do no more than they. */
import type { CompatStatement, Identifier, SimpleSupportStatement } from '@mdn/browser-compat-data';
import type { Page } from 'playwright-core';

/**
 * Each as Vite calls it. The types of the web for the game's code are as old: `@typescript/lib-dom` in package.json.
 */
export const OLDEST_BROWSERS = ['chrome94', 'firefox98', 'safari15.4'];

/**
 * What Vite converts the game for. For browsers before these it would turn the private fields of classes into maps, and
 * frames would take a third longer. The older ones have such fields too, but for a fault that
 * tools/playthrough/safariFaults.ts finds.
 */
export const BUILD_TARGETS = { target: ['chrome98', 'firefox98', 'safari16'], cssTarget: OLDEST_BROWSERS };

const PHONES = { chrome: 'chrome_android', firefox: 'firefox_android', safari: 'safari_ios' } as const;

/** Takes from a page, before it loads, every function and property that a phone with this browser lacks. */
export async function makeOld(page: Page, browser: string): Promise<void> {
  // Not imported above: this is a file of 20 MB, and every build reads these lines.
  const { default: data } = await import('@mdn/browser-compat-data/forLegacyNode');
  const [, name, version] = /^(\D+)(.+)/.exec(browser) as unknown as [string, keyof typeof PHONES, string];
  /** Whether the browser is as new as a version, such as "15.4", "≤37" or "preview". */
  const reaches = (other: string | false = false) => other && Number(version) >= Number(other.replace('≤', ''));
  const offers = (one: SimpleSupportStatement) =>
    reaches(one.version_added) && !reaches(one.version_removed) && !one.flags && !one.prefix && !one.alternative_name;
  const lacks = ({ support }: CompatStatement) => ![support[PHONES[name]] ?? []].flat().some(offers);
  /** The paths of what is missing in a feature, its members first: `['Array', 'toSorted']`. */
  const missing = ({ __compat, ...members }: Identifier, path: readonly string[] = []): (readonly string[])[] => [
    ...Object.entries(members).flatMap(([name, member]) => missing(member, [...path, name.replace(/_static$/, '')])),
    ...(__compat && lacks(__compat) ? [path] : []),
  ];
  await page.addInitScript(remove, [...missing(data.javascript.builtins as Identifier), ...missing(data.api)]);
}

/** Runs in the page. */
function remove(paths: readonly (readonly string[])[]): void {
  const unnamed: Record<string, unknown> = { Window: window, TypedArray: Object.getPrototypeOf(Int8Array) };
  for (const path of paths) {
    // biome-ignore lint/suspicious/noExplicitAny: any of the page's objects
    const owner = path.slice(0, -1).reduce<any>((at, step) => unnamed[step] ?? at?.[step], window);
    for (const holder of [owner, owner?.prototype])
      if (Object(holder) === holder) Reflect.deleteProperty(holder, path.at(-1) as string);
  }
}
