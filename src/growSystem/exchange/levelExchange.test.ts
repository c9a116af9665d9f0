/*
 * Types codes into the exchange panel on the start scene and checks what the player gets for them.
 * `exchange` prepares the settings and the saved game, opens the panel, and taps OK once, so each
 * test continues from the state after that first tap.
 */
import { expect, it, vi } from 'vitest';
import { library, loadPrefab } from '#engine/loader';
import { open, type Play } from '#play';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { wiveByEasterEggPrefab } from '../eggs/wiveByEasterEggPrefab';

let play: Play;
async function exchange(typed: string): Promise<void> {
  play = await open('StartScene');
  // The place of a code in this list selects the wife: the tests take the first for 54, who is
  // saved below, and the second for 55.
  OnlineConfig.Instance.levelExchangeInStartSceneV2.wifesPassword = ['111111', '222222', '333333'];
  GameConfig.Instance.progress(20).setLastLevel(1);
  GameConfig.Instance.setEasterEggWifeInfo(54);
  loadPrefab('levels/LevelExchange', (panel) => panel && play.root.add(panel, { z: 1 }));
  play.wait(0.5);
  if (typed) play.type('editBox', typed);
  play.tap('OK').wait(0.1);
}
const panel = () => play.root.child('LevelExchange');

it.each([
  ['nothing', '', '请先输入兑换码'],
  ['a code with a blank', '222222 ', '兑换码错误或无法识别'],
  ['the code of a wife whom the player has', '111111', '您已兑换过这一只坐骑了，\n不能重复兑换'],
  ['the code of a locked order', '333333', '未达到解锁条件，\n请先解锁'],
])('refuses %s', async (_, typed, reason) => {
  await exchange(typed);
  expect(play.root.find(Toast)?.text.text).toContain(reason);
  // A refusal opens no offer and leaves the panel standing for another try.
  expect([play.root.child('wiveByEasterEggPrefab'), panel()?.alive]).toEqual([undefined, true]);
});

it('gives a wife for her code, and closes', async () => {
  await exchange('222222');
  play.wait(0.5).tap('btn_Receive').wait(0.1);
  expect([GameConfig.Instance.getEasterEggWifeInfo().IDArray, panel()]).toEqual([[54, 55], undefined]);
});

it('offers a wife once to a double tap, also while the offer is still loading', async () => {
  await exchange('');
  // Releasing the dialog makes it load anew, so the second OK comes while the first offer is still
  // on its way.
  library.release(wiveByEasterEggPrefab.path);
  play.type('editBox', '222222').tap('OK').tap('OK');
  const offers = () => play.wait(0.1).root.children.filter(({ name }) => name === 'wiveByEasterEggPrefab');
  await vi.waitFor(() => expect(offers()).not.toEqual([]), 60_000);
  expect(offers()).toHaveLength(1);
});

it('empties the text box before "取消" closes the panel', async () => {
  await exchange('12');
  // The 12 was refused, so the panel is still open with text in its box; this tap only clears it,
  // and the next one closes the panel.
  play.wait(4).tap('CE').wait(0.1);
  expect(panel()?.alive).toBe(true);
  play.tap('CE').wait(0.1);
  expect(panel()).toBeUndefined();
});
