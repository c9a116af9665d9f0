import { bob, counter, levelScene, moveTo, picture, place, SornLevel, show, together, turnTo, wait } from '#kit';

const scene = levelScene('这张牌上一共藏着几个3？', {
  stage: picture('stage', { y: 75 }),
  magician: picture(
    { sly: 'magician', tilting: 'magicianTilting', bowing: 'magicianBowing', exposed: 'magicianExposed' },
    { x: 165, y: -80, life: 'breathe' },
  ),
  playingCard: picture('icon', { x: -80, y: 70 }, { threes: picture('icon1', { active: false }) }),
  remark: picture(
    { easy: 'easy', tilt: 'tilt', small: 'small', tooMany: 'tooMany' },
    { x: 162, y: 130, life: 'float' },
  ),
  finale: picture({ pun: 'finale', sleeves: 'sleeves' }, { x: -68, y: -50, active: false }),
  threeCount: counter(),
});

/** The number of threes on the card: two are printed, and each of the five hearts has one. */
const THREES = 7;
/** The count of a player who has seen the three large hearts, but not the two small ones. */
const WITHOUT_SMALL_HEARTS = 5;

/**
 * "How many threes are hidden on this card?" Answer 7: the two bows of every heart are a 3 on its side. He has more
 * cards up his sleeves.
 */
export class LevelSorn17_172 extends SornLevel.on(scene) {
  openTouch() {
    const { magician, playingCard, threes, remark, finale, threeCount } = this;
    this.answer(threeCount, THREES, {
      delay: 3.2,
      solved: () => {
        threes.active = true;
        playingCard.run(together(turnTo(90, 0.6), moveTo({ x: 0, y: 205 }, 0.6)));
        remark.active = false;
        magician.run(place({ x: 150 }), 'bowing', wait(1.7), place({ x: 122 }), 'exposed', bob(1, 20));
        finale.run(show(), wait(1.7), place({ x: -104 }), 'sleeves');
      },
      missed: () => {
        const count = Number(threeCount.value);
        const words = count > THREES ? 'tooMany' : count >= WITHOUT_SMALL_HEARTS ? 'small' : 'tilt';
        this.react(remark, words, 2.5);
        this.react(magician, 'tilting', 2.5);
      },
    });
  }
}
