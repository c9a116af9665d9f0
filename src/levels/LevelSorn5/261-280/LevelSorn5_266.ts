import { area, bob, isTap, levelScene, meet, meetAlone, middleOf, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('派对的惊喜不能露馅！这根长发是谁的？', {
  room: picture('room', { y: -40 }),
  girl: picture({ puzzled: 'girl1', amused: 'girl2' }, { x: -165, y: -30, life: 'breathe' }),
  man: picture({ nervous: 'man1', longHaired: 'man2' }, { x: 160, y: -20, life: 'breathe' }),
  manCheckNode: area({ x: 172, y: -10, width: 168, height: 370 }),
  otherGirl: picture({ hiding: 'otherGirl', caught: 'friendCaught' }, { x: 0, y: -215, springy: false }),
  chair: picture('chair', { x: 0, y: -235, springy: false }, { hair: picture('hair', { x: 0, y: 104 }) }),
  remark: picture({ none: null, seen: 'seen', notMine: 'notMine' }, { x: -120, y: 215 }),
  hush: picture('hush', { x: 30, y: -30, active: false }),
});

/** How far one finger lifts the armchair, and how far two push it down, in units. */
const LIFT = 38;
const PUSH = 300;

/**
 * "Don't spoil the surprise party! Whose is this long hair?" It's that of the friend who hides behind the armchair. Drag
 * it onto the man, and it was always his.
 */
export class LevelSorn5_266 extends WriteLevel.on(scene) {
  openTouch() {
    const { otherGirl } = this;
    this.clickError({
      elementNode: otherGirl,
      wrongCallback: () => {
        this.react(otherGirl, 'caught');
        this.showBriefly(this.hush);
      },
    });
    this.clickHair();
    this.clickChair();
  }

  clickHair() {
    const { girl, man, manCheckNode, chair, hair, remark } = this;
    this.clickTarget({
      elementNode: hair,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'userCallback',
      startCallback: () => {
        chair.isNotMove = true;
      },
      takenCallback: () => {
        chair.isNotMove = false;
      },
      endCallback: (event) => {
        chair.isNotMove = false;
        if (this.gameOver) return;
        if (isTap(event)) {
          this.wrong(event, 'click');
        } else if (meet(middleOf(hair, 0.3, 1), manCheckNode)) {
          this.right(chair);
          hair.active = false;
          girl.picture = 'amused';
          man.picture = 'longHaired';
          man.run(bob(2));
        } else {
          this.react(remark, meetAlone(hair, girl) ? 'notMine' : 'seen');
          this.moveTargetTo(hair);
        }
      },
    });
  }

  clickChair() {
    const { chair } = this;
    const home = chair.y;
    this.clickTarget({
      elementNode: chair,
      limitedRange: 'callback',
      endType: 'error',
      moveCallback: ({ step, fingers }) => {
        const single = fingers.length === 1;
        if (step.y > 0 === single) chair.y = Math.min(Math.max(chair.y + step.y, home - PUSH), home + LIFT);
        else if (single) chair.runIfIdle(wobble(1, 2));
      },
    });
  }
}
