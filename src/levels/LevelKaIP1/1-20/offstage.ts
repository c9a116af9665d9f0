import {
  bob,
  fadeTo,
  hopTo,
  layer,
  levelScene,
  moveTo,
  type Outline,
  picture,
  show,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

/** How far the culprit peeps in at the right edge of the screen, in units. */
const PEEPS_IN = 35;

/**
 * A level with two innocent friends, whose culprit stands beyond the right edge: pan the scene, and tap it.
 * @param marks How many marks the trail has. Those beyond the culprit aren't shown.
 * @param excuse The y of what the culprit says in the end, and its picture then. Default: that in which it is found.
 * @param outline The corners of the culprit's shape. Beside it, a finger pans the scene.
 */
export function offstage(question: string, marks: number, excuse: { look?: string; y: number }, outline: Outline) {
  const scene = levelScene(question, {
    world: layer({
      land: picture('land', { y: -40 }),
      trail: picture('trail', { x: 260, y: -372, fill: 'right' }),
      leftovers: picture({ plain: 'leftovers', exhibited: 'leftoversAfter' }, { x: -75, y: -355 }),
      tallFriend: picture(
        { calm: 'bear_1', insulted: 'tallInsulted', glad: 'tallGlad' },
        // What has been left lies at their feet.
        { x: -170, y: -130, life: 'breathe', emptyCorners: { lowerRight: [55, 100] } },
      ),
      smallFriend: picture(
        { calm: 'bear_2', insulted: 'smallInsulted', glad: 'smallGlad' },
        { x: 0, y: -155, life: 'breathe' },
      ),
      culprit: picture(
        { away: 'man', found: 'manCaught', cheeky: excuse.look ?? 'manCaught' },
        { y: -135, life: 'breathe', outline, exact: true },
      ),
      notMe: picture('notMe', { active: false }),
      excuse: picture('excuse', { x: 102, y: excuse.y, active: false }),
    }),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { world, trail, leftovers, tallFriend, smallFriend, culprit, notMe, excuse } = this;
      this.add_outside_the_window_right(culprit, -PEEPS_IN);
      // The trail ends at the culprit's feet.
      const reach = (culprit.x - trail.x) / trail.width + 0.5;
      trail.share = Math.min(1, Math.floor(reach * marks) / marks);
      this.clickMainLayer(world);
      wobbleAtTouch(leftovers);
      // Whoever looks into the trail sees something stir where it ends.
      this.clickCallBack({ elementNode: trail, endCallback: () => culprit.runIfIdle(bob(2)) });
      for (const friend of [tallFriend, smallFriend])
        this.clickTarget({
          elementNode: friend,
          stopPropagation: true,
          singlePoint: true,
          limitedRange: 'visible',
          wrongCallback: () => {
            this.react(friend, 'insulted');
            friend.run(wobble(2));
            notMe.position = { x: friend.startPos.x + 52, y: friend === tallFriend ? 110 : 55 };
            this.showBriefly(notMe);
          },
        });
      this.clickCallBack({
        elementNode: culprit,
        endCallback: (event) => {
          this.right(event, 2.8);
          trail.run(fadeTo(0, 0.3));
          world.run(moveTo({ x: 0 }, 0.3));
          // The culprit isn't sorry at all.
          culprit.run('found', hopTo({ x: 160 }, 0.6, { height: 40, hops: 2 }), wait(0.8), 'cheeky');
          excuse.run(wait(1.4), show());
          leftovers.run(wait(1.4), 'exhibited', wobble(2, 4));
          for (const friend of [tallFriend, smallFriend]) friend.run(wait(0.6), 'glad', bob(2));
        },
      });
    }
  };
}
