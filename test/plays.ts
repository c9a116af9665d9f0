/**
 * How levels are won, and the mistakes that their tricks are about, as a table:
 *
 *     plays({ LevelSorn17_97: { 'drag smile to checkNode': 'tick won', 'drag smile 0 100': 'cross lost' } });
 */
import { describe, expect, test } from 'vitest';
import { TICK } from '#engine/engine';
import { library, openScene } from '#engine/loader';
import type { Node } from '#engine/node';
import type { Level } from '#level/level';
import { Entry } from '#level/scene';
import { open, type Play } from '#play';
import { type Hand, type Place, type Player, perform } from './sentences';

/** What is done, and what the player then hears and sees. */
export type Plays = Readonly<Record<string, string>>;

export function plays(levels: Readonly<Record<string, Plays>>): void {
  for (const [level, table] of Object.entries(levels)) playing(level, () => open(level), table);
}

/** The same for any start. */
export function playing(name: string, start: () => Promise<Play>, table: Plays): void {
  describe(name, () => {
    for (const [sentences, said] of Object.entries(table))
      test(sentences, async () => {
        expect(await record(await start(), sentences)).toBe(said);
      });
  });
}

/** A level that no table knows, to try the kit with; it is wired as the test says. */
export async function openWith<L extends Level>(Base: abstract new () => L, wire: (level: L) => void): Promise<Play> {
  class TriedLevel extends (Base as unknown as new () => Level) {
    openTouch() {
      wire(this as unknown as L);
    }
  }
  const play = await open('StartScene');
  library.offer({ tried: async () => ({ scenes: { TriedLevel: async () => ({ TriedLevel }) } }) });
  await library.openBundle('tried');
  await library.fetch('scenes', 'TriedLevel');
  openScene('TriedLevel');
  return play.wait(3 * TICK);
}

/** Plays the running level to the end of what the sentences set off, and tells what was noted. */
export async function record(play: Play, sentences: string): Promise<string> {
  // The top bar and the dialogs have come too.
  play.ready().wait(1);
  play.record.length = 0;
  await perform(headless(play), sentences);
  play.wait(4);
  return without(play.record, { cross: 'lose', won: 'win' }).join(' ');
}

/** The sounds that come with these marks and results go without saying. */
function without(record: readonly string[], usual: Readonly<Record<string, string>>): string[] {
  return record.filter((_, i) => {
    const next = record[i + 1]?.split(' ')[0] ?? '';
    return usual[next] === undefined || usual[next] !== record[i];
  });
}

function headless(play: Play): Player {
  const at = ({ part, x, y }: Place) => {
    if (part === undefined) return play.root.toWorld({ x, y });
    if (x === 0 && y === 0) return part;
    const middle = play.point(part);
    return { x: middle.x + x, y: middle.y + y };
  };
  return {
    press: (place): Hand => {
      const hand = play.press(at(place));
      return {
        move: (to, step) => {
          const { x, y } = hand.finger.point;
          return hand.move('by' in to ? { x: x + to.by.x, y: y + to.by.y } : at(to), step);
        },
        lift: () => hand.lift(),
      };
    },
    type: (into, text) => {
      const entry = play.node(into);
      if (!(entry instanceof Entry)) throw new Error(`"${into}" takes no answer`);
      const before = play.record.length;
      if (entry.kind === 'box') play.type(entry, text);
      else count(play, entry, text);
      play.record.length = before;
      play.tap(entry.ok);
    },
    tilt: (reading) => play.tilt(reading, 0.1),
    wait: (seconds) => play.wait(seconds),
  };
}

/** Presses plus and minus until the entry reads so. */
function count(play: Play, entry: Entry, text: string): void {
  const keys = (name: string): readonly Node[] => entry.children.filter((child) => child.name === name);
  const [plus, minus] = [keys('plus'), keys('minus')];
  const wanted = plus.length > 1 ? [...text.padStart(plus.length, '0')].map(Number) : [Number(text)];
  for (const [i, number] of wanted.entries()) {
    const now = () => Number(plus.length > 1 ? entry.value[i] : entry.value);
    while (now() !== number) play.tap((now() < number ? plus : minus)[i] as Node);
  }
}
