import {
  area,
  covers,
  hopTo,
  isTap,
  layer,
  levelScene,
  mask,
  moveTo,
  picture,
  squash,
  together,
  turnTo,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('厨师的鱼不见了，快找回来！', {
  kitchen: layer({
    wall: picture('wall', { y: -40 }),
    cook: picture(
      { upset: 'girl', denying: 'cookDenying', relieved: 'cookRelieved' },
      { x: -135, y: -55, life: 'breathe' },
    ),
    cat: picture(
      { innocent: 'cat1', hiccuping: 'catHiccuping', caught: 'cat2', slapped: 'catSlapped' },
      { x: 115, y: -215, life: 'breathe' },
    ),
    hiccup: picture({ hiccuping: 'hiccup', almost: 'hiccupAlmost' }, { x: 60, y: 10, active: false }),
    fish: picture('fish', { x: 70, y: -190, active: false }),
    slipper: picture('slipper', { x: -112, y: -236, active: false }),
    fishInside: area({ x: 118, y: -212, width: 20, height: 20 }),
    xray: mask({}, { insides: picture('insides', { y: -40 }) }),
    xrayFrame: picture('glass', { y: 160 }, { opening: area({ y: 28, width: 150, height: 120 }) }),
  }),
});

/** Where the fish lands, and the cheek that it slaps. */
const LANDS = { x: -40, y: -350 };
const CHEEK = { x: 52, y: -170 };
/** The strokes over the cat's belly that bring the fish out. */
const RUBS = 6;

/**
 * "The cook's fish has vanished. Get it back!" Pat the cat five times, quickly, or rub it, and it hiccups the fish out.
 * A frame from beyond the right edge shows what is in the cat, and in the cook's pocket.
 */
export class LevelSorn5_286 extends WriteLevel.on(scene) {
  openTouch() {
    const { slipper, kitchen, wall, cook, cat, hiccup, fish, fishInside, xray, xrayFrame, opening } = this;

    this.add_outside_the_window_right(xrayFrame);
    this.clickMainLayer(kitchen);
    this.clickError({ elementNode: wall });
    this.clickTarget({ elementNode: cook, endType: 'none', startCallback: () => this.react(cook, 'denying') });
    this.clickTarget({
      elementNode: xrayFrame,
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'userCallback',
      moveCallback: () => this.drawRectInMask(xray, xrayFrame.toWorld(opening.position), opening.width, opening.height),
      endCallback: (event) => {
        if (isTap(event)) return this.wrong(event, 'click');
        // Once the fish is in sight, fingers reach the cat through the frame.
        xrayFrame.ignoresTouches = covers(opening, fishInside);
      },
    });
    const hiccups = (share: number, wearsOff?: boolean) => {
      if (share === 0 || wearsOff) return;
      this.react(cat, 'hiccuping', 0.6);
      hiccup.picture = 'hiccuping';
      this.showBriefly(hiccup, 0.6);
      cat.runIfIdle(squash());
    };
    const almost = () => {
      hiccup.picture = 'almost';
      this.showBriefly(hiccup);
    };
    const spitOut = () => {
      xray.clear();
      xrayFrame.active = false;
      kitchen.run(moveTo({ x: 0 }, 0.4));
      cat.picture = 'caught';
      cook.picture = 'relieved';
      fish.active = true;
      // It slaps the cat with its tail, and tells what else is in there.
      fish.run(
        hopTo(LANDS, 0.7, { height: 180 }),
        wait(0.2),
        together(hopTo(CHEEK, 0.25, { height: 40 }), turnTo(-40, 0.25)),
        () => {
          cat.picture = 'slapped';
          cat.run(wobble(2, 8));
        },
        together(hopTo(LANDS, 0.35, { height: 70 }), turnTo(0, 0.35)),
        () => {
          slipper.active = true;
        },
      );
    };
    this.tapMoreTarget({
      elementNode: cat,
      stopPropagation: true,
      progressCallback: hiccups,
      errorCallback: almost,
      endCallback: (event) => {
        this.right(event, 3);
        spitOut();
      },
    });
    this.rubTargetCrash({
      elementNode: cat,
      crashNode: cat,
      needMovePostion: false,
      maxMoveCount: RUBS,
      axis: 'any',
      progressCallback: hiccups,
      rubCallback: (event) => {
        this.right(event, 3);
        spitOut();
      },
      endCallback: (event) => {
        if (!isTap(event)) almost();
      },
    });
  }
}
