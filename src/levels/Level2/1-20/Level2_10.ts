import {
  digits,
  FirstLevel,
  hopTo,
  label,
  levelScene,
  meet,
  moveBy,
  picture,
  scaleTo,
  set,
  stir,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const bill = (value: number, x: number, y: number) =>
  picture('money', { x, y }, { value: label(`￥${value}`, { fontSize: 34 }) });

const scene = levelScene('存钱罐打了个喷嚏，一共喷出多少钱？', {
  room: picture('room', { y: 90 }),
  kid: picture(
    { counting: 'kid', doubting: 'kidDoubting', proud: 'kidProud', blinded: 'kidBlinded' },
    { x: -125, y: 130, life: 'breathe' },
  ),
  table: picture('table', { y: -84 }),
  piggyBank: picture(
    { sneezing: 'piggyBank', whistling: 'piggyBankWhistling', caught: 'piggyBankCaught', happy: 'piggyBankHappy' },
    { x: 105, y: 105, life: 'breathe' },
  ),
  money: [bill(10, -160, -40), bill(1, 0, -40), bill(5, 160, -40), bill(1, -82, -124), bill(1, 82, -124)],
  lastBill: bill(50, 130, -360),
  input: digits({ y: -360, silent: true }),
});

/** Where the last bill lands when the piggy bank sneezes once more: over the eyes of the kid. */
const ON_HIS_FACE = { x: -122, y: 205 };

/**
 * "The piggy bank has sneezed. How much money flew out?" 68: one more bill lies under the button "确定", which can be
 * dragged away.
 */
export class Level2_10 extends FirstLevel.on(scene) {
  openTouch() {
    const { kid, piggyBank, money, lastBill, input } = this;
    for (const note of money) stir(note);
    // The loose button that hides the last bill wobbles, and a corner of the bill slips out.
    const actInnocent = () => {
      this.react(piggyBank, 'whistling');
      input.ok.runIfIdle(wobble(2, 6));
      lastBill.run(turnTo(-18, 0.3));
    };
    this.touch(piggyBank, 'press', actInnocent);
    this.drag(input.ok, {
      within: ({ x, y }) => this.onScreen(input.ok, 'whole', { x: input.x + x, y: input.y + y }),
      tap: 'nothing',
      miss: 'stay',
      moved: () => {
        piggyBank.picture = meet(input.ok, lastBill) ? 'sneezing' : 'caught';
      },
    });
    this.answer(input, 68, {
      delay: 3,
      solved: () => {
        if (meet(input.ok, lastBill)) input.ok.run(moveBy({ y: -90 }, 0.3));
        // It isn't over its cold yet.
        piggyBank.run('happy', wait(0.7), 'sneezing', wait(1.1), 'happy');
        lastBill.run(
          set({ z: 1 }),
          wait(0.9),
          together(hopTo(ON_HIS_FACE, 0.4, { height: 60 }), turnTo(-8, 0.4), scaleTo(1.15, 0.4)),
        );
        kid.run('proud', wait(1.3), 'blinded', wobble(2, 5));
      },
      missed: () => {
        actInnocent();
        this.react(kid, 'doubting');
      },
    });
  }
}
