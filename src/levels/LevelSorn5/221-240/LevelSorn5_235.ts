import { hide, hopTo, levelScene, meet, moveTo, picture, stir, together, turnBy, WriteLevel, wobble } from '#kit';

const scene = levelScene('小偷溜进来了，用什么吓他一跳？', {
  bedroom: picture('bedroom', { y: -40 }),
  thief: picture({ sneaking: 'theif1', caught: 'theif2' }, { x: 130, y: -60, life: 'breathe' }),
  bed: picture('bed', { x: -105, y: -215 }),
  cactus: picture('cactus', { x: -105, y: -155, life: 'sway' }),
  quilt: picture('quilt', { x: -105, y: -290 }),
  song: picture('song', { x: -30, y: -40, life: 'float' }),
  tooFar: picture('tooFar', { x: -75, y: -20, active: false }),
});

/** The places over the thief, in units from his middle, to which the cactus leaps and from which it lands on him. */
const LEAP = { x: 40, y: 270 };
const LANDING = { x: -80, y: 197 };

/**
 * "A thief has crept in. What will startle him?" Drop the singing toy cactus on him. It hides under the quilt, which is
 * so thick that it takes two fingers.
 */
export class LevelSorn5_235 extends WriteLevel.on(scene) {
  openTouch() {
    const { thief, bed, cactus, quilt, song, tooFar } = this;
    this.clickTarget({
      elementNode: quilt,
      limitedRange: 'visible',
      twoFinger: true,
      moveY: false,
      startCallback: () => quilt.runIfIdle(wobble(1, 2)),
      endType: 'error',
    });
    this.clickError({ elementNode: bed });
    this.clickError({ elementNode: thief });
    stir(thief);
    this.clickTarget({
      elementNode: cactus,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(cactus, thief),
      wrongCallback: () => this.showBriefly(tooFar),
      endCallback: () => {
        this.win(2);
        song.active = false;
        const over = ({ x, y }: typeof LEAP) => ({ x: thief.x + x, y: thief.y + y });
        cactus.run(
          hopTo(over(LEAP), 0.75, { height: 60 }),
          together(turnBy(1080, 0.75), moveTo(over(LANDING), 0.75)),
          hide(),
          () => {
            thief.picture = 'caught';
            this.showTick({ x: 0, y: 0 });
          },
        );
      },
    });
  }
}
