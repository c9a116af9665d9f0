import {
  button,
  FirstLevel,
  levelScene,
  meet,
  picture,
  pulse,
  scaleTo,
  stir,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('用这些数字，在框里摆出最大的数', {
  owl: picture({ calm: 'owl', bored: 'owlBored', amazed: 'owlAmazed' }, { x: -60, y: 245, life: 'breathe' }),
  inputBox: picture('inputBox', { y: 75 }),
  numberInfinity_1: picture('zero', { x: -185, y: -122 }),
  numberInfinity_2: picture('zero', { x: 125, y: -272 }),
  others: [
    picture('digit1', { x: -60, y: -122 }),
    picture('digit2', { x: 65, y: -122 }),
    picture('digit3', { x: 190, y: -122 }),
    picture('digit4', { x: -125, y: -272 }),
    picture('digit5', { y: -272 }),
  ],
  infinity: picture({ awake: 'infinity', dozing: 'infinityDozes' }, { y: 75, active: false, life: 'breathe' }),
  remark: picture(
    {
      none: null,
      bigger: 'greater',
      countable: 'countable',
      sideBySide: 'sideBySide',
      squeezed: 'squeezed',
      roomy: 'roomy',
      lying: 'lying',
    },
    { x: 128, y: 222 },
  ),
  ok: button('确定', { y: -400 }),
});

/** The two zeros may overlap by less than this. */
const OVERLAP = 20;
/** The gap between the two zeros has to be less than this. */
const GAP = 10;
/** The two zeros have to be level within this. */
const STEP = 40;

/**
 * "Make the greatest number in the box with these digits." Two zeros, the least of them all, are infinity side by side.
 */
export class LevelPel4_50 extends FirstLevel.on(scene) {
  openTouch() {
    const { owl, inputBox, numberInfinity_1, numberInfinity_2, others, infinity, remark, ok } = this;
    const zeros = [numberInfinity_1, numberInfinity_2];
    const numbers = [...zeros, ...others];
    const level = () => Math.abs(numberInfinity_1.y - numberInfinity_2.y) < STEP;
    /** The gap between the two zeros, which is negative where they overlap. */
    const gap = () =>
      Math.abs(numberInfinity_1.x - numberInfinity_2.x) - (numberInfinity_1.width + numberInfinity_2.width) / 2;

    this.touch(owl, 'press', () => owl.runIfIdle(wobble()));
    this.drag(numbers, { tap: 'offer', miss: 'stay' });
    // A wider box for more digits would not help.
    stir(inputBox);
    this.touch(inputBox, 'move', () => this.react(remark, 'roomy'));
    this.touch(ok, () => {
      const digits = numbers.filter((number) => meet(number, inputBox));
      const onlyZeros = digits.length === 2 && zeros.every((zero) => digits.includes(zero));
      const squeezed = level() && gap() <= -OVERLAP;
      if (!onlyZeros || squeezed || !level() || gap() >= GAP) {
        this.wrong(inputBox);
        this.react(owl, 'bored');
        if (onlyZeros) this.react(remark, squeezed ? 'squeezed' : 'sideBySide', 3);
        else this.react(remark, this.loseTime > 1 ? 'countable' : 'bigger', 3);
        return;
      }
      this.right(inputBox, 2.6);
      for (const zero of zeros) zero.active = false;
      infinity.active = true;
      infinity.run(pulse(), wait(0.8), 'dozing');
      owl.run('amazed', wait(1.1), 'bored');
      remark.run(wait(1.1), 'lying');
      // If lying down is all it takes, the others can do that too.
      for (const digit of others) {
        this.sendHome(digit, 0.3);
        digit.run(wait(1.1), together(turnTo(90, 0.4), scaleTo(0.85, 0.4)));
      }
    });
  }
}
