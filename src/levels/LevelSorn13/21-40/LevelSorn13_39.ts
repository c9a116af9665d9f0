import { covers, hopTo, levelScene, meet, picture, Sorn13Level, scaleTo, set, show, stir, wait, wobble } from '#kit';

const scene = levelScene('太阳太毒了，别让小伙子中暑', {
  beach: picture('beach', { y: -40 }),
  mat: picture('mat', { x: -85, y: -325 }),
  shade: picture('shade', { y: -40, active: false }),
  sun: picture({ blazing: 'sun', smug: 'sunSmug', cool: 'sunCool' }, { x: 150, y: 163, life: 'breathe' }),
  cloud2: picture({ calm: 'cloud2', proud: 'cloudProud' }, { x: -85, y: 180, life: 'float' }),
  cloud1: picture({ winking: 'cloud1', boiledAway: 'cloudBoiledAway' }, { x: 10, y: 105, life: 'float' }),
  boy: picture({ hot: 'boy1', dizzy: 'boyDizzy', cool: 'boy2' }, { x: -85, y: -195, life: 'breathe' }),
  umbrella: picture('umbrella', { x: 130, y: -270 }),
  phew: picture('phew', { x: 135, y: -398, active: false }),
});

/** How far right of the middle the large cloud hides the sun, and still lies within the card. */
const OVER_SUN_X = 86;

/**
 * "The sun is fierce: save the young man from a heatstroke." Slide the large cloud over the sun. The small one boils
 * away.
 */
export class LevelSorn13_39 extends Sorn13Level.on(scene) {
  openTouch() {
    const { beach, sun, cloud1, cloud2, shade, boy, umbrella, phew } = this;
    const suffer = () => {
      this.react(boy, 'dizzy');
      this.react(sun, 'smug');
    };

    stir(sun);
    this.decoy([beach, sun], 'release', suffer);
    this.drag(umbrella, {
      tap: 'drop',
      missed: () => {
        suffer();
        umbrella.run(wobble());
      },
    });
    this.drag(cloud1, {
      axis: 'x',
      within: 'middle',
      tap: 'drop',
      miss: 'wrong',
      missed: () => {
        suffer();
        if (meet(cloud1, sun)) this.react(cloud1, 'boiledAway', 1.2);
      },
    });
    this.drag(cloud2, {
      axis: 'x',
      within: 'middle',
      tap: 'drop',
      fits: () => covers(cloud2, sun),
      miss: 'wrong',
      missed: suffer,
      hit: () => {
        this.play('click');
        this.right(cloud2, 2.8);
        this.put(cloud2, { x: OVER_SUN_X });
        cloud2.picture = 'proud';
        boy.picture = 'cool';
        shade.active = true;
        // The sun takes time off too: it comes down and sits under what is left of the parasol.
        sun.run(scaleTo(0.8, 0.2), wait(0.7), 'cool', set({ z: 1 }), hopTo({ x: 135, y: -283 }, 0.5, { height: 40 }));
        phew.run(wait(1.4), show());
      },
    });
  }
}
