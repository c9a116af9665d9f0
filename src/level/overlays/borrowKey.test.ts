import { area, borrowKey, levelScene, SornLevel } from '#kit';
import { openWith, playing } from '#plays';

const TestLevel = SornLevel.on(levelScene('开门', { door: area({ width: 100, height: 100 }) }));

playing(
  "the top bar's key",
  () =>
    openWith(TestLevel, (level) =>
      borrowKey(level, (key) => level.drag(key, { to: level.door, hit: () => level.right() })),
    ),
  { 'drag key to door': 'tick won' },
);
