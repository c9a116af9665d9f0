import { area, bob, hopTo, levelScene, picture, SornLevel, scaleTo, set, show, together, wait, wobble } from '#kit';

const scene = levelScene('谁把土带上了台？', {
  stage: picture('stage', { y: -40 }),
  dry: area({ x: -62, y: -108, width: 72, height: 80 }),
  butterfly: picture({ smug: 'butterfly', cross: 'butterflyCross' }, { x: -128, y: 79, scale: 0.95, life: 'breathe' }),
  mosquitos: picture(
    { sly: 'mosquitos', cross: 'mosquitosCross' },
    { x: -120, y: -245, life: 'float', emptyCorners: { lowerLeft: [85, 110] } },
  ),
  potato: picture({ smug: 'shit', cross: 'potatoCross' }, { x: 122, y: -268, life: 'breathe' }),
  bee: picture(
    { calm: 'bee', proud: 'beeProud' },
    { x: 128, y: 74, scale: 0.95, life: 'breathe', emptyCorners: { upper: [115, 75], lower: [95, 105] } },
  ),
  pollen: picture('pollen', { x: -90, y: 220, active: false }),
  noFeet: picture('noFeet', { x: -90, y: -128, active: false }),
  washed: picture('washed', { x: 70, y: -112, active: false }),
  headstand: picture('headstand', { x: -40, y: -22, active: false }),
  surname: picture('surname', { x: 25, y: -402, active: false }),
  worn: picture('worn', { x: 70, y: 275, active: false }),
});

/** "Who has brought earth on to the stage?" Tap the bee: the two stripes of her jumper and her tie write 土, "earth". */
export class LevelSorn17_288 extends SornLevel.on(scene) {
  openTouch() {
    const { dry, butterfly, bee, mosquitos, potato, pollen, noFeet, washed, headstand, worn, surname } = this;

    this.decoy(butterfly, () => {
      this.react(butterfly, 'cross');
      this.showBriefly(pollen);
    });
    this.decoy(mosquitos, () => {
      this.react(mosquitos, 'cross');
      this.showBriefly(noFeet);
    });
    this.decoy(potato, () => {
      potato.run(wobble(2, 4));
      this.showBriefly(washed);
    });
    // The 干 in the name of the show is 土 upside down.
    this.touch(dry, () => this.showBriefly(headstand));
    this.touch(bee, (touch) => {
      this.right(touch, 2.4);
      bee.run('proud', set({ z: 1 }), together(hopTo({ x: 98, y: 95 }, 0.5, { height: 60 }), scaleTo(1.2, 0.5)));
      worn.run(wait(0.5), show());
      for (const loser of [butterfly, mosquitos]) loser.run(bob(2));
      // A potato is an "earth bean" in Chinese.
      potato.run(bob(2), wait(0.7), 'cross', wobble(3, 6));
      surname.run(wait(1.3), show());
    });
  }
}
