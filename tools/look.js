// Shows levels, scenes and dialogs as a real browser draws them, in one sheet, and prints the sheet's path:
//   npm run look -- LevelKa9_3 StartScene
//   npm run look -- 68                                          a level of the main line, by its number
//   npm run look -- LevelKa9/1-20                               all levels of a folder; its whole path works too
//   npm run look -- levels/LevelPlayedResult                    a dialog, by its path
//   npm run look -- LevelKa9_7 "LevelKa9_7 tap ball, wait 0.5"  as it opens, and after the sentences of test/sentences.ts
//   --after "tap ball, wait 1"    the same sentences for all
//   --won                         each level also as it ends after the first play that wins it, just before the result
//   --grid                        lays coordinates over each shot, for sentences such as `drag -120/40 to 90/-200`
//   --sizes                       also on a long phone and on a desktop
//   --film "LevelKa9_3 drag 0/0 to 90/-200"    films the last sentence: six pictures, in a sheet of their own
//   --stop                        ends the look server now
//
// For each shot with sentences it also prints the sounds, marks and results up to 4 s after them, as plays.ts has them;
// and for each level what juts out of its card, and by how many units.
//
// A film shows the game as a player sees it, with its life, and with coordinates: just before the last finger lifts, then
// 0.15, 0.9, 2.2, 3.6 and 6.5 s later. By then a won level shows its result. Red lines are the ways of the fingers. Where no
// finger lifts, the first picture is from just before the phone is turned (`tilt left 2`: turned back; `shake`: held
// still), just before a text is confirmed, or from the end of a `press`, `pull` or `wait`. The sentences before the last one are played first. The output names no parts,
// so that readers who don't know the level can try their ideas by points. --won and --sizes don't go with it.
//
// The first call starts a server for this checkout (tools/look/server.ts), which keeps the browser open for the next
// calls and ends after five idle minutes.

// This client is plain JavaScript, so that it starts without Vite.
import { spawn } from 'node:child_process';
import { closeSync, mkdirSync, openSync, readFileSync } from 'node:fs';
import { text } from 'node:stream/consumers';
import { setTimeout as sleep } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { connectToServer } from './look/socket.js';

const LOG = '.tmp/look.log';
/** A server that finds its own code changed ends without an answer, and so does one that crashes. */
const TRIES = 3;

process.chdir(fileURLToPath(new URL('..', import.meta.url)));
const { values, positionals: names } = parseArgs({
  allowPositionals: true,
  options: {
    after: { type: 'string' },
    won: { type: 'boolean' },
    grid: { type: 'boolean' },
    sizes: { type: 'boolean' },
    film: { type: 'boolean' },
    stop: { type: 'boolean' },
  },
});

if (values.stop) {
  const socket = await connectToServer();
  if (socket) await send(socket);
} else if (names.length === 0) {
  console.error('What shall we look at? npm run look -- LevelKa9_3');
  process.exitCode = 2;
} else {
  const { lines = [], errors } = await look();
  for (const error of errors) console.error(error);
  for (const line of lines) console.log(line);
  if (errors.length > 0) process.exitCode = 1;
}

/** @returns {Promise<import('./look/server').Answer>} */
async function look() {
  for (let i = 0; i < TRIES; i += 1) {
    const socket = (await connectToServer()) ?? (await startServer());
    if (!socket) break;
    const answer = await send(socket);
    if (answer) return JSON.parse(answer);
  }
  return { errors: [`The look server failed:\n${readFileSync(LOG, 'utf8')}`] };
}

/** Sends the server what this call asks for. Returns all that it writes until it closes the connection. */
function send(socket) {
  socket.write(`${JSON.stringify({ ...values, names })}\n`);
  return text(socket).catch(() => '');
}

/** Starts a server that outlives this process, and connects to it. Returns undefined if it ends before that. */
async function startServer() {
  mkdirSync('.tmp', { recursive: true });
  const log = openSync(LOG, 'w');
  const server = spawn(process.execPath, ['tools/run.js', 'tools/look/server'], {
    detached: true,
    stdio: ['ignore', log, log],
  });
  closeSync(log);
  server.unref();
  for (;;) {
    const ended = server.exitCode !== null || server.signalCode !== null;
    // If another call's server was quicker, ours ends at once and that one answers.
    const socket = await connectToServer();
    if (socket || ended) return socket;
    await sleep(30);
  }
}
