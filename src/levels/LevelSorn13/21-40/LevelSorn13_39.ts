import { covers, hopTo, levelScene, moveTo, picture, Sorn13Level, scaleTo, together, wait, wobble } from '#kit';

const scene = levelScene('太阳太毒了，别让小伙子中暑', {
  beach: picture('beach', { y: -40 }),
  shade: picture('shade', { y: -40, active: false }),
  sun: picture({ blazing: 'sun', smug: 'sunSmug', cool: 'sunCool' }, { x: 150, y: 185, life: 'breathe' }),
  cloud2: picture({ calm: 'cloud2', baffled: 'cloudBaffled', proud: 'cloudProud' }, { x: -85, y: 180, life: 'float' }),
  cloud1: picture('cloud1', { x: 20, y: 60, life: 'float' }),
  boy: picture({ hot: 'boy1', dizzy: 'boyDizzy', cool: 'boy2' }, { x: -85, y: -195, life: 'breathe' }),
  umbrella: picture('umbrella', { x: 130, y: -270 }),
  phew: picture('phew', { x: 125, y: -95, active: false }),
});

/** How far from the middle the large cloud hides the sun, on either side, and still lies within the card. */
const OVER_SUN_X = 86;
/** Where the sun slips to when it is covered for the first time. */
const WAY_OUT_X = -165;

/**
 * "The sun is fierce: save the young man from a heatstroke." Slide the large cloud over the sun. It slips out on the other
 * side once. The second time, the small cloud bars its way. The sun may be taken behind the cloud instead.
 */
export class LevelSorn13_39 extends Sorn13Level.on(scene) {
  openTouch() {
    const { beach, sun, cloud1, cloud2, shade, boy, umbrella, phew } = this;
    const suffer = () => {
      this.react(boy, 'dizzy');
      this.react(sun, 'smug');
    };

    let slippedOut = false;
    this.decoy(beach, 'release', suffer);
    this.decoy(sun, 'tap', suffer);
    this.drag(umbrella, {
      tap: 'drop',
      missed: () => {
        suffer();
        umbrella.run(wobble());
      },
    });
    this.drag([cloud1, cloud2], {
      to: sun,
      orBring: sun,
      axis: 'x',
      within: 'middle',
      when: () => !sun.busy,
      fits: (cloud) => covers(cloud, sun),
      miss: 'wrong',
      missed: suffer,
      hit: (_touch, cloud) => {
        this.play('click');
        if (!slippedOut) {
          slippedOut = true;
          this.put(cloud, { x: OVER_SUN_X }, 0.1);
          this.react(cloud2, 'baffled');
          this.react(sun, 'smug');
          sun.run(moveTo({ x: WAY_OUT_X }, 0.5), wobble(1));
          return;
        }
        this.right(cloud, 2.6);
        this.put(cloud, { x: -OVER_SUN_X }, 0.1);
        cloud1.run(hopTo({ x: 150, y: 165 }, 0.5, { height: 40 }));
        // The sun takes time off too: it comes down and sits under what is left of the parasol.
        sun.run(
          scaleTo(0.6, 0.2),
          wait(0.5),
          () => {
            sun.picture = 'cool';
            sun.z = 1;
          },
          together(scaleTo(1.15, 0.5), hopTo({ x: 135, y: -335 }, 0.5, { height: 40 })),
          () => {
            phew.active = true;
          },
        );
        cloud2.picture = 'proud';
        shade.active = true;
        boy.picture = 'cool';
      },
    });
  }
}
