import {
  bob,
  eased,
  hopBy,
  inTurn,
  KaLevel,
  layer,
  leaning,
  levelScene,
  type Motion,
  moveBy,
  moveTo,
  picture,
  shaken,
  together,
  turnTo,
  upsideDown,
  wait,
  wobble,
} from '#kit';

/** The seconds of the fall, and of each bounce after it. */
const SECONDS = { fall: 0.8, bounces: [0.6, 0.4, 0.2, 0.1] };
/** The heights of the two balls' bounces. */
const HEIGHTS = { plain: [150, 100, 50, 25], boastful: [60, 40, 20, 10] };

const scene = levelScene('碰到就算选：哪个球弹得更高？', {
  gym: picture('gym', { y: -40 }),
  ceiling: picture('line_1', { y: 335 }),
  floor: picture('line_2', { y: -335 }),
  plainLabel: picture('plainLabel', { x: -150, y: -395 }),
  boastLabel: picture('boastLabel', { x: 150, y: -390, life: 'breathe' }),
  bat: picture({ sly: 'bat', laughing: 'batLaughing', startled: 'batStartled' }, { y: 316, anchorY: 1, life: 'sway' }),
  motto: picture('motto', { y: 134, life: 'float' }),
  sellerSays: picture({ none: null, tooEarly: 'tooEarly', noAir: 'noAir' }, { y: 40 }),
  marks: layer(
    { highMark: picture('highMark', { x: -160, y: 64 }), lowMark: picture('lowMark', { x: 160, y: 154 }) },
    { active: false },
  ),
  seller: picture({ smug: 'seller', startled: 'sellerStartled' }, { y: -165, life: 'breathe' }),
  plainBall: picture('ball', { x: -160, y: -243 }),
  boastfulBall: picture({ round: 'ball', flat: 'ballFlat' }, { x: 160, y: -243 }),
  crown: picture('crown', { x: -160, y: 150, active: false }),
});

/**
 * "Touch it, and you've chosen it: which ball bounces higher?" Turn the phone over, so that both fall onto the ceiling.
 * Then touch the left one. The label of the other is a boast.
 */
export class LevelKa10_16 extends KaLevel.on(scene) {
  openTouch() {
    const { ceiling, floor, plainLabel, boastLabel, bat, motto, sellerSays, seller, plainBall, boastfulBall, crown } =
      this;
    const { marks, highMark, lowMark } = this;
    let tested = false;
    const fallAndBounce = (heights: readonly number[]) =>
      inTurn(
        eased(moveBy({ y: ceiling.y - floor.y - plainBall.height - ceiling.height }, SECONDS.fall), 'in'),
        ...SECONDS.bounces.flatMap((seconds, i) => [
          eased(moveBy({ y: -heights[i]! }, seconds / 2), 'out'),
          eased(moveBy({ y: heights[i]! }, seconds / 2), 'in'),
        ]),
      );
    const mock = () => this.react(bat, 'laughing');
    this.touch([bat, plainLabel, boastLabel], { when: (thing) => thing !== plainLabel || !tested }, mock);
    this.touch(seller, () => seller.runIfIdle(bob()));
    this.touch([plainBall, boastfulBall], { when: (ball) => !tested || ball === boastfulBall }, (touch) => {
      this.wrong(touch);
      mock();
      if (!tested) this.react(sellerSays, 'tooEarly');
    });
    // Its name is as good as the ball.
    this.touch([plainBall, plainLabel], { when: () => tested }, (touch) => {
      this.right(touch, 2);
      crown.active = true;
      seller.picture = 'smug';
      sellerSays.run(wait(1), 'noAir');
      bat.picture = 'laughing';
      boastLabel.run(turnTo(25, 0.3));
      // That was all the air it had.
      boastfulBall.picture = 'flat';
      // The result is read with the phone upright again, so all that has fallen up comes down.
      for (const thing of [plainBall, boastfulBall, crown, highMark, lowMark])
        thing.run(wait(1), together(moveTo({ y: -thing.y }, 0.5), turnTo(180, 0.5)));
    });
    this.tilt(upsideDown, { when: () => !tested }, () => {
      motto.active = false;
      for (const ball of [plainBall, boastfulBall]) {
        ball.stopRuns();
        ball.position = ball.startPos;
      }
      bat.picture = seller.picture = 'startled';
      plainBall.run(fallAndBounce(HEIGHTS.plain));
      boastfulBall.run(fallAndBounce(HEIGHTS.boastful), () => {
        tested = true;
        marks.active = true;
      });
    });
  }

  /** Lets the balls hop when the phone is shaken, and rock when it leans to a side. */
  override onAccelerometerChange(reading: Motion) {
    this.#jolted(reading);
    if (this.motto.active && (leaning('left')(reading) || leaning('right')(reading)))
      for (const ball of [this.plainBall, this.boastfulBall]) ball.runIfIdle(wobble(1, 15));
    super.onAccelerometerChange(reading);
  }

  readonly #jolted = shaken({
    progress: () => {
      if (!this.motto.active) return;
      for (const ball of [this.plainBall, this.boastfulBall]) ball.runIfIdle(hopBy({}, 0.9, { height: 60, hops: 3 }));
      this.react(this.bat, 'laughing');
    },
  });
}
