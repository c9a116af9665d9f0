import { button, FirstLevel, held, levelScene, meet, middleOf, type Node, picture, pulse, stir, turnTo } from '#kit';

const scene = levelScene('用这些数字，在框里摆出最大的数', {
  owl: picture({ calm: 'owl', bored: 'owlBored', amazed: 'owlAmazed' }, { x: -60, y: 245, life: 'breathe' }),
  inputBox: picture('inputBox', { y: 75 }),
  numberInfinity_1: picture('zero', { x: -185, y: -105 }),
  numberInfinity_2: picture('zero', { x: 125, y: -265 }),
  others: [
    picture('digit1', { x: -60, y: -105 }),
    picture('digit2', { x: 65, y: -105 }),
    picture('digit3', { x: 190, y: -105 }),
    picture('digit4', { x: -125, y: -265 }),
    picture('digit5', { y: -265 }),
  ],
  infinity: picture({ awake: 'infinity', dozing: 'infinityDozes' }, { y: 75, active: false, life: 'breathe' }),
  remark: picture(
    {
      none: null,
      bigger: 'greater',
      countable: 'countable',
      apart: 'apart',
      roomy: 'roomy',
      full: 'full',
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
/** A digit that is dropped in the box within this distance of another one's side moves up to it. */
const SNAP = 70;

/**
 * "Make the greatest number in the box with these digits." Two zeros, the least of them all, are infinity side by side.
 */
export class LevelPel4_50 extends FirstLevel.on(scene) {
  openTouch() {
    const { owl, inputBox, numberInfinity_1, numberInfinity_2, others, infinity, remark, ok } = this;
    const numbers = [numberInfinity_1, numberInfinity_2, ...others];
    // The digits lie so close to the box that a nudge brings their edges into it.
    const isIn = (number: Node) => meet(middleOf(number, 1, 0.3), inputBox);
    const inBox = () => numbers.filter(isIn);
    const widthOfTwo = (a: Node, b: Node) => (a.width + b.width) / 2;

    const lineUp = (number: Node) => {
      if (!isIn(number)) return;
      const neighbour = inBox().find(
        (other) => other !== number && Math.abs(other.x - number.x) < widthOfTwo(other, number) + SNAP,
      );
      if (!neighbour) return this.put(number, { y: inputBox.y }, 0.1);
      const side = number.x < neighbour.x ? -1 : 1;
      this.put(number, { x: neighbour.x + side * (widthOfTwo(neighbour, number) - 5), y: inputBox.y }, 0.1);
    };
    const makeInfinity = () => {
      const [apart, high] = [
        Math.abs(numberInfinity_1.x - numberInfinity_2.x),
        Math.abs(numberInfinity_1.y - numberInfinity_2.y),
      ];
      const width = widthOfTwo(numberInfinity_1, numberInfinity_2);
      const both = [numberInfinity_1, numberInfinity_2].every(isIn);
      return both && inBox().length === 2 && apart < width + GAP && apart > width - OVERLAP && high < STEP;
    };

    /** Sends home whatever would lie under the digit. */
    const makeRoom = (number: Node) => {
      for (const other of numbers) {
        if (other === number || !meet(middleOf(number, 0.4), middleOf(other, 0.4))) continue;
        if (isIn(other)) this.react(remark, 'full');
        this.sendHome(other, 0.2);
      }
    };
    this.drag(numbers, {
      tap: 'nothing',
      drop: (_touch, number) => {
        lineUp(number);
        this.after(0.12, () => {
          if (!this.gameOver && !held(number)) makeRoom(number);
        });
      },
    });
    // A wider box for more digits would not help.
    stir(inputBox);
    this.touch(inputBox, 'move', () => this.react(remark, 'roomy'));
    let mistakes = 0;
    this.touch(ok, () => {
      if (!makeInfinity()) {
        this.wrong(inputBox);
        mistakes += 1;
        this.react(owl, 'bored');
        const digits = inBox();
        const bothZeros = digits.length === 2 && [numberInfinity_1, numberInfinity_2].every(isIn);
        this.react(remark, bothZeros ? 'apart' : digits.length > 1 && mistakes > 1 ? 'countable' : 'bigger', 3);
        return;
      }
      this.right(inputBox, 2.6);
      numberInfinity_1.active = false;
      numberInfinity_2.active = false;
      infinity.active = true;
      remark.picture = 'none';
      for (const digit of others) this.sendHome(digit, 0.3);
      infinity.run(pulse());
      // If lying down is all it takes, the others can do that too.
      this.after(1.1, () => {
        for (const digit of others) digit.run(turnTo(90, 0.4));
        infinity.picture = 'dozing';
        owl.picture = 'bored';
        remark.picture = 'lying';
      });
      owl.picture = 'amazed';
    });
  }
}
