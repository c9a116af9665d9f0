import {
  area,
  bob,
  hide,
  isTap,
  levelScene,
  meet,
  meetAlone,
  middleOf,
  moveTo,
  offer,
  picture,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('沙发上掉了根面条，是谁吃的？', {
  room: picture('room', { y: -40 }),
  girl: picture({ chewing: 'girl1', amused: 'girl2', tasting: 'girlTasting' }, { x: -158, y: -42, life: 'breathe' }),
  man: picture({ innocent: 'man1', moustached: 'man2', halved: 'manHalved' }, { x: 160, y: -20, life: 'breathe' }),
  manCheckNode: area({ x: 172, y: -10, width: 168, height: 370, emptyCorners: { lowerRight: [45, 120] } }),
  cat: picture({ hiding: 'otherGirl', caught: 'catCaught' }, { x: 0, y: -215, springy: false }),
  chair: picture(
    'chair',
    { x: 0, y: -235, springy: false, emptyCorners: { upper: [40, 190] } },
    { noodle: picture('hair', { x: 0, y: 104 }) },
  ),
  remark: picture({ none: null, seen: 'seen', notHers: 'notHers' }, { x: -120, y: 215 }),
  excuse: picture('excuse', { x: 60, y: 245, active: false }),
  chewy: picture('chewy', { x: 0, y: 172, active: false }),
  onlyFish: picture('onlyFish', { x: 30, y: -30, active: false }),
});

/** How far one finger lifts the armchair, and how far two push it down, in units. */
const LIFT = 38;
const PUSH = 300;

/**
 * "A noodle lies on the armchair. Who dropped it?" The man, who whistles, and hides a bowl behind his back: tap him, or
 * drag the noodle to him. He passes it off as his moustache, of which she takes a bite. The woman who chews has rice,
 * and the cat behind the armchair only eats fish.
 */
export class LevelSorn5_266 extends WriteLevel.on(scene) {
  openTouch() {
    const { cat, girl, manCheckNode, noodle, remark } = this;
    girl.on('start', () => this.react(remark, 'notHers'));
    // Whoever pulls him to the noodle has caught him too.
    this.clickTarget({
      elementNode: manCheckNode,
      limitedRange: 'callback',
      endType: 'userCallback',
      endCallback: (event) => {
        if (!isTap(event) && !noodle.covers(event.point)) return;
        this.play('click');
        this.catchMan();
      },
    });
    this.clickError({
      elementNode: cat,
      wrongCallback: () => {
        this.react(cat, 'caught');
        this.showBriefly(this.onlyFish);
      },
    });
    this.clickNoodle();
    this.clickChair();
  }

  catchMan() {
    const { girl, man, chair, noodle, excuse, chewy } = this;
    this.right(chair, 3);
    noodle.active = false;
    man.run('moustached', bob(2), wait(0.9), 'halved', wobble(2, 2));
    excuse.run(show(), wait(1.5), hide());
    // She has been eating plain rice all the while.
    girl.run('amused', wait(1.2), moveTo({ x: 28 }, 0.3), 'tasting');
    chewy.run(wait(1.5), show());
  }

  clickNoodle() {
    const { chair, girl, manCheckNode, noodle, remark } = this;
    const holdChair = (held: boolean) => () => {
      chair.isNotMove = held;
    };
    this.clickTarget({
      elementNode: noodle,
      stopPropagation: true,
      limitedRange: 'default',
      startCallback: holdChair(true),
      takenCallback: holdChair(false),
      endType: 'userCallback',
      endCallback: (event) => {
        chair.isNotMove = false;
        if (isTap(event)) {
          this.wrong(event, 'click');
          offer(noodle);
        } else if (meet(middleOf(noodle, 0.5, 1), manCheckNode)) {
          this.catchMan();
        } else {
          this.react(remark, meetAlone(noodle, girl) ? 'notHers' : 'seen');
          this.moveTargetTo(noodle);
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
