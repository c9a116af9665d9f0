import { area, forever, inTurn, KaLevel, levelScene, meet, picture, scaleTo, turnBy, wait } from '#kit';

const scene = levelScene('移动黑洞，吞掉所有星星', {
  space: picture('space', { y: -20 }),
  stars: [
    [-180, 220],
    [-60, 70],
    [50, 230],
    [-175, -90],
    [152, 104],
  ].map(([x = 0, y = 0]) => picture('star', { x, y })),
  moon: picture('moon', { x: 148, y: 50 }),
  hole: picture(['hole', 'full'], { x: 60, y: -210 }, { core: area({ y: -22, width: 60, height: 44 }) }),
  burp: picture('burp', { x: 95, y: 150, active: false }),
});

/** Nothing can go wrong here, but one of the stars hides behind the moon. */
export class LevelKa9_3 extends KaLevel.on(scene) {
  openTouch() {
    const { stars, hole, core, burp } = this;
    // It can't keep still.
    stars.at(-1)?.run(forever(inTurn(wait(1.5), turnBy(12, 0.15), turnBy(-12, 0.15))));
    this.drag(hole, {
      moved: (touch) => {
        for (const star of stars) {
          if (!star.active || !meet(star, core)) continue;
          star.active = false;
          hole.run(inTurn(scaleTo(1.15, 0.1), scaleTo(1, 0.1)));
        }
        if (stars.some((star) => star.active)) return;
        hole.picture = 'full';
        this.put(hole, { x: 0, y: -50 }, 0.3);
        burp.active = true;
        this.right(touch, 1.55);
      },
      miss: 'stay',
    });
  }
}
