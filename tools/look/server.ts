// The look server: answers the calls of tools/look.js, one after the other, with one browser that stays open. A call is
// one line of JSON, and so is its answer.
import { once } from 'node:events';
import { renameSync, rmSync, statSync } from 'node:fs';
import { createServer, type Socket } from 'node:net';
import { resolve } from 'node:path';
import { createInterface } from 'node:readline';
import { setTimeout as sleep } from 'node:timers/promises';
import { Camera, type Photo } from './camera';
import { writeSheet } from './sheet';
import { type Call, shotsFor } from './shots';
import { connectToServer, SOCKET } from './socket.js';

export interface Answer {
  /**
   * For each shot with sentences, the sounds, marks and results that followed them, and for each level what juts out of
   * its card; then the path of the sheet, if one was written. Each film has a sheet of its own.
   */
  readonly lines?: readonly string[];
  readonly errors: readonly string[];
}

/** The server ends after so many seconds without a call. */
const IDLE_SECONDS = Number(process.env.LOOK_IDLE_SECONDS ?? 300);
/** The server ends between two calls once its own process holds so many bytes. The next call starts a new one. */
const MEMORY_LIMIT = 900e6;

if (await connectToServer()) process.exit();

/** The callers that are waiting for an answer. */
const callers = new Set<Socket>();
let queue = Promise.resolve();
let lastCall = performance.now();
let ending = false;

// Renaming replaces a socket that a killed server has left, in one step.
const listener = createServer(accept).listen(`${SOCKET}.${process.pid}`);
await once(listener, 'listening');
const inode = statSync(`${SOCKET}.${process.pid}`).ino;
renameSync(`${SOCKET}.${process.pid}`, SOCKET);

const starting = Camera.start();
await starting.catch((error) => end({ errors: [String(error)] }));

while (callers.size > 0 || isWanted()) await sleep(500);
await end();

/** False once the checkout has been deleted or moved, or another server has taken the socket over. */
function ownsSocket(): boolean {
  return statSync(resolve(SOCKET), { throwIfNoEntry: false })?.ino === inode;
}

function isWanted(): boolean {
  return ownsSocket() && performance.now() - lastCall < IDLE_SECONDS * 1000 && process.memoryUsage.rss() < MEMORY_LIMIT;
}

function accept(caller: Socket): void {
  const lines = createInterface(caller).on('error', () => caller.destroy());
  caller.on('close', () => callers.delete(caller));
  lines.once('line', (line) => {
    const call: Call = JSON.parse(line);
    callers.add(caller);
    if (call.stop) void end({ errors: ['The look server was stopped'] });
    else queue = queue.then(() => serve(caller, call));
  });
}

async function serve(caller: Socket, call: Call): Promise<void> {
  const answer = await look(call, () => callers.has(caller)).catch((error) => ({ errors: [error.message] }));
  if (!ending) caller.end(JSON.stringify(answer));
  lastCall = performance.now();
}

/** @param waits whether the caller is still there */
async function look(call: Call, waits: () => boolean): Promise<Answer> {
  const camera = await starting;
  if (ending || (await camera.refresh()) === 'outdated') return end();
  const photos = [];
  for (const shot of await shotsFor(call, (level) => camera.solutionOf(level))) {
    if (!waits()) return { errors: [] };
    photos.push(await camera.take(shot));
  }
  const errors = photos.flatMap(({ shot, errors }) => errors.map((error) => `${shot.name}: ${error}`));
  const lines: string[] = [];
  const films = new Map<string, number>();
  for (const sheet of call.film ? photos.map((photo) => [photo]) : [photos]) {
    lines.push(...new Set(sheet.flatMap((photo) => [...outcomeLine(photo), ...overhangLines(photo)])));
    if (!sheet.some(({ pictures }) => pictures.length > 0)) continue;
    const name = sheet[0]?.shot.name ?? '';
    const number = call.film ? (films.get(name) ?? 0) + 1 : sheet.length;
    films.set(name, number);
    lines.push(await writeSheet(sheet, `${name}${call.film ? '-film' : ''}${number > 1 ? `-${number}` : ''}`));
  }
  return { lines, errors: [...new Set(errors)] };
}

function outcomeLine({ shot, outcome, errors }: Photo): string[] {
  if (outcome === undefined || (!outcome && errors.length > 0)) return [];
  return [`${shot.name} ${shot.after}: ${outcome || 'nothing'}`];
}

function overhangLines({ shot, overhangs }: Photo): string[] {
  return overhangs.map((one) => `${`${shot.name} ${shot.after}`.trim()}: ${one} of the card`);
}

/** Closes the browser and ends the process. Without an `answer`, the waiting callers try again with a new server. */
async function end(answer?: Answer): Promise<never> {
  if (ending) return new Promise(() => {});
  ending = true;
  if (ownsSocket()) rmSync(SOCKET);
  if (answer) for (const caller of callers) caller.write(JSON.stringify(answer));
  await Promise.race([starting.then((camera) => camera.close()).catch(() => {}), sleep(5000)]);
  process.exit();
}
