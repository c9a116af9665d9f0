import { bob, levelScene, moveTo, picture, WriteLevel } from '#kit';

const scene = levelScene('她对健身高手才感兴趣，怎样让她崇拜他？', {
  gym: picture('gym', { y: -40 }),
  man: picture({ posing: 'man', peeping: 'manPeeping' }, { x: -125, y: -100, springy: false }),
  muscles: picture('muscle', { x: -125, y: -100, opacity: 0, springy: false }),
  woman: picture({ bored: 'girl', yawning: 'womanYawning', adoring: 'face' }, { x: 135, y: -115, life: 'breathe' }),
  got: picture('got', { x: 130, y: 130, active: false }),
  hearts: picture('hearts', { x: 30, y: 175, active: false, life: 'float' }),
  presents: [
    picture('doll', { x: -150, y: -378 }),
    picture('key', { x: 0, y: -378 }),
    picture('tissue', { x: 150, y: -378 }),
  ],
});

/** "How can she be made to adore him?" Swipe his jumper up: the vest beneath has muscles printed on it. */
export class LevelSorn7_78 extends WriteLevel.on(scene) {
  openTouch() {
    const { man, muscles, woman, got, hearts, presents } = this;
    for (const present of presents)
      this.clickTarget({
        elementNode: present,
        limitedRange: 'default',
        wrongCallback: () => {
          this.react(woman, 'yawning');
          this.showBriefly(got);
        },
      });
    this.clickError({ elementNode: woman });

    // The muscles can't be seen yet, but lie over him and take his touches.
    this.clickTarget({
      elementNode: muscles,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => this.react(man, 'peeping', 0.5),
    });
    this.slideTarget({
      elementNode: muscles,
      stopPropagation: true,
      direction: 'topY',
      endCallback: () => {
        this.right(man);
        man.active = false;
        muscles.opacity = 255;
        woman.picture = 'adoring';
        hearts.active = true;
        woman.run(moveTo({ x: 40 }, 0.3), bob(2));
      },
    });
  }
}
