import { expect, test } from 'vitest';
import { findPrefab } from '#engine/loader';
import { area, borrowKey, levelScene, SornLevel, wait } from '#kit';
import { open } from '#play';
import { openWith, playing, record } from '#plays';

const size = { width: 100, height: 100 };
const TestLevel = SornLevel.on(levelScene('开门', { door: area(size), bell: area({ y: -200, ...size }) }));

const start = () =>
  openWith(TestLevel, (level) => {
    borrowKey(level, (key) => level.drag(key, { to: level.door, hit: () => level.right() }));
    level.touch(level.bell, () => level.playOut(level.bell, wait(3)));
  });

playing("the top bar's key", start, { 'drag key to door': 'tick won', 'tap bell, drag key to door': 'click' });

test("the key is in the result's photo, though it lay in front of the top bar", async () => {
  const play = await start();
  await record(play, 'drag key to door');
  expect(play.node('photoFrame.key')?.width).toBe(75);
});

test('the key goes back to the top bar when its touch is cancelled, and still opens the door', async () => {
  const play = await open('LevelSorn17_100');
  play.wait(1);
  const home = play.point('key');
  play.press('key').move('santa').cancel();
  play.wait(3);
  expect(play.point('key')).toEqual(home);
  expect(play.record).toEqual([]);

  play.press('key').move('house').lift();
  play.wait(3);
  expect(play.record.join()).toContain('won');
});

test("a level that has no use for a tap on the key lets it open the keys' dialog", async () => {
  const play = await open('LevelSorn5_110');
  play.wait(1).tap('key');
  expect(findPrefab('levels/LevelTipsCards')?.node.active).toBe(true);
});
