import type { Page } from 'playwright-core';
import type { ViteDevServer } from 'vite';
import { TICK } from '#engine/engine';
import { picturesOf } from '../../pictures/plugin';
import { type GamePage, silence } from '../../test/browser/page';
import { homeOf, type Run, startRun, startServer } from '../../test/browser/run';
import { LEVELS, parseLevelName } from '../../test/levelFolders';
import { reasonOf } from '../../test/reason';
import { RESULT_SECONDS, WITHOUT_PROMPTS } from '../../test/road';
import { perform, splitSetup } from '../../test/sentences';
import { AFTERMATH, isFault, outcomeOf } from '../../test/table';
import { Changes } from './changes';
import { FILM_SECONDS, type Film, filmOf } from './film';
import { gridOver } from './grid';
import { invalidate, needsNewPage, needsNewServer, startUrl } from './modules';
import { PHONE, type Shot } from './shots';

export interface Photo {
  readonly shot: Shot;
  /** One picture, or the five of a film. Empty if the scene did not open. */
  readonly pictures: readonly Picture[];
  /** The sounds, marks and results that followed the shot's sentences, as in plays.ts. Undefined without sentences. */
  readonly outcome: string | undefined;
  /** What juts out of the level's card, as `dog 23 over the left edge`. Empty for a film. */
  readonly overhangs: readonly string[];
  readonly errors: readonly string[];
}

export interface Picture {
  readonly png: Buffer;
  /** The SVG that lies over it, if the shot asks for coordinates. */
  readonly grid: Buffer | undefined;
}

/** A page keeps every version of a module that it has imported, so it is replaced after so many shots. */
const SHOTS_PER_PAGE = 100;
/** The ticks between two looks for the result dialog. */
const STEP = 6;
/** A shot that takes longer is given up: its level may be in an endless loop. */
const TIMEOUT_SECONDS = 60;

/** Takes screenshots of the game in one page that stays open. Each shot starts a new game with empty storage. */
export class Camera {
  #page: GamePage | undefined;
  #shotsOfPage = 0;
  /** The files that the page has failed to import. It would never ask for their URLs again. */
  readonly #failedFiles = new Set<string>();
  /** The faults of all recipes, each beginning with its file. */
  #recipeProblems: readonly string[] = [];

  static async start(): Promise<Camera> {
    const changes = new Changes();
    const serverErrors: string[] = [];
    const server = startServer((message) => serverErrors.push(message));
    return new Camera(await startRun(server.then(homeOf), true), await server, changes, serverErrors);
  }
  private constructor(
    private readonly run: Run,
    private readonly server: ViteDevServer,
    private readonly changes: Changes,
    /** The dev server's errors during the present shot: files that don't compile, pictures that can't be drawn. */
    private readonly serverErrors: string[],
  ) {}

