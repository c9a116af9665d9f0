import { expect, test } from 'vitest';
import { area, borrowKey, levelScene, SornLevel, wait } from '#kit';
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
