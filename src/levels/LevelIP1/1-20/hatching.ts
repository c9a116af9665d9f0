import { area, bob, levelScene, picture, WriteLevel, wobble } from '#kit';

/**
 * A level with somebody lonely and an egg that nobody warms: drag the one onto the other, and a friend hatches.
 * @param perch How far above the middle of the egg the lonely one sits, in units.
 */
export function hatching(question: string, perch: number) {
  const scene = levelScene(question, {
    land: picture('bg1', { y: -40 }),
    thicket: picture('bg2', { x: 130, y: -85, life: 'sway' }),
    egg: picture({ cold: 'egg1', hatched: 'egg2' }, { x: 112, y: -260, life: 'shiver' }),
    eggSpot: area({ x: 112, y: -235, width: 200, height: 270 }),
    cry: picture({ cold: 'brr', hatched: 'hello' }, { x: 112, y: -30, active: false }),
    loner: picture({ lonely: 'girl1', brooding: 'girl2', glad: 'girlGlad' }, { x: -135, y: -165, life: 'breathe' }),
    sigh: picture('sigh', { x: -125, y: 75, life: 'float' }),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { land, thicket, egg, eggSpot, cry, loner, sigh } = this;
      const shiver = () => {
        if (this.gameOver) return;
        egg.runIfIdle(wobble(2));
        this.showBriefly(cry);
      };
      const hatch = () => {
        this.showTick(egg);
        egg.picture = 'hatched';
        egg.life = 'breathe';
        cry.picture = 'hatched';
        cry.active = true;
        loner.picture = 'glad';
        loner.position = loner.startPos;
        for (const one of [egg, loner]) one.run(bob(3));
      };

      for (const scenery of [land, thicket]) this.clickError({ elementNode: scenery });
      this.clickTarget({ elementNode: egg, endType: 'error', startCallback: shiver });
      this.clickTarget({
        elementNode: loner,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => this.isIntersectsRect([loner], [eggSpot]),
        endCallback: () => {
          this.win(2.2);
          sigh.active = false;
          loner.position = { x: egg.x, y: egg.y + perch };
          loner.picture = 'brooding';
          this.after(0.8, hatch);
        },
      });
    }
  };
}
