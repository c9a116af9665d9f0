/** A new player's way through the main line. Unlike a level's own plays, each level meets what the others left. */
import { expect, test } from 'vitest';
import { NARROWEST } from '#engine/engine';
import { sceneName } from '#engine/loader';
import { open } from '#play';
import { builtInLevels } from '#shell/levelRows';
import { solutionOf } from './levelPlays';
import { TestPlatform, UPRIGHT } from './platform';
import { headless } from './player';
import { awaitResult, NEXT_BUTTON, START_BUTTON } from './road';
import { perform, splitSetup } from './sentences';

test('the main line is won level by level, and ends in the picker', async () => {
  const play = await open('StartScene', { width: NARROWEST });
  const player = headless(play);
  /** Taps a button, and returns the name of the scene that it opens. */
  const follow = async (button: string) => {
    const { root } = play;
    return play.tap(button).root === root ? play.scene() : sceneName();
  };
  play.wait(1);
  for (const [index, level] of builtInLevels(1).entries()) {
    const { setup, sentences } = splitSetup(solutionOf(level) ?? '');
    const chance = new TestPlatform(setup);
    Object.assign(play.platform, { random: () => chance.random(), date: () => chance.date() });
    play.tilt(UPRIGHT);
    expect(await follow(index === 0 ? START_BUTTON : NEXT_BUTTON)).toBe(level);
    play.ready().wait(1);
    await perform(player, sentences).catch(({ message }) => expect.fail(`${level}: ${message}`));
    expect(await awaitResult(player), level).toBe(true);
  }
  expect(await follow(NEXT_BUTTON)).toBe('LevelSelectSceneV2');
  expect(play.platform.logged.filter(({ level }) => level === 'error')).toEqual([]);
});
