import { expect, test } from 'vitest';
import { Component } from '#engine/component';
import { area, scene } from '#engine/scene';
import { read } from '#engine/storage';
import { show } from '#play';
import { heldTogether, hideOrder } from './hiddenOrder';

const parts = scene({
  house: area({ x: -100, width: 100, height: 100 }),
  hero: area({ x: 100, width: 100, height: 100 }),
  order27: area({ y: 200, width: 100, height: 100 }),
});
class Screen extends Component.on(parts) {
  lifted = 0;
  override onLoad(): void {
    hideOrder(27, this.order27, (found) => heldTogether(this, [this.house, this.hero], found));
    this.hero.on('end', () => {
      this.lifted += 1;
    });
  }
}

test('Two fingers held on two things show a hidden level order', () => {
  const play = show(Screen);
  const { order27 } = play.component as unknown as Screen;
  play.tap('hero').wait(0.3).tap('house').wait(0.3);
  expect(order27.active).toBe(false);
  const fingers = [play.press('house'), play.press('hero')];
  play.wait(0.3);
  expect([order27.active, read('StartScene.btnLevelOrder27Active')]).toEqual([true, '1']);
  for (const finger of fingers) finger.lift();
  expect((play.component as unknown as Screen).lifted).toBe(1);
});
