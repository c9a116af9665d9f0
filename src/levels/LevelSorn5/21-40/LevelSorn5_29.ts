import { fadeTo, isTap, lengthOf, levelScene, log, picture, SornLevel, shaken, wears, wobble } from '#kit';

const scene = levelScene('三只白熊里混进了一只熊猫，快揭穿它！', {
  bakery: picture('bakery', { y: -40 }),
  farmer: picture(
    { calm: 'farmer', offended: 'farmerOffended', robbed: 'farmerRobbed' },
    { x: -101, y: 70, life: 'breathe' },
  ),
  cub: picture({ calm: 'baby', offended: 'babyOffended' }, { x: 142, y: 60, life: 'breathe' }),
  baker: picture(
    { whistling: 'girl', smug: 'girlSmug', sneezing: 'girlSneezing' },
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
/** The opacity from which the panda sneezes off the rest of the flour when the finger lifts. */
const TICKLISH = 24;

/**
 * "One of the three white bears is a panda. Unmask it!" Rub the baker, who is white with flour, or shake the flour off:
 * what the greengrocer holds is only sugar cane. Once a good part is off, the panda sneezes off the rest.
 */
export class LevelSorn5_29 extends SornLevel.on(scene) {
  openTouch() {
    const { farmer, cub, baker, patches, flour } = this;
    const expose = () => {
      log.info('发大水');
      flour.active = false;
      patches.run(fadeTo(255, 0.3));
      this.right(baker, 2.4);
      baker.run(wobble(1, 4));
      // It looks so much like bamboo.
      this.after(1, () => {
        patches.picture = 'munching';
        farmer.picture = 'robbed';
        farmer.run(wobble(2, 4));
      });
    };

    this.decoy(farmer, 'tap', () => this.react(farmer, 'offended'));
    this.decoy(cub, 'tap', () => this.react(cub, 'offended'));
    // Their hats sit tight, and hide nothing.
    for (const bear of [farmer, cub])
      this.touch(bear, 'move', () => {
        this.react(bear, 'offended');
        bear.runIfIdle(wobble(2, 5));
      });
    this.touch(baker, 'move', (touch) => {
      flour.position = { x: touch.x, y: touch.y };
      flour.active = true;
      if (patches.opacity > EXPOSED) expose();
      else if (wears(touch.event)) patches.opacity += PER_STEP;
    });
    const sneeze = () => {
      if (patches.busy || baker.busy) return;
      baker.picture = 'sneezing';
      baker.run(wobble(2, 5), () => {
        if (!this.gameOver) expose();
      });
    };
    this.touch(baker, { on: 'lift', silent: true }, ({ x, y, way, event }) => {
      if (lengthOf(way) > 0) flour.active = false;
      if (isTap(event)) {
        this.play('click');
        flour.position = { x, y };
        this.showBriefly(flour, 0.8);
        if (patches.opacity === 0) this.react(baker, 'smug');
      }
      if (patches.opacity >= TICKLISH) sneeze();
    });
    this.tilt(shaken(), { silent: true }, sneeze);
  }
}
