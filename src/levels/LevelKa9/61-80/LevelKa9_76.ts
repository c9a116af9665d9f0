import {
  area,
  bob,
  hopTo,
  KaLevel,
  leaning,
  levelScene,
  type Motion,
  meet,
  picture,
  show,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('给“二”加一笔，把它变成“川”', {
  village: picture('village', { y: -40 }),
  panda: picture(
    { pondering: 'panda', inky: 'pandaInky', dizzy: 'pandaDizzy', glad: 'pandaGlad' },
    { x: -128, y: -305, life: 'breathe' },
  ),
  remark: picture(
    { none: null, useThat: 'useThat', tooFew: 'tooFew', three: 'three', otherWay: 'otherWay', noWater: 'noWater' },
    { x: 70, y: -155 },
  ),
  sheet: picture(
    'character',
    { y: 100, springy: false },
    { gap: area({ width: 260, height: 320 }), looseStroke: picture('strokes', { x: 120, y: -402 }) },
  ),
  fish: picture('fish', { x: 30, y: 130, active: false }),
});

const rightWay = leaning('right');
const wrongWay = leaning('left');

/** "Add one stroke to 二 and make it 川." Drag the stroke in to get 三, then turn the phone clockwise. */
export class LevelKa9_76 extends KaLevel.on(scene) {
  /** Whether the third stroke is on the paper. */
  #placed = false;

  openTouch() {
    const { panda, remark, fish, sheet, gap, looseStroke } = this;
    let turning = false;

    this.touch(panda, () => this.react(panda, 'dizzy'));
    this.decoy(sheet, { when: () => !turning }, () => {
      this.react(panda, 'inky');
      if (!this.#placed) this.react(remark, 'useThat');
      panda.runIfIdle(wobble());
    });
    this.drag(looseStroke, {
      when: () => !turning,
      drop: () => {
        this.#placed = meet(looseStroke, gap);
        if (this.#placed) this.put(looseStroke, gap);
        remark.picture = this.#placed ? 'three' : 'none';
      },
    });
    this.tilt(rightWay, { when: () => this.#placed }, () => {
      turning = true;
      // A finger may have lifted the stroke again.
      this.put(looseStroke, gap);
      sheet.run(turnTo(90, 0.5), () => {
        this.right(sheet, 2.2);
        remark.run('none', wait(1.2), 'noWater');
        panda.run('glad', bob(4));
        fish.run(wait(0.5), show(), hopTo({ x: 130, y: -285 }, 0.7, { height: 60 }));
      });
    });
  }

  override onAccelerometerChange(reading: Motion) {
    if (wrongWay(reading)) {
      this.react(this.panda, 'dizzy');
      this.react(this.remark, 'otherWay');
    } else if (rightWay(reading) && !this.#placed) this.react(this.remark, 'tooFew');
    super.onAccelerometerChange(reading);
  }
}
