import {
  area,
  hide,
  hopTo,
  KaLevel,
  levelScene,
  moveBy,
  moveTo,
  picture,
  scaleTo,
  set,
  show,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** The pot in the big bear's arms, once he sits and eats. */
const IN_HIS_ARMS = { x: 42, y: -285 };

/** The cub's ear and cheek, between the big bear's head and arm. */
const EAR = [
  [-46, -9],
  [-6, 30],
  [46, 39],
  [46, -39],
  [-6, -39],
  [-28, -29],
] as const;

const scene = levelScene('小小熊躲在哪儿？', {
  forest: picture('forest', { y: -40 }),
  tree: picture('tree', { x: -112, y: 45 }),
  honey: picture('bear_honey', { x: -42, y: 32 }),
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
  cubEar: area({ x: 206, y: -236, width: 92, height: 78, outline: EAR, exact: true }),
  bush: picture({ ears: 'bush', mouse: 'bushWithMouse' }, { x: -152, y: -380, life: 'sway' }),
  refusal: picture('refusal', { x: 150, y: 30, active: false }),
  unseen: picture('unseen', { x: 110, y: 40, active: false }),
});

/**
 * "Where is the little bear hiding?" Tap the honey, then the cub: it hides behind the big bear, who walks off to the
 * fallen pot. Tapping its ear wins too. The ears in the bush are a mouse's. Then the big bear hides, behind that very
 * bush.
 */
export class LevelKa9_38 extends KaLevel.on(scene) {
  openTouch() {
    const { honey, bee, cub, bear, cubEar, bush, refusal, unseen } = this;
    let honeyFell = false;
    this.decoy(bear, () => {
      if (honeyFell) return;
      this.react(bear, 'grumpy');
      this.showBriefly(refusal);
    });
    this.touch(bee, () => bee.runIfIdle(wobble(3)));
    this.touch(bush, () => this.react(bush, 'mouse', 1.2));
    this.touch(honey, () => {
      if (honeyFell) return bear.runIfIdle(wobble(1, 2));
      honeyFell = true;
      // The eating bear is drawn with the pot. The unseen one in front of it keeps taking the touches.
      honey.run(moveBy({ y: -200 }, 1), wait(1), set({ ...IN_HIS_ARMS, opacity: 0, z: 1, scale: 1.25 }));
      bear.run(wait(1), 'walking', moveTo({ x: honey.x, y: honey.y - 212 }, 1), 'eating');
      // In front of the bear, the cub can be tapped while he is still walking past.
      cub.run(wait(1), turnTo(0, 0.4), set({ z: 1 }));
      cubEar.run(wait(1.4), hide());
    });
    this.touch([cub, cubEar], (touch) => {
      this.right(touch, 2.6);
      for (const one of [honey, bear, cub]) one.stopRuns();
      cub.run(
        'found',
        set({ z: 1, rotation: 0 }),
        together(hopTo({ x: 140, y: -300 }, 0.5, { height: 120 }), scaleTo(1.4, 0.5)),
        wait(1.1),
        'seeking',
      );
      // Now it is his turn to hide, and he is rather larger than the bush.
      bush.z = 2;
      honey.run(wait(1.2), hide());
      bear.run('grumpy', wait(1.2), hopTo({ x: -110, y: -190 }, 0.4, { height: 30 }), 'hidden');
      unseen.run(wait(1.6), show());
    });
  }
}
