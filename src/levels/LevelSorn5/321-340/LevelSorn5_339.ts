/*
 * Runs a level in which the player's glass has to be dragged against the friend's. Tapping the
 * friend, or letting go of the glass elsewhere, ends in the same hiccuping refusal, while pouring
 * from the jug plays a longer one. A successful toast swaps the dragged glass for `clink` and the
 * player's hand, then starts several timed runs side by side that bring in the other guests.
 */
import {
  bob,
  isTap,
  levelScene,
  meet,
  middleOf,
  moveTo,
  offer,
  picture,
  place,
  set,
  show,
  WriteLevel,
  wait,
} from '#kit';

const scene = levelScene('他举杯等了半天，该怎么办？', {
  restaurant: picture('restaurant', { y: -40 }),
  friend: picture(
    { waiting: 'people', hiccuping: 'friendHiccuping', happy: 'friendHappy', surrounded: 'friendSurrounded' },
    { x: -52, y: -70, life: 'breathe' },
  ),
  clink: picture('liqueur2', { x: 72, y: -130, active: false }),
  table: picture('table', { y: -355 }),
  glass: picture('liqueur1', { x: -165, y: -215 }),
  jug: picture('jug', { x: 160, y: -196 }),
  hand: picture('hand', { y: -40, active: false, springy: false }),
  others: [
    picture('leftGuest', { x: -400, y: 230, active: false }),
    picture('upperGuest', { x: 420, y: 235, active: false }),
    picture('rightGuest', { x: 420, y: 75, active: false }),
  ],
  stillUp: picture('stillUp', { x: 4, y: 255, active: false }),
  hiccup: picture('hiccup', { x: 95, y: 235, active: false }),
  splash: picture('splash', { x: 72, y: 0, active: false }),
  fullUp: picture('fullUp', { x: 95, y: 235, active: false }),
});

/** Where the player's glass touches his. */
const TOAST = { x: 160, y: -118 };

/**
 * "He has been holding up his glass for ages. What now?" Drag your lemonade against his: he is waiting for a toast.
 * More to drink only runs over.
 */
export class LevelSorn5_339 extends WriteLevel.on(scene) {
  openTouch() {
    const { friend, clink, glass, jug, hand, others, stillUp, hiccup, splash, fullUp } = this;
    const refuse = () => {
      this.react(friend, 'hiccuping');
      this.showBriefly(hiccup);
    };
    this.clickTarget({ elementNode: friend, endType: 'error', endCallback: refuse });
    this.scaleTarget({ elementNode: friend, minScale: 0.6, rightScale: 2 });
    this.clickTarget({
      elementNode: jug,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) return offer(jug);
        // Measured before the jug is moved away, since afterwards its position would no longer
        // tell where it was dropped.
        const pours = meet(jug, friend);
        this.moveTargetTo(jug);
        if (!pours) return;
        // `hiccup` and `fullUp` share one place, so the old bubble goes first. The new one shows
        // for 1.6 s, and the hiccup follows at 1.8 s, while the face set for 3.6 s still lasts.
        hiccup.active = false;
        this.react(friend, 'hiccuping', 3.6);
        this.showBriefly(splash, 1.6);
        this.showBriefly(fullUp, 1.6);
        this.after(1.8, () => {
          this.showBriefly(hiccup);
        });
      },
    });
    this.clickTarget({
      elementNode: glass,
      limitedRange: 'default',
      endType: 'crashCallback',
      // Until the toast `clink` is inactive and serves only as the target, at the spot where the
      // friend holds his glass. Both sides are narrowed to their middles, so that touching edges
      // don't count.
      crashResultFun: () => meet(middleOf(glass, 0.5, 1), middleOf(clink, 0.5, 0.8)),
      endCallback: () => {
        this.right(friend, 2.8);
        glass.active = false;
        hand.active = true;
        // Moved before it is shown, because up to now it lay at the target, 88 units further left.
        clink.run(place(TOAST), show());
        // The hand comes in where the jug stood.
        jug.run(moveTo({ x: glass.startPos.x }, 0.6));
        // Whoever starts a toast has to finish it.
        friend.isScaleOver = true;
        // Pinching may have resized him, and `TOAST` is a fixed place that fits him only at scale
        // 1.
        friend.run(set({ scale: 1 }), 'happy', bob(), wait(0.9), 'surrounded');
        stillUp.run(wait(1.7), show());
        // The guests set off after 0.9, 1.15 and 1.4 s. The last one needs 0.3 s to move in, which
        // is about when `stillUp` appears at 1.7 s. The first comes from the left, the others from
        // the right.
        for (const [i, other] of others.entries())
          other.run(wait(0.9 + 0.25 * i), show(), moveTo({ x: i === 0 ? -168 : 168 }, 0.3));
      },
      crashOtherEndCallback: refuse,
    });
  }
}
