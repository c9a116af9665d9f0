import {
  bob,
  counter,
  fadeTo,
  hide,
  hopBy,
  levelScene,
  moveBy,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  show,
  together,
  turnBy,
  wait,
} from '#kit';

const scene = levelScene('老爷爷到底钓了几条鱼？', {
  icon: picture('icon', { y: 75 }),
  // The digits 6, 9 and 8: each is a loop, and a piece that comes off.
  loops: [300, 245, 143].map((y) => picture('loop', { x: -100, y })),
  pieces: [
    picture('sixHead', { x: -101, y: 320 }),
    picture('nineTail', { x: -99, y: 225 }),
    picture('eightHalf', { x: -100, y: 171 }),
  ],
  fishingLine: picture('fishingLine', { x: 62, y: -96 }),
  boot: picture('boot', { x: 70, y: -146, active: false, life: 'sway' }),
  angler: picture(
    { boasting: 'anglerBoasting', laughing: 'anglerLaughing', foundOut: 'anglerFoundOut' },
    { x: -76, y: -72, life: 'breathe' },
  ),
  bucket: picture('bucket', { x: -45, y: -150 }),
  fish: picture(
    { peeping: 'fishPeeping', laughing: 'fishLaughing', booted: 'fishBooted' },
    { x: 150, y: -110, life: 'float' },
  ),
  fits: picture('fits', { x: 165, y: 22, active: false }),
  fishCount: counter(),
});

/** The heights of the three lines of his boast. */
const LINES = [311, 235, 157];

/** "How many fish has grandpa caught?" Answer 0: that is a 6 without its head, a 9 without its tail, and half an 8. */
export class LevelSorn17_228 extends SornLevel.on(scene) {
  openTouch() {
    const { loops, pieces, boot, angler, fish, fishCount, fits } = this;
    this.answer(fishCount, 0, {
      missed: () => {
        this.react(angler, 'laughing');
        this.react(fish, 'laughing');
        fish.runIfIdle(hopBy({ y: 0 }, 0.8, { height: 70 }));
      },
      delay: 2.5,
      solved: () => {
        for (const piece of pieces) piece.run(together(moveBy({ x: -38 }, 0.6), turnBy(-40, 0.6), fadeTo(60, 0.6)));
        for (const [i, loop] of loops.entries())
          loop.run(together(scaleTo({ y: 1.4 }, 0.6), moveTo({ y: LINES[i]! }, 0.6)));
        angler.picture = 'foundOut';
        // The fish takes what he has caught.
        boot.run(show(), wait(1.3), hide());
        fish.run('laughing', bob(3));
        fish.run(wait(1.3), 'booted', hopBy({ y: -10 }, 0.5, { height: 50 }));
        fits.run(wait(1.3), show());
      },
    });
  }
}
