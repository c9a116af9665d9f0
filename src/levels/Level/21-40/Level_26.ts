import {
  area,
  FirstLevel,
  held,
  hopTo,
  inTurn,
  levelScene,
  line,
  moveTo,
  picture,
  scaleTo,
  show,
  stretch,
  type Touch,
  times,
  together,
  wait,
  wobble,
} from '#kit';

/** The height at which the lift stands on the upper floor. */
const UPSTAIRS_Y = 167;
const SHAFT_X = -95;

const scene = levelScene('蛋糕要送到楼上，怎么上去？', {
  house: picture('house', { y: -40 }),
  cable: line({ x: SHAFT_X, y: 365 }, { x: SHAFT_X, y: 0 }, { thickness: 7 }),
  shaft: area({ x: SHAFT_X, y: -40, width: 180, height: 800 }),
  cat: picture({ bored: 'cat', glad: 'catGlad', treated: 'catTreated' }, { x: 135, y: 155, life: 'breathe' }),
  remote: picture('remote', { x: 140, y: -230 }),
  button_up: picture({ off: 'button_off', on: 'button_on' }, { x: 140, y: -175 }),
  button_down: picture({ off: 'button_off', on: 'button_on' }, { x: 140, y: -285, scaleY: -1 }),
  elevator: picture(
    'elevator_opened',
    { x: SHAFT_X, y: -285, springy: false },
    {
      cook: picture({ calm: 'cook', robbed: 'cookRobbed' }, { x: 8, y: -8, life: 'breathe' }),
      elevator_closed: picture('elevator_closed'),
      ghost: picture('ghost', { active: false }),
    },
  ),
  cake: picture('cake', { x: -87, y: 160, active: false }),
  whereIsIt: picture({ where: 'whereIsIt', onePiece: 'onePiece' }, { x: 118, y: 322, active: false }),
  mine: picture('mine', { x: -20, y: -110, active: false }),
});

/** The cat's belly, where it hugs the cake. */
const HUGGED = { x: 127, y: 102 };
/** The lift has to be pushed up by more than this. */
const LIFT = 100;

/** "The cake has to go upstairs. How does it get there?" Push the lift itself up: the buttons belong to a ghost. */
export class Level_26 extends FirstLevel.on(scene) {
  openTouch() {
    const { node, shaft, cat, elevator, cook, elevator_closed, ghost, button_up, button_down, mine, whereIsIt, cake } =
      this;
    this.oneChance();
    const arrive = () => {
      this.win(3);
      elevator_closed.active = false;
      // The cat only wants one piece: the whole one.
      cook.run(wait(0.8), 'robbed');
      cake.run(wait(0.8), show(), together(hopTo(HUGGED, 0.5, { height: 90 }), scaleTo(1.15, 0.5)));
      cat.run('glad', wait(1.3), 'treated');
      whereIsIt.run('onePiece', wait(1.7), show());
    };

    const rise = () => this.playOut(elevator, moveTo({ y: UPSTAIRS_Y }, 0.5), arrive);
    const rattle = (touch: Touch) => {
      this.showCross(touch);
      elevator.runIfIdle(wobble(2, 1.5));
    };

    this.touch(shaft, 'lift', rattle);
    this.drag(elevator, {
      axis: 'y',
      within: ({ y }) => y <= UPSTAIRS_Y && y >= elevator.startPos.y - 20,
      tap: rattle,
      fits: () => elevator.y > elevator.startPos.y + LIFT,
      hit: rise,
      missed: rattle,
    });
    this.touch(cat, 'lift', (touch) => {
      this.showCross(touch);
      this.showBriefly(whereIsIt);
    });
    const buttons = [button_up, button_down];
    const when = () => !held(elevator);
    this.touch(buttons, { on: 'press', when }, (_touch, button) => {
      button.picture = 'on';
    });
    this.touch(buttons, { on: 'lift', pass: true }, (_touch, button) => {
      button.picture = 'off';
    });
    this.touch(buttons, { when }, () => {
      elevator_closed.active = false;
      cook.picture = 'robbed';
      ghost.active = true;
      mine.active = true;
      const pulses = times(4, inTurn(scaleTo(0.6, 0.2), scaleTo(1, 0.2)));
      this.playOut(ghost, pulses, () => this.lose());
    });
    this.touch(node, (touch) => this.showCross(touch));
  }

  /** Keeps the cable tight. */
  override update() {
    const { cable, elevator } = this;
    stretch(cable, { x: SHAFT_X, y: 365 }, { x: SHAFT_X, y: elevator.y + 120 });
  }
}
