import { eased, hopTo, Ka1Level, levelScene, meet, picture, together, turnBy, wait } from '#kit';

const scene = levelScene('小明想转到热狗，帮帮他', {
  playground: picture('playground', { y: -40 }),
  stand: picture('rotary_table_1', { x: 30, y: 45 }),
  wheel: picture(
    'rotary_table_2',
    { x: 30, y: 100, springy: false },
    {
      prizes: [188, 248, 308, 8, 68].map((angle) => picture('hot_dog', { ...onWheel(angle), scale: 0.8 })),
      blank: picture('text', onWheel(128)),
    },
  ),
  pointer: picture('pointer', { x: 30, y: 292 }),
  boy: picture({ hoping: 'role', crying: 'boyCrying', eating: 'boyEating' }, { x: -128, y: -265, life: 'breathe' }),
  plate: picture('plate', { x: 130, y: -372 }),
  sample: picture('hot_dog', { x: 130, y: -322 }),
  remark: picture('remark', { x: -60, y: -90, active: false }),
});

/** The place of a prize on the wheel, by its angle in degrees clockwise from the top. */
function onWheel(angle: number) {
  const radians = (angle * Math.PI) / 180;
  return { x: 118 * Math.sin(radians), y: 118 * Math.cos(radians), rotation: angle };
}

/** The angle at which every spin ends. It brings the field without a prize under the pointer. */
const REST = 225;

/**
 * "He wants to win a hot dog on the wheel. Help him!" Put the sample on the wheel: it takes the place of the one field
 * without a prize, at which the wheel always stops.
 */
export class LevelKa2_18 extends Ka1Level.on(scene) {
  openTouch() {
    const { wheel, blank, boy, sample, remark } = this;
    let spinning = false;
    let onTheWheel = false;
    const serve = () => {
      this.node.adopt(sample);
      sample.run(together(hopTo({ x: -80, y: -250 }, 0.8, { height: 90 }), turnBy(1000, 0.8)), () => {
        sample.active = false;
        boy.picture = 'eating';
      });
      this.win(1.55);
    };

    this.touch(wheel, { when: () => !spinning }, (touch) => {
      spinning = true;
      const spin = 1800 - (wheel.rotation % 360) - (360 - REST);
      wheel.run(eased(turnBy(spin, 3), 'out'), wait(0.5), () => {
        if (onTheWheel) return serve();
        spinning = false;
        this.wrong(touch);
        this.react(boy, 'crying');
      });
    });
    this.drag(sample, {
      when: () => !onTheWheel,
      drop: () => {
        this.play('click');
        if (spinning || !meet(sample, wheel)) {
          if (meet(sample, boy)) this.showBriefly(remark);
          return this.sendHome(sample);
        }
        onTheWheel = true;
        blank.active = false;
        wheel.adopt(sample);
        sample.position = blank.position;
        sample.rotation = blank.rotation;
      },
    });
  }
}
