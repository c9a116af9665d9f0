import { area, hopTo, KaLevel, levelScene, moveBy, moveTo, picture, scaleTo, together, turnTo, wobble } from '#kit';

const scene = levelScene('小小熊躲在哪儿？', {
  forest: picture('forest', { y: -40 }),
  tree: picture('tree', { x: -112, y: 45 }),
  honey: picture('bear_honey', { x: -42, y: 20 }),
  bee: picture('bee', { x: 70, y: 150, life: 'float' }),
  cub: picture(
    { hiding: 'bear_2', found: 'cubFound', seeking: 'cubSeeking' },
    { x: 150, y: -262, rotation: 20, life: 'breathe' },
  ),
  bear: picture(
    { sitting: 'bear_1', grumpy: 'bearGrumpy', walking: 'bearWalking', eating: 'bearEating', hidden: 'bearHides' },
    { x: 110, y: -220, life: 'breathe' },
  ),
  // The cub peeps out inside the big bear's box, and needs an area in front of it to be touched.
  cubEar: area({ x: 208, y: -245, width: 84, height: 110 }),
  bush: picture({ ears: 'bush', mouse: 'bushWithMouse' }, { x: -152, y: -380, life: 'sway' }),
  refusal: picture('refusal', { x: 150, y: 30, active: false }),
  unseen: picture('unseen', { x: 110, y: 40, active: false }),
});

/** How far above the big bear's middle the cub stands on his head, in units. */
const ON_HEAD = 225;

/**
 * "Where is the little bear hiding?" Tap the honey, then the cub: it hides behind the big bear, who walks off to the
 * fallen pot. Tapping its ear wins too. The ears in the bush are a mouse's. Then the big bear hides, behind that very
 * bush.
 */
export class LevelKa9_38 extends KaLevel.on(scene) {
  openTouch() {
    const { honey, bee, cub, bear, cubEar, bush, refusal, unseen } = this;
    let honeyFell = false;
    const refuseToBudge = () => {
      if (honeyFell) return;
      this.react(bear, 'grumpy', 1.5);
      refusal.active = true;
    };
    const startEating = () => {
      bear.picture = 'eating';
      honey.active = false;
    };
    // In front of the bear, the cub can be tapped while he is still walking past.
    const stepOut = () => {
      cub.z = 1;
      cubEar.active = false;
    };
    const lureBearAway = () => {
      if (this.gameOver) return;
      cub.run(turnTo(0, 0.4), stepOut);
      bear.picture = 'walking';
      bear.run(moveTo(honey.position, 1), startEating);
    };
    const climbOnBear = () => {
      bear.stopRuns();
      if (bear.picture !== 'eating') bear.picture = 'grumpy';
      refusal.active = false;
      stepOut();
      cub.picture = 'found';
      cub.run(together(turnTo(0, 0.3), hopTo({ x: bear.x, y: bear.y + ON_HEAD }, 0.5, { height: 120 })));
      // Now it is his turn to hide, and he is rather larger than the bush.
      this.after(1.3, () => {
        honey.active = false;
        bush.z = 2;
        bear.run(hopTo({ x: -110, y: -190 }, 0.4, { height: 30 }), () => {
          bear.picture = 'hidden';
          unseen.active = true;
        });
        cub.run(together(hopTo({ x: 140, y: -300 }, 0.5, { height: 60 }), scaleTo(1.4, 0.5)), () => {
          cub.picture = 'seeking';
        });
      });
    };

    this.decoy(bear, refuseToBudge);
    this.touch(bee, () => bee.runIfIdle(wobble(3)));
    this.touch(bush, () => this.react(bush, 'mouse', 1.2));
    this.touch(honey, { when: () => !honeyFell }, () => {
      honeyFell = true;
      refusal.active = false;
      honey.run(moveBy({ y: -200 }, 1), lureBearAway);
    });
    this.touch([cub, cubEar], (touch) => {
      this.right(touch, 2.8);
      climbOnBear();
    });
  }
}
