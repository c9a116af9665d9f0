import type { Browser } from 'playwright-core';
import { GamePage, silence } from '../../test/browser/page';
import { reasonOf } from '../../test/reason';
import { perform, splitSetup } from '../../test/sentences';
import { isFault, isWin, outcomeOf, type Plays, solutionIn } from '../../test/table';

/** A window so slim that the stage has its narrowest width. */
const SLIM_PHONE = { viewport: { width: 360, height: 800 }, hasTouch: true, isMobile: true };
/** A page keeps the code and the pictures of all its levels, so it is replaced after so many. */
const LEVELS_PER_PAGE = 50;
/** A level that takes longer is given up: it may be in an endless loop. */
const TIMEOUT_SECONDS = 120;
/** The seconds of the game within which the result must show after the last sentence. */
const RESULT_SECONDS = 12;
/** The game's warnings that mean a picture is missing. */
const NO_PICTURE = /was given no picture|not download|The size of .* is not known/;

/** Plays level after level in one browser, each in a new game. */
export class Phone {
  #page: GamePage | undefined;
  #levelsOfPage = 0;

  /** @param home the URL of the game's page */
  constructor(
    private readonly browser: Pick<Browser, 'newPage'>,
    private readonly home: string,
  ) {}

  /** Plays a level's solution, and returns all that went wrong, in order. Throws if the game can't start at all. */
  async faultsOf(level: string, plays: Plays): Promise<string[]> {
    const solution = solutionIn(plays);
    if (!solution) return ['No play wins it'];
    this.#page ??= await this.#openPage();
    this.#levelsOfPage += 1;
    const page = this.#page;
    const timeout = setTimeout(() => {
      page.errors.push(`Not done after ${TIMEOUT_SECONDS} s`);
      void page.page.close();
    }, TIMEOUT_SECONDS * 1000);
    await win(page, level, solution).catch((error) => page.errors.push(reasonOf(error)));
    clearTimeout(timeout);
    const faults = [...new Set(page.errors.filter(isFault))];
    // A page that has failed may be unfit for the next level.
    if (faults.length > 0 || this.#levelsOfPage >= LEVELS_PER_PAGE) {
      await page.page.close();
      [this.#page, this.#levelsOfPage] = [undefined, 0];
    }
    return faults;
  }

  async #openPage(): Promise<GamePage> {
    const empty = await this.browser.newPage(SLIM_PHONE);
    await silence(empty);
    const page = await GamePage.open(empty, `${this.home}?scene=SmallScene&still`, true);
    await page.stopFrames();
    empty.on('response', (response) => {
      if (response.status() >= 400) page.errors.push(`${new URL(response.url()).pathname} is missing`);
    });
    empty.on('console', (message) => {
      if (message.type() === 'warning' && NO_PICTURE.test(message.text())) page.errors.push(message.text());
    });
    return page;
  }
}

/** Plays a solution in a new game. Rejects unless the result of a win shows. */
async function win(page: GamePage, level: string, solution: string): Promise<void> {
  const { setup, sentences } = splitSetup(solution);
  await page.restart(setup);
  await page.begin(level);
  await perform(page, sentences);
  let shown = false;
  for (let waited = 0; !shown && waited < RESULT_SECONDS; waited += 1) {
    await page.wait(1);
    shown = await page.see('LevelPlayedResult.container', 'shown').then(
      () => true,
      () => false,
    );
  }
  const outcome = outcomeOf(await page.record);
  if (!isWin(outcome)) throw new Error(`Not won: "${solution}" gives ${outcome ? `"${outcome}"` : 'nothing'}`);
  if (!shown) throw new Error(`Won, but no result shows within ${RESULT_SECONDS} s`);
}
