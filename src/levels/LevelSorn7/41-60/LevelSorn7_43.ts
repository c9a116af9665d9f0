import { bob, hopTo, isTap, levelScene, type Node, picture, WriteLevel } from '#kit';

const rabbitAt = (x: number) =>
  picture(
    { sitting: 'rabbit1', shy: 'rabbitShy', squinting: 'rabbit2', kicking: 'rabbit3', kickingBack: 'buckKicking' },
    { x, y: -288, life: 'breathe' },
  );

const scene = levelScene('嫦娥的玉兔是母的，哪只是她的？拎起来比一比', {
  moon: picture('moon', { y: -40 }),
  sun: picture('sun', { x: -175, y: 290, scale: 0.7, life: 'float' }),
  fairy: picture({ wondering: 'girl1', hot: 'girl2', happy: 'fairyHappy' }, { y: 0, life: 'breathe' }),
  ballad: picture('bubble', { x: 20, y: 262, life: 'float' }),
  buck: rabbitAt(-140),
  doe: rabbitAt(140),
  together: picture('together', { y: -150, active: false }),
});

/** The size at which the sun is too hot for Chang'e, and by how much each tap swells it. */
const FULL_SUN = 1;
const SUN_STEP = 0.05;

/**
 * "Chang'e's rabbit is a doe. Which one is hers?" Lift both rabbits at once, with two fingers, and tap the one that
 * squints: so says the ballad that she recites. Lifted alone, a rabbit covers its eyes and holds its feet still.
 */
export class LevelSorn7_43 extends WriteLevel.on(scene) {
  openTouch() {
    const { fairy, sun } = this;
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

  clickRabbit() {
    const { buck, doe, fairy, ballad } = this;
    const lifted = new Set<Node>();
    let compared = false;
    const showLift = () => {
      if (lifted.size === 2) {
        this.together.active = false;
        doe.picture = 'squinting';
        buck.picture = 'kicking';
        buck.flip(['kicking', 'kickingBack'], { fps: 6, times: Infinity });
        return;
      }
      for (const rabbit of [buck, doe]) rabbit.picture = lifted.has(rabbit) ? 'shy' : 'sitting';
    };

    for (const rabbit of [buck, doe])
      this.clickTarget({
        elementNode: rabbit,
        moveX: false,
        limitedRange: 'custom',
        limitedCustomArr: { yMin: rabbit.y },
        endType: 'userCallback',
        startCallback: (event) => {
          if (!compared || rabbit !== doe || this.gameOver) return;
          this.right(event);
          ballad.active = false;
          fairy.picture = 'happy';
          // A finger may still hold him up.
          this.moveTargetTo(buck);
          doe.run(hopTo({ x: 0, y: -150 }, 0.5, { height: 60 }), bob(2));
        },
        moveCallback: () => {
          if (lifted.has(rabbit)) return;
          lifted.add(rabbit);
          if (!compared) showLift();
          if (lifted.size === 1 && !compared) this.showBriefly(this.together);
        },
        takenCallback: () => {
          lifted.delete(rabbit);
          if (!compared) showLift();
        },
        endCallback: (event) => {
          if (this.gameOver) return;
          if (isTap(event)) this.wrong(event, 'click');
          if (lifted.size === 2) compared = true;
          lifted.delete(rabbit);
          if (!compared) showLift();
          this.moveTargetTo(rabbit);
        },
      });
  }
}
