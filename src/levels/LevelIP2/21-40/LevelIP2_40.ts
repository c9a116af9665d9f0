import {
  held,
  isTap,
  levelScene,
  meetAlone,
  moveTo,
  picture,
  stir,
  together,
  turnBy,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('', {
  snow: picture('snow', { y: -40 }),
  mountain: picture('mountain', { x: 25, y: -30 }),
  pony: picture({ scared: 'rarity', snowed: 'ponySnowed', happy: 'ponyHappy' }, { x: -140, y: -325, life: 'shiver' }),
  snowball: picture({ rolled: 'stone', open: 'stoneOpen' }, { x: 85, y: 215, springy: false }),
  umbrella: picture('umbrella', { x: 140, y: -330 }),
  stuck: picture('stuck', { x: -90, y: -190, active: false }),
  knock: picture('knock', { x: 150, y: 345, active: false }),
  whoBlocks: picture('whoBlocks', { x: 40, y: 300, active: false }),
  question: picture({ page: 'title', board: 'titleBoard' }, { y: 430, life: 'sway' }),
});

/** Where the board with the question stops the snowball: on the slope, measured from the middle of the mountain. */
const ON_SLOPE = { x: -76, y: 0 };
/** Where the umbrella waits for the snowball, and where it hits the board, below its middle. */
const IN_THE_WAY = { x: -35, y: 10 };
const BELOW_BOARD = { x: 0, y: 350 };

/**
 * "Quick, block that big snowball!" Drag the board with the question onto the mountain, or before the pony. A touched
 * snowball rolls down. The umbrella can't stop it: it is flung up against the board, which turns out to be of wood. In
 * the snowball sits a penguin, who was enjoying the ride.
 */
export class LevelIP2_40 extends WriteLevel.on(scene) {
  openTouch() {
    const { mountain, pony, snowball, stuck, question, umbrella, knock, whoBlocks } = this;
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

    const roll = () => {
      rolling = true;
      question.isNotMove = true;
      snowball.run(together(turnBy(-1800, 1), moveTo(pony, 1)), bury, wait(0.3), putBack);
    };
    this.clickTarget({
      elementNode: umbrella,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (umbrella.busy) return;
        const blocks = !isTap(event) && [mountain, pony, snowball].some((thing) => meetAlone(umbrella, thing));
        if (rolling || !blocks || held(question)) {
          umbrella.run(moveTo(umbrella.startPos, 0.15));
          return;
        }
        umbrella.run(
          moveTo(IN_THE_WAY, 0.15),
          wait(0.25),
          together(turnBy(-360, 0.4), moveTo(BELOW_BOARD, 0.4)),
          () => {
            question.picture = 'board';
            question.runIfIdle(wobble(3, 7));
            this.showBriefly(knock, 1.2);
          },
          together(turnBy(-360, 0.6), moveTo(umbrella.startPos, 0.6)),
        );
        roll();
      },
    });
    stir(snowball);
    for (const thing of [pony, mountain])
      this.clickError({ elementNode: thing, wrongCallback: () => this.showBriefly(stuck) });
    mountain.on('move', () => {
      if (!rolling && !this.gameOver) snowball.runIfIdle(wobble(2, 6));
    });
    pony.on('move', () => {
      this.showBriefly(stuck);
    });
    this.clickCallBack({
      elementNode: snowball,
      endCallback: (event) => {
        if (held(question)) return this.wrong(event);
        if (rolling) return;
        roll();
      },
    });
    this.clickTarget({
      elementNode: question,
      limitedRange: 'default',
      endType: 'userCallback',
      startCallback: () => {
        question.picture = 'board';
      },
      endCallback: () => {
        if (rolling || ![mountain, pony, snowball].some((thing) => meetAlone(question, thing))) {
          question.run(moveTo(question.startPos, 0.15));
          return;
        }
        const stop = { x: mountain.x + ON_SLOPE.x, y: mountain.y + ON_SLOPE.y };
        question.position = stop;
        question.rotation = 30;
        question.life = undefined;
        umbrella.stopRuns();
        umbrella.position = umbrella.startPos;
        umbrella.rotation = 0;
        this.win(3);
        snowball.run(together(turnBy(-900, 0.5), moveTo({ x: stop.x + 40, y: stop.y + 40 }, 0.5)), () => {
          this.showTick(snowball);
          pony.picture = 'happy';
          pony.life = 'breathe';
          snowball.run(wobble(3, 8), wait(0.3), () => {
            snowball.picture = 'open';
            snowball.rotation = 0;
            snowball.position = { x: stop.x + 62, y: stop.y + 92 };
            whoBlocks.active = true;
          });
        });
      },
    });
  }
}
