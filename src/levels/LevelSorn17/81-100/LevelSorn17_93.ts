import {
  bob,
  EarlySorn17Level,
  keypad,
  layer,
  levelScene,
  moveTo,
  picture,
  scaleTo,
  set,
  show,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('一年里，有几个月有28天？', {
  neighbours: layer({
    january: picture({ dozing: 'january', offended: 'januaryOffended' }, { x: -172, y: 195, life: 'breathe' }),
    march: picture({ dozing: 'march', offended: 'marchOffended' }, { x: 172, y: 195, life: 'breathe' }),
  }),
  year: Array.from({ length: 12 }, (_, i) =>
    picture(
      `month${i + 1}`,
      { x: 126 * (i % 4) - 189, y: -20 - 160 * Math.floor(i / 4), scale: 0 },
      { shades: picture('shades', { y: 64, scale: 0.7, active: false }) },
    ),
  ),
  february: picture(
    { smug: 'february', shocked: 'februaryShocked', offDuty: 'februaryOffDuty' },
    { y: 210, life: 'breathe' },
  ),
  crown: picture('crown', { y: 342 }),
  chorus: picture({ asked: 'chorus', off: 'weToo' }, { x: 150, y: 130, active: false }),
  retort: picture('retort', { x: 125, y: 290, active: false }),
  pad: keypad({
    y: -190,
    longest: 2,
    prompt: '0',
    leadingZero: false,
    faces: { digit: 'bt1', ok: 'bt2', clear: 'bt2' },
  }),
});

const MONTHS = 12;

/**
 * "How many months of a year have 28 days?" Answer 12: every month has a 28th, and most have more. February takes it
 * well: it is the first to go home.
 */
export class LevelSorn17_93 extends EarlySorn17Level.on(scene) {
  override onLoad() {
    super.onLoad();
    this.pad.locked = true;
  }

  openTouch() {
    const { neighbours, january, march, year, february, crown, chorus, retort, pad } = this;
    const takeOffence = () => {
      for (const month of [january, march]) {
        this.react(month, 'offended');
        month.run(bob());
      }
      crown.run(wobble());
    };

    pad.locked = false;
    this.touch([january, february, march], { silent: true }, takeOffence);
    pad.onOk = (press) => {
      if (Number(pad.value) !== MONTHS) {
        this.wrong(press, 'lose');
        takeOffence();
        return;
      }
      this.play('click');
      this.right(press, 3.4);
      pad.active = neighbours.active = false;
      february.run('shocked', moveTo({ x: -90 }, 0.3), wait(0.9), 'offDuty');
      crown.stopRuns();
      crown.run(set({ rotation: -70 }), moveTo({ x: -212, y: 128 }, 0.4));
      retort.run(wait(1.2), show());
      // That is a day for everybody to go home.
      chorus.run(show(), wait(2.2), 'off');
      for (const [i, month] of year.entries()) {
        month.run(wait(0.06 * i), scaleTo(1, 0.15), bob(1, 14));
        month.child('shades')!.run(wait(2.2), show());
      }
    };
  }
}
