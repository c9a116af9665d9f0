import { expect, test } from 'vitest';
import { Component } from '#engine/component';
import { Node } from '#engine/node';
import { area, scene } from '#engine/scene';
import { read } from '#engine/storage';
import { open } from '#play';
import { OnlineConfig } from '#shell/onlineConfig';
import { headless } from '../../../test/player';
import { perform } from '../../../test/sentences';
import { hideOrder } from './hiddenOrder';

const spot = (x: number, y: number) => area({ x, y, width: 100, height: 100 });
class Screen extends Component.on(
  scene({
    house: spot(-100, 0),
    hero: spot(100, 0),
    easterEggLevelOrder28ActiveToucher: spot(0, 200),
    btnLevelOrder27: spot(-100, -200),
    btnLevelOrder28: spot(100, -200),
  }),
) {}

async function begin() {
  const play = await open('LevelSelectScene');
  for (const child of play.root.children) child.active = false;
  const node = play.root.add(Object.assign(new Node(), { width: 500, height: 1000 }));
  const screen = node.attach(Screen);
  const hide = (order: 27 | 28, isOnMarket = true) =>
    hideOrder(order, { startScene: screen, showOldLevelOrder: true, isOnMarket });
  return { play, screen, hide };
}

test.each([
  { order: 27, does: 'press house, press hero, wait 0.3', shown: true },
  { order: 27, does: 'tap hero, wait 0.3, tap house, wait 0.3', shown: false },
  { order: 27, does: 'tap hero, wait 0.1, press house, press hero, wait 0.1', shown: false },
  { order: 28, does: 'rub 0/200 80', shown: true },
  { order: 28, does: 'rub 0/200 79, rub 0/200 79', shown: false },
] as const)('The button of order $order after "$does": $shown', async ({ order, does, shown }) => {
  const { play, screen, hide } = await begin();
  hide(order);
  await perform(headless(play), does);
  expect(screen[`btnLevelOrder${order}`].active).toBe(shown);
  expect(read(`StartScene.btnLevelOrder${order}Active`)).toBe(shown ? '1' : '');
});

test('The fingers that found an order tap nothing; later ones do', async () => {
  const { play, screen, hide } = await begin();
  hide(27);
  let lifts = 0;
  screen.hero.on('end', () => {
    lifts += 1;
  });
  await perform(headless(play), 'press house, press hero, wait 0.3, lift house, lift hero');
  expect(lifts).toBe(0);
  play.tap('hero');
  expect(lifts).toBe(1);
});

test.each([true, false])('An order that is given away shows on the market alone: %s', async (isOnMarket) => {
  const { screen, hide } = await begin();
  OnlineConfig.Instance.order(27).levelOrderActiveControl.useEasterEggOperation = 0;
  hide(27, isOnMarket);
  expect(screen.btnLevelOrder27.active).toBe(isOnMarket);
});
