import { area, bob, covers, levelScene, picture, SornLevel, wait } from '#kit';

/** An ostrich as it is seen: the heads and tails of the three overlap. */
const OSTRICH = [
  [-123, 205],
  [-10, 205],
  [-10, 90],
  [-35, 70],
  [-30, 30],
  [123, 35],
  [123, -30],
  [40, -95],
  [40, -205],
  [-60, -205],
  [-60, -90],
  [-100, -20],
  [-90, 70],
  [-123, 100],
] as const;
const bird = { y: -216, scale: 0.88, life: 'breathe', outline: OSTRICH, exact: true } as const;

const scene = levelScene('眼见为实，哪只鸵鸟穿着彩虹袜？', {
  stage: picture('stage', { y: -40 }),
  scarfBird: picture({ calm: 'girl1', shy: 'scarfBirdShy', amused: 'scarfBirdAmused' }, { x: -145, ...bird }),
  paintedBird: picture({ calm: 'girl3', washedOff: 'washedOff', amused: 'paintedBirdAmused' }, { x: 147, ...bird }),
  rainbowBird: picture(
    { calm: 'girl2', secretive: 'rainbowBirdSecretive', proud: 'rainbowBirdProud', startled: 'rainbowBirdStartled' },
    { x: 2, ...bird },
  ),
  justPaint: picture('justPaint', { x: 105, y: 15, active: false }),
  legs: area({ x: 0, y: -348, width: 80, height: 96 }),
  curtain: picture({ standing: 'curtain', rolledUp: 'curtainRolledUp' }, { x: 0, y: -322 }),
});

/** Where the screen lies, rolled up, once it is pulled away. */
const ON_THE_FLOOR = { x: 0, y: -425 };

/** Where the tick hides nobody. */
const ABOVE_THEM = { x: 0, y: 130 };

/**
 * "Seeing is believing: which ostrich wears rainbow socks?" Drag the screen away from the middle one's legs, then tap
 * that ostrich. The socks that all can see are only painted on. A mouse has been asleep in one of the real ones.
 */
export class LevelSorn5_68 extends SornLevel.on(scene) {
  openTouch() {
    const { justPaint, scarfBird, paintedBird, rainbowBird, legs, curtain } = this;
    const seen = () => !covers(curtain, legs);
    const standing = () => curtain.picture === 'standing';
    this.drag(curtain, {
      movable: standing,
      fits: () => standing() && seen(),
      hit: () => {
        this.play('click');
        this.react(rainbowBird, 'proud');
        curtain.picture = 'rolledUp';
        this.put(curtain, ON_THE_FLOOR, 0.25);
      },
      miss: 'wrong',
      missSound: 'click',
      missed: () => !seen() && this.react(rainbowBird, 'secretive'),
    });
    this.decoy(scarfBird, () => this.react(scarfBird, 'shy'));
    this.decoy(paintedBird, () => {
      paintedBird.picture = 'washedOff';
      paintedBird.runIfIdle(bob(1, 12));
      this.showBriefly(justPaint);
    });
    this.decoy(rainbowBird, { when: () => !seen() }, () => this.react(rainbowBird, 'secretive'));
    this.touch(rainbowBird, { when: seen }, () => {
      this.right(ABOVE_THEM, 2.6);
      rainbowBird.run('startled', bob(3, 30));
      scarfBird.picture = 'amused';
      if (paintedBird.picture === 'calm') paintedBird.run('amused', wait(1.2), 'washedOff', bob(2, 12));
    });
  }
}
