import { bob, eased, hide, hopTo, Ka1Level, levelScene, meet, near, picture, show, together, turnBy, wait } from '#kit';

const scene = levelScene('小明想转到热狗，帮帮他', {
  restaurant: picture('restaurant', { y: -40 }),
  boy: picture({ hoping: 'role', crying: 'boyCrying', eating: 'boyEating' }, { y: 182, life: 'breathe' }),
  table: picture('rotary_table_1', { y: -78 }),
  wheel: picture(
    'rotary_table_2',
    { y: -70, springy: false, emptyCorners: { upper: [100, 120] } },
    {
      helpings: [188, 248, 308, 8, 68].map((angle) => picture('hot_dog', onWheel(angle))),
      blank: picture('text', { ...onWheel(128), rotation: 0 }),
    },
  ),
  tray: picture('plate', { x: 69, y: -407 }),
  sample: picture('hot_dog', { x: 125, y: -392 }),
  remark: picture('remark', { x: -160, y: 300, active: false }),
  again: picture('again', { x: -150, y: 290, active: false }),
});

/** The place of a plate on the turning table, by its angle in degrees clockwise from the top. */
function onWheel(angle: number) {
  const radians = (angle * Math.PI) / 180;
  return { x: 118 * Math.sin(radians), y: 118 * Math.cos(radians), rotation: angle };
}

/** The angle at which every spin ends. It brings the empty plate before the boy. */
const REST = 225;
/** The units from the middle of the round table within which a hot dog lies on it, or on its edge. */
const ON_THE_TABLE = 250;

/**
 * "He wants the turning table to bring him a hot dog. Help him!" Put a fresh one on the empty plate, which always stops
 * before him. It was so good that he wants another.
 */
export class LevelKa2_18 extends Ka1Level.on(scene) {
  openTouch() {
    const { wheel, blank, boy, sample, remark, again } = this;
    let spinning = false;
    let onTheWheel = false;
    const serve = () => {
      this.win(2.6);
      this.node.adopt(sample);
      sample.run(together(hopTo({ x: 0, y: 150 }, 0.8, { height: 90 }), turnBy(1000, 0.8)), hide());
      boy.run(wait(0.8), 'eating', wait(0.6), bob(2));
      again.run(wait(1.4), show());
    };

    this.touch(boy, () => this.showBriefly(remark));
    this.touch(wheel, { when: () => !spinning }, (touch) => {
      spinning = true;
      const spin = 1800 - (wheel.rotation % 360) - (360 - REST);
      // He sees the empty plate as soon as it stops before him.
      const seeIt = () => {
        if (!onTheWheel) this.react(boy, 'crying', 2.5);
      };
      // The writing stays upright.
      blank.run(eased(turnBy(-spin, 3), 'out'));
      wheel.run(eased(turnBy(spin, 3), 'out'), seeIt, wait(0.5), () => {
        if (onTheWheel) return serve();
        spinning = false;
        this.wrong(touch);
      });
    });
    this.drag(sample, {
      when: () => !onTheWheel,
      drop: () => {
        this.play('click');
        if (spinning || !near(sample, wheel, ON_THE_TABLE)) {
          if (meet(sample, boy)) this.showBriefly(remark);
          return this.sendHome(sample);
        }
        onTheWheel = true;
        blank.active = false;
        wheel.adopt(sample);
        const { x, y, rotation } = blank;
        Object.assign(sample, { x, y, rotation });
      },
    });
  }
}
