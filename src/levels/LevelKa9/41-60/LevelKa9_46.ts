import { area, bob, KaLevel, levelScene, meet, moveTo, picture, pulse, squash, wobble } from '#kit';

const TREETOP = { x: -122, y: 190 };

const scene = levelScene('给圣诞树找一颗星星', {
  room: picture('room', { y: -40 }),
  halo: picture('halo', { ...TREETOP, active: false, life: 'flicker' }),
  tree: picture('tree', { x: -122, y: -60 }, { branches: area({ y: 50, width: 190, height: 480 }) }),
  santa: picture(
    { pondering: 'role_1', dizzy: 'role_2', tickled: 'santaTickled', pleased: 'santaPleased' },
    { x: 125, y: -120, life: 'breathe' },
    { head: area({ y: 80, width: 150, height: 220 }) },
  ),
  remark: picture({ forgot: 'forgot', none: null, myTree: 'myTree', idea: 'idea' }, { x: 115, y: 165 }),
  dizziness: picture('dizzy', { x: 125, y: 115, active: false }, { star: picture('star', { y: 20, life: 'float' }) }),
  seeingStars: picture('seeingStars', { x: 100, y: 222, active: false }),
  axe: picture('axe', { x: -75, y: -362, life: 'breathe' }),
});

/**
 * "Find a star for the Christmas tree." Bop Santa with the blow-up axe, and hang the star that he sees on the tree.
 * The bop itself still counts as a mistake.
 */
export class LevelKa9_46 extends KaLevel.on(scene) {
  openTouch() {
    const { tree, branches, santa, head, remark, halo, dizziness, star, seeingStars, axe } = this;
    this.decoy(tree, () => tree.runIfIdle(wobble(2, 3)));
    this.decoy(santa, () => {
      if (!dizziness.active) this.react(santa, 'tickled');
    });

    const bop = () => {
      santa.picture = 'dizzy';
      remark.picture = 'none';
      dizziness.active = true;
      this.showBriefly(seeingStars, 3);
      santa.run(squash(), wobble(2, 4));
    };
    this.drag([axe, star], {
      fits: () => meet(star, branches),
      hit: (touch) => {
        this.right(touch, 2);
        tree.adopt(star);
        star.run(moveTo({ x: 0, y: TREETOP.y - tree.y }, 0.25), pulse(2));
        dizziness.active = false;
        axe.active = false;
        halo.active = true;
        santa.picture = 'pleased';
        santa.run(bob());
        remark.picture = 'idea';
      },
      missed: () => {
        if (dizziness.active) return;
        if (meet(axe, head)) bop();
        else if (meet(axe, branches)) {
          tree.runIfIdle(wobble(3, 4));
          this.react(remark, 'myTree');
        }
      },
    });
  }
}
