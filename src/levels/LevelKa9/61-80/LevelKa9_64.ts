import {
  area,
  bob,
  eased,
  hopTo,
  KaLevel,
  leaning,
  levelScene,
  moveBy,
  picture,
  shaken,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('怎样拿到存钱罐里的钱？', {
  room: picture('pig_bg', { y: -40 }),
  girl: picture(
    { wondering: 'girl', sulking: 'girlSulking', startled: 'girlStartled', rich: 'girlRich' },
    { y: -55, life: 'breathe' },
  ),
  board: picture('board', { y: -338 }),
  pivot: picture('pivot', { y: -366 }),
  leftEnd: area({ x: -125, y: -345, width: 120, height: 100 }),
  rightEnd: area({ x: 125, y: -345, width: 120, height: 100 }),
  piggyBank: picture(
    { smug: 'pig_1', teasing: 'pigTeasing', rolling: 'pigRolling', tumbled: 'pig_2' },
    { y: -238, life: 'breathe' },
  ),
  hammer: picture('hammer', { x: -185, y: -205, rotation: 12 }),
  squeak: picture('squeak', { x: 75, y: -75, active: false }),
  money: picture('pig_money', { y: -388, active: false }),
});

/** The degrees by which the seesaw dips, and how far the bank rolls down on it, in units. */
const DIP = 9;
const ROLL = { x: 90, y: -16 };
/** How far a finger has to push the bank to either side, in units. */
const PUSH = 50;
/** Where the bank ends up beside the seesaw, to the left or right. */
const ON_THE_FLOOR = { x: 142, y: -332 };

/**
 * "How do you get at the money in the piggy bank?" Tilt the phone to either side, shake it, push the bank, or press
 * down an end of the seesaw: the bank has wheels, rolls off and turns a somersault.
 */
export class LevelKa9_64 extends KaLevel.on(scene) {
  openTouch() {
    const { girl, board, leftEnd, rightEnd, piggyBank, hammer, squeak, money } = this;
    let rolling = false;
    const spill = () => {
      this.right(piggyBank, 2);
      piggyBank.picture = 'tumbled';
      piggyBank.life = undefined;
      money.x = piggyBank.x / 3;
      money.active = true;
      girl.picture = 'rich';
      girl.run(bob(4));
    };
    const roll = (side: 1 | -1) => {
      if (rolling) return;
      rolling = true;
      piggyBank.picture = 'rolling';
      girl.picture = 'startled';
      board.run(turnTo(DIP * side, 0.3));
      piggyBank.run(
        together(turnTo(DIP * side, 0.3), eased(moveBy({ x: ROLL.x * side, y: ROLL.y }, 0.6), 'in')),
        together(turnTo(0, 0.4), hopTo({ x: ON_THE_FLOOR.x * side, y: ON_THE_FLOOR.y }, 0.4, { height: 60 })),
        spill,
      );
    };

    this.touch(piggyBank, 'move', ({ way }) => {
      if (Math.abs(way.x) >= PUSH) roll(way.x > 0 ? 1 : -1);
    });
    this.touch(piggyBank, 'move', () => rolling || this.react(piggyBank, 'teasing'));
    this.decoy(piggyBank, { on: 'tap', when: () => !rolling }, () => {
      this.react(piggyBank, 'teasing');
      this.react(girl, 'sulking');
      piggyBank.runIfIdle(wobble(2, 4));
    });
    // The hammer is a squeaky toy. Its blow only makes the bank roll a little.
    this.drag(hammer, {
      when: () => !rolling && !hammer.busy,
      missed: () => {
        this.react(girl, 'startled');
        hammer.run(
          hopTo({ x: piggyBank.x - 10, y: piggyBank.y + 130 }, 0.3, { height: 60 }),
          turnTo(-80, 0.12),
          () => {
            if (rolling) return;
            this.react(piggyBank, 'teasing');
            this.showBriefly(squeak, 1.2);
            piggyBank.runIfIdle(moveBy({ x: 40 }, 0.2), moveBy({ x: -75 }, 0.35), moveBy({ x: 35 }, 0.25));
          },
          wait(0.4),
          together(hopTo(hammer.startPos, 0.4, { height: 90 }), turnTo(12, 0.4)),
        );
      },
    });
    this.touch(leftEnd, () => roll(-1));
    this.touch(rightEnd, () => roll(1));
    this.tilt(shaken({ progress: () => rolling || piggyBank.runIfIdle(wobble(1)) }), () => roll(1));
    this.tilt(leaning('left'), () => roll(-1));
    this.tilt(leaning('right'), () => roll(1));
  }
}
