import { afterEach, expect, it } from 'vitest';
import { Button } from '#engine/button';
import { meets, shrink } from '#engine/geometry';
import { sceneName } from '#engine/loader';
import { type Node, worldBox } from '#engine/node';
import { findHosts, type Hosts } from '#hosts/hosts';
import { open } from '#play';
import { TextManager } from '#progression/textManager';
import { VideoRecorderManager } from '#services/videoRecorderManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { LevelTopBar } from './levelTopBar';

const shipped = { ...ProductConfig };
afterEach(() => void Object.assign(ProductConfig, shipped));

const recorder = { start() {}, stop() {}, publish() {} };
const enter = async (level = 'LevelKa9_3') => (await open(level)).ready().wait(1);
const buttonsIn = (node: Node): Node[] => [
  ...(node.get(Button) && node.active ? [node] : []),
  ...(node.active ? node.children.flatMap(buttonsIn) : []),
];

it.each<[string, Hosts, number]>([
  ['a browser', {}, 7],
  ['a host', { weChat: { share() {} }, kuaishou: { recorder } }, 9],
])('keeps its buttons large enough and clear of the scene on the narrowest screen of %s', async (_, hosts, buttons) => {
  const play = await open('LevelKa9_3', { width: 524 });
  findHosts({ hosts });
  play.ready().wait(1);
  const bar = play.root.find(LevelTopBar) as LevelTopBar;
  bar.flyGift.destroy();
  bar.tipsButton.active = bar.addTipsCardButton.active = true;
  const shown = buttonsIn(bar.node);
  expect(shown).toHaveLength(buttons);
  const inset = (button: Node) => shrink(worldBox(button), 0.95, 0.95);
  for (const [i, button] of shown.entries()) {
    const { x, y, width, height } = worldBox(button);
    expect(Math.min(width, height), `the size of ${button.name}`).toBeGreaterThanOrEqual(75);
    expect(x >= 0 && x + width <= 524, `${button.name} is on the screen`).toBe(true);
    const isClear = y >= 1136 / 2 + 470 || (y >= 0 && y + height <= 1136 / 2 - 478);
    expect(isClear, `${button.name} is clear of the scene`).toBe(true);
    // They may touch each other.
    for (const other of shown.slice(i + 1))
      expect(meets(inset(button), inset(other)), `${button.name} overlaps ${other.name}`).toBe(false);
  }
});

it('skips a level only after the video', async () => {
  const play = await enter();
  Object.assign(ProductConfig, { isTemporaryBlankPackage: false });
  expect(play.tap('skip').record).not.toContain('won 0.01');
  Object.assign(ProductConfig, shipped);
  expect(play.tap('skip').record).toContain('won 0.01');
});

it('replays the level', async () => {
  const play = await enter();
  const { root } = play;
  play.tap('replay').wait(0.1);
  expect([sceneName(), play.root === root]).toEqual(['LevelKa9_3', false]);
});

it('replays without a word about the short recording', async () => {
  const heard: string[] = [];
  const done = (answer: () => void) => answer();
  const play = await open('LevelKa9_3');
  findHosts({
    hosts: {
      kuaishou: { recorder: { start: done, stop: done, publish() {} } },
      douyin: { toast: (text) => void heard.push(text) },
    },
  });
  play.ready().wait(1);
  expect(VideoRecorderManager.instance.isOnRunning()).toBe(true);
  play.tap('replay').wait(0.1);
  expect([VideoRecorderManager.instance.isOnRunning(), heard]).toEqual([false, []]);
});

it.each([
  ['LevelKa9_3', '，'],
  ['LevelKa12_84', ''], // its first hint is a question
])('gives beginners both hints of %s, for three seconds', async (level, between) => {
  const play = await enter(level);
  const bar = play.root.find(LevelTopBar) as LevelTopBar;
  bar.showTipsButtonBubble();
  bar.showTipsButtonBubbleGuideUserUesing();
  play.wait(2.9);
  expect([bar.words.text.replaceAll('\n', ''), bar.bubble.active]).toEqual([
    TextManager.instance.tipsText(level).join(between),
    true,
  ]);
  play.wait(0.2);
  expect(bar.bubble.active).toBe(false);
});

it.each(['showTipsButtonBubble', 'showTipsButtonBubbleGuideUserUesing'] as const)(
  '%s leaves the skip button free, and a tap on the bubble opens the hints',
  async (showBubble) => {
    const play = await enter();
    const bar = play.root.find(LevelTopBar) as LevelTopBar;
    bar[showBubble]();
    play.wait(0.5);
    expect(meets(worldBox(bar.bubble), worldBox(bar.skip))).toBe(false);
    expect(play.tap(bar.bubble).root.child('LevelTips')?.active).toBe(true);
  },
);

it('points to the share button only where there is one', async () => {
  const play = await enter();
  OnlineConfig.Instance.encourageShare = true;
  const bar = play.root.find(LevelTopBar) as LevelTopBar;
  const shown = [false, true].map((canShare) => {
    bar.shareButton.active = canShare;
    bar.showShareButtonBubbleTellUserFunction();
    return play.wait(0.1).root.child('LevelTopBar/bubble')?.active;
  });
  expect(shown).toEqual([false, true]);
});
