import { area, bob, hopTo, isTap, levelScene, meetAlone, picture, WriteLevel, wait, wobble } from '#kit';

/** Where the lonely one hugs the newcomer. */
const BESIDE_EGG = -62;

/**
 * A level with somebody lonely and an egg that nobody warms: drag the one onto the other, and a friend hatches.
 * @param perch How far above the middle of the egg the lonely one sits, in units.
 */
export function hatching(question: string, perch: number) {
  const scene = levelScene(question, {
    land: picture('bg1', { y: -40 }),
    thicket: picture('bg2', { x: 130, y: -85, life: 'sway' }),
    egg: picture(
      { cold: 'egg1', hatched: 'egg2' },
      { x: 112, y: -260, life: 'shiver' },
      // A head is broader than what sits down, so the seat is narrow.
      { shell: area({ y: 25, width: 140, height: 200 }), seat: area({ y: 25, width: 50, height: 200 }) },
    ),
    cry: picture(
      { cold: 'brr', stillCold: 'stillCold', noLegs: 'noLegs', rubbed: 'rubbed', hatched: 'hello' },
      { x: 112, y: -30, active: false },
    ),
    loner: picture(
      { lonely: 'girl1', brooding: 'girl2', startled: 'girlStartled', glad: 'girlGlad' },
      { x: -135, y: -165, life: 'breathe' },
      { sigh: picture('sigh', { x: 10, y: 240 }) },
    ),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { land, thicket, egg, shell, seat, cry, loner, sigh } = this;
      const shiver = (words: 'cold' | 'stillCold' | 'noLegs' | 'rubbed') => {
        if (this.gameOver) return;
        egg.runIfIdle(wobble(2));
        cry.picture = words;
        this.showBriefly(cry);
      };
      const hatch = () => {
        this.showTick(egg);
        egg.picture = 'hatched';
        egg.life = 'breathe';
        egg.z = 1;
        cry.picture = 'hatched';
        cry.active = true;
        loner.picture = 'startled';
        loner.position = loner.startPos;
        egg.run(bob(3));
        loner.run(bob(1, 40), wait(0.7), 'glad', hopTo({ x: BESIDE_EGG, y: loner.y }, 0.5, { height: 60 }));
      };

      for (const scenery of [land, thicket]) this.clickError({ elementNode: scenery });
      // No flag and no leaf is a blanket.
      thicket.on('move', () => shiver('stillCold'));
      this.clickError({
        elementNode: egg,
        wrongCallback: (event) => {
          if (isTap(event)) shiver('cold');
          else shiver(shell.covers(event.point) ? 'rubbed' : 'noLegs');
        },
      });
      this.clickTarget({
        elementNode: loner,
        limitedRange: 'default',
        endType: 'crashCallback',
        wrongCallback: () => this.react(loner, 'startled'),
        crashResultFun: () => meetAlone(loner, seat),
        endCallback: () => {
          this.win(3.2);
          sigh.active = false;
          loner.position = { x: egg.x, y: egg.y + perch };
          loner.picture = 'brooding';
          this.after(0.8, hatch);
        },
      });
    }
  };
}
