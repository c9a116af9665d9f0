import { levelScene, meet, type Node, picture, SornLevel } from '#kit';

const scene = levelScene('三个套娃，谁的肚子不是空的？', {
  tableTop: picture('tableTop', { y: -40 }),
  big: picture({ empty: 'girl1', united: 'girl4' }, { x: -108, y: -60, scale: 1.2 }),
  middling: picture('girl2', { x: 32, y: -120, scale: 0.88 }),
  small: picture('girl3', { x: 170, y: -325, scale: 0.62 }),
  ring: picture('circle', { active: false, scale: 1.45 }),
  plea: picture('plea', { active: false }),
});

/** Where the united dolls come to stand. */
const TABLE_MIDDLE = { x: 0, y: -90 };

/**
 * "Three nesting dolls: whose tummy isn't empty?" Bring all three together: they fit into each other.
 */
export class LevelSorn5_18 extends SornLevel.on(scene) {
  openTouch() {
    const { big, middling, small, ring, plea } = this;
    const dolls = [big, middling, small];
    /** The number of dolls that a doll overlaps, itself included. */
    const company = (doll: Node) => dolls.filter((other) => meet(doll, other)).length;

    this.drag(dolls, {
      within: 'middle',
      fits: () => dolls.every((doll) => company(doll) === dolls.length),
      hit: () => {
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
        for (const part of [big, ring]) this.put(part, TABLE_MIDDLE, 0.5);
      },
      miss: 'wrong',
      missed: () => {
        const loneliest = dolls.reduce((one, other) => (company(other) < company(one) ? other : one));
        plea.position = { x: loneliest.x, y: loneliest.y + (loneliest.height / 2) * loneliest.scaleY + 35 };
        this.showBriefly(plea);
      },
    });
  }
}
