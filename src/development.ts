/**
 * The page's entry in development and under test, in place of `main.ts`: opens what the URL names, such as
 * `?level=LevelKa9_3`, and sets `window.game`.
 */
import { startPage } from './page';

// Imported late, so that a build has the same first chunk as the players'.
startPage(async (browser) => (await import('../test/pageApi')).installPageApi(browser));
