import { area, forever, inTurn, KaLevel, levelScene, meet, picture, scaleTo, turnBy, wait } from '#kit';

const scene = levelScene('移动黑洞，吞掉所有星星', {
  space: picture('space', { y: -20 }),
  stars: [
    picture('star', { x: -180, y: 220 }),
    picture('star', { x: -60, y: 70 }),
    picture('star', { x: 50, y: 230 }),
    picture('star', { x: -175, y: -90 }),
    picture('star', { x: 152, y: 104 }),
  ],
  moon: picture('moon', { x: 148, y: 50 }),
  hole: picture(
    { hungry: 'hole', full: 'holeFull' },
    { x: 60, y: -210 },
    { mouth: area({ y: -22, width: 60, height: 44 }) },
  ),
  burp: picture('burp', { x: 95, y: 150, active: false }),
});

/**
 * "Move the black hole and swallow all the stars." Drag its mouth over all five: four are in plain view, and the last
 * hides behind the moon. No move is a mistake.
 */
export class LevelKa9_3 extends KaLevel.on(scene) {
  openTouch() {
    const { stars, hole, mouth, burp } = this;
    // The star behind the moon gives itself away by wiggling.
    const hiddenStar = stars[4];
    hiddenStar.run(forever(inTurn(wait(1.5), turnBy(12, 0.15), turnBy(-12, 0.15))));

    const swallowStars = () => {
      for (const star of stars) {
        if (!star.active || !meet(star, mouth)) continue;
        star.active = false;
        hole.run(inTurn(scaleTo(1.15, 0.1), scaleTo(1, 0.1)));
      }
    };
    this.drag(hole, {
      moved: (touch) => {
        swallowStars();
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
