/*
 * Runs a fight that is won by placing a bird behind the mantis, not by striking. Taps on the
 * fighters and blows with the staff all lead to the same chop, with a different remark laid over
 * it. The winning drop hides the mantis, puts a small surrendering one in its place and plays
 * several timed runs side by side.
 */
import {
  area,
  bob,
  EarlySorn17Level,
  levelScene,
  meet,
  moveTo,
  picture,
  place,
  scaleTo,
  set,
  show,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('螳螂拳太厉害，正面打不过怎么办？', {
  garden: picture('ground', { y: -40 }),
  branch: picture('wood', { x: -120, y: 165 }),
  pupil: picture(
    { beaten: 'boy', flinching: 'boyFlinching', cheering: 'boyCheering' },
    { x: -175, y: -245, life: 'breathe' },
  ),
  mantis: picture({ guarding: 'mantis', chopping: 'mantisChopping' }, { x: 65, y: -215, life: 'sway' }),
  behindMantis: area({ x: 235, y: -230, width: 130, height: 380 }),
  cat: picture('catBehind', { x: 126, y: -300, anchorY: 0, scale: 0, active: false, life: 'breathe' }),
  flag: picture('surrender', { x: 10, y: -290, active: false, life: 'shiver' }),
  bird: picture({ perched: 'bird', proud: 'birdProud', caught: 'birdCaught' }, { x: -130, y: 232, life: 'breathe' }),
  staff: picture({ whole: 'staff', chopped: 'staffChopped' }, { x: -70, y: -418 }),
  mantisSays: picture(
    { nothing: null, boast: 'boast', heard: 'heard', firewood: 'firewood', unfair: 'unfair', yourTurn: 'yourTurn' },
    { x: 50, y: 45 },
  ),
});

/**
 * "The mantis boxes too well to be beaten from the front. What now?" Drag the yellow bird behind it, as in the saying:
 * the mantis stalks the cicada, unaware of the oriole behind. A staff ends as firewood. And behind the oriole there is
 * a cat.
 */
export class LevelSorn17_129 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { branch, pupil, mantis, behindMantis, cat, flag, bird, staff, mantisSays } = this;
    const chop = () => {
      this.react(mantis, 'chopping');
      pupil.runIfIdle(wobble(2, 16));
      this.react(pupil, 'flinching');
      this.react(mantisSays, 'boast');
    };
    // Chopping comes first because it sets the 'boast' remark, which 'heard' then replaces. The
    // mantis is drawn facing left, so a scaleX of -1 turns it to the right for a while.
    const turnRound = () => {
      chop();
      this.react(mantisSays, 'heard');
      this.flash(mantis, { scaleX: -1 }, 2);
      bird.runIfIdle(bob(2, 24));
    };
    const swing = () => {
      // The side decides the answer. With the mantis at x 65, a staff dropped at 200 makes it turn
      // round, while a tap on the staff at home, at -70, gets the plain chop. This has to be read
      // before the staff is sent home.
      if (staff.x > mantis.x) turnRound();
      else chop();
      // The staff stays chopped, so the firewood remark comes only with the first blow. It follows
      // the chop in order to replace that remark.
      if (staff.picture === 'whole') {
        staff.picture = 'chopped';
        this.react(mantisSays, 'firewood');
      }
      this.sendHome(staff);
    };

    this.decoy(branch, 'tap');
    this.decoy([mantis, pupil], 'tap', chop);
    this.drag(staff, {
      tap: swing,
      drop: () => (meet(staff, mantis) || meet(staff, behindMantis) ? swing() : this.sendHome(staff)),
    });
    this.drag(bird, {
      to: behindMantis,
      missed: () => meet(bird, mantis) && chop(),
      hit: () => {
        this.right(mantis, 2.8);
        mantis.active = false;
        pupil.picture = 'cheering';
        // It shrinks with fright.
        flag.run(
          set({ active: true, x: mantis.x, y: mantis.y, scale: 1.6 }),
          together(moveTo(flag.position, 0.5), scaleTo(1, 0.5)),
        );
        bird.run(
          'proud',
          moveTo({ x: 170, y: -235 }, 0.2),
          wait(0.9),
          moveTo({ x: 140, y: -295 }, 0.2),
          wait(0.1),
          'caught',
        );
        // Timed against the bird, whose first move and wait take 0.2 + 0.9 = 1.1. The cat then
        // grows for 0.3, while the bird needs 0.2 + 0.1 until 'caught', so both end at 1.4, as
        // does the change to 'yourTurn'.
        cat.run(wait(1.1), show(), scaleTo(1, 0.3));
        mantisSays.run(
          place({ y: -85 }),
          'unfair',
          wait(1.1),
          'nothing',
          wait(0.3),
          place({ x: -95, y: -54 }),
          'yourTurn',
        );
      },
    });
  }
}
