import { area, bob, EarlySorn17Level, levelScene, meet, moveTo, picture, scaleTo, together, wobble } from '#kit';

const scene = levelScene('螳螂拳太厉害，正面打不过怎么办？', {
  garden: picture('ground', { y: -40 }),
  branch: picture('wood', { x: -120, y: 165 }),
  pupil: picture(
    { beaten: 'boy', flinching: 'boyFlinching', cheering: 'boyCheering' },
    { x: -175, y: -245, life: 'breathe' },
  ),
  mantis: picture({ guarding: 'mantis', chopping: 'mantisChopping' }, { x: 65, y: -215, life: 'sway' }),
  behindMantis: area({ x: 215, y: -190, width: 170, height: 460 }),
  cat: picture('catBehind', { x: 158, y: -300, anchorY: 0, scale: 0, active: false, life: 'breathe' }),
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

    const turnRound = () => {
      chop();
      this.react(mantisSays, 'heard');
      this.flash(mantis, { picture: 'chopping', scaleX: -1 }, 2);
      bird.runIfIdle(bob(2, 24));
    };
    this.decoy(mantis, 'tap', chop);
    // He has the right idea, but the mantis hears a man coming and turns round.
    this.drag(pupil, {
      miss: 'home',
      tap: (touch) => {
        this.wrong(touch, 'click');
        chop();
      },
      missed: () => {
        if (!meet(pupil, mantis) && !meet(pupil, behindMantis)) return;
        if (pupil.x < mantis.x) chop();
        else turnRound();
      },
    });
    const swing = () => {
      if (staff.x > mantis.x) turnRound();
      else chop();
      if (staff.picture === 'whole') {
        staff.picture = 'chopped';
        this.react(mantisSays, 'firewood');
      }
      this.sendHome(staff);
    };
    this.drag(staff, {
      tap: swing,
      drop: () => (meet(staff, mantis) || meet(staff, behindMantis) ? swing() : this.sendHome(staff)),
    });
    this.decoy(branch, 'tap');
    this.drag(bird, {
      to: behindMantis,
      missed: () => meet(bird, mantis) && chop(),
      hit: () => {
        this.right(mantis, 2.8);
        mantis.active = false;
        flag.active = true;
        // It shrinks with fright.
        const cowering = flag.position;
        Object.assign(flag, { position: mantis.position, scale: 1.6 });
        flag.run(together(moveTo(cowering, 0.5), scaleTo(1, 0.5)));
        pupil.picture = 'cheering';
        bird.picture = 'proud';
        this.put(bird, { x: 170, y: -235 });
        mantisSays.picture = 'unfair';
        mantisSays.y = -85;
        this.after(1.1, () => {
          mantisSays.picture = 'nothing';
          cat.active = true;
          this.put(bird, { x: 140, y: -295 }, 0.2);
          cat.run(scaleTo(1, 0.3), () => {
            bird.picture = 'caught';
            mantisSays.position = { x: -48, y: -110 };
            mantisSays.picture = 'yourTurn';
          });
        });
      },
    });
  }
}
