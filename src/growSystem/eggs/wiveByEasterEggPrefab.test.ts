/*
 * Plays the offer of a hidden wife on an opened start scene and checks when she is saved and which
 * callback hears of it. Each test starts with a new scene and an empty call log, and spies are
 * restored afterwards. Some tests open the dialog directly through its loader, others go through
 * `offerWife`, which also has to turn down competing offers and cope with a failed load.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { library } from '#engine/loader';
import { open, type Play } from '#play';
import { AdUtils } from '#services/adUtils';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { offerWife } from './hiding';
import { wiveByEasterEggPrefab } from './wiveByEasterEggPrefab';

let play: Play;
let calls: string[];
const found = () => GameConfig.Instance.getEasterEggWifeInfo().IDArray;

beforeEach(async () => {
  play = await open('StartScene');
  calls = [];
});
afterEach(() => vi.restoreAllMocks());

function offer(id: number): void {
  wiveByEasterEggPrefab.loadPrefab(id, {
    // Reading the saved ids inside the callback pins the order: the wife must already be stored
    // when `onReceived` runs.
    onReceived: ({ wifeID }) => calls.push(`received ${wifeID}, saved ${found()}`),
    onClose: ({ wifeID }) => calls.push(`left ${wifeID}`),
  });
  play.wait(0.5);
}

it.each([
  ['btn_Receive', [17], ['received 17, saved 17']],
  ['close', [], ['left 17']],
])('%s ends the offer', (button, saved, told) => {
  offer(17);
  play.tap(button).wait(0.1);
  expect([found(), calls, play.root.child('wiveByEasterEggPrefab')]).toEqual([saved, told, undefined]);
});

it('asks for one video at a time, and again after one that was left', () => {
  const videos: ((earned: boolean) => void)[] = [];
  // Keeps each callback instead of calling it, so the test decides when a video ends and whether
  // it was earned.
  vi.spyOn(AdUtils.instance, 'showVideoWivePrefab').mockImplementation((done) => void videos.push(done));
  OnlineConfig.Instance.easterEggWifeWiveByVideoAD = true;
  offer(17);
  play.tap('btn_Receive').tap('btn_Receive');
  expect(videos).toHaveLength(1);
  videos[0]?.(false);
  expect(found()).toEqual([]);
  play.wait(3).tap('btn_Receive');
  videos[1]?.(true);
  expect([found(), calls]).toEqual([[17], ['received 17, saved 17']]);
});

it('gives the wife for a video that ends after the dialog was closed', () => {
  vi.spyOn(AdUtils.instance, 'showVideoWivePrefab').mockImplementation((done) => {
    // Closing destroys the dialog's node, but the pending callback still holds the dialog and its
    // wife id, so 17 can be saved.
    play.tap('close').wait(0.1);
    done(true);
  });
  OnlineConfig.Instance.easterEggWifeWiveByVideoAD = true;
  offer(17);
  play.tap('btn_Receive');
  expect(found()).toEqual([17]);
});

it('gives the wife for following the account without a video', () => {
  OnlineConfig.Instance.easterEggWifeWiveByVideoAD = true;
  offer(wiveByEasterEggPrefab.WifeID.FollowAweme);
  play.tap('btn_Receive');
  expect(found()).toEqual([23]);
});

it('is offered once to a finger that finds two wives at once, and to one that finds the same wife twice', () => {
  // The first 17 logs nothing because her offer stays open; 31 and the second 17 are told at once
  // that they were left.
  for (const id of [17, 31, 17]) offerWife(id, { onClose: () => calls.push(`not ${id}`) });
  play.wait(0.5);
  const offers = play.root.children.filter(({ name }) => name === 'wiveByEasterEggPrefab');
  expect([offers.length, calls]).toEqual([1, ['not 31', 'not 17']]);
});

it('lets the wife hide again if her dialog does not load', async () => {
  vi.spyOn(library, 'classOf').mockReturnValue(undefined);
  vi.spyOn(library, 'fetch').mockRejectedValue(new Error('No answer'));
  offerWife(17, { onClose: () => calls.push('not 17') });
  // Each poll also moves the game on by 0.1 seconds, since the failure may need both real and game
  // time to arrive.
  await vi.waitFor(() => expect(play.wait(0.1) && calls).toEqual(['not 17']), 60_000);
});
