import {
  bob,
  customNames,
  distance,
  fadeTo,
  hopTo,
  isTap,
  levelScene,
  meetAlone,
  moveBy,
  moveTo,
  nameTag,
  type Point,
  picture,
  stir,
  together,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('生日惊喜要露馅了，怎样瞒过她？', {
  livingRoom: picture('livingRoom', { y: -40 }),
  friend: picture(
    { hiding: 'man2', showing: 'man2Relieved' },
    { x: 158, y: -228, life: 'breathe' },
    { friendName: nameTag('老王', { y: -199 }) },
  ),
  boyfriend: picture(
    { nervous: 'man1', relieved: 'man1Relieved' },
    { x: -5, y: -228 },
    { hisName: nameTag('阿强', { y: -199 }) },
  ),
  girl: picture(
    { suspicious: 'girl_stand', delighted: 'girlDelighted', leaving: 'girl_walk', peeping: 'girlPeeping' },
    { x: -168, y: -215, life: 'breathe' },
    {
      herName: nameTag('小美', { y: -212 }),
      doubt: picture({ fishy: 'bubble', larger: 'larger', behind: 'behind' }, { x: 35, y: 225 }),
      lens: picture('lens', { x: 40, y: -40 }),
    },
  ),
  hair: picture('hair', { x: 22, y: -290, springy: false }),
  cat: picture('cat', { x: 158, y: -150, active: false }),
  inVain: picture('inVain', { x: -75, y: 75, active: false }),
  balloons: picture('balloons', { x: 110, y: 225, life: 'float' }),
  names: customNames(3, { premise: '他俩偷偷给她买了只小猫，\n可她好像看出了什么' }),
});

/** How far the hairs must be brushed or pulled, in units over all strokes, and what a tap counts for. */
const BRUSHED = 60;
const FLICK = 20;
/** The larger magnifier, which she holds before the jacket. */
const LARGER = { x: 142, y: -84, scale: 1.75, rotation: 135, isNotMove: true };
/** From where she comes back, off any screen. */
const BEYOND_THE_EDGE = -520;
/** Where the cat sits in the end. */
const ON_HIS_HEAD = { x: -5, y: -35 };

/**
 * "The birthday surprise is about to come out. How do you keep her in the dark?" Brush the cat's hairs off the
 * boyfriend's jacket. Whoever takes away her magnifier finds that she has a larger one. In the end she comes back for a
 * closer look, and the cat is on his head.
 */
export class LevelKa12_47 extends WriteLevel.on(scene) {
  get customLabel() {
    return [this.herName, this.hisName, this.friendName];
  }

  openTouch() {
    const { balloons, girl, doubt, lens, friend, boyfriend, hair, cat, inVain } = this;
    this.clickTarget({
      elementNode: balloons,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: () => {
        // Held before her eyes, they only tell her that there is a party.
        if (meetAlone(balloons, girl)) {
          this.react(girl, 'delighted');
          girl.runIfIdle(bob());
        } else {
          // Held before the box, they only make her more curious.
          if (meetAlone(balloons, friend)) this.react(doubt, 'behind');
          balloons.runIfIdle(wobble());
        }
        this.moveTargetTo(balloons);
      },
    });
    this.clickTarget({
      elementNode: lens,
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: () => {
        if (lens.isNotMove) return;
        this.play('click');
        lens.position = lens.startPos;
        this.flash(lens, LARGER, 2.4);
        // Through the large one, the hairs are plain to see.
        this.flash(hair, { scale: 1.45 }, 2.4);
        this.react(doubt, 'larger', 2.4);
      },
    });
    for (const one of [girl, friend, boyfriend]) {
      stir(one);
      this.clickError({ elementNode: one, wrongCallback: () => one.runIfIdle(wobble()) });
    }

    let brushed = 0;
    let last: Point = hair.position;
    const brush = (by: number) => {
      brushed += by;
      hair.opacity = 255 - 110 * Math.min(1, brushed / BRUSHED);
      if (brushed < BRUSHED) return;
      hair.isNotMove = true;
      this.right(hair, 3);
      hair.run(together(moveBy({ x: 50, y: -70 }, 0.5), fadeTo(0, 0.5)));
      doubt.active = false;
      lens.active = false;
      girl.picture = 'leaving';
      girl.run(moveBy({ x: -1000 }, 3));
      boyfriend.picture = 'relieved';
      friend.picture = 'showing';
      cat.active = true;
      // The cat likes his jacket best.
      cat.run(wait(0.9), hopTo(ON_HIS_HEAD, 0.6, { height: 90 }), () => {
        hair.stopRuns();
        hair.position = hair.startPos;
        hair.opacity = 255;
        boyfriend.picture = 'nervous';
        inVain.active = true;
        // And back she is, with her magnifier.
        girl.stopRuns();
        girl.x = BEYOND_THE_EDGE;
        girl.picture = 'peeping';
        girl.run(moveTo({ x: girl.startPos.x }, 0.5));
      });
    };
    this.clickTarget({
      elementNode: hair,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'userCallback',
      startCallback: () => {
        last = hair.position;
      },
      moveCallback: () => {
        const stroke = distance(hair, last);
        last = hair.position;
        brush(stroke);
      },
      endCallback: (event) => {
        if (isTap(event)) {
          this.play('click');
          hair.runIfIdle(wobble());
          brush(FLICK);
        }
        if (!this.gameOver) this.moveTargetTo(hair);
      },
    });
  }
}
