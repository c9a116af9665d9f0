import {
  area,
  bob,
  FirstLevel,
  held,
  hopTo,
  inTurn,
  levelScene,
  line,
  moveTo,
  picture,
  place,
  scaleTo,
  set,
  show,
  stretch,
  type Touch,
  times,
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
  cat: picture({ bored: 'cat', glad: 'catGlad', licking: 'catLicking' }, { x: 135, y: 155, life: 'breathe' }),
  remote: picture('remote', { x: 140, y: -230 }),
  button_up: picture({ off: 'button_off', on: 'button_on' }, { x: 140, y: -175 }),
  button_down: picture({ off: 'button_off', on: 'button_on' }, { x: 140, y: -285, scaleY: -1 }),
  elevator: picture(
    'elevator_opened',
    { x: SHAFT_X, y: -285, springy: false },
    {
      cook: picture(
        { calm: 'cook', scared: 'cookScared', caked: 'cookCaked', licked: 'cookLicked' },
        { x: 8, y: -8, life: 'breathe' },
      ),
      elevator_closed: picture('elevator_closed'),
      ghost: picture('ghost', { active: false }),
    },
  ),
  whereIsIt: picture({ where: 'whereIsIt', found: 'found' }, { x: 118, y: 322, active: false }),
  mine: picture('mine', { x: -20, y: -110, active: false }),
});

/** Where the cat reaches the cook's face. */
const BESIDE_COOK = { x: 22, y: 160 };
/** The lift has to be pushed up by more than this. */
const LIFT = 100;

/** "The cake has to go upstairs. How does it get there?" Push the lift itself up: the buttons belong to a ghost. */
export class Level_26 extends FirstLevel.on(scene) {
  openTouch() {
    const { node, shaft, cat, elevator, cook, elevator_closed, ghost, button_up, button_down, mine, whereIsIt } = this;
    this.oneChance();
    const arrive = () => {
      this.win(3);
      elevator_closed.active = false;
      // The cake went on when the lift stopped.
      cook.run('caked', wobble(3, 8), wait(1), 'licked');
      cat.run('glad', set({ z: 1 }), wait(0.7), bob(1), wait(0.3), hopTo(BESIDE_COOK, 0.4, { height: 50 }), 'licking');
      whereIsIt.run(set({ z: 2 }), wait(0.7), show(), wait(1), 'found', place({ x: 45 }));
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
      cook.picture = 'scared';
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
