import {
  bob,
  hopTo,
  isTap,
  levelScene,
  type Motion,
  moveTo,
  type Node,
  picture,
  WriteLevel,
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
  fairy: picture({ wondering: 'girl1', hot: 'girl2', happy: 'fairyHappy' }, { y: 0, life: 'breathe' }),
  reminder: picture('bubble', { x: 20, y: 262, life: 'float' }),
  other: rabbitAt(-140),
  hers: rabbitAt(140),
  together: picture('together', { y: -150, active: false }),
  meToo: picture('meToo', { x: -150, y: -125, active: false }),
});

/** The size at which the sun is too hot for Chang'e, and by how much each tap swells it. */
const FULL_SUN = 1;
const SUN_STEP = 0.05;
/** The seconds in which a rabbit floats down again, as it does on the moon. */
const FLOATS = 3.5;
/** How high they fall towards the sky of a phone that is upside down, in units. */
const UPSIDE_DOWN = 110;
/** Where the two are cuddled, on either side of Chang'e. */
const IN_HER_ARMS = { hers: { x: 85, y: -150 }, fox: { x: -85, y: -150 } };

/**
 * "Which is Chang'e's rabbit? Lift them up and compare." Lift both rabbits at once, with two fingers or the second
 * while the first still floats down, or turn the phone upside down; then tap the one that squints: she says that hers
 * does. Lifted alone, a rabbit covers its eyes and holds its feet still. The other is a fox, and is cuddled as well.
 */
export class LevelSorn7_43 extends WriteLevel.on(scene) {
  openTouch() {
    const { fairy, moon, sun } = this;
    wobbleAtTouch(moon);
    this.clickError({ elementNode: fairy });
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
  }

  private turnedOver = () => {};

  override onAccelerometerChange(accEvent: Motion) {
    this.onGravity({ accEvent, type: 'down', winCallback: () => this.turnedOver() });
  }

  clickRabbit() {
    const { other, hers, fairy, reminder } = this;
    const lifted = new Set<Node>();
    let compared = false;
    const showLift = () => {
      if (lifted.size === 2) {
        compared = true;
        this.together.active = false;
        hers.picture = 'squinting';
        other.picture = 'kicking';
        other.flip(['kicking', 'kickingBack'], { fps: 6, times: Infinity });
        return;
      }
      for (const rabbit of [other, hers]) rabbit.picture = lifted.has(rabbit) ? 'shy' : 'sitting';
    };

    const floatDown = (rabbit: Node) =>
      rabbit.run(moveTo(rabbit.startPos, FLOATS), () => {
        lifted.delete(rabbit);
        if (!compared) showLift();
      });
    this.setAccelerometerEnabled(true);
    this.turnedOver = () => {
      if (compared) return;
      for (const rabbit of [other, hers]) {
        lifted.add(rabbit);
        rabbit.stopRuns();
        rabbit.run(moveTo({ y: rabbit.startPos.y + UPSIDE_DOWN }, 0.4), () => floatDown(rabbit));
      }
      showLift();
    };

    for (const rabbit of [other, hers])
      this.clickTarget({
        elementNode: rabbit,
        moveX: false,
        limitedRange: 'custom',
        limitedCustomArr: { yMin: rabbit.y },
        endType: 'userCallback',
        startCallback: (event) => {
          rabbit.stopRuns();
          if (!compared || rabbit !== hers) return;
          this.right(event, 3.4);
          reminder.active = false;
          fairy.picture = 'happy';
          // A finger may still hold it up.
          this.moveTargetTo(other);
          hers.run(hopTo(IN_HER_ARMS.hers, 0.5, { height: 60 }), bob(2));
          this.after(1.3, () => {
            other.stopFlip();
            other.picture = 'unmasked';
            this.meToo.active = true;
          });
          this.after(2.2, () => {
            this.meToo.active = false;
            other.run(hopTo(IN_HER_ARMS.fox, 0.5, { height: 60 }), bob(2));
          });
        },
        moveCallback: () => {
          if (lifted.has(rabbit)) return;
          lifted.add(rabbit);
          if (compared) return;
          showLift();
          if (!compared) this.showBriefly(this.together);
        },
        takenCallback: () => {
          lifted.delete(rabbit);
          if (!compared) showLift();
        },
        endCallback: (event) => {
          if (isTap(event)) this.wrong(event, 'click');
          floatDown(rabbit);
        },
      });
  }
}
