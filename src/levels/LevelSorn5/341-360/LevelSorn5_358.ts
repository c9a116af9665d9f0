import {
  area,
  distance,
  fadeTo,
  hopTo,
  levelScene,
  moveTo,
  type Point,
  picture,
  place,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('河太宽了，冠军怎样跑到对岸？', {
  river: picture('river', { y: -40 }),
  sign: picture('sign', { x: -175, y: 60 }),
  otherBank: area({ x: 310, y: -200, width: 400, height: 480 }),
  shore: picture('shore', { x: 172, y: -112 }),
  friend: picture({ waving: 'people', served: 'friendServed' }, { x: 117, y: 15, life: 'breathe' }),
  frog: picture('frog', { x: -170, y: -385, life: 'breathe' }),
  bush: picture('grass', { x: -170, y: -385 }),
  champion: picture(
    {
      ready: 'man1',
      scared: 'championScared',
      jumping: 'championJumping',
      laden: 'championLaden',
      step1: 'championStep1',
      step2: 'championStep2',
      step3: 'championStep3',
    },
    { x: -165, y: -150 },
    // His pictures are as wide as his steps.
    { body: area({ width: 170, height: 340 }) },
  ),
  errand: picture('errand', { x: 95, y: 195, active: false }),
  swimmer: picture('man2', { y: -285, active: false, life: 'float' }),
});

/**
 * The champion's pace in units per second. On a wide screen each half of the run takes no longer than `LONGEST_RUN`.
 */
const PACE = 300;
const LONGEST_RUN = 0.85;
/** Where he arrives, beside his friend. */
const GOAL = { x: 165, y: -210 };
const IN_THE_RIVER = { x: 0, y: -430 };

/**
 * "The river is too wide: how does the champion run to the other side?" Swipe him to the left, away from the river: the
 * earth is round, so he comes back from the right, with the soy sauce that he was sent for and a penguin that came
 * along. Tapped, he tries to jump across and ends in the water.
 */
export class LevelSorn5_358 extends WriteLevel.on(scene) {
  openTouch() {
    const { sign, otherBank, shore, friend, frog, bush, champion, body, swimmer } = this;
    let jumping = false;
    wobbleAtTouch(sign, friend, frog);
    for (const thing of [otherBank, shore, friend]) this.clickError({ elementNode: thing });
    this.clickTarget({
      elementNode: bush,
      twoFinger: true,
      limitedRange: 'custom',
      limitedCustomArr: { yMin: bush.y },
      endType: 'error',
      startCallback: () => bush.runIfIdle(wobble(2)),
    });

    this.slideTarget({
      elementNode: body,
      direction: 'leftX',
      showLose: false,
      missCallback: () => {
        if (!jumping) this.react(champion, 'scared');
      },
      endCallback: () => {
        if (jumping) return;
        this.right({ x: 0, y: 0 }, 3);
        this.#runRoundTheWorld();
      },
    });
    this.clickCallBack({
      elementNode: body,
      endCallback: (event) => {
        if (jumping) return;
        jumping = true;
        this.wrong(event);
        champion.picture = 'jumping';
        champion.run(
          hopTo(IN_THE_RIVER, 1, { height: 350 }),
          fadeTo(0, 0),
          () => {
            swimmer.active = true;
          },
          wait(0.3),
          place(champion.startPos),
          fadeTo(255, 0),
          () => {
            swimmer.active = false;
            champion.picture = 'ready';
            jumping = false;
          },
        );
      },
    });
  }

  #runRoundTheWorld() {
    const { friend, errand, champion } = this;
    const edge = (this.node.width + champion.width) / 2;
    const run = (from: Point, to: Point) => moveTo(to, Math.min(LONGEST_RUN, distance(from, to) / PACE));
    const [left, right] = [
      { x: -edge, y: champion.y },
      { x: edge, y: GOAL.y },
    ];
    champion.scaleX = -1;
    champion.flip(['step1', 'step2', 'step3'], { fps: 10, times: Infinity });
    const packUp = () => {
      champion.scaleX = 1;
      champion.picture = 'laden';
    };
    champion.run(
      run(champion, left),
      place(right),
      packUp,
      hopTo(GOAL, LONGEST_RUN, { height: 18, hops: 4 }),
      wait(0.2),
      () => {
        friend.picture = 'served';
        errand.active = true;
      },
    );
  }
}
