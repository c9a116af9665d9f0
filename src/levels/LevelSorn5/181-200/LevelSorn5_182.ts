import {
  area,
  forever,
  inTurn,
  isTap,
  levelScene,
  type Motion,
  meet,
  picture,
  show,
  stir,
  turnTo,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** The table without the room between its legs. */
const TABLE = [
  [-150, 70],
  [150, 70],
  [150, -70],
  [85, -70],
  [85, 10],
  [-85, 10],
  [-85, -70],
  [-150, -70],
] as const;

const scene = levelScene('瓶盖太紧了，帮她打开汽水', {
  room: picture('room', { y: -40 }),
  posterPlace: area({ x: -150, y: 225, width: 60, height: 150 }),
  window: picture('icon2', { x: 130, y: 225 }),
  poster: picture('icon1', { x: -150, y: 225 }),
  sofa: picture('sofa', { x: 75, y: -95 }),
  woman: picture(
    { waiting: 'girl1', puzzled: 'girl2', straining: 'womanStraining', scared: 'womanScared', happy: 'womanHappy' },
    { x: -126, y: -110, life: 'breathe', emptyCorners: { lowerRight: [90, 340] } },
  ),
  table: picture('table', { x: 85, y: -345, outline: TABLE, exact: true }),
  bottle: picture(
    { shut: 'wine1', open: 'wine2' },
    { x: 85, y: -160 },
    { fizz: picture('fizz', { y: 42, active: false, life: 'flicker' }) },
  ),
  remark: picture('bubble', { x: -20, y: 110, active: false }),
  bursting: picture('bursting', { x: 85, y: 65, active: false }),
  phone: picture('phone', { x: -58, y: 148, active: false }),
});

/**
 * "The cap sits too tight. Open the lemonade for her." Shake the phone, as the bottle's label says, and tap the bottle,
 * or pull at the cork. Two fingers move the poster, but there is no bottle opener behind it.
 */
export class LevelSorn5_182 extends WriteLevel.on(scene) {
  openTouch() {
    const { posterPlace, window, poster, sofa, woman, table, bottle, remark } = this;
    this.setAccelerometerEnabled(true);
    for (const thing of [sofa, table, window]) this.clickError({ elementNode: thing });
    this.clickCallBack({
      elementNode: bottle,
      endCallback: (event) => {
        if (this.#shaken) return this.#open();
        this.wrong(event);
        this.react(woman, 'straining');
        bottle.runIfIdle(wobble(2, 4));
      },
    });
    stir(bottle);
    this.slideTarget({
      elementNode: bottle,
      direction: 'topY',
      showLose: false,
      endCallback: () => {
        if (this.#shaken) this.#open();
        else this.react(woman, 'straining');
      },
    });
    woman.on('start', () => this.react(woman, 'straining'));
    // One finger alone only lifts a corner of the poster.
    poster.on('move', ({ fingers }) => {
      if (fingers.length === 1) poster.runIfIdle(wobble(1, 3));
    });
    this.clickTarget({
      elementNode: poster,
      twoFinger: true,
      limitedRange: 'default',
      moveY: false,
      endType: 'userCallback',
      startCallback: () => poster.runIfIdle(wobble(1, 3)),
      endCallback: (event) => {
        remark.active = !meet(poster, posterPlace);
        woman.picture = remark.active ? 'puzzled' : 'waiting';
        if (isTap(event)) this.wrong(event, 'click');
      },
    });
  }

  #shaken = false;
  override onAccelerometerChange(accEvent: Motion) {
    this.onShake({
      accEvent,
      progressCallback: () => this.bottle.runIfIdle(wobble(1, 6)),
      winCallback: () => this.#foamUp(),
    });
  }

  #open() {
    const { woman, bottle, fizz, bursting, remark, phone } = this;
    bottle.stopRuns();
    bottle.rotation = 0;
    bottle.picture = 'open';
    fizz.active = false;
    woman.picture = 'happy';
    remark.active = bursting.active = false;
    this.right(bottle, 2.2);
    phone.run(wait(0.5), show());
  }

  #foamUp() {
    this.#shaken = true;
    this.fizz.active = this.bursting.active = true;
    this.woman.picture = 'scared';
    this.bottle.stopRuns();
    this.bottle.run(forever(inTurn(turnTo(5, 0.2), turnTo(-10, 0.4), turnTo(0, 0.2))));
  }
}
