import { answerBox, hopTo, KaLevel, levelScene, picture, shield, turnBy, wobble } from '#kit';

/** The seconds from the win to the result, at which the box is emptied. */
const WIN_DELAY = 1.55;

const scene = levelScene('路牌出错了，快把它改对', {
  farm: picture('farm', { y: -40 }),
  sign: picture('direction', { y: 50 }),
  input: answerBox({ x: -15, y: 72, start: '左', ok: false }),
  corrected: picture('corrected', { x: -15, y: 72, active: false }),
  dinner: picture('dinner', { x: 160, y: -335 }),
  pig: picture({ lost: 'pig', dizzy: 'pigDizzy', fed: 'pigFed' }, { x: -110, y: -325, life: 'breathe' }),
});

/** "The sign is wrong: correct it." Type "right" over its "left": the arrow points to the dinner already. */
export class LevelKa9_24 extends KaLevel.on(scene) {
  openTouch() {
    const { sign, input, corrected, dinner, pig } = this;
    this.decoy(sign, () => {
      this.react(pig, 'dizzy');
      pig.runIfIdle(turnBy(-360, 0.6));
    });
    shield(input);
    input.onChange = (text) => {
      if (text !== '右' || this.gameOver) return;
      this.right(input, WIN_DELAY);
      corrected.active = true;
      pig.picture = 'fed';
      pig.run(hopTo({ x: -5 }, 0.6, { height: 40, hops: 3 }), () => dinner.run(wobble(3)));
      this.after(WIN_DELAY, () => input.clear());
    };
  }
}
