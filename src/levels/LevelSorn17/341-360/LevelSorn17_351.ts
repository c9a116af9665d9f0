import { answerBox, hopTo, levelScene, picture, place, SornLevel, show, together, turnTo, wait, wobble } from '#kit';

const scene = levelScene('看图猜一个成语', {
  paper: picture('paper', { y: 75 }),
  falling: picture('falling', { x: 2, y: 49 }),
  seven: picture('seven', { x: -145, y: 190, life: 'sway' }),
  zero: picture('zero', { x: 5, y: 205, life: 'sway' }),
  eight: picture('eight', { x: 150, y: 185, life: 'sway' }),
  sweeper: picture(
    { sweeping: 'sweeper', tired: 'sweeperTired', stunned: 'sweeperStunned', resigning: 'sweeperResigning' },
    { x: 150, y: -75, life: 'breathe' },
  ),
  almost: picture('almost', { x: 0, y: 40, active: false }),
  sigh: picture({ sigh: 'sigh', yourTurn: 'yourTurn' }, { x: 130, y: 105, active: false }),
  idiom: answerBox({ hint: '请输入答案' }),
});

/** Where the digits end up, beside the sweeper. */
const HEAP = [
  { x: -160, y: -85 },
  { x: -15, y: -90 },
  { x: -95, y: 30 },
];

/** "Guess the idiom." Answer "七零八落" ("in pieces"): seven, zero and eight are falling apart. */
export class LevelSorn17_351 extends SornLevel.on(scene) {
  openTouch() {
    const { falling, seven, zero, eight, sweeper, almost, sigh, idiom } = this;
    const digits = [seven, zero, eight];
    this.touch([...digits, sweeper], { silent: true }, (_touch, thing) => {
      thing.runIfIdle(wobble());
      this.react(sweeper, 'stunned', 1);
    });
    this.answer(idiom, '七零八落', {
      delay: 2.8,
      solved: () => {
        falling.active = false;
        sweeper.run('stunned', wait(1.5), 'resigning', place({ x: 128, y: -62 }));
        sigh.run(show(), wait(1.5), 'yourTurn', place({ x: 104, y: 116 }));
        for (const [i, digit] of digits.entries())
          digit.run(together(hopTo(HEAP[i]!, 0.5 + 0.1 * i, { height: 60 }), turnTo([-80, 65, 100][i]!, 0.5)));
      },
      missed: () => {
        this.react(sweeper, 'tired');
        // "七零八碎" is an idiom too, and fits the splinters.
        if (idiom.value.startsWith('七零八')) this.showBriefly(almost, 2.5);
        for (const digit of digits) digit.runIfIdle(wobble(2, 6));
      },
    });
  }
}
