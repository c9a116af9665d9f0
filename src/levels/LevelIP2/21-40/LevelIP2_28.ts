import { area, bob, levelScene, moveTo, picture, scaleTo, show, together, WriteLevel, wait } from '#kit';

const scene = levelScene('王子认错人了，帮他认出真正的公主', {
  pond: picture('meadow', { y: -40 }),
  stone: picture('stone', { x: 175, y: 50 }),
  princess: picture({ sulking: 'girl2_1', happy: 'girl2_2' }, { x: 160, y: 165, life: 'breathe' }),
  prince: picture(
    { admiring: 'boy1', startled: 'boy2', chewing: 'princeChewing', frog: 'princeFrog' },
    { x: -125, y: -145, life: 'breathe' },
  ),
  fox: picture(
    { glittering: 'girl1_1', unmasked: 'girl1_2' },
    { x: 110, y: -205, life: 'breathe' },
    {
      giggle: picture('foxGiggling', { active: false, springy: false }),
      shine: picture('powder', { x: 5, y: 66, scale: 0.8, rotation: 180, life: 'flicker' }),
    },
  ),
  glitter: picture('powder', { x: 110, y: -135, opacity: 0 }),
  face: area({ x: 110, y: -138, width: 230, height: 190 }),
  claim: picture('claim', { x: -82, y: 100, life: 'float' }),
  onlyGlitter: picture('onlyGlitter', { x: 76, y: 316, active: false }),
  likewise: picture('likewise', { x: -100, y: -45, active: false }),
  candy: picture('candy', { x: -190, y: -392 }),
  cake: picture('cake', { x: -70, y: -392 }),
});

/** Where the prince stands beside the true princess, who is further off. */
const BESIDE_HER = { x: 25, y: 165 };

/**
 * "The prince takes her for the princess. Show him the true one." Rub the golden glitter off the face of the other:
 * it's a fox. The prince runs to the true princess, and he isn't quite real either.
 */
export class LevelIP2_28 extends WriteLevel.on(scene) {
  openTouch() {
    const { princess, prince, fox, giggle, shine, glitter, face, claim, onlyGlitter, likewise, candy, cake } = this;
    for (const sweet of [candy, cake])
      this.clickTarget({
        elementNode: sweet,
        limitedRange: 'default',
        wrongCallback: () => this.react(prince, 'chewing'),
      });
    this.clickError({ elementNode: princess, wrongCallback: () => this.showBriefly(onlyGlitter) });
    for (const one of [prince, fox])
      this.clickError({ elementNode: one, wrongCallback: () => this.showBriefly(giggle) });
    face.on('start', () => this.showBriefly(giggle));
    this.rubTarget({
      elementNode: face,
      axis: 'any',
      progressCallback: (share) => {
        glitter.opacity = 255 * share;
      },
      rubCallback: () => {
        this.win(3.4);
        for (const stray of [glitter, shine, claim, candy, cake]) stray.active = false;
        fox.picture = 'unmasked';
        prince.run(
          'startled',
          wait(1),
          together(scaleTo(0.75, 0.3), moveTo(BESIDE_HER, 0.3)),
          'admiring',
          () => this.showTick(princess),
          wait(0.9),
          'frog',
          bob(),
        );
        princess.run(wait(1.3), 'happy', bob(2));
        likewise.run(wait(2.2), show());
      },
    });
  }
}
