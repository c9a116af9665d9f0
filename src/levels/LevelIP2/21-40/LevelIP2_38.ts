import { bob, distance, held, levelScene, picture, scaleTo, WriteLevel } from '#kit';

const scene = levelScene('两匹小马，你更喜欢哪一匹？', {
  village: picture('village', { y: -40 }),
  brownPony: picture(
    { smiling: 'pinkiepie', proud: 'brownProud', crying: 'brownCrying', happy: 'brownHappy' },
    { x: -85, y: 50, life: 'breathe' },
  ),
  whitePony: picture(
    { smiling: 'twilightsparkle', proud: 'whiteProud', crying: 'whiteCrying', happy: 'whiteHappy' },
    { x: 92, y: -260, life: 'breathe' },
  ),
  andMe: picture('andMe', { active: false }),
  hippo: picture('hippo', { x: -150, y: -330, scale: 0 }),
  meToo: picture('meToo', { x: -105, y: -195, active: false }),
  hearts: picture('hearts', { y: -85, active: false, life: 'float' }),
});

/** How long after one pony the other may be touched, in seconds. */
const IN_TIME = 0.8;
/** The units between two ponies that stand together, and those after which one is being led. */
const TOGETHER = 235;
const LED = 20;

/**
 * "Which of the two ponies do you like better?" Touch both, together or one right after the other, or lead one to the
 * other: the one left out cries.
 */
export class LevelIP2_38 extends WriteLevel.on(scene) {
  openTouch() {
    const { brownPony, whitePony, andMe, hippo, meToo, hearts } = this;
    let leftOut: typeof brownPony | undefined;
    const isLed = (pony: typeof brownPony) => distance(pony.position, pony.startPos) > LED;
    const loveBoth = () => {
      this.right(brownPony, 2.2);
      this.showTick(whitePony);
      hearts.position = { x: (brownPony.x + whitePony.x) / 2, y: (brownPony.y + whitePony.y) / 2 + 20 };
      hearts.active = true;
      for (const pony of [brownPony, whitePony]) {
        pony.picture = 'happy';
        pony.run(bob(3));
      }
      // A hippopotamus is a "river horse" in Chinese.
      this.after(0.8, () => {
        hippo.z = 1;
        hippo.run(scaleTo(1, 0.25), bob(2));
        meToo.z = 2;
        meToo.active = true;
      });
    };
    const prefer = (liked: typeof brownPony, other: typeof brownPony) => {
      this.react(liked, 'proud');
      this.react(other, 'crying');
      andMe.position = { x: other.x, y: other.y + 185 };
      this.showBriefly(andMe);
      if (leftOut) return;
      leftOut = other;
      this.after(IN_TIME, () => {
        leftOut = undefined;
        if (!isLed(liked)) this.wrong(liked);
      });
    };

    for (const [liked, other] of [
      [brownPony, whitePony],
      [whitePony, brownPony],
    ] as const)
      this.clickTarget({
        elementNode: liked,
        limitedRange: 'visible',
        endType: 'userCallback',
        startCallback: () => {
          if (leftOut === liked || held(other)) loveBoth();
          else prefer(liked, other);
        },
        moveCallback: () => {
          if (distance(liked.position, other.position) < TOGETHER) loveBoth();
        },
        endCallback: (event) => {
          if (!isLed(liked)) return;
          this.moveTargetTo(liked);
          if (!leftOut) this.wrong(event);
        },
      });
  }
}
