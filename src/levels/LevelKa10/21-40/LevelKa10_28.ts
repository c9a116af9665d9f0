import { bob, eased, KaLevel, levelScene, picture, scaleTo, turnBy, turnTo, wobble } from '#kit';

/** The net turns of the pointer, in degrees clockwise, at which it enters the grand prize from either side. */
const PRIZE_EDGE = { anticlockwise: -10, clockwise: 320 };
/** The rotation at which the pointer shows the middle of the grand prize. */
const PRIZE_MIDDLE = 335;

const scene = levelScene('怎样才能抽中大奖？', {
  shop: picture('shop', { y: -40 }),
  confetti: picture('confetti', { y: -40, active: false, life: 'float' }),
  wheel: picture('draw_prize_2', { y: 115 }),
  pointer: picture('draw_prize_1', { y: 115, anchorY: 0.2, life: 'sway' }),
  startButton: picture('start', { x: -110, y: -365, life: 'breathe' }),
  host: picture({ sly: 'host', laughing: 'hostLaughing', ruined: 'hostRuined' }, { x: 138, y: -295, life: 'breathe' }),
  prize: picture('prize', { x: -140, y: -330, scale: 0 }),
  remark: picture({ none: null, jeer: 'jeer', wail: 'wail' }, { x: 100, y: -125 }),
});

/** "How do you win the grand prize?" Turn the pointer to it: the wheel always stops where it began. */
export class LevelKa10_28 extends KaLevel.on(scene) {
  openTouch() {
    const { wheel, pointer, startButton, host, prize, confetti, remark } = this;
    const laugh = () => {
      this.react(host, 'laughing');
      host.runIfIdle(bob());
    };
    this.touch(startButton, { when: () => !wheel.busy }, () => {
      wheel.run(eased(turnBy(1080, 3), 'out'), () => {
        this.wrong(wheel);
        this.react(remark, 'jeer');
        laugh();
      });
    });
    this.decoy(wheel, laugh);

    let totalAngle = 0;
    this.turn(pointer, {
      when: () => !wheel.busy,
      turned: (by, touch) => {
        totalAngle += by;
        if (totalAngle > PRIZE_EDGE.anticlockwise && totalAngle < PRIZE_EDGE.clockwise) return;
        this.right(touch, 2);
        pointer.run(turnTo(PRIZE_MIDDLE, 0.2));
        startButton.active = false;
        prize.run(scaleTo(1, 0.4));
        confetti.active = true;
        host.picture = 'ruined';
        host.run(wobble());
        remark.picture = 'wail';
      },
    });
  }
}
