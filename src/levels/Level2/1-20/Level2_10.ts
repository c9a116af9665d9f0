import { digits, FirstLevel, label, levelScene, meet, moveBy, picture, stir, turnTo, wobble } from '#kit';

const bill = (value: number, x: number, y: number) =>
  picture('money', { x, y }, { value: label(`￥${value}`, { fontSize: 34 }) });

const scene = levelScene('爸爸一共藏了多少私房钱？', {
  room: picture('room', { y: 75 }),
  mum: picture({ counting: 'mum', doubting: 'mumDoubting', proud: 'mumProud' }, { x: -125, y: 135, life: 'breathe' }),
  dad: picture(
    { sly: 'dad', whistling: 'dadWhistling', caught: 'dadCaught', crying: 'dadCrying' },
    { x: 105, y: 140, life: 'breathe' },
  ),
  table: picture('table', { y: -116 }),
  money: [bill(10, -160, -72), bill(1, 0, -72), bill(5, 160, -72), bill(1, -82, -156), bill(1, 82, -156)],
  lastBill: bill(50, 130, -360),
  input: digits({ y: -360, silent: true }),
});

/** "How much pocket money has Dad hidden?" 68: one more bill lies under the button "确定", which can be dragged away. */
export class Level2_10 extends FirstLevel.on(scene) {
  openTouch() {
    const { mum, dad, money, lastBill, input } = this;
    for (const note of money) stir(note);
    // The loose button that hides the last bill wobbles, and a corner of the bill slips out.
    const actInnocent = () => {
      this.react(dad, 'whistling');
      input.ok.runIfIdle(wobble(2, 6));
      lastBill.run(turnTo(-18, 0.3));
    };
    this.touch(dad, 'press', actInnocent);
    this.drag(input.ok, {
      within: ({ x, y }) => this.onScreen(input.ok, 'whole', { x: input.x + x, y: input.y + y }),
      tap: 'nothing',
      miss: 'stay',
      moved: () => {
        dad.picture = meet(input.ok, lastBill) ? 'sly' : 'caught';
      },
    });
    this.answer(input, 68, {
      solved: () => {
        dad.picture = 'crying';
        mum.picture = 'proud';
        if (meet(input.ok, lastBill)) input.ok.run(moveBy({ y: -90 }, 0.3));
      },
      missed: () => {
        actInnocent();
        this.react(mum, 'doubting');
      },
    });
  }
}
