/** Films a gesture: six pictures, from just before its end to 6.5 s after it, when the result dialog shows. */
import { TICK } from '#engine/engine';
import type { Point } from '#engine/geometry';
import type { GamePage } from '../../test/browser/page';
import type { Hand } from '../../test/hands';
import type { Player } from '../../test/player';
import { perform } from '../../test/sentences';

/** The length of a film, and the times of its last five pictures, in seconds after the end of the gesture. */
export const FILM_SECONDS = 6.5;
const TIMES = [0.15, 0.9, 2.2, 3.6, FILM_SECONDS];

export const FILM_CAPTIONS = ['just before the end', ...TIMES.map((time) => `${time} s later`)];

export interface Film {
  readonly pngs: readonly Buffer[];
  /** The way of each finger up to the first picture, in design units from the middle of the scene. */
  readonly ways: readonly (readonly Point[])[];
}

/**
 * Plays sentences, and returns the film of the last one.
 * @param fail told why a sentence could not be played. The film then shows the game as it is.
 */
export async function filmOf(page: GamePage, sentences: string, fail: (error: Error) => void): Promise<Film> {
  const all = sentences.split(',');
  let last = all.length - 1;
  while (last > 0 && /^\s*see\b/.test(all[last] as string)) last -= 1;
  const hands = new Map<string, Hand>();
  const film = new Filming(page);
  try {
    await perform(film, all.slice(0, last).join(), undefined, hands);
    film.rolling = true;
    await perform(film, all.slice(last).join(), undefined, hands);
  } catch (error) {
    // Who films a level doesn't know its parts, and is not to learn them from a slip of the pen.
    fail(new Error((error as Error).message.replace(/\. Its parts: .*|: "[^"]*" lies over it$/, '')));
  }
  return film.finish();
}

/**
 * Plays on a page, and keeps the pictures since the last end: the moment when a finger lifts, a text is confirmed or
 * the phone is turned.
 */
class Filming implements Player {
  /** Whether pictures are taken. Default: false. */
  rolling = false;
  readonly #pngs: Buffer[] = [];
  /** The ways of the fingers that are down together, or were last. */
  #ways: Point[][] = [];
  #fingersDown = 0;
  /** The seconds since the last end. */
  #seconds = 0;

  constructor(private readonly page: GamePage) {}

  locate: Player['locate'] = (place) => this.page.locate(place);
  aim: Player['aim'] = (place, lean) => this.page.aim(place, lean);
  see: Player['see'] = (part, state) => this.page.see(part, state);
  seeAt: Player['seeAt'] = (part, place) => this.page.seeAt(part, place);
  type: Player['type'] = (into, text) => this.page.type(into, text, () => this.#begin());

  async press(at: Point) {
    const { move, lift } = await this.page.press(at);
    if (this.#fingersDown === 0) this.#ways = [];
    this.#fingersDown += 1;
    const way = [at];
    this.#ways.push(way);
    return {
      move: (to: Point) => {
        way.push(to);
        return move(to);
      },
      lift: async () => {
        await this.#begin();
        await lift();
        this.#fingersDown -= 1;
        this.#seconds = TICK;
      },
    };
  }
  async tilt(reading: Parameters<Player['tilt']>[0]): Promise<void> {
    await this.#begin();
    await this.page.tilt(reading);
  }
  async wait(seconds: number): Promise<void> {
    const end = this.#seconds + seconds;
    while (this.#pngs.length > 0) {
      const next = TIMES[this.#pngs.length - 1];
      if (next === undefined || next > end + TICK / 2) break;
      await this.page.wait(next - this.#seconds);
      this.#seconds = next;
      this.#pngs.push(await this.page.screenshot());
    }
    await this.page.wait(Math.max(0, end - this.#seconds));
    this.#seconds = end;
  }

  /** Films the rest, and returns the pictures. A gesture without an end, such as `press` or `wait`, ends now. */
  async finish(): Promise<Film> {
    this.rolling = true;
    if (this.#pngs.length === 0) await this.#begin();
    await this.wait(Math.max(0, FILM_SECONDS - this.#seconds));
    return { pngs: this.#pngs, ways: this.#ways };
  }

  async #begin(): Promise<void> {
    if (!this.rolling) return;
    this.#pngs.splice(0, Number.POSITIVE_INFINITY, await this.page.screenshot());
    this.#seconds = 0;
  }
}
