import { area, bob, fadeTo, levelScene, meetAlone, moveTo, picture, WriteLevel, wobbleAtTouch } from '#kit';

/** A level with a princess who fears the dark, and a lamp without a bulb. Drag the pear into it: that has the right shape. */
export function pearLamp(question: string) {
  const scene = levelScene(question, {
    land: picture('land', { y: -40 }),
    darkness: picture('darkness', { y: -40 }),
    glow: picture('glow', { x: 70, y: 130, opacity: 0 }),
    princess: picture(
      { scared: 'girl1', pouting: 'princessPouting', glad: 'girl2' },
      { x: -130, y: -140, life: 'breathe' },
    ),
    desk: picture('desk', { x: 105, y: -290 }),
    lamp: picture('lamp', { x: 70, y: 130, life: 'sway' }),
    lampSpot: area({ x: 70, y: 130, width: 230, height: 200 }),
    water: picture('water', { x: 180, y: -135 }),
    pear: picture('pear', { x: 55, y: -140 }),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { darkness, glow, princess, desk, lamp, lampSpot, water, pear } = this;
      const pout = () => this.react(princess, 'pouting');

      for (const thing of [desk, princess]) this.clickError({ elementNode: thing });
      wobbleAtTouch(lamp);
      this.clickTarget({
        elementNode: water,
        limitedRange: 'default',
        wrongCallback: pout,
      });
      this.clickTarget({
        elementNode: pear,
        limitedRange: 'default',
        endType: 'crashCallback',
        wrongCallback: pout,
        crashResultFun: () => meetAlone(pear, lampSpot),
        endCallback: () => {
          this.right(lamp);
          pear.run(moveTo(lamp.position, 0.1));
          darkness.run(fadeTo(0, 0.3));
          glow.run(fadeTo(255, 0.3));
          princess.picture = 'glad';
          princess.run(bob(3));
        },
      });
    }
  };
}
