import { area, bob, levelScene, moveTo, picture, WriteLevel, wait } from '#kit';

const scene = levelScene('他说自己有“八块”，怎样让她佩服？', {
  gym: picture('gym', { y: -40 }),
  man: picture({ covered: 'man', peeping: 'manPeeping' }, { x: -125, y: -70, springy: false }),
  cloth: area({ x: -126, y: -162, width: 146, height: 164 }),
  tray: picture({ eight: 'muscle', seven: 'traySeven' }, { x: -125, y: -70, active: false, springy: false }),
  woman: picture(
    { bored: 'girl', yawning: 'womanYawning', amazed: 'face', munching: 'womanMunching' },
    { x: 135, y: -115, life: 'breathe' },
  ),
  remark: picture({ none: null, notEight: 'notEight', eight: 'eight', soft: 'soft' }, { x: 110, y: 150 }),
  presents: [
    picture('doll', { x: -150, y: -378 }),
    picture('key', { x: 0, y: -378 }),
    picture('tissue', { x: 150, y: -378 }),
  ],
});

/**
 * "He says that he has 'eight pieces'. How can he impress her?" That is what one says of a muscular belly, but swipe
 * the cloth before his up: beneath it are eight bread rolls.
 */
export class LevelSorn7_78 extends WriteLevel.on(scene) {
  openTouch() {
    const { man, cloth, tray, woman, remark, presents } = this;
    const yawn = () => {
      this.react(woman, 'yawning');
      this.react(remark, 'notEight');
    };
    for (const present of presents)
      this.clickTarget({ elementNode: present, limitedRange: 'default', wrongCallback: yawn });
    this.clickError({ elementNode: woman, wrongCallback: yawn });

    const peep = () => this.react(man, 'peeping', 0.5);
    this.clickError({ elementNode: man, wrongCallback: peep });
    cloth.on('move', peep);
    this.slideTarget({
      elementNode: cloth,
      stopPropagation: true,
      direction: 'topY',
      wrongCallback: peep,
      endCallback: () => {
        this.right(man, 2.6);
        man.active = false;
        tray.active = true;
        // She helps herself to one of the eight.
        tray.run(wait(1.4), 'seven');
        woman.run('amazed', moveTo({ x: 70 }, 0.3), bob(2), wait(0.5), 'munching', moveTo({ x: 125 }, 0.2));
        remark.run('eight', wait(1.4), 'soft');
      },
    });
  }
}
