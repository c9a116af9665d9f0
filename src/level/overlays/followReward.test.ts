import { expect, it, vi } from 'vitest';
import { openScene } from '#engine/loader';
import { findHosts } from '#hosts/hosts';
import type { AccountAnswer } from '#hosts/kuaishou';
import { open, type Play } from '#play';
import { AwemeUtil } from '#services/awemeUtil';
import { builtInLevels } from '#shell/levelRows';
import { WITHOUT_PROMPTS } from '../../../test/road';
import type { Level } from '../level';

const [first, second] = builtInLevels(1) as [string, string];

/** Wins a level on a host whose answers are given by the test. */
async function win(level: string, stored: Record<string, string> = WITHOUT_PROMPTS) {
  const play = await open(level, { stored });
  const answers: ((answer: AccountAnswer) => void)[] = [];
  const ask = (_: string, done: (answer: AccountAnswer) => void) => void answers.push(done);
  findHosts({ hosts: { kuaishou: { checkFollowState: ask, openProfile: ask } } });
  (play.ready().component as unknown as Level).win();
  play.wait(0.1);
  const answer = (followed: boolean, code = 1) => {
    answers.shift()?.({ code, followed, message: '' });
    play.wait(0.1);
  };
  return { play, answers, answer };
}
const invitation = (play: Play) => play.root.child('FollowReward');

it.each([
  ['who does not follow it yet', false, 1, true],
  ['who follows it', true, 1, false],
  ['whom the host does not know', false, 2, false],
])('invites a player %s after the second level', async (_, followed, code, invited) => {
  const { play, answer } = await win(second);
  answer(followed, code);
  expect(invitation(play) !== undefined).toBe(invited);
});

it('asks after no other win, and opens nothing in the next scene', async () => {
  expect((await win(first)).answers).toHaveLength(0);
  const { play, answer } = await win(second);
  openScene('StartScene');
  await play.scene();
  answer(false);
  expect(invitation(play)).toBeUndefined();
});

it('comes only after a prompt of the grow system', async () => {
  const { play, answers } = await win(second, {});
  await vi.waitFor(() => expect(play.wait(0.1).root.child('upgradeHeroPrefab')).toBeDefined(), 5000);
  play.wait(4);
  expect(answers).toHaveLength(0);
  play.tap('upgradeHeroPrefab.ok');
  await vi.waitFor(() => expect(play.wait(0.1).root.child('LevelPlayedResult')?.active).toBe(true), 5000);
  expect(answers).toHaveLength(1);
});

it('stays until the player follows the account, and then gives the reward', async () => {
  const { play, answer } = await win(second);
  answer(false);
  for (const follows of [false, true]) {
    expect([invitation(play)?.alive, AwemeUtil.didReceivedReward()]).toEqual([true, false]);
    play.tap('follow');
    answer(false);
    answer(follows);
  }
  expect([invitation(play), AwemeUtil.didReceivedReward()]).toEqual([undefined, true]);
});
