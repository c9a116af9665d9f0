import { levelScene, meet, picture, SornLevel } from '#kit';

const scene = levelScene('三个套娃里，哪个不是单身？', {
  tableTop: picture('tableTop', { y: -40 }),
  big: picture({ lonely: 'girl1', united: 'girl4' }, { x: -108, y: -60, scale: 1.2 }),
  middling: picture('girl2', { x: 32, y: -120, scale: 0.88 }),
  small: picture('girl3', { x: 170, y: -345, scale: 0.62 }),
  ring: picture('circle', { active: false, scale: 1.45 }),
  plea: picture('plea', { active: false }),
});

/**
 * "Which of the three nesting dolls is not single?" Bring all three together: each of them is lonely by itself.
 */
export class LevelSorn5_18 extends SornLevel.on(scene) {
  openTouch() {
    const { big, middling, small, ring, plea } = this;
    const dolls = [big, middling, small];
    const apart = () => dolls.find((doll) => !dolls.some((other) => other !== doll && meet(doll, other)));

    this.drag(dolls, {
      within: 'middle',
      afterWin: false,
      drop: (touch) => {
        if (!meet(big, middling) || !meet(big, small) || !meet(middling, small)) {
          this.wrong(touch);
          const leftOut = apart();
          if (!leftOut) return;
          plea.position = { x: leftOut.x, y: leftOut.y + 150 * leftOut.scaleY + 40 };
          this.showBriefly(plea);
          return;
        }
        big.position = {
          x: (big.x + middling.x) / 4 + small.x / 2,
          y: (big.y + middling.y) / 4 + small.y / 2,
        };
        big.picture = 'united';
        middling.active = false;
        small.active = false;
        ring.position = big.position;
        ring.active = true;
        this.right(big);
      },
    });
  }
}