  /** Catches up with the files on disk. `'outdated'` means that only a new process can do that. */
  async refresh(): Promise<'fresh' | 'outdated'> {
    const { server } = this;
    const changes = this.changes.take();
    if (!this.run.browser.isConnected() || changes.some((change) => needsNewServer(server, change))) return 'outdated';
    for (const file of this.#failedFiles) changes.push({ file, edited: true });
    this.#failedFiles.clear();
    if (changes.length > 0) invalidate(server, changes);
    if (changes.some(needsNewPage)) await this.#closePage();
    this.#recipeProblems = (await picturesOf(server.config).refresh()).problems;
    return 'fresh';
  }

  /** The first play that wins a level, from its plays.ts as of the last `refresh`. */
  async solutionOf(level: string): Promise<string | undefined> {
    const plays = await this.server.ssrLoadModule('/test/levelPlays.ts');
    return (plays as typeof import('../../test/levelPlays')).solutionOf(level);
  }

  /** Throws if the game can't start at all. Any other error is in the photo. */
  async take(shot: Shot): Promise<Photo> {
    this.serverErrors.length = 0;
    if (this.#shotsOfPage >= SHOTS_PER_PAGE || this.#page?.page.isClosed()) await this.#closePage();
    this.#page ??= await this.#openPage();
    this.#shotsOfPage += 1;
    const page = this.#page;
    const timeout = setTimeout(() => {
      page.errors.push(`Not done after ${TIMEOUT_SECONDS} s`);
      void page.page.close();
    }, TIMEOUT_SECONDS * 1000);
    const pictures = await this.#pictures(page, shot).catch((error) => void page.errors.push(reasonOf(error)));
    const overhangs =
      pictures && !shot.film && parseLevelName(shot.name)
        ? await page.page
            .evaluate(() => window.game.overhangs())
            .catch((error) => void page.errors.push(reasonOf(error)))
        : [];
    const outcome =
      pictures && shot.after
        ? await outcomeIn(page, shot.film ? FILM_SECONDS : 0).catch((error) => void page.errors.push(reasonOf(error)))
        : undefined;
    clearTimeout(timeout);
    const errors = [...this.#problemsOf(shot.name), ...this.serverErrors, ...page.errors.splice(0).filter(isFault)];
    const crashed = await page.scene.then(
      () => false,
      () => true,
    );
    if (crashed) await this.#closePage();
    return { shot, pictures: pictures ?? [], outcome, overhangs: overhangs ?? [], errors };
  }

  async close(): Promise<void> {
    await Promise.all([this.run.end(), this.server.close()]);
  }

  async #pictures(page: GamePage, { name, after, size, grid, film, ending }: Shot): Promise<Picture[]> {
    const { setup, sentences } = splitSetup(after);
    // Life rests in a single picture, so that each is like the last.
    await page.page.emulateMedia({ reducedMotion: film ? 'no-preference' : 'reduce' });
    // Films and endings lead to the result dialog, which no prompt may cover.
    const stored = film || ending ? { ...WITHOUT_PROMPTS, ...setup.stored } : setup.stored;
    const begin = async () => {
      await page.restart({ ...setup, ...(stored && { stored }) }, await startUrl(this.server));
      await page.resize(size);
      if (parseLevelName(name)) await page.begin(name);
      else {
        await page.go(name.includes('/') ? `?dialog=${name}` : `?scene=${name}`);
        // By then every dialog that opens by itself has come.
        await page.wait(1);
      }
    };
    await begin();
    // A play that fails halfway is still worth a look.
    const fail = (error: unknown) => void page.errors.push(reasonOf(error));
    let shown: Film;
    if (film) shown = await filmOf(page, sentences, fail);
    else {
      await perform(page, sentences).catch(fail);
      const ticks = ending && (await ticksToResult(page));
      if (ticks) {
        // The dialog covers the ending, so the level is won once more and watched until just before.
        await begin();
        await perform(page, sentences).catch(fail);
        await page.wait((ticks - STEP) * TICK);
      }
      shown = { pngs: [await page.screenshot()], ways: [] };
    }
    const [middle, oneRight] = [await page.place(), await page.place(undefined, { x: 1, y: 0 })];
    const gridWith = (ways: Film['ways']) => (grid ? gridOver(size, middle, oneRight.x - middle.x, ways) : undefined);
    return shown.pngs.map((png, i) => ({ png, grid: gridWith(i === 0 ? shown.ways : []) }));
  }

  async #openPage(): Promise<GamePage> {
    try {
      const page = await this.run.open('?scene=SmallScene&still', { viewport: PHONE }, prepare);
      await page.stopFrames();
      page.madeFingers = true;
      page.page.on('response', (response) => {
        if (response.status() >= 400 && response.request().resourceType() === 'script')
          this.#failedFiles.add(new URL(response.url()).pathname.slice(1));
      });
      return page;
    } catch (error) {
      throw new Error([...this.#problemsOf(''), ...new Set(this.serverErrors), reasonOf(error)].join('\n'));
    }
  }

  async #closePage(): Promise<void> {
    await this.#page?.page.close();
    this.#page = undefined;
    this.#shotsOfPage = 0;
  }

  /** The faults in the recipes of this level and of the screens. Other levels may be unfinished. */
  #problemsOf(name: string): string[] {
    return this.#recipeProblems.filter((one) => !one.startsWith(LEVELS) || one.includes(`/${name}.pictures.ts`));
  }
}

/**
 * Lets the play run out as a test does, since a mark may come later than the last picture, and returns its outcome.
 * @param passed the seconds of it that have passed
 */
async function outcomeIn(page: GamePage, passed: number): Promise<string> {
  // Nobody sees the rest.
  await page.page.emulateMedia({ reducedMotion: 'reduce' });
  await page.wait(Math.max(0, AFTERMATH - passed));
  return outcomeOf(await page.record);
}

/**
 * Runs a won level until its result dialog shows, without drawing it. Returns the ticks, or undefined if none comes.
 */
function ticksToResult(page: GamePage): Promise<number | undefined> {
  return page.page.evaluate(
    async ([step, most]) => {
      for (let ticks = step; ticks <= most; ticks += step) {
        for (let i = 0; i < step; i += 1) await window.game.tick();
        try {
          window.game.see('LevelPlayedResult.container', 'shown');
          return ticks;
        } catch {}
      }
      return undefined;
    },
    [STEP, RESULT_SECONDS / TICK] as const,
  );
}

async function prepare(page: Page): Promise<void> {
  await silence(page);
  // Vite's messages never reach the page, or its error overlay would cover all later shots.
  await page.routeWebSocket(/./, () => {});
}
