import type { Browser } from 'playwright-core';
import { GamePage, silence } from '../../test/browser/page';
import { reasonOf } from '../../test/reason';
import { awaitResult, NEXT_BUTTON, RESULT_SECONDS, START_BUTTON } from '../../test/road';
import { perform, splitSetup } from '../../test/sentences';
import { isFault, isWin, outcomeOf, type Plays, solutionIn } from '../../test/table';
import type { PlayedLevel } from '../levelsNamed';

/** A window so slim that the stage has its narrowest width. */
const SLIM_PHONE = { viewport: { width: 360, height: 800 }, hasTouch: true, isMobile: true };
/** A page keeps the code and the pictures of all its levels, so it is replaced after so many. */
const LEVELS_PER_PAGE = 50;
/** A player of levels in turn loads the page again after so many. */
const LEVELS_BEFORE_BREAK = 3;
/** A level that takes longer is given up: it may be in an endless loop. */
const TIMEOUT_SECONDS = 120;
/** The game's warnings that mean a picture is missing. */
const NO_PICTURE = /was given no picture|not download|The size of .* is not known/;

/** Plays level after level in one browser, each in a new game. */
export class Phone {
  #page: GamePage | undefined;
  #levelsOfPage = 0;

  /**
   * @param home the URL of the game's page
   * @param banner whether a banner ad covers the foot of the window
   */
  constructor(
    private readonly browser: Pick<Browser, 'newPage'>,
    private readonly home: string,
    private readonly banner = false,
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

  /**
   * Plays levels as a new player does: in one game, from the start scene by "下一关" to the scene `end`. After three
   * levels the player leaves the page, and later goes on. Returns all that went wrong in the first level that fails,
   * beginning with its name.
   */
  async faultsInTurn(levels: readonly Pick<PlayedLevel, 'level' | 'plays'>[], end: string): Promise<string[]> {
    const page = await this.#openPage();
    await page.restart({});
    const faults = async (name: string, step: () => Promise<void>) => {
      await step().catch((error) => page.errors.push(reasonOf(error)));
      return page.errors.map((error) => `${name}: ${error}`);
    };
    for (const [index, { level, plays }] of levels.entries()) {
      const found = await faults(level, async () => {
        const { setup, sentences } = splitSetup(solutionIn(plays) ?? '');
        if (index === LEVELS_BEFORE_BREAK) {
          await page.reload();
          await page.stopFrames();
        }
        const starts = index === 0 || index === LEVELS_BEFORE_BREAK;
        if (starts) {
          await page.go('?scene=StartScene');
          await page.wait(1);
        }
        await page.follow(starts ? START_BUTTON : NEXT_BUTTON, level, setup);
        await solve(page, sentences);
      });
      if (found.length > 0) return found;
    }
    return faults('After the last level', async () => {
      await perform(page, `tap ${NEXT_BUTTON}, wait 0.5, wait 0.5`);
      const scene = await page.scene;
      if (scene !== end) throw new Error(`"${scene}" is running, not "${end}"`);
    });
  }

  async #openPage(): Promise<GamePage> {
    const empty = await this.browser.newPage(SLIM_PHONE);
    empty.setDefaultTimeout(TIMEOUT_SECONDS * 1000);
    await silence(empty);
    const address = `${this.home}?scene=SmallScene&still${this.banner ? '&banner' : ''}`;
    const page = await GamePage.open(empty, address, true);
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
  await solve(page, sentences);
}

/** Performs a solution's sentences in the running level. Rejects unless the result of a win shows. */
async function solve(page: GamePage, solution: string): Promise<void> {
  await perform(page, solution);
  const shown = await awaitResult(page);
  const outcome = outcomeOf(await page.record);
  if (!isWin(outcome)) throw new Error(`Not won: "${solution}" gives ${outcome ? `"${outcome}"` : 'nothing'}`);
  if (!shown) throw new Error(`Won, but no result shows within ${RESULT_SECONDS} s`);
}
