import {
  area,
  bob,
  hopTo,
  isTap,
  KaLevel,
  leaning,
  levelScene,
  type Motion,
  meet,
  picture,
  pointsAt,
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
  remark: picture({ none: null, three: 'three', otherWay: 'otherWay', done: 'done' }, { x: 70, y: -155 }),
  sheet: picture(
    'character',
    { y: 100, springy: false },
    { gap: area({ width: 260, height: 260 }), looseStroke: picture('strokes', { x: 120, y: -402 }) },
  ),
  fish: picture('fish', { x: 30, y: 130, active: false }),
});

const wrongWay = leaning('left');
/** How near to a quarter turn a finger has to bring the sheet, in degrees. */
const NEARLY = 35;

/** "Add one stroke to 二 and make it 川." Drag the stroke in to get 三, then turn the phone or the sheet clockwise. */
export class LevelKa9_76 extends KaLevel.on(scene) {
  openTouch() {
    const { panda, remark, fish, sheet, gap, looseStroke } = this;
    let placed = false;
    let turning = false;

    const smudge = () => {
      this.react(panda, 'inky');
      panda.runIfIdle(wobble());
    };
    this.decoy(sheet, { on: 'tap', when: () => !turning }, smudge);
    // A finger may turn the sheet once all three strokes are on it. The wrong way round makes the panda dizzy.
    this.turn(sheet, {
      when: () => placed && !turning,
      turned: () => {
        if (pointsAt(sheet, 90, NEARLY)) flow();
        else if (pointsAt(sheet, 270, NEARLY)) this.#protest();
      },
    });
    this.touch(sheet, { on: 'lift', silent: true, when: () => !turning }, ({ event }) => {
      if (!placed && !isTap(event)) smudge();
      sheet.rotation = 0;
    });
    this.drag(looseStroke, {
      when: () => !turning,
      drop: () => {
        placed = meet(looseStroke, gap);
        if (placed) this.put(looseStroke, gap);
        remark.picture = placed ? 'three' : 'none';
      },
    });
    const flow = () => {
      if (turning) return;
      turning = true;
      // A finger may have lifted the stroke again.
      this.put(looseStroke, gap);
      sheet.run(turnTo(90, 0.5), () => {
        this.right(sheet, 2);
        remark.picture = 'done';
        panda.picture = 'glad';
        panda.run(bob(4));
        fish.run(wait(0.5), show(), hopTo({ x: 130, y: -285 }, 0.7, { height: 60 }));
      });
    };
    this.tilt(leaning('right'), { when: () => placed }, flow);
  }

  override onAccelerometerChange(reading: Motion) {
    if (wrongWay(reading)) this.#protest();
    super.onAccelerometerChange(reading);
  }

  #protest() {
    this.react(this.panda, 'dizzy');
    this.react(this.remark, 'otherWay');
  }
}
