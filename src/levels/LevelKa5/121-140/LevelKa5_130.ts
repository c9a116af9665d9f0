import { bob, button, KaLevel, label, levelScene, picture } from '#kit';

const scene = levelScene('从左到右，按顺序点出所有的动物', {
  garden: picture('garden', { y: -40 }),
  dog: picture({ still: 'animal_1', touched: 'dogGlad' }, { x: -120, y: 165, life: 'breathe' }),
  shrub: picture(
    { still: 'plant', touched: 'plantRustling', plucked: 'plantPlucked' },
    { x: -150, y: -190, life: 'sway' },
  ),
  cat: picture({ still: 'animal_2', touched: 'catGlad' }, { x: 0, y: -20, life: 'breathe' }),
  toy: picture({ still: 'animal_4', touched: 'toyRattling', undone: 'toyUndone' }, { x: 138, y: -200 }),
  snail: picture({ still: 'animal_3', touched: 'snailGlad' }, { x: 130, y: 165, life: 'breathe' }),
  notCrooked: picture('notCrooked', { x: -168, y: -22, active: false }),
  counts: [
    { x: -145, y: 300 },
    { x: 8, y: 118 },
    { x: 145, y: 290 },
    { x: -70, y: -160 },
    { x: 145, y: -65 },
  ].map((place) => label('', { ...place, fontSize: 54 })),
  ok: button('确定', { y: -385 }),
});

const ANIMALS = 3;

/**
 * "Tap all the animals in order, from left to right." Tap the dog, the cat and the snail, and then OK: the rabbit is a
 * clipped shrub, and the chick has a key in its back.
 */
export class LevelKa5_130 extends KaLevel.on(scene) {
  openTouch() {
    const { dog, shrub, cat, toy, snail, notCrooked, counts, ok } = this;
    const things = [dog, cat, snail, shrub, toy];
    let taps = 0;
    let allRight = true;
    this.touch(things, (_touch, thing) => {
      // Only now do the shrub and the toy give themselves away.
      this.react(thing, 'touched', 1.2);
      const place = things.indexOf(thing);
      taps += 1;
      if (place >= ANIMALS || place !== taps - 1) allRight = false;
      const count = counts[place];
      if (count) count.text = `${count.text} ${taps}`.trim();
    });
    this.touch(ok, (touch) => {
      if (taps === ANIMALS && allRight) {
        this.right(touch, 2.2);
        for (const animal of [dog, cat, snail]) {
          animal.picture = 'touched';
          animal.run(bob(3, 24));
        }
        toy.picture = 'undone';
        shrub.picture = 'plucked';
        notCrooked.active = true;
        return;
      }
      this.wrong(touch);
      taps = 0;
      allRight = true;
      for (const count of counts) count.text = '';
      this.react(toy, 'touched');
      this.react(shrub, 'touched');
    });
  }
}
