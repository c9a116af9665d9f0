import { area, bob, levelScene, moveBy, picture, show, WriteLevel, wait, wobble, wobbleAtTouch } from '#kit';

const scene = levelScene('两人分一个苹果，怎么掰开？', {
  picnic: picture('picnic', { y: -40 }),
  sister: picture({ shy: 'girl2', happy: 'sisterHappy' }, { x: -82, y: 108, life: 'breathe' }),
  girl: picture(
    { waiting: 'girl1', giggling: 'girlGiggling', happy: 'girlHappy' },
    // What is seen beside her is her sister.
    { x: 25, y: 100, life: 'breathe', emptyCorners: { upperLeft: [55, 100], lowerLeft: [70, 130] } },
  ),
  cloth: picture('cloth', { y: -300 }),
  apple: picture(
    {
      whole: 'apple1',
      slippery: 'appleSlippery',
      hammered: 'appleHammered',
      cut: 'appleCut',
      halved: 'apple2',
    },
    { y: -215 },
  ),
  twinsToo: picture('twinsToo', { y: -362, active: false }),
  appleTouch: area({
    y: -215,
    width: 280,
    height: 260,
    emptyCorners: { upperLeft: [50, 35], upperRight: [90, 70], lower: [80, 80] },
  }),
  hammer: picture('hammer', { x: -190, y: -330 }),
  scissors: picture('scissors', { x: 190, y: -330 }),
});

/**
 * "Two are to share an apple. How do you break it apart?" Spread two fingers on it, as two hands would. The same on the
 * girl shows whom she shares it with: her twin sister, who peeps out from behind her. The halves are twins too.
 */
export class LevelSorn5_297 extends WriteLevel.on(scene) {
  openTouch() {
    const { sister, girl, apple, twinsToo, appleTouch, hammer, scissors } = this;
    const slip = () => {
      this.react(apple, 'slippery');
      apple.runIfIdle(wobble(1, 10));
    };
    wobbleAtTouch(sister);
    let apart = false;
    const stepApart = () => {
      if (apart) return;
      apart = true;
      girl.run(moveBy({ x: 80 }, 0.2));
      sister.run(moveBy({ x: -38 }, 0.2));
    };

    for (const [tool, protest] of [
      [hammer, 'hammered'],
      [scissors, 'cut'],
    ] as const)
      this.clickTarget({
        elementNode: tool,
        limitedRange: 'default',
        wrongCallback: () => {
          this.react(apple, protest);
          apple.runIfIdle(wobble(1, 10));
        },
      });
    this.splitTarget({ elementNode: girl, useGlobal: false, endCallback: stepApart });
    this.clickError({ elementNode: girl, wrongCallback: () => this.react(girl, 'giggling') });
    const halve = () => {
      this.right(appleTouch, 3);
      apple.run('halved', bob(2, 14));
      stepApart();
      girl.picture = sister.picture = 'happy';
      twinsToo.run(wait(1), show());
    };
    this.splitTarget({
      elementNode: appleTouch,
      stopPropagation: true,
      useGlobal: false,
      winDis: 80,
      endCallback: halve,
    });
    this.clickTarget({
      elementNode: appleTouch,
      limitedRange: 'callback',
      moveCallback: ({ fingers }) => fingers.length === 1 && slip(),
      endType: 'none',
    });
    this.clickError({ elementNode: appleTouch, wrongCallback: slip });
  }
}
