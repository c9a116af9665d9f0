import { afterEach, expect, it } from 'vitest';
import { openScene } from '#engine/loader';
import { open, type Play } from '#play';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { TextManager } from '#progression/textManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import type { CaptionButton } from '../scene/buttons';
import { LevelTips } from './levelTips';

const shipped = { ...ProductConfig };
afterEach(() => void Object.assign(ProductConfig, shipped));

/** Number 22 of the main order, with all that lies round it. */
const enter = async () => (await open('LevelKa9_3')).ready().wait(1);
const opened = () => GameConfig.Instance.getTipsExistCount(21);

/** What the dialog shows of the two hints. */
function shown({ root }: Play): string {
  const { text1, text2, second } = root.find(LevelTips) as LevelTips;
  const [clue, solution] = TextManager.instance.tipsText('LevelKa9_3');
  const name = (text: string) => ({ [clue]: 'clue', [solution]: 'solution' })[text.replace('\n', '')] ?? text;
  return [text1, ...(second.active ? [text2] : [])].map(({ text }) => name(text)).join(' ');
}

it('opens one more hint each time', async () => {
  const play = await enter();
  const seen = [1, 2, 3].map(() => {
    play.tap('preferredUseTipsCardTipsButton').wait(0.3);
    const now = `${shown(play)}, ${opened()} open`;
    play.tap('close');
    return now;
  });
  expect(seen).toEqual(['clue , 1 open', 'clue solution, 2 open', 'clue solution, 2 open']);
});

it('opens the second hint for a key, and not without one', async () => {
  const play = await enter();
  play.tap('preferredUseTipsCardTipsButton').wait(0.3).tap('useTipsCardButton');
  expect([shown(play), opened()]).toEqual(['clue ', 1]);
  GameConfig.Instance.addPropTipsCard(1);
  play.tap('useTipsCardButton');
  expect([shown(play), opened(), GameConfig.Instance.getPropTipsCard()]).toEqual(['clue solution', 2, 0]);
});

it('opens the second hint for a video that was watched', async () => {
  const play = await enter();
  Object.assign(ProductConfig, { isTemporaryBlankPackage: false });
  play.tap('preferredUseTipsCardTipsButton').wait(0.3).tap('btn2_video');
  expect([shown(play), opened()]).toEqual(['clue ', 1]);
  Object.assign(ProductConfig, shipped);
  play.tap('btn2_video');
  expect([shown(play), opened()]).toEqual(['clue solution', 2]);
});

it('shows the solution alone if the settings allow one hint', async () => {
  const play = await enter();
  OnlineConfig.Instance.tipsNumber = 1;
  play.tap('preferredUseTipsCardTipsButton');
  expect([shown(play), opened()]).toEqual(['solution', 0]);
});

it('shows both hints, and stores nothing, outside the level order', async () => {
  const play = await open('StartScene');
  LevelOrderManager.currentOrder = 2;
  const stored = [...play.platform.stored].filter(([key]) => key.startsWith('allLevelTipsOpenState'));
  openScene('LevelKa9_3');
  await play.scene();
  play.ready().wait(1).tap('preferredUseTipsCardTipsButton');
  expect(shown(play)).toBe('clue solution');
  expect([...play.platform.stored]).toEqual(expect.arrayContaining(stored));
});

/**
 * Opens the hints where the setting `HideToggleAd` is off. `offers` says whether the level is listed for the toggle.
 */
async function enterWithFoot(offers: boolean, tipsNumber = 2) {
  Object.assign(ProductConfig, { HideToggleAd: false });
  const play = await open('StartScene');
  OnlineConfig.Instance.tipsNumber = tipsNumber;
  if (offers) OnlineConfig.Instance.levelTipsUseAddTipsCardAD = [22];
  openScene('LevelKa9_3');
  await play.scene();
  play.ready().wait(1).tap('preferredUseTipsCardTipsButton').wait(0.3);
  const caption = () => (play.node('okBtn') as CaptionButton).text;
  return { play, state: () => [shown(play), caption(), GameConfig.Instance.getPropTipsCard()] };
}
const isOpen = ({ root }: Play) => root.child('LevelTips')?.active;

it('offers a video for the second hint, and then for a key, in the listed levels', async () => {
  const { play, state } = await enterWithFoot(true);
  expect(state()).toEqual(['clue ', '确定', 0]);
  play.tap('okBtn');
  expect(state()).toEqual(['clue solution', '关闭', 0]);
  play.tap('toggleAd').tap('okBtn');
  expect(state()).toEqual(['clue solution', '关闭', 1]);
  play.tap('okBtn');
  expect(isOpen(play)).toBe(false);
});

it('offers a video for a key, and not for the hint, if the settings allow one hint', async () => {
  const { play, state } = await enterWithFoot(true, 1);
  expect(state()).toEqual(['solution', '关闭', 0]);
  play.tap('toggleAd').tap('okBtn');
  expect([state(), opened()]).toEqual([['solution', '关闭', 1], 0]);
});

it('has a button that only closes it in the other levels', async () => {
  const { play, state } = await enterWithFoot(false);
  expect(state()).toEqual(['clue ', '关闭', 0]);
  play.tap('okBtn');
  expect([isOpen(play), opened()]).toEqual([false, 1]);
});
