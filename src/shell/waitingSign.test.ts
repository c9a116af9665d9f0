import { expect, it } from 'vitest';
import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import type { Label } from '#engine/label';
import { show } from '#play';
import { showWait } from './waitingSign';

it('appears after a second of waiting, has a word after eight, and goes with the last wait, also in a pause', () => {
  const play = show(class extends Component {});
  const waits = new Set(['a scene', 'a dialog', 'a quick one']);
  for (const one of waits) showWait(() => waits.has(one));
  engine.paused = true;
  /** The words of all signs. */
  const signs = () => play.root.children.map((sign) => (sign.child('word') as Label).text);
  const seen = [0.9, 0.2, 6.8, 0.2].map((seconds) => {
    play.wait(seconds);
    waits.delete('a quick one');
    return signs();
  });
  expect(seen).toEqual([[], [''], [''], ['网络有点慢']]);
  expect(engine.fingers.ownerOf(play.press(play.point(play.root.children[0]!)).finger)).toBeUndefined();
  waits.delete('a scene');
  expect(play.wait(0.2).root.children).toHaveLength(1);
  waits.clear();
  expect(play.wait(0.2).root.children).toEqual([]);
});
