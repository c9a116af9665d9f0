import { area, levelScene, meet, picture, SornLevel } from '#kit';

const scene = levelScene('把苹果放在哪，只有一个人看不见它？', {
  playground: picture('playground', { y: -40 }),
  friends: picture(
    { hungry: 'icon', staring: 'allStaring', left: 'leftFooled', middle: 'middleFooled', right: 'rightFooled' },
    { y: -40, life: 'breathe', springy: false },
  ),
  // The anchor of each blind spot is where the apple comes to lie.
  behindLeft: area({ x: -205, y: -350, width: 70, height: 230, anchorX: 0.9, anchorY: 0.15 }),
  behindRight: area({ x: 205, y: -350, width: 70, height: 230, anchorX: 0.1, anchorY: 0.15 }),
  overLeft: area({ x: -125, y: -122, width: 90, height: 30 }),
  overRight: area({ x: 125, y: -116, width: 90, height: 30 }),
  behindMiddle: area({ y: 200, width: 340, height: 175, anchorY: 0.8 }),
  whereIsIt: picture('whereIsIt', { active: false, life: 'float' }),
  apple: picture('apple', { y: -385 }),
});

/**
 * "Where can the apple lie so that just one of them can't see it?" Put it behind a child's back or on a child's
 * head: all the others still see it.
 */
export class LevelSorn17_277 extends SornLevel.on(scene) {
  openTouch() {
    const { friends, behindLeft, behindRight, overLeft, overRight, behindMiddle, whereIsIt, apple } = this;
    const blindSpots = [
      { spot: behindLeft, fooled: 'left', asksAt: { x: -150, y: -90 } },
      { spot: behindRight, fooled: 'right', asksAt: { x: 150, y: -90 } },
      { spot: overLeft, fooled: 'left', asksAt: { x: -160, y: -30 } },
      { spot: overRight, fooled: 'right', asksAt: { x: 160, y: -30 } },
      { spot: behindMiddle, fooled: 'middle', asksAt: { x: 140, y: 200 } },
    ] as const;

    this.drag(apple, {
      to: blindSpots.map(({ spot }) => spot),
      missed: () => this.react(friends, 'staring'),
      hit: () => {
        const { spot, fooled, asksAt } = blindSpots.find(({ spot }) => meet(apple, spot))!;
        this.put(apple, spot);
        this.right(spot);
        friends.picture = fooled;
        whereIsIt.position = asksAt;
        whereIsIt.active = true;
      },
    });
  }
}
