import { area, bob, hopBy, levelScene, moveTo, picture, scaleTo, stir, together, WriteLevel, wobble } from '#kit';

const scene = levelScene('王子认错人了，帮他认出真正的公主', {
  pond: picture('meadow', { y: -40 }),
  stone: picture('stone', { x: 175, y: 50 }),
  princess: picture({ cross: 'girl2_1', happy: 'girl2_2' }, { x: 160, y: 165, life: 'breathe' }),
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

/** How far to the left the fox has to be pulled by her face to land in the pond, in units. */
const INTO_POND = 90;

/** The strokes that rub the glitter off. */
const STROKES = 5;

/**
 * "The prince takes her for the princess. Show him the true one." Rub the golden glitter off the face of the other:
 * it's a fox. The true princess then strokes the prince's cheek, and he isn't quite real either.
 */
export class LevelIP2_28 extends WriteLevel.on(scene) {
  openTouch() {
    const { princess, prince, fox, giggle, shine, glitter, face, claim, onlyGlitter, likewise, candy, cake } = this;
    const returnToPrincess = () => {
      prince.picture = 'admiring';
      princess.picture = 'happy';
      princess.run(bob(2));
      this.showTick(princess);
      this.after(0.9, () => {
        prince.picture = 'frog';
        prince.run(bob());
        princess.picture = 'cross';
        likewise.active = true;
      });
    };

    for (const one of [princess, prince, fox]) stir(one);
    const complain = () => {
      princess.runIfIdle(wobble(2));
      this.showBriefly(onlyGlitter);
    };
    princess.on('move', complain);
    prince.on('move', () => claim.runIfIdle(wobble(2)));
    for (const sweet of [candy, cake])
      this.clickTarget({
        elementNode: sweet,
        limitedRange: 'default',
        wrongCallback: () => this.react(prince, 'chewing'),
      });
    this.clickError({ elementNode: princess, wrongCallback: complain });
    for (const one of [prince, fox])
      this.clickError({ elementNode: one, wrongCallback: () => this.showBriefly(giggle) });
    const unmask = () => {
      this.win(3.4);
      for (const stray of [glitter, shine, claim, candy, cake]) stray.active = false;
      fox.picture = 'unmasked';
      prince.picture = 'startled';
      this.after(1, () => prince.run(together(scaleTo(0.75, 0.3), moveTo(BESIDE_HER, 0.3)), returnToPrincess));
    };
    // In the pond, the glitter washes off.
    this.clickTarget({
      elementNode: face,
      limitedRange: 'callback',
      endType: 'userCallback',
      endCallback: ({ start, point }) => {
        if (start.x - point.x <= INTO_POND) return this.showBriefly(giggle);
        unmask();
        fox.run(hopBy({ x: -110, y: 60 }, 0.35, { height: 60 }), hopBy({ x: 110, y: -60 }, 0.35, { height: 60 }));
      },
    });
    this.rubTargetCrash({
      elementNode: face,
      needMovePostion: false,
      maxMoveCount: STROKES,
      axis: 'any',
      progressCallback: (share, wearsOff) => {
        glitter.opacity = 255 * share;
        if (!wearsOff) this.showBriefly(giggle, 0.6);
      },
      rubCallback: unmask,
    });
  }
}
