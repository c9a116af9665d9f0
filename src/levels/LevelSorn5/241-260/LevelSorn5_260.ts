import {
  area,
  bob,
  hide,
  hopTo,
  layer,
  levelScene,
  meet,
  moveTo,
  type Node,
  offer,
  picture,
  scaleTo,
  set,
  show,
  squash,
  together,
  turnTo,
  WriteLevel,
  wait,
} from '#kit';

const scene = levelScene('把五样过冬穿戴收进衣柜', {
  bedroom: layer({
    walls: picture('walls', { y: -40 }),
    wardrobe: picture('wardrobe', { x: -60, y: 85 }),
    man: picture({ cosy: 'man', surprised: 'manSurprised' }, { y: -200, life: 'breathe' }),
    collar: picture({ asleep: 'collar', awake: 'collarAwake' }, { x: -95, y: -215, springy: false }),
    boots: picture('clothes4', { x: 112, y: -350 }),
    girlGrip: area(
      { x: 170, y: -200, width: 160, height: 410, emptyCorners: { lowerLeft: [30, 125] } },
      { girl: picture({ busy: 'girl', giggling: 'girlGiggling' }, { life: 'breathe' }) },
    ),
    coat: picture('clothes1', { x: -165, y: -335 }),
    gloves: picture('clothes2', { x: -40, y: -370 }),
    hat: picture('clothes3', { x: 40, y: -255 }),
    scarf: picture('clothes5', { y: -175, springy: false }),
    catInHat: picture('catInHat', { x: 15, y: 6, active: false, life: 'breathe' }),
    noCollar: picture('noCollar', { x: -52, y: -88, active: false }),
    meToo: picture('meToo', { x: 122, y: 116, active: false }),
  }),
});

/** How far the middle of the scarf lies to the right of the man who wears it. */
const SCARF_OFFSET = 85;

/**
 * "Put all five winter things into the wardrobe." Drag them there. The boots stand behind the girl, who can be pushed
 * aside, and the scarf is still worn by somebody off the screen to the left: its end peeps in. What looks like a fur
 * collar is a cat, who moves into the wardrobe too, as the sixth thing.
 */
export class LevelSorn5_260 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      bedroom,
      wardrobe,
      man,
      girl,
      girlGrip,
      coat,
      gloves,
      hat,
      boots,
      scarf,
      meToo,
      collar,
      catInHat,
      noCollar,
    } = this;
    /** Where each piece is kept: the coat and the scarf on the hangers, the others on the floor of the wardrobe. */
    const kept = new Map<Node, { x: number; y: number; scale: number; rotation?: number }>([
      [coat, { x: -116, y: 118, scale: 1 }],
      [scarf, { x: -12, y: 112, scale: 0.85, rotation: 90 }],
      [hat, { x: 15, y: -52, scale: 0.62 }],
      [gloves, { x: -72, y: -48, scale: 0.8 }],
      [boots, { x: -130, y: -48, scale: 0.75 }],
    ]);
    const clothes = new Set(kept.keys());

    this.add_outside_the_window_left(man);
    scarf.x = man.x + SCARF_OFFSET;
    this.clickMainLayer(bedroom, true);
    this.clickError({ elementNode: man, wrongCallback: () => this.react(man, 'surprised') });
    this.clickError({ elementNode: wardrobe });
    this.clickTarget({
      elementNode: girlGrip,
      limitedRange: 'default',
      moveY: false,
      endType: 'error',
      startCallback: () => this.react(girl, 'giggling'),
      wrongCallback: () => offer(girl),
    });
    this.clickTarget({
      elementNode: collar,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        if (collar.busy) return;
        this.react(collar, 'awake', 2.4);
        this.showBriefly(noCollar, 2.4);
        collar.runUntouched(hopTo(collar.startPos, 0.5, { height: 90 }));
      },
    });
    for (const [piece, { x, y, scale, rotation = 0 }] of kept)
      this.clickTarget({
        elementNode: piece,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meet(piece, wardrobe),
        endCallback: () => {
          this.offTouchEvent({ elementNode: piece });
          clothes.delete(piece);
          piece.run(together(moveTo({ x, y }, 0.3), scaleTo(scale, 0.3), turnTo(rotation, 0.3)));
          if (piece === scarf) man.picture = 'surprised';
          if (clothes.size > 0) return;
          this.right(wardrobe, 2.8);
          bedroom.run(moveTo({ x: 0 }, 0.4));
          girlGrip.run(moveTo({ x: girlGrip.startPos.x }, 0.3));
          girl.run('giggling', wait(0.3), bob(2));
          collar.run('awake', set({ z: 1 }), wait(0.5), hopTo(catInHat, 0.7, { height: 150 }), hide());
          hat.run(wait(1.2), hide());
          catInHat.run(wait(1.2), show(), squash());
          meToo.run(wait(1.2), set({ active: true, z: 1 }));
        },
      });
  }
}
