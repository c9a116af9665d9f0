import {
  bob,
  hopTo,
  label,
  layer,
  levelScene,
  moveTo,
  picture,
  squash,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const looks = { shut: 'box1', empty: 'box2', ring: 'box3' } as const;

/** "Don't be nervous": the groom's notes to himself, in the lids of the first three boxes. */
const CRIB = '别紧张';

const scene = levelScene('四个盒子，订婚戒指在哪一个里？', {
  world: layer({
    shop: picture('shop', { y: -40 }),
    bride: picture(
      { waiting: 'girl', shocked: 'brideShocked', glad: 'brideGlad' },
      { x: -157, y: 20, life: 'breathe' },
    ),
    couple: picture('couple', { x: 104, y: 60, life: 'breathe' }),
    poster: picture('poster', { x: 104, y: 77 }),
    groom: picture({ shy: 'groom', proposing: 'groomProposing' }, { x: 460, y: -40, life: 'breathe' }),
    table: picture('table', { x: 300, y: -352 }),
    counting: picture('counting', { x: -60, y: 265, active: false }),
    boxes: [-170, 0, 170, 340].map((x, i) =>
      picture(looks, { x, y: -275 }, { note: label(CRIB[i] ?? '', { y: 47, fontSize: 38, active: false }) }),
    ),
  }),
});

/** Where the box with the ring is shown in the end. */
const BEFORE_BRIDE = { x: -152, y: -45 };
/** How far to the right of the fourth box the groom waits, and where he stands in the end. */
const GROOM = { beside: 125, atLast: { x: 85, y: -10 } };

/**
 * "Four boxes: in which one is the engagement ring?" Only three are in view. Pan to the right, where the table goes on,
 * and open the fourth. Beside it waits the groom, who was too shy to come: the others hold his notes. Behind the
 * poster, which takes two fingers, hides a couple.
 */
export class LevelSorn5_163 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, bride, groom, couple, poster, counting, boxes } = this;
    const fourth = boxes[3]!;
    this.add_outside_the_window_right(fourth);
    groom.x = fourth.x + GROOM.beside;
    this.clickMainLayer(world);
    wobbleAtTouch(groom);
    for (const one of [bride, couple])
      this.clickTarget({
        elementNode: one,
        stopPropagation: true,
        endType: 'error',
        wrongCallback: () => one.runIfIdle(wobble(2)),
      });
    this.clickTarget({
      elementNode: poster,
      stopPropagation: true,
      twoFinger: true,
      limitedRange: 'default',
      endType: 'error',
      moveCallback: () => this.react(bride, 'shocked'),
    });
    const openNote = (box: (typeof boxes)[number]) => {
      box.picture = 'empty';
      box.child('note')!.active = true;
    };
    for (const box of boxes)
      this.clickTarget({
        elementNode: box,
        stopPropagation: true,
        endType: 'userCallback',
        endCallback: (event) => {
          if (box !== fourth) {
            this.wrong(event, 'click');
            openNote(box);
            this.react(bride, 'shocked');
            this.showBriefly(counting);
            return;
          }
          this.play('click');
          this.right(event, 3);
          world.run(moveTo({ x: 0 }, 0.3));
          box.run('ring', hopTo(BEFORE_BRIDE, 0.6, { height: 80 }));
          bride.run('glad', bob(3));
          couple.active = false;
          this.moveTargetTo(poster);
          groom.run(hopTo(GROOM.atLast, 0.9, { height: 60, hops: 3 }), 'proposing');
          for (const [i, other] of boxes.slice(0, 3).entries())
            other.run(wait(0.9 + 0.25 * i), () => openNote(other), squash());
        },
      });
  }
}
