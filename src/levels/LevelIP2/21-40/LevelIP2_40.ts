import {
  held,
  hide,
  isTap,
  levelScene,
  meetAlone,
  moveTo,
  picture,
  set,
  show,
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
  snowball: picture({ rolled: 'stone', open: 'stoneOpen' }, { x: 85, y: 190, springy: false }),
  umbrella: picture('umbrella', { x: 140, y: -330 }),
  stuck: picture('stuck', { x: -90, y: -190, active: false }),
  knock: picture('knock', { x: 150, y: 345, active: false }),
  whoBlocks: picture('whoBlocks', { x: 40, y: 300, active: false }),
  question: picture({ page: 'title', board: 'titleBoard' }, { y: 430, life: 'sway' }),
});

/** Where the board with the question stops the snowball: on the slope. */
const ON_SLOPE = { x: -51, y: -30 };
/** Where the penguin then sits in the snowball. */
const BEHIND_BOARD = { x: 11, y: 62 };
/** Where the umbrella waits for the snowball, and where it hits the board, below its middle. */
const IN_THE_WAY = { x: -35, y: 10 };
const BELOW_BOARD = { x: 0, y: 350 };

/**
 * "Quick, block that big snowball!" Drag the board with the question onto the mountain. A touched snowball rolls down.
 * The umbrella can't stop it: it is flung up against the board, which turns out to be of wood. In the snowball sits a
 * penguin, who was enjoying the ride.
 */
export class LevelIP2_40 extends WriteLevel.on(scene) {
  openTouch() {
    const { mountain, pony, snowball, stuck, question, umbrella, knock, whoBlocks } = this;
    let rolling = false;
    const roll = (hit = () => {}) => {
      rolling = true;
      question.isNotMove = true;
      snowball.run(
        together(turnBy(-1800, 1), moveTo(pony, 1)),
        () => {
          hit();
          this.react(pony, 'snowed', 1.2);
        },
        set({ opacity: 0 }),
        wait(0.3),
        set({ ...snowball.startPos, rotation: 0, opacity: 255 }),
        () => {
          question.isNotMove = false;
          rolling = false;
        },
      );
    };

    for (const thing of [pony, mountain])
      this.clickError({ elementNode: thing, wrongCallback: () => this.showBriefly(stuck) });
    stir(snowball);
    this.clickCallBack({
      elementNode: snowball,
      endCallback: (event) => {
        if (held(question)) this.wrong(event);
        else if (!rolling) roll(() => this.wrong(snowball));
      },
    });
    this.clickTarget({
      elementNode: umbrella,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        const blocks = !isTap(event) && [mountain, pony, snowball].some((thing) => meetAlone(umbrella, thing));
        if (rolling || !blocks || held(question)) return this.moveTargetTo(umbrella);
        roll(); // Trying the umbrella costs nothing.
        umbrella.runUntouched(
          moveTo(IN_THE_WAY, 0.15),
          wait(0.25),
          together(turnBy(-360, 0.4), moveTo(BELOW_BOARD, 0.4)),
          together(turnBy(-360, 0.6), moveTo(umbrella.startPos, 0.6)),
        );
        question.run(wait(0.8), 'board', wobble(3, 7));
        knock.run(wait(0.8), show(), wait(1.2), hide());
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
        if (rolling || !meetAlone(question, mountain)) {
          question.run(moveTo(question.startPos, 0.15));
          return;
        }
        this.win(3);
        knock.active = false;
        this.moveTargetTo(umbrella);
        question.run(set({ ...ON_SLOPE, rotation: 30, life: undefined }));
        snowball.run(
          together(turnBy(-900, 0.5), moveTo({ x: ON_SLOPE.x + 40, y: ON_SLOPE.y + 40 }, 0.5)),
          () => this.showTick(snowball),
          wobble(3, 8),
        );
        snowball.run(wait(1.3), 'open', set({ ...BEHIND_BOARD, rotation: 0 }));
        pony.run(wait(0.5), 'happy', set({ life: 'breathe' }));
        whoBlocks.run(wait(1.3), show());
      },
    });
  }
}
