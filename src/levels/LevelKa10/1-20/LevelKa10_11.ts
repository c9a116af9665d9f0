import {
  area,
  bob,
  distance,
  hide,
  hopTo,
  KaLevel,
  levelScene,
  moveBy,
  picture,
  scaleTo,
  show,
  together,
  wait,
} from '#kit';

const scene = levelScene('魔法失灵了，让帽子从台上消失', {
  stage: picture('stage', { y: -40 }),
  confetti: picture('confetti', { y: 170, active: false, life: 'float' }),
  magician: picture(
    { conjuring: 'role', puzzled: 'magicianPuzzled', proud: 'magicianProud' },
    { x: 25, y: -40, life: 'breathe' },
  ),
  table: picture('table', { y: -345 }),
  rabbit: picture(
    { startled: 'rabbit', pleased: 'rabbitPleased', conjuring: 'rabbitConjuring' },
    { y: -190, life: 'breathe' },
  ),
  hat: picture('hat', { y: -180 }),
  frog: picture({ dull: 'frog', croaking: 'frogCroaking' }, { x: -85, y: -22, active: false }),
  drapes: [-1, 1].map((side) => area({ x: 222 * side, y: 0, width: 66, height: 420 })),
  wand: picture('wand', { x: 182, y: 135, rotation: 12, life: 'sway' }),
  curtains: [-1, 1].map((side) =>
    picture('curtain', { x: 250 * side, y: 15, anchorX: 0, scaleX: -side, active: false, springy: false }),
  ),
  tooDark: picture('tooDark', { x: -18, y: 315, active: false }),
  boo: picture('boo', { y: -395, active: false }),
});

/** The share of the stage's half that a curtain covers at most. */
const DRAWN = 0.9;

/** The place of the hat on the magician's head, over his eyes, and how close to it a drop puts it on, in units. */
const ON_HEAD = { x: -18, y: 150 };
const NEAR = 150;

/**
 * "The magic has failed: make the hat vanish from the stage." Drag it out of the picture on the left or right: what has
 * left the screen is gone. The rabbit then shows how the wand works.
 */
export class LevelKa10_11 extends KaLevel.on(scene) {
  openTouch() {
    const { magician, rabbit, hat, frog, wand, confetti, drapes, curtains, tooDark, boo } = this;
    let leaving = false;
    this.decoy([magician, wand], () => {
      this.showBriefly(frog, 1.2);
      this.react(magician, 'puzzled', 1.2);
    });
    // The audience wants to see the trick, so a drawn curtain flies open again.
    for (const [i, drape] of drapes.entries()) {
      const curtain = curtains[i]!;
      const inwards = -Math.sign(drape.x);
      const letGo = () => {
        if (!curtain.active) return;
        curtain.run(scaleTo({ x: 0.05 * inwards }, 0.3), hide());
        this.showBriefly(boo);
        this.react(magician, 'puzzled', 1.2);
      };
      this.touch(drape, { on: 'move', when: () => !curtain.busy }, ({ way }) => {
        const drawn = Math.min(DRAWN, (way.x * inwards) / curtain.width);
        curtain.active = drawn > 0.05;
        if (curtain.active) curtain.scaleX = drawn * inwards;
      });
      this.touch(drape, 'lift', letGo);
      this.touch(drape, 'taken', letGo);
    }
    this.drag(hat, {
      when: () => !leaving,
      moved: () => {
        if (Math.abs(hat.x) <= (this.node.width - hat.width) / 2) return;
        leaving = true;
        hat.run(moveBy({ x: Math.sign(hat.x) * hat.width }, 0.5), () => {
          this.right(magician, 3);
          wand.active = false;
          confetti.active = true;
          // Now the rabbit tries the wand. All that it makes are frogs.
          const jumpOver = together(hopTo({ x: -112, y: -150 }, 0.4, { height: 50 }), scaleTo(1.4, 0.4));
          rabbit.run('pleased', wait(0.9), 'conjuring', jumpOver, wait(0.3), bob(1));
          magician.picture = 'proud';
          frog.run(wait(1.6), 'croaking', show(), hopTo({ x: 125, y: -205 }, 0.4, { height: 50 }));
        });
      },
      drop: (touch) => {
        if (distance(hat, ON_HEAD) > NEAR) {
          this.react(magician, 'puzzled', 1.2);
          return this.reject(touch, hat);
        }
        // On his head it is still on the stage. He stands in the dark for a moment.
        this.react(magician, 'puzzled', 1.8);
        this.react(rabbit, 'pleased', 1.8);
        this.showBriefly(tooDark, 1.8);
        this.reject(touch, hat);
      },
    });
  }
}
