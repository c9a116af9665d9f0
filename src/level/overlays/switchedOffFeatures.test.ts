/** The hidden keys, shares and virtual keys that the shipped settings switch off work once they are switched on. */
import { afterEach, expect, it, vi } from 'vitest';
import { openScene } from '#engine/loader';
import { findFirst, findNode } from '#engine/node';
import { findHosts } from '#hosts/hosts';
import type { ShareResult } from '#hosts/weChat';
import { open } from '#play';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Level } from '../level';
import { LevelHelp } from './levelHelp';
import { LevelTips } from './levelTips';
import { LevelTipsCards } from './levelTipsCards';
import { LevelTopBar } from './levelTopBar';

const shipped = { ...ProductConfig };
afterEach(() => void Object.assign(ProductConfig, shipped));

/** A level whose overlays are loaded after `switchOn` has changed the settings. */
async function enter(switchOn: () => void, stored = {}) {
  const play = await open('StartScene', { width: 852, stored });
  OnlineConfig.Instance.status = OnlineConfig.Status.OnMarket;
  switchOn();
  openScene('LevelKa9_3');
  await play.scene();
  return play.ready().wait(1);
}
const keys = () => GameConfig.Instance.getPropTipsCard();
const hintsOpen = () => findNode('Canvas/LevelTips')?.active;

/** Keys are hidden in order 2 only; here that has nothing but this level. */
const numbers = Array.from({ length: 55 }, (_, i) => i + 1);
const order2 = { LevelOrderMap2: JSON.stringify(Object.fromEntries(numbers.map((n) => [n, 'LevelKa9_3']))) };
function hideKeys(): void {
  LevelOrderManager.currentOrder = 2;
  const everywhere = { tipsCardsTitle: 1, tipsCardsInTipsUseButton: 1 };
  Object.assign(OnlineConfig.Instance, { useEasterEgg2: true, easterEggStartLevel2: everywhere });
}

it('hides a key behind the title of the tip-card dialog', async () => {
  const play = await enter(hideKeys, order2);
  play.tap('showButton');
  const { title } = findFirst(LevelTipsCards) as LevelTipsCards;
  for (let taps = 0; taps < 5; taps += 1) play.tap(title);
  play.wait(4).tap('btn_receive');
  expect([keys(), play.platform.stored.get('ReceivedTipsCardsByTipsCardsTitle')]).toEqual([1, '1']);
});

it('hides a key under the button that uses one, for two fingers to find', async () => {
  const play = await enter(hideKeys, order2);
  play.tap('preferredUseTipsCardTipsButton').wait(0.5);
  const { useTipsCardButton: use, tipsCardsEasterEggBehindUseBtn: hidden } = findFirst(LevelTips) as LevelTips;
  const { x, y } = play.point(use);
  const hands = [play.press(use), play.press({ x: x + 40, y })];
  for (const hand of hands) hand.move({ x, y: y - 100 });
  for (const hand of hands) hand.lift();
  play.tap(hidden).wait(0.1).tap('btn_receive');
  expect([keys(), play.platform.stored.get('ReceivedTipsCardsByTipsUseBtn')]).toEqual([1, '1']);
});

it.each([
  [true, 'shared', true],
  [true, 'cancelled', false],
  [false, 'shared', false],
] as const)(
  'rewards only a completed share, and only if shares are encouraged: %s, %s',
  async (encourageShare, outcome, rewarded) => {
    const share = (_card: unknown, done: (outcome: ShareResult) => void) => done(outcome);
    const play = await enter(() => {
      findHosts({ hosts: { weChat: { share } } });
      OnlineConfig.Instance.encourageShare = encourageShare;
      // It would lie over the share button.
      GameConfig.Instance.setStartGiftWasShowed();
    });
    play.tap('shareButton').wait(2.1);
    expect(hintsOpen()).toBe(rewarded);
  },
);

it('opens the second hint, or gives a key some seconds later, for a share from the dialogs with hints', async () => {
  const share = (_card: unknown, done: (outcome: ShareResult) => void) => done('shared');
  const play = await enter(() => findHosts({ hosts: { weChat: { share } } }));
  // Set only now, so that no gift covers the level.
  OnlineConfig.Instance.encourageShare = true;
  play.tap('preferredUseTipsCardTipsButton').wait(0.3);
  (findFirst(LevelTips) as LevelTips).btn1_shareWeXin.active = true;
  play.tap('btn1_shareWeXin');
  await vi.dynamicImportSettled();
  expect(GameConfig.Instance.getTipsExistCount(21)).toBe(2);
  play.tap('close').wait(0.1).tap('showButton');
  (findFirst(LevelTipsCards) as LevelTipsCards).getTipsCardByShareButton.active = true;
  play.tap('getTipsCardByShareButton');
  await vi.dynamicImportSettled();
  play.wait(2.9);
  expect(keys()).toBe(0);
  play.wait(4.2);
  expect(keys()).toBe(1);
});

it('offers keys from the start of some levels, with the same button after losses', async () => {
  const play = await enter(() => {
    const { leveltopbarButtonShow } = OnlineConfig.Instance;
    leveltopbarButtonShow.addTipsCardInGame.push(22);
    leveltopbarButtonShow.addTipsCardAfterLose = 1;
  });
  play.tap('addTipsCardButton2');
  findFirst(Level)?.lose();
  play.tap('addTipsCardButton2');
  expect(keys()).toBe(2);
});

const sellKeys = (count: number) => () => {
  Object.assign(ProductConfig, { HasVirtualCoinkey: true });
  GameConfig.Instance.addVirtualCoinkey(count);
};

it('shows the hints for a virtual key', async () => {
  const play = await enter(sellKeys(2));
  const { tipsButton, tipsVirtualCoinkeyLabel } = findFirst(LevelTopBar) as LevelTopBar;
  tipsButton.active = true;
  play.tap(tipsButton);
  expect([hintsOpen(), tipsVirtualCoinkeyLabel.text]).toEqual([true, 'x1']);
});

it('sells the help for a virtual key, and for a share once the keys are spent', async () => {
  const play = await enter(sellKeys(1));
  findFirst(Level)?.addLevelHelp();
  play.wait(0.1);
  const help = findFirst(LevelHelp) as LevelHelp;
  expect(help.helpType).toBe('HelpByKey');
  play.tap('call');
  expect([hintsOpen(), GameConfig.Instance.getVirtualCoinkey(), help.helpType]).toEqual([true, 0, 'HelpByShare']);
});
