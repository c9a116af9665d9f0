// Plays levels at random: with one or two fingers, some of which the browser takes away, and by tilting and shaking:
//   npm run random                          all levels
//   npm run random -- LevelKa9/1-20         a folder; also a level, a series, or several names
//   --runs 20                               how often each level is played, each time with other chance. Default: 5
//
// A run fails if an error is logged, or if the level is won twice. Then the level's solution is played: a level that no
// run leaves solvable is listed, since it may have locked the player out. So is one whose solution fails after a thing
// that it needs was left where no finger reaches it, wherever a scene that pans stands.
import { parseArgs } from 'node:util';
import { engine, NARROWEST } from '#engine/engine';
import type { Point } from '#engine/geometry';
import { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { AnswerInput } from '#level/scene/levelScene';
import { gripOf } from '#mechanics/core/bounds';
import { branch, getsTouch, lineage, middleOf, nodesNamed, ownerAt } from '../test/parts';
import { seededRandom } from '../test/platform';
import { type Hand, open, type Play } from '../test/play';
import { headless } from '../test/player';
import { perform, splitSetup } from '../test/sentences';
import { AFTERMATH, isFault, isWin, outcomeOf, solutionIn } from '../test/table';
import { levelsNamed, type PlayedLevel } from './levelsNamed';

/** The acts of a run. */
const ACTS = 25;
/** What a player does with the phone, where the level listens to it. */
const MOTIONS = ['tilt left 1', 'tilt right 1', 'tilt half left 1', 'tilt half right 1', 'tilt over 1', 'shake'];
/** The units of a thing that must show below the top bar. */
const LEAST_GRIP = 20;
/** The z from which on the top bar and the dialogs lie over a level. */
const OVERLAYS = 30_000;

const { values, positionals } = parseArgs({ allowPositionals: true, options: { runs: { type: 'string' } } });
const runs = Number(values.runs ?? 5);
if (!Number.isInteger(runs) || runs < 1) {
  console.error(`"${values.runs}" is no number of runs`);
  process.exit(2);
}
const levels = (await Promise.all((positionals.length > 0 ? positionals : ['']).map(levelsNamed))).flat();

let failed = 0;
for (const played of levels) {
  const faults = new Set<string>();
  const obstacles: string[] = [];
  let seed = 0;
  // A few unlucky runs prove nothing: a level that none of them leaves solvable gets four times as many, and in the
  // further ones its switches are put back before the solution, which taps them as they are at the start.
  while (seed < runs || (obstacles.length === seed && seed < 4 * runs)) {
    seed += 1;
    const { fault, obstacle } = await playAtRandom(played, seed, seed > runs);
    if (fault) faults.add(`seed ${seed}: ${fault}`);
    if (obstacle) obstacles.push(obstacle);
  }
  if (obstacles.length === seed) faults.add(`its solution never won after a random run: ${obstacles[0]}`);
  for (const fault of faults) console.log(`${played.level}: ${fault}`);
  if (faults.size > 0) failed += 1;
}
console.log(`${levels.length - failed} of ${levels.length} levels without a finding`);
if (failed > 0) process.exitCode = 1;

/** Plays a level with random acts, and then its solution if it isn't won yet. */
async function playAtRandom(
  { level, plays }: PlayedLevel,
  seed: number,
  putsSwitchesBack: boolean,
): Promise<{ fault: string | undefined; obstacle: string | undefined }> {
  const { setup, sentences } = splitSetup(solutionIn(plays) ?? '');
  const play = await open(level, { width: NARROWEST, ...setup, seed });
  play.ready().wait(1);
  play.record.length = 0;
  // Not the seed of the level's own chance: the player's acts would follow that.
  const chance = seededRandom(seed * 2654435761);
  const done: string[] = [];
  const { root } = play;
  const things = thingsIn(play, sentences).filter(isInReach);
  const looks = new Map(branch(root).map((node) => [node, lookOf(node)]));
  const layers = new Map(things.flatMap((thing) => lineage(thing).slice(1)).map((node) => [node, node.position]));
  for (let i = 0; i < ACTS && engine.root === root; i += 1) done.push(await act(play, chance));
  let obstacle: string | undefined;
  let lost: Node | undefined;
  if (!play.record.some(isWin)) {
    // Whatever glides or walks home has arrived by then.
    play.wait(4);
    // Once the level is lost for good, the player begins it anew.
    const missing = play.component.gameOver ? [] : things.filter((thing) => isInUse(thing) && !isInReach(thing));
    // A player who has panned the scene can pan it back.
    for (const [layer, place] of layers) if (layer.constructor === Node) layer.position = place;
    lost = missing.find((thing) => !isInReach(thing));
    if (putsSwitchesBack)
      for (const [node, look] of looks)
        if (node.hasTouchListeners && node.inPlay && lookOf(node) !== look && getsTouch(node)) play.tap(node);
    obstacle = await solve(play, sentences);
  }
  play.wait(AFTERMATH);
  const error = play.platform.logged.find(({ level, text }) => level === 'error' && isFault(text))?.text;
  const wins = play.record.filter(isWin).length;
  const fault =
    error ??
    (wins > 1 ? `won ${wins} times: ${outcomeOf(play.record)}` : undefined) ??
    (wins === 0 && lost ? `"${lost.name}" is out of reach` : undefined);
  return {
    fault: fault && `${fault} after ${done.slice(-6).join(', ')}`,
    obstacle: wins > 0 ? undefined : (obstacle ?? 'it had no effect'),
  };
}

/**
 * Plays a solution, with all inputs emptied first. A step that fails is left out, since it may be done already: the
 * panel is open. Returns what kept the first such step from being done.
 */
async function solve(play: Play, sentences: string): Promise<string | undefined> {
  for (const node of branch(play.root)) if (node instanceof AnswerInput) node.clear();
  let obstacle: string | undefined;
  let left = sentences.split(',');
  while (left.length > 0)
    try {
      await perform({ ...headless(play), see() {}, seeAt() {} }, left.join(','));
      break;
    } catch (error) {
      const { message } = error as Error;
      obstacle ??= message;
      left = left.slice(1 + left.findIndex((sentence) => message.startsWith(`${sentence.trim()}: `)));
    }
  return obstacle;
}

/** What a tap on a switch changes. */
function lookOf(node: Node): string {
  return `${node instanceof Picture ? node.url : ''} ${node.opacity}`;
}

/** Whether a finger still gets hold of a thing on the narrowest screen. */
function isInReach(thing: Node): boolean {
  return gripOf(thing) >= LEAST_GRIP;
}

/** Whether a thing can still be touched: it isn't once it has been put into a pocket or has done its work. */
function isInUse({ inPlay, hasTouchListeners, scaleX, opacity }: Node): boolean {
  return inPlay && hasTouchListeners && scaleX !== 0 && opacity > 0;
}

/** The parts that a solution names. */
function thingsIn({ root }: Play, sentences: string): Node[] {
  const names = new Set(sentences.split(/[\s,+]+/).filter((word) => /^[a-z]\w*(\.\w+)*$/i.test(word)));
  const parts = root.components[0] as object;
  return [...names].filter((name) => name.split('.')[0]! in parts).flatMap((name) => nodesIn(root, name));
}
function nodesIn(root: Node, name: string): readonly Node[] {
  try {
    return nodesNamed(root, name);
  } catch {
    // The name of a method, such as `hold`, or of a part that comes later.
    return [];
  }
}

/** Does one thing that a restless player might, and returns it in words. */
async function act(play: Play, chance: () => number): Promise<string> {
  const at = () => somewhere(play, chance);
  const kind = chance();
  if (kind < 0.3) {
    const point = at();
    play.press(point).lift();
    return `tap ${words(point)}`;
  }
  if (kind < 0.35) {
    play.wait(chance() * 1.5);
    return 'wait';
  }
  if (kind < 0.45 && play.platform.motionOn) {
    const motion = MOTIONS[Math.floor(chance() * MOTIONS.length)]!;
    await perform(headless(play), motion);
    return motion;
  }
  const hands: Hand[] = [play.press(at())];
  if (kind > 0.75) hands.push(play.press(at()));
  const ways = hands.map(({ finger }) => words(finger.start));
  for (let move = 0; move < 3; move += 1)
    for (const [i, hand] of hands.entries()) {
      const to = at();
      hand.move(to, 40);
      ways[i] += ` to ${words(to)}`;
    }
  for (const hand of chance() < 0.5 ? hands : hands.reverse()) {
    if (chance() < 0.15) hand.cancel();
    else hand.lift();
  }
  return `drag ${ways.join(' + ')}`;
}

/**
 * A point on the screen: mostly on one of the level's parts, and on the top bar or a dialog only if that covers nearly
 * everything.
 */
function somewhere(play: Play, chance: () => number): Point {
  const { width, height } = engine.stage;
  const parts = shown(play.root).filter((node) => node.width > 0 && node.width < width);
  for (let tries = 1; ; tries += 1) {
    const part = parts[Math.floor(chance() * parts.length)];
    const { x, y } = part && chance() < 0.8 ? middleOf(part) : { x: chance() * width, y: chance() * height };
    const point = { x: clamp(x, width), y: clamp(y, height) };
    const owner = ownerAt(point);
    if (tries === 20 || !owner || lineage(owner).every(({ z }) => z < OVERLAYS)) return point;
  }
}

function shown(node: Node): Node[] {
  return node.children.filter(({ active }) => active).flatMap((child) => [child, ...shown(child)]);
}
function clamp(value: number, end: number): number {
  return Math.max(2, Math.min(end - 2, value));
}
/** A point as plays write it, from the middle of the scene. */
function words({ x, y }: Point): string {
  return `${Math.round(x - engine.stage.width / 2)}/${Math.round(y - engine.stage.height / 2)}`;
}
