import { fadeTo, levelScene, log, picture, SornLevel, wait, wears, wobble } from '#kit';

const scene = levelScene('三只白熊里有一只是熊猫，快揭穿它！', {
  bakery: picture('bakery', { y: -40 }),
  farmer: picture(
    { calm: 'farmer', offended: 'farmerOffended', robbed: 'farmerRobbed' },
    { x: -101, y: 70, life: 'breathe' },
  ),
  cub: picture({ calm: 'baby', offended: 'babyOffended' }, { x: 142, y: 60, life: 'breathe' }),
  baker: picture(
    { whistling: 'girl', smug: 'girlSmug' },
    { x: -5, y: -235, springy: false, life: 'breathe' },
    { patches: picture({ caught: 'face', munching: 'faceMunching' }, { opacity: 0, springy: false }) },
  ),
  flour: picture('flour', { active: false, life: 'breathe' }),
});

/**
 * The opacity beyond which the dark patches can't be hidden any more, and what each wearing step of the finger adds to
 * it.
 */
const EXPOSED = 120;
const PER_STEP = 2;

/**
 * "One of the three white bears is a panda. Unmask it!" Rub the baker, who is white with flour: what the greengrocer
 * holds is only sugar cane.
 */
export class LevelSorn5_29 extends SornLevel.on(scene) {
  openTouch() {
    const { farmer, cub, baker, patches, flour } = this;
    const expose = () => {
      log.info('发大水');
      flour.active = false;
      this.right(baker, 2.4);
      baker.run(wobble(1, 4));
      // The sugar cane looks so much like bamboo.
      patches.run(fadeTo(255, 0.3), wait(0.7), 'munching');
      farmer.run(wait(1), 'robbed', wobble(2, 4));
    };

    this.decoy([farmer, cub], (_touch, bear) => {
      this.react(bear, 'offended');
      bear.runIfIdle(wobble(2, 5));
    });
    this.decoy(baker, 'tap', () => this.react(baker, 'smug'));
    this.touch(baker, 'move', (touch) => {
      flour.position = { x: touch.x, y: touch.y };
      flour.active = true;
      if (patches.opacity > EXPOSED) expose();
      else if (wears(touch.event)) patches.opacity += PER_STEP;
    });
    this.touch(baker, { on: 'lift', silent: true }, () => {
      flour.active = false;
    });
  }
}
