import { KaLevel, label, levelScene, repeatWhileHeld } from '#kit';
import { openWith, playing } from '#plays';

const scene = levelScene('?', {
  pump: label('打气', { y: 100 }),
  trap: label('陷阱', { y: -100 }),
});

for (const moment of ['press', 'release', 'lift'] as const) {
  playing(
    `a held thing that answers each ${moment}`,
    () =>
      openWith(KaLevel.on(scene), (level) => {
        let strokes = 0;
        level.touch(level.pump, moment, (touch) => {
          strokes += 1;
          if (strokes === 6) level.right(touch);
        });
        level.decoy(level.trap, moment);
        for (const thing of [level.pump, level.trap]) repeatWhileHeld(thing);
      }),
    {
      'tap pump 5': '',
      'hold pump 1.5': 'tick won',
      'hold trap 2': 'cross lost',
    },
  );
}
