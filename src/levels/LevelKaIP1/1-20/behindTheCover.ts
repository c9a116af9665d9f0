import {
  area,
  bob,
  fadeTo,
  hopTo,
  isTap,
  levelScene,
  picture,
  place,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

/** Where the cover ends: wholly on the card, beside the hider, and above the heads of the two friends. */
const LAST_PLACE = { x: -100, y: -60 };
/** Where it stands when it is its turn to seek. */
const SEEKS = { x: 0, y: -130 };
/** How far to the side the cover must be for the hider's head to stand free, in units. */
const ASIDE = 100;
/** How far the hider must be pulled up or aside to be found, in units. */
const PULL = 60;

/** A cover that is moved less than this, in units, slides back. */
const NUDGE = 40;
/** How high the cover can be lifted, in units, so that the question stays free. */
const BELOW_THE_QUESTION = 200;

/**
 * A game of hide-and-seek: push the large thing aside or lift it off, or pull out the one who hides behind it. Who
 * wears a disguise still has to be tapped. Then the large thing laughs: it is one more player, in the best disguise of
 * all. The next to seek, it finds nobody: they are all behind it.
 * @param disguise What the hider wears on the head, if that lies within the cover's box: its y and height, in units.
 */
export function behindTheCover(question: string, disguise?: { readonly y: number; readonly height: number }) {
  const scene = levelScene(question, {
    land: picture('land', { y: -40 }),
    tree: picture({ still: 'tree', found: 'treeFound' }, { x: -115, y: 60 }),
    hider: picture({ hiding: 'man', found: 'manFound' }, { x: 100, y: disguise ? -70 : -90, life: 'breathe' }),
    cover: picture({ still: 'stone', laughing: 'stoneLaughing', seeking: 'stoneSeeking' }, { x: 100, y: -105 }),
    // The tail that shows beside the tree lies within the cover's box.
    tail: area({ x: -44, y: -26, width: 84, height: 70, active: disguise !== undefined }),
    headgear: area({ x: 100, width: 180, active: disguise !== undefined, ...(disguise ?? { height: 1 }) }),
    // What shows of somebody without a disguise, in front of the cover's box.
    tips: area({ x: 98, y: 78, width: 120, height: 68, active: disguise === undefined }),
    whisper: picture('whisper', { x: 95, y: 150, active: false }),
    meToo: picture({ here: 'meToo', whereIsEverybody: 'whereIsEverybody' }, { x: LAST_PLACE.x, y: 130, active: false }),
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
      const { tree, tail, hider, cover, headgear, tips, whisper, meToo, tallFriend, smallFriend } = this;
      const stayHidden = () => {
        cover.run(wobble(2));
        this.showBriefly(whisper);
      };
      const find = (at: Parameters<typeof this.right>[0]) => {
        this.right(at, 3);
        cover.run(wait(0.7), hopTo(LAST_PLACE, 0.4, { height: 40 }), () => {
          cover.picture = 'laughing';
          meToo.active = true;
          // Now it seeks, and the others know a good place to hide.
          this.after(0.8, () => {
            cover.z = 2;
            meToo.z = 3;
            cover.run(hopTo(SEEKS, 0.35, { height: 30 }));
            cover.picture = 'seeking';
            meToo.run(fadeTo(0, 0.1), place({ x: 0, y: 235 }), wait(0.4), fadeTo(255, 0.1));
            meToo.picture = 'whereIsEverybody';
            for (const [one, x, y] of [
              [tallFriend, -135, -85],
              [smallFriend, 145, -130],
              [hider, 35, 20],
            ] as const)
              one.run(hopTo({ x, y }, 0.35, { height: 40 }));
          });
        });
        hider.z = 1;
        hider.picture = 'found';
        hider.run(hopTo(hider.startPos, 0.5, { height: 50 }));
        for (const friend of [tallFriend, smallFriend]) {
          friend.picture = 'glad';
          friend.run(bob(3));
        }
      };
      // Whoever peeps out behind the tree isn't playing.
      wobbleAtTouch(tree);
      for (const part of [tree, tail]) part.on('start', () => this.react(tree, 'found'));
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
        // Whichever way it was pulled, whoever hides without a disguise is found.
        endCallback: () => {
          if (Math.hypot(cover.x - cover.startPos.x, cover.y - cover.startPos.y) < NUDGE) this.moveTargetTo(cover);
          else if (!disguise) find(hider);
          else cover.run(hopTo(LAST_PLACE, 0.35, { height: 30 }));
        },
        // In full view, and still sure that nobody sees it.
        moveCallback: () => {
          cover.y = Math.min(cover.y, BELOW_THE_QUESTION);
          this.showBriefly(whisper, 3);
        },
        wrongCallback: stayHidden,
      });
      this.clickCallBack({ elementNode: tips, stopPropagation: true, endCallback: find });
      // Whoever is pulled out clings to the headgear, and slips back if the finger lets go too early.
      for (const top of [hider, headgear])
        this.clickTarget({
          elementNode: top,
          stopPropagation: true,
          singlePoint: true,
          limitedRange: 'callback',
          moveCallback: (event) => {
            // Sideways he resists, and comes only half as far as the finger.
            const aside = (event.point.x - event.start.x) / 2;
            const up = event.point.y - event.start.y;
            hider.x = hider.startPos.x + Math.min(Math.max(aside, -PULL), PULL);
            hider.y = hider.startPos.y + Math.min(Math.max(up, 0), PULL);
            this.showBriefly(whisper);
            if (Math.max(Math.abs(aside), up) >= PULL) find(event);
          },
          endType: 'userCallback',
          endCallback: (event) => {
            this.moveTargetTo(hider);
            if (!isTap(event)) return;
            if (top === headgear && Math.abs(cover.x - hider.x) < ASIDE) {
              this.wrong(event, 'click');
              stayHidden();
              return;
            }
            this.play('click');
            find(event);
          },
        });
    }
  };
}
