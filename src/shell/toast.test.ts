import { expect, it } from 'vitest';
import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { show } from '#play';
import { Toast } from './toast';

it('lies over everything, takes no touches and goes after its time, also in a pause', () => {
  const play = show(class extends Component {});
  engine.paused = true;
  Toast.show('恭喜获得1<color=red>把钥匙</color>', 2);
  Toast.show('第二条');
  const [first, second] = play.root.drawOrder;
  expect(engine.fingers.ownerOf(play.press(play.point(first!)).finger)).toBeUndefined();
  play.wait(1.9);
  expect(first?.alive).toBe(true);
  play.wait(0.2);
  expect(play.root.children).toEqual([second]);
});
