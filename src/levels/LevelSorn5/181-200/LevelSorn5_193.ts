import { area, bob, hopTo, isTap, levelScene, meet, picture, pulse, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('她的心碎了，快帮她修好', {
  park: picture('park', { y: -40 }),
  heart: picture(
    { broken: 'heart1', longing: 'heartLonging', touching: 'heartTouching', whole: 'heart2' },
    { y: 135, life: 'float' },
    { halves: area({ width: 500, height: 430 }) },
  ),
  plea: picture('plea', { y: -55, active: false }),
  plaster: picture('plaster', { x: 180, y: -385 }),
  woman: picture({ crying: 'girl1', annoyed: 'girl2', happy: 'womanHappy' }, { y: -265, life: 'breathe' }),
});

/** How far one finger has to push a half towards the other, in units. */
const CLOSES = 90;

/**
 * "Her heart is broken. Mend it, quick." Push its halves together with two fingers, or one half all the way: each wants
 * the other.
 */
export class LevelSorn5_193 extends WriteLevel.on(scene) {
  openTouch() {
    const { heart, halves, plea, plaster, woman } = this;
    this.clickError({ elementNode: woman });
    this.tapMoreTarget({
      elementNode: woman,
      endCallback: () => {
        woman.picture = 'annoyed';
      },
    });
    this.clickError({ elementNode: halves });
    // The plaster holds the halves for a moment, until they breathe in.
    this.clickTarget({
      elementNode: plaster,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (this.gameOver || plaster.busy) return;
        if (isTap(event) || !meet(plaster, halves)) {
          plaster.run(hopTo(plaster.startPos, 0.3, { height: 40 }));
          return;
        }
        this.react(heart, 'touching', 0.7);
        plaster.position = { x: heart.x, y: heart.y - 20 };
        plaster.run(wait(0.7), () => heart.runIfIdle(wobble()), hopTo(plaster.startPos, 0.6, { height: 200 }));
      },
    });
    const mend = () => {
      if (this.gameOver) return;
      this.right(heart);
      plaster.active = false;
      heart.picture = 'whole';
      heart.run(pulse(2));
      woman.picture = 'happy';
      woman.run(bob());
    };
    this.clickTarget({
      elementNode: halves,
      limitedRange: 'callback',
      endType: 'userCallback',
      startCallback: () => this.react(heart, 'longing', 0.8),
      moveCallback: ({ start, point, fingers }) => {
        if (fingers.length > 1) return;
        const inwards = this.node.fromWorld(start).x < heart.x ? 1 : -1;
        const pushed = (point.x - start.x) * inwards;
        if (pushed >= CLOSES) mend();
        else this.react(heart, pushed < -30 ? 'broken' : pushed > CLOSES / 2 ? 'touching' : 'longing', 0.8);
      },
      endCallback: () => this.showBriefly(plea),
    });
    this.pinchTarget({ elementNode: halves, endCallback: mend });
  }
}
