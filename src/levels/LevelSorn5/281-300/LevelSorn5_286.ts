/*
 * Lets the player win by patting the cat quickly, while a draggable frame acts as an x-ray over
 * the kitchen. Cook, cat, frame and bubbles are all children of one layer, which can be out of its
 * middle position when the win comes. The frame's moves redraw the hole in the mask that reveals
 * the hidden insides. The winning pats clear that view first, then bring the layer back and let
 * the fish out.
 */
import {
  area,
  bob,
  hopTo,
  isTap,
  layer,
  levelScene,
  mask,
  moveTo,
  picture,
  show,
  squash,
  WriteLevel,
  wait,
} from '#kit';

/**
 * The x-ray drawing must lie exactly over the visible figures: its cat is at y -175, and the shift
 * of -40 gives -215, the y of the real cat. Move one and the other has to follow.
 */
const scene = levelScene('厨师的鱼不见了，快找回来！', {
  kitchen: layer({
    wall: picture('wall', { y: -40 }),
    cook: picture(
      { upset: 'girl', denying: 'cookDenying', relieved: 'cookRelieved' },
      { x: -135, y: -55, life: 'breathe' },
    ),
    cat: picture({ innocent: 'cat1', hiccuping: 'catHiccuping', caught: 'cat2' }, { x: 115, y: -215, life: 'breathe' }),
    hiccup: picture({ hiccuping: 'hiccup', almost: 'hiccupAlmost' }, { x: 60, y: 10, active: false }),
    fish: picture('fish', { x: 70, y: -190, active: false }),
    slipper: picture('slipper', { x: -98, y: -232, active: false }),
    xray: mask({}, { insides: picture('insides', { y: -40 }) }),
    xrayFrame: picture('glass', { y: 160 }, { opening: area({ y: 28, width: 150, height: 120 }) }),
  }),
});

/** Where the fish lands. */
const LANDS = { x: -40, y: -350 };

/**
 * "The cook's fish has vanished. Get it back!" Pat the cat five times, quickly, and it hiccups the fish out. A frame
 * from beyond the right edge shows what is in the cat, and in the cook's pocket.
 */
export class LevelSorn5_286 extends WriteLevel.on(scene) {
  openTouch() {
    const { slipper, kitchen, wall, cook, cat, hiccup, fish, xray, xrayFrame, opening } = this;

    this.add_outside_the_window_right(xrayFrame);
    this.clickMainLayer(kitchen);
    this.clickError({ elementNode: wall });
    this.clickError({ elementNode: cook, wrongCallback: () => this.react(cook, 'denying') });
    this.clickTarget({
      elementNode: xrayFrame,
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'userCallback',
      // The hole is cut in world coordinates, but the opening's position is relative to the frame,
      // hence the conversion on each move.
      moveCallback: () => this.drawRectInMask(xray, xrayFrame.toWorld(opening.position), opening.width, opening.height),
      endCallback: (event) => {
        // Only a tap on the frame counts as wrong; dragging it about costs nothing.
        if (isTap(event)) this.wrong(event, 'click');
      },
    });
    this.tapMoreTarget({
      elementNode: cat,
      stopPropagation: true,
      progressCallback: (share) => {
        if (share === 0) return;
        this.react(cat, 'hiccuping', 0.6);
        // Set anew each time, since a broken-off attempt leaves the bubble on its other text.
        hiccup.picture = 'hiccuping';
        this.showBriefly(hiccup, 0.6);
        cat.runIfIdle(squash());
      },
      errorCallback: () => {
        hiccup.picture = 'almost';
        this.showBriefly(hiccup);
      },
      endCallback: (event) => {
        this.right(event, 3);
        xray.clear();
        xrayFrame.active = false;
        kitchen.run(moveTo({ x: 0 }, 0.4));
        cat.picture = 'caught';
        cook.picture = 'relieved';
        // The fish tells what else is in there.
        fish.run(show(), hopTo(LANDS, 0.7, { height: 180 }), wait(0.5), bob(2));
        // 1.2 is the 0.7 of the hop plus the 0.5 of the pause, so the bubble appears just as the
        // fish starts to bob.
        slipper.run(wait(1.2), show());
      },
    });
  }
}
