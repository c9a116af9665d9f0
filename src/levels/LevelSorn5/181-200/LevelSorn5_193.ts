import {
  area,
  hopTo,
  inOutline,
  isTap,
  levelScene,
  meet,
  moveBy,
  moveTo,
  picture,
  scaleTo,
  together,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** Round both halves of the heart. */
const HEART = [
  [-25, -150],
  [-185, 30],
  [-185, 100],
  [-120, 140],
  [120, 140],
  [185, 100],
  [185, 30],
  [25, -150],
] as const;

const scene = levelScene('她的心碎了，快帮她修好', {
  park: picture('park', { y: -40 }),
  heart: picture(
    { cracked: 'heart1', broken: 'heartApart', longing: 'heartLonging', touching: 'heartTouching', whole: 'heart2' },
    { y: 135, life: 'float', outline: HEART },
    { halves: area({ width: 360, height: 290, scale: 1.2, outline: HEART, exact: true }) },
  ),
  plea: picture('plea', { y: -55, active: false }),
  woman: picture({ crying: 'girl1', annoyed: 'girl2', flying: 'womanFlying' }, { y: -265, life: 'breathe' }),
  plaster: picture('plaster', { x: 172, y: -362, emptyCorners: { upperLeft: [80, 80] } }),
  child: picture('child', { x: 400, y: -310, active: false }),
  howMuch: picture('howMuch', { x: 135, y: -135, active: false }),
});

/**
 * "Her heart is broken. Mend it, quick." Push its halves together with two fingers: each wants the other. The mended
 * heart is so light that it carries her off.
 */
export class LevelSorn5_193 extends WriteLevel.on(scene) {
  openTouch() {
    const { child, howMuch, heart, halves, plea, plaster, woman } = this;
    this.clickError({ elementNode: woman, wrongCallback: () => woman.runIfIdle(wobble(1, 3)) });
    this.tapMoreTarget({
      elementNode: woman,
      endCallback: () => {
        woman.picture = 'annoyed';
      },
    });
    // The plaster holds the halves for a moment, until they breathe in: then it flies off, and they only want each
    // other.
    this.clickTarget({
      elementNode: plaster,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (plaster.busy) return;
        if (isTap(event) || !meet(plaster, halves)) {
          plaster.run(hopTo(plaster.startPos, 0.3, { height: 40 }));
          return;
        }
        this.react(heart, 'touching', 0.7);
        plaster.position = { x: heart.x, y: heart.y - 20 };
        plaster.runUntouched(
          wait(0.7),
          () => {
            this.react(heart, 'broken', 0.9);
            heart.runIfIdle(wobble());
          },
          hopTo(plaster.startPos, 0.9, { height: 120 }),
          () => {
            this.react(heart, 'longing');
            this.showBriefly(plea);
          },
        );
      },
    });
    const mend = () => {
      this.right(heart, 3);
      // From below, it looks like something to buy.
      child.active = true;
      child.run(wait(0.9), hopTo({ x: 165, y: -310 }, 0.7, { height: 40, hops: 2 }), () => {
        howMuch.active = true;
      });
      plaster.active = false;
      heart.picture = 'whole';
      heart.run(together(scaleTo(0.8, 0.25), moveTo({ x: 0, y: 215 }, 0.25)), moveBy({ y: 25 }, 0.8));
      woman.picture = 'flying';
      woman.y = -185;
      woman.run(wait(0.25), moveBy({ y: 25 }, 0.8));
    };
    this.clickTarget({
      elementNode: halves,
      endType: 'userCallback',
      startCallback: () => this.react(heart, 'longing', 0.8),
      endCallback: (event) => {
        if (isTap(event) && inOutline(heart, event)) this.wrong(event, 'click');
        this.showBriefly(plea);
      },
    });
    this.pinchTarget({ elementNode: halves, endCallback: mend });
  }
}
