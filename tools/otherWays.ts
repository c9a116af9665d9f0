// Wins levels in other ways: plays each solution, but its last act as another player may try it, with another gesture,
// in another direction, or less of it. Lists the tries that don't win, and what the level answers.
//   npm run other-ways                     all levels
//   npm run other-ways -- LevelKa9/1-20    a folder; also a level, a series, or several names
//
// "cross" is a mistake. "silent" changes neither a look nor a text, and nothing starts to move. A row is a place to
// look at, not a fault: some other ways are other ideas, and some levels are about the one right way.
import { parseArgs } from 'node:util';
import { NARROWEST } from '#engine/engine';
import { Label } from '#engine/label';
import { ScenePicture } from '#engine/picture';
import { branch } from '../test/parts';
import { open, type Play } from '../test/play';
import { headless } from '../test/player';
import { perform, type Setup, splitSetup } from '../test/sentences';
import { AFTERMATH, isWin, solutionIn } from '../test/table';
import { levelsNamed } from './levelsNamed';
import { otherActs } from './otherActs';

const { positionals } = parseArgs({ allowPositionals: true });
const levels = (await Promise.all((positionals.length > 0 ? positionals : ['']).map(levelsNamed))).flat();

let listed = 0;
for (const { level, plays } of levels) {
  const { setup, sentences } = splitSetup(solutionIn(plays) ?? '');
  const acts = sentences.split(',').filter((sentence) => !/^\s*see\b/.test(sentence));
  const last = acts.findLastIndex((act) => !/^\s*(wait|lift)\b/.test(act));
  for (const other of otherActs(acts[last] ?? '')) {
    const answer = await answerTo(other, level, setup, acts.slice(0, last).join(','));
    if (answer === 'won') continue;
    console.log(`${answer}  ${level}  ${other}`);
    listed += 1;
  }
}
console.log(`${listed} tries in ${levels.length} levels don't win`);

/** Plays a level up to its last act, and then tries another one. */
async function answerTo(other: string, level: string, setup: Setup, before: string): Promise<string> {
  const play = await open(level, { width: NARROWEST, ...setup });
  play.ready().wait(1);
  const player = { ...headless(play), see() {}, seeAt() {} };
  try {
    await perform(player, before);
    const scene = stateOf(play);
    play.record.length = 0;
    await perform(player, other);
    const stirs = stateOf(play) !== scene;
    for (let waited = 0; waited < AFTERMATH && !play.record.some(isWin); waited += 0.25) play.wait(0.25);
    if (play.record.some(isWin)) return 'won';
    return play.record.includes('cross') ? 'cross' : stirs ? 'answered' : 'silent';
  } catch {
    return 'no touch';
  }
}

/** What a player sees of a scene, apart from places: looks, texts, what is hidden, and what is on the move. */
function stateOf({ root }: Play): string {
  return branch(root)
    .map((node) => {
      const look = node instanceof ScenePicture ? node.picture : node instanceof Label ? node.text : '';
      return [node.active, node.busy, Math.round(node.opacity / 64), look].join();
    })
    .join(';');
}
