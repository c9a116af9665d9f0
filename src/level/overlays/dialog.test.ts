import { expect, it } from 'vitest';
import { engine } from '#engine/engine';
import { phases } from '#engine/fingers';
import { loadPrefab } from '#engine/loader';
import { open } from '#play';
import { customNames } from './customTextManager';

const places = [-240, -120, 0, 120, 240].flatMap((x) => [-500, -250, -144, 0, 110, 250, 500].map((y) => ({ x, y })));

it.each([
  'levels/LevelTips',
  'levels/LevelTipsCards',
  'levels/LevelHelp',
  'levels/LevelHelpByShare',
  'common/TipsCardsReceiver/TipsCardsReceiver',
  'names',
] as const)('%s lets no touch through', async (path) => {
  const play = (await open('LevelKa9_3')).ready();
  const level = play.root;
  if (path === 'names') level.add(customNames(3).make(play.component), { z: Infinity });
  else loadPrefab(path, (root) => root && level.add(root, { z: Infinity }));

  play.wait(0.1);

  const heard: string[] = [];
  level.on(phases, ({ phase, owner }) => heard.push(`${phase} on ${owner.name}`));
  for (const place of places) {
    const finger = engine.fingers.press(level.toWorld(place));
    engine.fingers.move(finger, level.toWorld({ x: place.x + 20, y: place.y }));
    engine.fingers.cancel(finger);
  }
  expect(heard).toEqual([]);
});
