import {
  area,
  bob,
  eased,
  hopTo,
  KaLevel,
  leaning,
  levelScene,
  type Motion,
  meet,
  middleOf,
  moveBy,
  picture,
  set,
  show,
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
  seesaw: area({ y: -345, width: 370, height: 100 }),
  piggyBank: picture(
    {
      smug: 'pig_1',
      teasing: 'pigTeasing',
      prepared: 'pigPrepared',
      rolling: 'pigRolling',
      tumbled: 'pig_2',
      billing: 'pigBilling',
    },
    { y: -238, life: 'breathe' },
  ),
  hammer: picture('hammer', { x: -204, y: -382 }),
  prepared: picture('prepared', { x: -120, y: -95, active: false }),
  bill: picture('bill', { y: -195, active: false }),
  money: picture({ spilled: 'pig_money', change: 'change' }, { y: -388, active: false }),
});

/** The pull to either side from which the bank sways, in g. */
const SIDEWAYS = 0.5;
/** The degrees by which the seesaw dips, and how far the bank rolls down on it, in units. */
const DIP = 9;
const ROLL = { x: 90, y: -16 };
/** Where the bank ends up beside the seesaw, to the left or right. */
const ON_THE_FLOOR = { x: 142, y: -332 };

/**
 * "How do you get at the money in the piggy bank?" Tilt the phone to either side: the bank has wheels, rolls off the
 * seesaw and turns a somersault. It holds its balance against a finger, and wears a helmet against the hammer.
 */
export class LevelKa9_64 extends KaLevel.on(scene) {
  openTouch() {
    const { hammer, prepared, girl, board, seesaw, piggyBank, money, bill } = this;
    const spill = () => {
      this.right(piggyBank, 2.8);
      money.x = piggyBank.x / 3;
      bill.x = piggyBank.x * 0.75;
      // The pig sends in its bill, and has it paid at once.
      piggyBank.run('tumbled', set({ life: undefined }), wait(1.4), 'billing', bob());
      money.run(show(), wait(1.4), 'change');
      girl.run('rich', bob(2));
      bill.run(wait(1.4), show());
    };
    const roll = (side: 1 | -1) => {
      hammer.active = false;
      piggyBank.stopRuns();
      girl.picture = 'startled';
      board.run(turnTo(DIP * side, 0.3));
      piggyBank.run(
        'rolling',
        together(turnTo(DIP * side, 0.3), eased(moveBy({ x: ROLL.x * side, y: ROLL.y }, 0.6), 'in')),
        together(turnTo(0, 0.4), hopTo({ x: ON_THE_FLOOR.x * side, y: ON_THE_FLOOR.y }, 0.4, { height: 60 })),
        spill,
      );
    };

    const tease = () => {
      this.react(piggyBank, 'teasing');
      this.react(girl, 'sulking');
      piggyBank.runIfIdle(wobble(2, 4));
    };
    this.touch([girl, seesaw], tease);
    this.decoy(piggyBank, tease);
    this.drag(hammer, {
      miss: 'home',
      missed: () => {
        if (!meet(middleOf(hammer, 0.5), piggyBank)) return tease();
        this.react(piggyBank, 'prepared');
        this.showBriefly(prepared);
        this.react(girl, 'sulking');
        // The blow makes it roll a little.
        piggyBank.runIfIdle(moveBy({ x: -26 }, 0.2), moveBy({ x: 40 }, 0.35), moveBy({ x: -14 }, 0.2));
      },
    });
    this.tilt(leaning('left'), () => roll(-1));
    this.tilt(leaning('right'), () => roll(1));
  }

  /** A phone that isn't tilted far enough only sways the bank. */
  override onAccelerometerChange(reading: Motion) {
    super.onAccelerometerChange(reading);
    if (!this.gameOver && Math.abs(reading.x) >= SIDEWAYS) this.piggyBank.runIfIdle(wobble(2, 4));
  }
}
