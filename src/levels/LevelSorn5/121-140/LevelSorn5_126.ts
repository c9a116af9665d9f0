import { area, bob, levelScene, meet, picture, type ScenePicture, stir, WriteLevel } from '#kit';

const scene = levelScene('舞会要穿长裙，快给公主换上', {
  dressingRoom: picture('dressingRoom', { y: -40 }),
  music: picture('music', { x: -140, y: 220, active: false, life: 'float' }),
  poodle: picture({ waiting: 'poodle', dancing: 'poodleInTutu' }, { x: -165, y: -365, life: 'breathe' }),
  princess: picture(
    {
      smiling: 'girl',
      puzzled: 'princessPuzzled',
      shocked: 'princessShocked',
      inTutu: 'princessInTutu',
      inGrassSkirt: 'princessInGrass',
      dancing: 'princessDancing',
    },
    { x: 85, y: -60 },
  ),
  shoes: picture('foot', { x: 85, y: -60 }),
  skirt: picture(
    { short: 'skirt2', rolledUp: 'skirt1', longer: 'skirt3', long: 'skirt4', gone: null },
    { x: 85, y: -285 },
    { figure: area({ y: 225, width: 280, height: 600 }) },
  ),
  tutu: picture('clothe1', { x: -165, y: 75, life: 'sway' }),
  grassSkirt: picture('clothe2', { x: -165, y: -100, life: 'sway' }),
});

/** The units that a stroke on the princess must reach, up or down. */
const PULL = 50;

/**
 * "The ball asks for a long skirt: dress the princess." Pull down the skirt that she wears, like a blind. The skirts on
 * the rail are even shorter, and an upward stroke rolls hers up over her leggings.
 */
export class LevelSorn5_126 extends WriteLevel.on(scene) {
  openTouch() {
    const { music, poodle, princess, skirt, figure, tutu, grassSkirt } = this;
    const tryOn = (garment: ScenePicture, look: 'inTutu' | 'inGrassSkirt') =>
      this.clickTarget({
        elementNode: garment,
        limitedRange: 'default',
        wrongCallback: () => {
          if (!meet(garment, figure)) return;
          this.react(princess, look);
          this.flash(garment, { opacity: 0 });
        },
      });
    tryOn(tutu, 'inTutu');
    tryOn(grassSkirt, 'inGrassSkirt');

    stir(skirt, 40);
    this.slideTarget({
      elementNode: figure,
      direction: 'bottomY',
      winDis: PULL,
      endCallback: () => {
        const fromTheTop = skirt.picture === 'gone';
        this.right({ x: 0, y: 0 }, 2.2);
        skirt.flip([...(fromTheTop ? (['rolledUp'] as const) : []), 'short', 'longer', 'long'], { seconds: 1.6 });
        princess.picture = 'dancing';
        poodle.picture = 'dancing';
        for (const garment of [tutu, grassSkirt]) garment.active = false;
        music.active = true;
        poodle.run(bob(3));
      },
    });
    this.slideTarget({
      elementNode: figure,
      direction: 'topY',
      winDis: PULL,
      showLose: false,
      endCallback: () => {
        skirt.picture = skirt.picture === 'short' ? 'rolledUp' : 'gone';
        this.react(princess, 'shocked');
        this.wrong({ x: 0, y: 0 });
      },
    });
  }
}
