import { bob, button, levelScene, moveTo, pickInOrder, picture, Sorn13Level, scaleTo, stir, together } from '#kit';

const scene = levelScene('从高到矮，把它们依次点一遍', {
  cai: picture({ short: 'cai', tiptoe: 'caiTiptoe', tall: 'caiTall' }, { x: 10, y: 65, scale: 0.72, life: 'breathe' }),
  dous: [
    { x: -170, y: 270, scale: 1.08 },
    { x: 5, y: 260, scale: 0.92 },
    { x: 170, y: 255, scale: 1.27 },
    { x: -165, y: 65, scale: 1.38 },
    { x: 170, y: 70, scale: 0.85 },
    { x: -170, y: -150, scale: 0.78 },
    { x: 0, y: -135, scale: 1.17 },
    { x: 170, y: -130, scale: 1 },
  ].map((place) => picture('dou', { ...place, life: 'breathe' })),
  numerals: [1, 2, 3, 4, 5, 6, 7, 8, 9].map((number) => picture(`number_${number}`, { active: false })),
  ok: button('确定', { y: -330 }),
});

/** Where the eight characters 斗 are piled up in the ending, and how high the pile is. */
const PILE = { x: -120, bottom: -395, step: 91, scale: 0.66 };

/** The scale at which the tall 才 is as high as the short one was. */
const SHRUNK = 0.2;

/**
 * "Tap them from the tallest to the smallest." 才 first, and then the eight 斗, as in the saying 才高八斗: "a talent eight 斗
 * high".
 */
export class LevelSorn13_46 extends Sorn13Level.on(scene) {
  openTouch() {
    const { cai, dous, numerals, ok } = this;
    let clearing = false;
    const picks = pickInOrder(this, [cai, ...dous], {
      numerals,
      offset: { x: 48, y: -48 },
      again: true,
      count: Number.POSITIVE_INFINITY,
      when: () => !clearing,
    });
    for (const walker of [cai, ...dous]) stir(walker);
    // Passed over, the smallest stands on tiptoe.
    this.touch(dous, { on: 'tap', silent: true }, () => {
      if (clearing || picks.things.includes(cai)) return;
      this.react(cai, 'tiptoe', 1.4);
      cai.runIfIdle(bob(2, 8));
    });
    const pileUp = () => {
      picks.clear();
      ok.active = false;
      const { x, bottom, step, scale } = PILE;
      dous.forEach((dou, i) => {
        dou.run(together(moveTo({ x, y: bottom + step * i }, 0.5), scaleTo(scale, 0.5)));
      });
      cai.picture = 'tall';
      cai.scale = SHRUNK;
      cai.run(together(moveTo({ x: 95, y: bottom + step * 3.5 }, 0.6), scaleTo(1, 0.6)));
    };

    this.touch(ok, { on: 'release', silent: true }, (touch) => {
      const [first, ...others] = picks.things;
      if (first === cai && others.length === dous.length && !others.includes(cai)) {
        this.right({ x: 0, y: 0 }, 1.8);
        pileUp();
        return;
      }
      this.wrong(touch);
      clearing = true;
      this.after(0.2, () => {
        clearing = false;
        picks.clear();
      });
    });
  }
}
