import { expect, it } from 'vitest';
import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { meets } from '#engine/geometry';
import { deepBox } from '#engine/node';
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

it('stays longer when its text is shown again', () => {
  const play = show(class extends Component {});
  for (let i = 0; i < 3; i += 1) {
    Toast.show('网络异常，请稍后重试');
    play.wait(2);
  }
  expect(play.root.children).toHaveLength(1);
  expect(play.wait(1.1).root.children).toEqual([]);
});

it('appears in the middle, and moves earlier toasts out of its way', () => {
  const { root } = show(class extends Component {});
  for (const text of ['一', '两\n行', '三']) Toast.show(text);
  const boxes = root.children.map(deepBox);
  expect(boxes.map((box) => boxes.filter((other) => meets(box, other)).length)).toEqual([1, 1, 1]);
  expect(root.children.at(-1)?.position).toEqual({ x: 0, y: 0 });
});
