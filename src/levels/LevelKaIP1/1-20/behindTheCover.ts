import { bob, hopBy, hopTo, levelScene, picture, WriteLevel, wait, wobble, wobbleAtTouch } from '#kit';

/** Where the cover ends: wholly on the card, beside the hider, and above the heads of the two friends. */
const LAST_PLACE = { x: -100, y: -60 };

/** A cover that is moved less than this, in units, slides back. */
const NUDGE = 40;

/**
 * A game of hide-and-seek: push the large thing aside or lift it off, and tap the one who hides behind it. Then the large thing laughs:
 * it is one more player, in the best disguise of all.
 */
export function behindTheCover(question: string) {
  const scene = levelScene(question, {
    land: picture('land', { y: -40 }),
    tree: picture('tree', { x: -115, y: 60 }),
    hider: picture({ hiding: 'man', found: 'manFound' }, { x: 100, y: -70, life: 'breathe' }),
    cover: picture({ still: 'stone', laughing: 'stoneLaughing' }, { x: 100, y: -105 }),
    whisper: picture('whisper', { x: 95, y: 150, active: false }),
    meToo: picture('meToo', { x: LAST_PLACE.x, y: 130, active: false }),
    tallFriend: picture(
      { seeking: 'bear_1', insulted: 'tallInsulted', glad: 'tallGlad' },
      { x: -165, y: -265, life: 'breathe' },
    ),
    smallFriend: picture(
      { seeking: 'bear_2', insulted: 'smallInsulted', glad: 'smallGlad' },
      { x: -10, y: -325, life: 'breathe' },
    ),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { tree, hider, cover, whisper, meToo, tallFriend, smallFriend } = this;
      wobbleAtTouch(tree);
      for (const friend of [tallFriend, smallFriend])
        this.clickTarget({
          elementNode: friend,
          stopPropagation: true,
          singlePoint: true,
          limitedRange: 'visible',
          wrongCallback: () => this.react(friend, 'insulted'),
        });
      this.clickTarget({
        elementNode: cover,
        stopPropagation: true,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => true,
        // Whichever way it was pulled, it hops to where it hides nobody.
        endCallback: () => {
          if (Math.hypot(cover.x - cover.startPos.x, cover.y - cover.startPos.y) < NUDGE) this.moveTargetTo(cover);
          else cover.run(hopTo(LAST_PLACE, 0.35, { height: 30 }));
        },
        // In full view, and still sure that nobody sees it.
        moveCallback: () => this.showBriefly(whisper, 3),
        wrongCallback: () => {
          cover.run(wobble(2));
          this.showBriefly(whisper);
        },
      });
      this.clickCallBack({
        elementNode: hider,
        stopPropagation: true,
        endCallback: (event) => {
          this.right(event, 2.2);
          cover.run(wait(0.7), hopTo(LAST_PLACE, 0.4, { height: 40 }), () => {
            cover.picture = 'laughing';
            meToo.active = true;
          });
          hider.z = 1;
          hider.picture = 'found';
          hider.run(hopBy({ y: 0 }, 0.5, { height: 50 }));
          for (const friend of [tallFriend, smallFriend]) {
            friend.picture = 'glad';
            friend.run(bob(3));
          }
        },
      });
    }
  };
}
