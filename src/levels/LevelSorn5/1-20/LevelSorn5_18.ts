import {
  bob,
  hide,
  levelScene,
  meet,
  moveTo,
  type Node,
  picture,
  SornLevel,
  scaleTo,
  show,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('三个套娃，谁的肚子不是空的？', {
  tableTop: picture('tableTop', { y: -40 }),
  giant: picture('giant', { y: 0, scale: 0, active: false, life: 'breathe' }),
  big: picture({ empty: 'girl1', united: 'girl4' }, { x: -108, y: -8, scale: 1.2 }),
  middling: picture('girl2', { x: 32, y: -66, scale: 0.88 }),
  small: picture('girl3', { x: 170, y: -325, scale: 0.62 }),
  ring: picture('circle', { active: false, scale: 1.45 }),
  dumplings: picture('dumplings', { x: -100, y: -360 }),
  noFood: picture('noFood', { active: false }),
});

/** Where the united dolls come to stand. */
const TABLE_MIDDLE = { x: 0, y: -90 };

/**
 * "Three nesting dolls: whose tummy isn't empty?" Bring all three together: they fit into each other. They don't eat
 * dumplings.
 */
export class LevelSorn5_18 extends SornLevel.on(scene) {
  openTouch() {
    const { giant, big, middling, small, ring, dumplings, noFood } = this;
    const dolls = [big, middling, small];
    /** The other dolls that a doll overlaps. */
    const company = (doll: Node) => dolls.filter((other) => other !== doll && meet(doll, other));

    // Food falls out of them again.
    this.drag(dumplings, {
      tap: 'offer',
      miss: 'home',
      missed: () => {
        const fed = dolls.find((doll) => meet(dumplings, doll));
        if (!fed) return;
        fed.runIfIdle(wobble(3));
        noFood.position = { x: Math.min(Math.max(fed.x, -85), 85), y: fed.y + (fed.height / 2) * fed.scaleY + 35 };
        this.showBriefly(noFood);
      },
    });
    this.drag(dolls, {
      within: 'middle',
      fits: () => dolls.every((doll) => company(doll).length === dolls.length - 1),
      hit: () => {
        this.right(big, 3);
        const slipInto = (doll: Node) => together(moveTo(doll, 0.3), scaleTo(0.25, 0.3));
        small.run(slipInto(middling), hide());
        middling.run(wait(0.3), slipInto(big), hide());
        big.run(wait(0.6), 'united', moveTo(TABLE_MIDDLE, 0.2), wait(0.5), moveTo({ x: 0, y: -225 }, 0.3));
        ring.position = TABLE_MIDDLE;
        ring.run(wait(0.8), show(), wait(0.5), hide());
        dumplings.run(wait(1.3), hide());
        // They aren't the largest family yet.
        giant.run(wait(1.3), show(), scaleTo(1, 0.4), bob(1));
      },
      miss: 'wrong',
      // The third would like to come along.
      missed: () => {
        for (const other of dolls) if (!company(other).length) other.runIfIdle(wobble());
      },
    });
  }
}
