import { expect, test } from 'vitest';
import { engine, TICK } from '#engine/engine';
import { library, openScene, sceneName } from '#engine/loader';
import { area } from '#engine/scene';
import { open } from '#play';
import { Level } from './level';
import { levelPrefabs } from './prefabs';
import { levelScene } from './scene';

const parts = levelScene('点这里', {
  right: area({ width: 100, height: 100 }),
  wrong: area({ x: 150, width: 100, height: 100 }),
});

class LevelSorn17_305 extends Level.on(parts) {
  openTouch() {
    this.right.on('end', () => {
      this.showRightSprite(this.right.position);
      this.win();
    });
    this.wrong.on('end', () => {
      this.showErrorSprite(this.wrong.position);
      this.lose();
    });
  }
}

async function enter(how = {}) {
  const play = await open('StartScene', how);
  library.offer({
    test: async () => ({ prefabs: levelPrefabs, scenes: { LevelSorn17_305: async () => ({ LevelSorn17_305 }) } }),
  });
  await library.openBundle('test');
  for (const path of library.prefabs) await library.fetch('prefabs', path);
  await library.fetch('scenes', 'LevelSorn17_305');
  openScene('LevelSorn17_305');
  play.wait(3 * TICK);
  return play;
}

test('x', async () => {
  const play = await enter();
  expect(sceneName()).toBe('LevelSorn17_305');
  play.ready();
  play.tap('wrong').wait(1).tap('right').wait(2);
  console.log(play.record, play.platform.logged.slice(-20));
  console.log(engine.root?.children.map((c) => c.name));
});
