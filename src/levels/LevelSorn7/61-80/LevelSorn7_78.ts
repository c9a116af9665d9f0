import { bob, levelScene, moveTo, picture, WriteLevel } from '#kit';

const scene = levelScene('她只佩服有“八块”的人，怎样让她佩服他？', {
  gym: picture('gym', { y: -40 }),
  man: picture({ covered: 'man', peeping: 'manPeeping' }, { x: -125, y: -70, springy: false }),
  tray: picture({ eight: 'muscle', seven: 'traySeven' }, { x: -125, y: -70, opacity: 0, springy: false }),
  woman: picture(
    { bored: 'girl', yawning: 'womanYawning', amazed: 'face', munching: 'womanMunching' },
    { x: 135, y: -115, life: 'breathe' },
  ),
  notEight: picture('notEight', { x: 130, y: 130, active: false }),
  eight: picture('eight', { x: 80, y: 160, active: false, life: 'float' }),
  onlySeven: picture('onlySeven', { x: 60, y: 165, active: false }),
  presents: [
    picture('doll', { x: -150, y: -378 }),
    picture('key', { x: 0, y: -378 }),
    picture('tissue', { x: 150, y: -378 }),
  ],
});

/**
 * "She only admires people with 'eight pieces'. How can he impress her?" That is what one says of a muscular belly, but
 * swipe the cloth before his away, in any direction: beneath it are eight bread rolls.
 */
export class LevelSorn7_78 extends WriteLevel.on(scene) {
  openTouch() {
    const { man, tray, woman, notEight, eight, onlySeven, presents } = this;
    for (const present of presents)
      this.clickTarget({
        elementNode: present,
        limitedRange: 'default',
        wrongCallback: () => {
          this.react(woman, 'yawning');
          this.showBriefly(notEight);
        },
      });
    this.clickError({ elementNode: woman });
    woman.on('start', () => {
      this.react(woman, 'yawning');
    });

    // The open tray can't be seen yet, but lies over him and takes his touches.
    this.clickTarget({
      elementNode: tray,
      limitedRange: 'callback',
      endType: 'none',
      startCallback: () => this.react(man, 'peeping', 0.5),
      moveCallback: () => this.react(man, 'peeping', 0.5),
    });
    for (const direction of ['topY', 'bottomY', 'leftX', 'rightX'] as const)
      this.slideTarget({
        elementNode: tray,
        stopPropagation: true,
        direction,
        showLose: false,
        endCallback: () => {
          this.right(man, 2.6);
          man.active = false;
          tray.opacity = 255;
          woman.picture = 'amazed';
          eight.active = true;
          woman.run(moveTo({ x: 70 }, 0.3), bob(2));
          // She helps herself, and the eight pieces are gone.
          this.after(1.4, () => {
            woman.picture = 'munching';
            woman.run(moveTo({ x: 125 }, 0.2));
            tray.picture = 'seven';
            eight.active = false;
            onlySeven.active = true;
          });
        },
      });
  }
}
