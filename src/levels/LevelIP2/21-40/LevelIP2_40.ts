import { held, levelScene, meetAlone, moveTo, picture, stir, together, turnBy, WriteLevel, wait } from '#kit';

const scene = levelScene('', {
  snow: picture('snow', { y: -40 }),
  mountain: picture('mountain', { x: 25, y: -30 }),
  pony: picture({ scared: 'rarity', snowed: 'ponySnowed', happy: 'ponyHappy' }, { x: -140, y: -325, life: 'shiver' }),
  snowball: picture('stone', { x: 85, y: 215, springy: false }),
  stuck: picture('stuck', { x: -90, y: -190, active: false }),
  question: picture('title', { y: 430, life: 'sway' }),
});

/** Where the board with the question stops the snowball: on the slope, measured from the middle of the mountain. */
const ON_SLOPE = { x: -120, y: 0 };

/** "Quick, block that big snowball!" Drag the board with the question onto the mountain, or before the pony. A touched snowball rolls down. */
export class LevelIP2_40 extends WriteLevel.on(scene) {
  openTouch() {
    const { mountain, pony, snowball, stuck, question } = this;
    let rolling = false;
    const bury = () => {
      this.wrong(snowball);
      this.react(pony, 'snowed', 1.2);
      snowball.opacity = 0;
    };
    const putBack = () => {
      snowball.rotation = 0;
      snowball.position = snowball.startPos;
      snowball.opacity = 255;
      question.isNotMove = false;
      rolling = false;
    };

    stir(snowball);
    for (const thing of [pony, mountain])
      this.clickError({ elementNode: thing, wrongCallback: () => this.showBriefly(stuck) });
    pony.on('move', () => {
      if (!this.gameOver) this.showBriefly(stuck);
    });
    this.clickCallBack({
      elementNode: snowball,
      endCallback: (event) => {
        if (held(question)) return this.wrong(event);
        if (rolling) return;
        rolling = true;
        question.isNotMove = true;
        snowball.run(together(turnBy(-1800, 1), moveTo(pony, 1)), bury, wait(0.3), putBack);
      },
    });
    this.clickTarget({
      elementNode: question,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        if (this.gameOver) return;
        if (rolling || ![mountain, pony, snowball].some((thing) => meetAlone(question, thing))) {
          question.run(moveTo(question.startPos, 0.15));
          return;
        }
        const stop = { x: mountain.x + ON_SLOPE.x, y: mountain.y + ON_SLOPE.y };
        question.position = stop;
        question.rotation = 30;
        question.life = undefined;
        this.win(2);
        snowball.run(together(turnBy(-900, 0.5), moveTo({ x: stop.x + 40, y: stop.y + 40 }, 0.5)), () => {
          this.showTick(snowball);
          pony.picture = 'happy';
          pony.life = 'breathe';
        });
      },
    });
  }
}
