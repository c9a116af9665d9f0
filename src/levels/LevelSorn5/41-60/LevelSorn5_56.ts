import { hide, INK, keypad, levelScene, picture, plate, row, SornLevel, wait, wobble } from '#kit';

const LENGTH = 6;

const scene = levelScene('忘了密码，怎么解锁手机？', {
  phone: picture({ locked: 'phone1', open: 'phone2', telling: 'phone3' }, { y: -45, springy: false }),
  moon: picture({ asleep: 'moon', grumbling: 'moonGrumbles' }, { x: -150, y: 248, life: 'float' }),
  stars: picture('stars', { x: 150, y: 250, life: 'flicker' }),
  glow: picture('glow', { y: -40, opacity: 0 }),
  home: picture('home', { y: -398 }, { fingerprint: picture('fingerprint', { opacity: 0 }) }),
  dots: Array.from({ length: LENGTH }, () => picture({ free: 'point1', taken: 'point2' }, { y: 152 })),
  pad: keypad({ y: -80, scale: 0.92, longest: LENGTH, display: false, ok: false, keepsText: true }),
  note: picture({ code: 'note', kidding: 'noteKidding' }, { x: 132, y: -225, rotation: 5 }),
  darkness: plate({ width: 852, height: 1136, tint: INK, opacity: 190, active: false }),
  fan: picture('role', { y: -120, active: false }),
});

/** How long the home button must be held. */
const HOLD = 1.5;
/** The code on the note. */
const NOTED = '123456';
/** The code that calls a fan of the number 6. It doesn't unlock the phone either. */
const JOKE = '666666';

/**
 * "The code is forgotten. How do you unlock the phone?" Hold the home button: it knows the owner's fingerprint, and no
 * code is right, not even the one on the note. It was the dog's birthday.
 */
export class LevelSorn5_56 extends SornLevel.on(scene) {
  openTouch() {
    const { phone, moon, stars, glow, home, fingerprint, dots, pad, note, darkness, fan } = this;
    row(dots, 22);
    const grumble = () => {
      this.react(moon, 'grumbling');
      moon.runIfIdle(wobble(2, 6));
    };
    const startAgain = () => {
      pad.clear();
      pad.locked = false;
    };

    pad.onKey = () => this.play('lose');
    pad.onChange = (entry) => {
      for (const [i, dot] of dots.entries()) dot.picture = i < entry.length ? 'taken' : 'free';
    };
    pad.onOk = () => {
      pad.locked = true;
      this.wrong(phone);
      phone.runIfIdle(wobble(2, 2));
      grumble();
      // The code on the note is a joke of the owner's.
      if (pad.value === NOTED) note.picture = 'kidding';
      this.after(0.7, () => {
        if (this.gameOver) return;
        if (pad.value !== JOKE) return startAgain();
        darkness.active = fan.active = true;
        fan.run(wait(1.5), hide(), () => {
          darkness.active = false;
          startAgain();
        });
      });
    };
    this.decoy(fan, 'tap');
    this.touch(moon, { on: 'press', silent: true }, grumble);
    // Swiping doesn't open it either.
    this.touch([phone, home], 'move', grumble);
    this.decoy(home, 'tap', grumble);
    const scan = (share: number) => {
      glow.opacity = fingerprint.opacity = 255 * share;
    };
    this.hold(home, HOLD, { progress: scan }, () => {
      this.right(phone, 2.4);
      phone.run('open', wait(1.1), 'telling');
      for (const thing of [moon, stars, ...dots, pad, note, darkness, fan]) thing.active = false;
    });
  }
}
