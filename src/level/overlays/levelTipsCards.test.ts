import { expect, it } from 'vitest';
import { engine } from '#engine/engine';
import { findFirst, findNode } from '#engine/node';
import { open } from '#play';
import { GameConfig } from '#shell/saved/gameConfig';
import { LevelTipsCards } from './levelTipsCards';

const enter = async () => (await open('LevelKa9_3')).ready().wait(1);
const state = () => ({ keys: GameConfig.Instance.getPropTipsCard(), hints: GameConfig.Instance.getTipsExistCount(21) });

it('gets a key and spends it on a hint', async () => {
  const play = await enter();
  play.tap('showButton');
  const hints = findNode('Canvas/LevelTips');
  expect(engine.paused).toBe(true);

  play.tap('useTipsCardButton');
  expect([state(), hints?.active]).toEqual([{ keys: 0, hints: 0 }, false]);
  play.tap('getTipsCardByVideoAdButton');
  expect(state()).toEqual({ keys: 1, hints: 0 });
  play.tap('useTipsCardButton');
  expect([state(), hints?.active]).toEqual([{ keys: 0, hints: 1 }, true]);
});

it('reopens the hints for free after the last key has bought the second one', async () => {
  const play = await enter();
  const hints = findNode('Canvas/LevelTips');
  GameConfig.Instance.addPropTipsCard(2);
  play.tap('showButton');
  const opened = [1, 2, 3].map(() => {
    play.tap('useTipsCardButton');
    const open = hints?.active;
    if (hints) hints.active = false;
    return open;
  });
  expect([opened, state()]).toEqual([[true, true, true], { keys: 0, hints: 2 }]);
});

it('spends no key while the hints dialog is still loading', async () => {
  const play = await enter();
  findNode('Canvas/LevelTips')?.destroy();
  play.tap('showButton').tap('getTipsCardByVideoAdButton').tap('useTipsCardButton');
  expect(state()).toEqual({ keys: 1, hints: 0 });
});

it('offers a key only while a video can earn one, though the game is paused meanwhile', async () => {
  const play = await enter();
  const cards = findFirst(LevelTipsCards) as LevelTipsCards;
  let ready = false;
  cards.canShowVideoAdWhenClickGetTipsCard = () => ready;
  play.tap('showButton');
  const offered = [false, true].map((now) => {
    ready = now;
    return play.wait(1.1).root.child('LevelTipsCards/container/getTipsCardByVideoAdButton')?.active;
  });
  expect(offered).toEqual([false, true]);
});
