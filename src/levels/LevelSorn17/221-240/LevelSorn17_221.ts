import { area, bob, hopTo, levelScene, moveTo, outlinesMeet, picture, SornLevel, show, stir, wait } from '#kit';

/** The gorilla with the ball, without the empty corners of its box. */
const GORILLA = [
  [-196, 282],
  [-54, 282],
  [-4, 245],
  [31, 282],
  [93, 282],
  [146, 215],
  [163, 140],
  [211, 115],
  [261, 5],
  [251, -55],
  [211, -140],
  [196, -242],
  [-78, -242],
  [-78, -12],
  [-160, -12],
  [-196, 130],
] as const;

const scene = levelScene('猩猩接住了皮球，怎么让它松手？', {
  savannah: picture('savannah', { y: -40 }),
  monkey: picture(
    {
      smug: 'monkey1',
      tickled: 'monkeyTickled',
      thumping: 'monkeyThumping',
      drumming: 'monkey2',
      drummingOn: 'monkey3',
      emptyHanded: 'monkey4',
    },
    { x: 4, y: -95, life: 'breathe', outline: GORILLA, exact: true },
  ),
  chest: area({ x: 64, y: -88, width: 230, height: 130 }),
  boy: picture({ worried: 'boy', sulking: 'boySulking', playing: 'boyPlaying' }, { x: -160, y: -310, life: 'breathe' }),
  banana: picture('banana', { x: 185, y: -385, rotation: -10 }),
  freeHand: area({ x: 190, y: -180, width: 84, height: 90 }),
  remark: picture({ none: null, twoHands: 'twoHands', idle: 'idle' }, { x: 96, y: 315 }),
  innocent: picture('innocent', { x: -117, y: -128, active: false }),
});

/** The seconds for which each picture of the gorilla's drumming stands. */
const BEAT = 0.5;
/** The seconds from one proud thump on the chest to the next, and those that a thump takes. */
const THUMPS = { every: 2.2, last: 0.35 };

/**
 * "The gorilla has caught the ball. How do you make it let go?" Tap its chest: it drums with both hands. A banana only
 * needs one.
 */
export class LevelSorn17_221 extends SornLevel.on(scene) {
  openTouch() {
    const { monkey, chest, boy, banana, freeHand, remark, innocent } = this;
    // It thumps by itself with its free fist, and nobody minds that one.
    this.every(THUMPS.every, () => banana.busy || this.react(monkey, 'thumping', THUMPS.last));
    stir(monkey, 8);
    this.decoy(boy, () => this.react(boy, 'sulking'));
    this.decoy(monkey, (touch) => {
      if (touch.over(freeHand)) this.react(remark, 'idle');
      this.react(monkey, 'tickled', 1);
      monkey.run(bob(2, 18));
    });
    // It takes the banana with its free hand, and keeps the ball.
    this.drag(banana, {
      tap: 'offer',
      miss: 'stay',
      missed: () => {
        if (!outlinesMeet(banana, monkey)) return this.sendHome(banana);
        // In the gorilla's hand it takes no touches from the gorilla.
        banana.runUntouched(
          moveTo(freeHand.position, 0.15),
          bob(2, 12),
          wait(1.2),
          hopTo(banana.startPos, 0.4, { height: 60 }),
        );
        this.react(remark, 'twoHands', 1.8);
      },
    });
    this.touch(chest, (touch) => {
      this.right(touch, 2.5);
      banana.stopRuns();
      this.sendHome(banana);
      monkey.run('drumming', wait(BEAT), 'drummingOn', wait(BEAT), 'emptyHanded');
      boy.run(wait(2 * BEAT), 'playing', bob());
      innocent.run(wait(2 * BEAT), show());
    });
  }
}
