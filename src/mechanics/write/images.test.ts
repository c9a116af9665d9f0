import pictures from 'virtual:pictures/levels';
import { expect, test } from 'vitest';
import { Picture } from '#engine/picture';
import { picture } from '#engine/scene';
import { levelScene } from '#level/scene/levelScene';
import { addLevel } from '#levels/addLevel';
import { openWith } from '#plays';
import { WriteLevel } from './writeLevel';

const table = 'levelSorn7_36';
const TestLevel = WriteLevel.on(
  levelScene('换一张画', { sun: picture(`${table}.moon`), man: picture([`${table}.rabbit`, `${table}.girl2`]) }),
);

async function start() {
  addLevel('LevelSorn7_36', undefined, pictures);
  const play = (await openWith(TestLevel, () => {})).ready();
  const level = play.component as unknown as InstanceType<typeof TestLevel>;
  const address = (key: string) => level.addressOf(`${table}.${key}`);
  return { play, level, address };
}

test('displayImage shows only loaded pictures, on the named parts; setImage loads them first', async () => {
  const { play, level, address } = await start();
  const { sun, man } = level;
  const { height } = man;
  level.displayImage(table, ['sun', ['girl2', 'man']]);
  expect([sun.url, man.url]).toEqual([address('moon'), address('girl2')]);
  expect(man.height).toBeGreaterThan(height);
  level.setImage(table, ['sun']);
  play.wait(0.1);
  expect(sun.url).toBe(address('sun'));
});

test('a list of targets gets numbered pictures, or one picture for all', async () => {
  const { play, level, address } = await start();
  const cakes = [new Picture(), new Picture()];
  level.setImageArr(table, cakes, 'cake', true, 2);
  play.wait(0.1);
  expect(cakes.map(({ url }) => url)).toEqual(['cake2', 'cake3'].map(address));
  level.displayImageArr(table, cakes, 'moon');
  expect(cakes.map(({ url }) => url)).toEqual(['moon', 'moon'].map(address));
});

test('stored flip-book options apply to their own target only', async () => {
  const { play, level, address } = await start();
  level.setNetWorkAnimationFrames('eat', ['girl1', 'girl2'].map(address));
  level.addNetWorkAnimationStateArg(level.man, 'eat', { times: Infinity });
  const flips = [level.man, level.sun].map((target) => level.playNetWorkAnimation(target, 'eat'));
  play.wait(1);
  expect(flips.map((flip) => flip?.playing)).toEqual([true, false]);
});
