import { bob, hopBy, levelScene, moveTo, picture, WriteLevel, wobble, wobbleAtTouch } from '#kit';

/** How far from the middle the cover still lies wholly on the card, in units. */
const COVER_REACH = 100;

/** A game of hide-and-seek: push the large thing aside, and tap the one who hides behind it. */
export function behindTheCover(question: string) {
  const scene = levelScene(question, {
    land: picture('land', { y: -40 }),
    tree: picture('tree', { x: -115, y: 60 }),
    hider: picture({ hiding: 'man', found: 'manFound' }, { x: 100, y: -70, life: 'breathe' }),
    cover: picture('stone', { x: 100, y: -105 }),
    whisper: picture('whisper', { x: 95, y: 150, active: false }),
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
      const { tree, hider, cover, whisper, tallFriend, smallFriend } = this;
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
        moveY: false,
        limitedRange: 'default',
        endType: 'crashCallback',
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
          this.right(event, 1.5);
          // All of the cover is on the card at the end.
          cover.run(moveTo({ x: Math.max(-COVER_REACH, Math.min(COVER_REACH, cover.x)) }, 0.2));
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
