import {
  area,
  bob,
  hide,
  hopTo,
  isTap,
  levelScene,
  type Node,
  picture,
  show,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const rabbitAt = (x: number) =>
  picture(
    {
      sitting: 'rabbit1',
      shy: 'rabbitShy',
      squinting: 'rabbit2',
      kicking: 'rabbit3',
      kickingBack: 'rabbitKicking',
      unmasked: 'unmasked',
    },
    { x, y: -288, life: 'breathe' },
  );

const scene = levelScene('哪只是嫦娥的玉兔？举高高比一比', {
  hills: picture('hills', { y: -40 }),
  moon: picture('moon', { x: 183, y: 290, scale: 0.85, life: 'float' }),
  sun: picture('sun', { x: -175, y: 290, scale: 0.7, life: 'float' }),
  fairy: picture(
    { wondering: 'girl1', hot: 'girl2', unsure: 'fairyUnsure', happy: 'fairyHappy' },
    { y: 0, life: 'breathe' },
  ),
  reminder: picture('bubble', { x: 20, y: 262, life: 'float' }),
  other: rabbitAt(-140),
  hers: rabbitAt(140),
  othersBelly: area({ x: -140, y: -382, width: 150, height: 110 }),
  hersBelly: area({ x: 140, y: -382, width: 150, height: 110 }),
  advice: picture({ together: 'together', ticklish: 'ticklish' }, { y: -150, active: false }),
  meToo: picture('meToo', { x: -150, y: -125, active: false }),
});

/** The size at which the sun is too hot for Chang'e, and by how much each tap swells it. */
const FULL_SUN = 1;
const SUN_STEP = 0.05;
/** Where the two are cuddled, on either side of Chang'e. */
const IN_HER_ARMS = { hers: { x: 85, y: -150 }, fox: { x: -85, y: -150 } };

/**
 * "Which is Chang'e's rabbit? Lift them up and compare." Lift both rabbits at once, with two fingers; then tap the one
 * that squints: she says that hers does. Lifted alone, a rabbit covers its eyes and holds its feet still. Their bellies
 * are ticklish, so they have to be held further up. The other is a fox, and is cuddled as well.
 */
export class LevelSorn7_43 extends WriteLevel.on(scene) {
  openTouch() {
    const { fairy, moon, sun } = this;
    wobbleAtTouch(moon);
    this.clickError({ elementNode: fairy, wrongCallback: () => this.react(fairy, 'unsure') });
    this.clickCallBack({
      elementNode: sun,
      endCallback: (event) => {
        if (sun.scale >= FULL_SUN) return this.wrong(event);
        // Rounded, so that six steps from 0.7 reach 1.
        sun.scale = Math.round((sun.scale + SUN_STEP) * 100) / 100;
        if (sun.scale >= FULL_SUN) fairy.picture = 'hot';
      },
    });
    this.clickRabbit();
    this.#clickBelly(this.othersBelly, this.other);
    this.#clickBelly(this.hersBelly, this.hers);
  }

  /** Whether both rabbits have been in the air at once. */
  #compared = false;

  #compare() {
    const { other, hers } = this;
    this.#compared = true;
    this.advice.active = false;
    hers.picture = 'squinting';
    other.flip(['kicking', 'kickingBack'], { fps: 6, times: Infinity });
  }

  clickRabbit() {
    const { other, hers } = this;
    const lifted = new Set<Node>();
    const letGo = (rabbit: typeof hers) => {
      lifted.delete(rabbit);
      this.moveTargetTo(rabbit);
      if (!this.#compared) rabbit.picture = 'sitting';
    };
    for (const rabbit of [other, hers])
      this.clickTarget({
        elementNode: rabbit,
        moveX: false,
        limitedRange: 'custom',
        limitedCustomArr: { yMin: rabbit.y },
        endType: 'userCallback',
        startCallback: () => {
          if (this.#compared && rabbit === hers) this.#cuddle();
        },
        moveCallback: () => {
          if (this.#compared || lifted.has(rabbit)) return;
          lifted.add(rabbit);
          if (lifted.size === 2) return this.#compare();
          rabbit.picture = 'shy';
          this.#advise('together');
        },
        takenCallback: () => letGo(rabbit),
        endCallback: (event) => {
          letGo(rabbit);
          if (!isTap(event)) return;
          this.wrong(event, 'click');
          if (!this.#compared) this.react(rabbit, 'shy', 1);
        },
      });
  }

  #clickBelly(belly: Node, rabbit: typeof this.hers) {
    this.clickTarget({
      elementNode: belly,
      singlePoint: true,
      endType: 'userCallback',
      endCallback: (event) => {
        if (this.#compared && rabbit === this.hers) {
          if (isTap(event)) this.#cuddle();
          return;
        }
        this.wrong(event, 'click');
        rabbit.runIfIdle(wobble());
        if (!this.#compared) this.#advise('ticklish');
      },
    });
  }

  #advise(look: 'together' | 'ticklish') {
    this.advice.picture = look;
    this.showBriefly(this.advice);
  }

  #cuddle() {
    const { other, hers, fairy, reminder, meToo } = this;
    this.right(hers, 3.4);
    reminder.active = false;
    fairy.picture = 'happy';
    hers.run(hopTo(IN_HER_ARMS.hers, 0.5, { height: 60 }), bob(2));
    this.moveTargetTo(other); // a finger may still hold it up
    other.run(wait(1.3), 'unmasked', wait(0.9), hopTo(IN_HER_ARMS.fox, 0.5, { height: 60 }), bob(2));
    meToo.run(wait(1.3), show(), wait(0.9), hide());
  }
}
