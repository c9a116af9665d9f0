import {
  covers,
  hopTo,
  levelScene,
  meet,
  middleOf,
  moveTo,
  picture,
  Sorn13Level,
  scaleTo,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('太阳太毒了，别让小伙子中暑', {
  beach: picture('beach', { y: -40 }),
  mat: picture('mat', { x: -85, y: -325 }),
  shade: picture('shade', { y: -40, active: false }),
  sun: picture(
    { blazing: 'sun', smug: 'sunSmug', steaming: 'sunSteaming', cool: 'sunCool', embarrassed: 'sunEmbarrassed' },
    { x: 150, y: 185, life: 'breathe' },
  ),
  cloud2: picture({ calm: 'cloud2', baffled: 'cloudBaffled', proud: 'cloudProud' }, { x: -85, y: 180, life: 'float' }),
  cloud1: picture({ winking: 'cloud1', boiledAway: 'cloudBoiledAway' }, { x: 20, y: 60, life: 'float' }),
  boy: picture(
    { hot: 'boy1', dizzy: 'boyDizzy', cool: 'boy2', hotAgain: 'boyHotAgain' },
    { x: -85, y: -195, life: 'breathe' },
  ),
  umbrella: picture('umbrella', { x: 130, y: -270 }),
  phew: picture('phew', { x: 125, y: -95, active: false }),
  goAway: picture('goAway', { x: -85, y: 12, active: false }),
});

/** How far from the middle the large cloud hides the sun, on either side, and still lies within the card. */
const OVER_SUN_X = 86;
/** Where the sun slips to when it has been covered. */
const WAY_OUT_X = -165;
/** A sun lower than this is in the sea. */
const SEA_Y = 60;

/**
 * "The sun is fierce: save the young man from a heatstroke." Slide the large cloud over the sun, or take the sun behind
 * it. The sun slips out on the other side, but the cloud follows, and the small one bars the way back. The small cloud
 * alone boils away.
 */
export class LevelSorn13_39 extends Sorn13Level.on(scene) {
  openTouch() {
    const { beach, mat, sun, cloud1, cloud2, shade, boy, umbrella, phew, goAway } = this;
    const suffer = () => {
      this.react(boy, 'dizzy');
      this.react(sun, 'smug');
    };
    const sway = () => {
      this.react(boy, 'dizzy');
      boy.runIfIdle(wobble());
    };

    this.decoy(beach, 'release', suffer);
    // He sits on the mat, so neither comes along.
    this.touch([boy, mat], 'move', sway);
    this.touch([boy, mat], 'tap', sway);
    this.drag(umbrella, {
      tap: 'drop',
      missed: () => {
        suffer();
        umbrella.run(wobble());
      },
    });
    this.drag(cloud1, {
      within: 'middle',
      missed: () => {
        suffer();
        if (meet(cloud1, sun)) this.react(cloud1, 'boiledAway', 1.2);
      },
    });
    const isHidden = () => covers(cloud2, middleOf(sun, 0.6));
    const hideSun = () => {
      this.play('click');
      this.right(cloud2, 4.4);
      this.put(cloud2, { x: OVER_SUN_X }, 0.1);
      sun.picture = 'smug';
      // The sun takes time off too: it comes down and sits under what is left of the parasol.
      sun.run(
        moveTo({ x: WAY_OUT_X, y: sun.startPos.y }, 0.5),
        () => {
          cloud2.picture = 'baffled';
        },
        wait(0.4),
        () => {
          cloud2.picture = 'proud';
          this.put(cloud2, { x: -OVER_SUN_X }, 0.3);
          cloud1.run(hopTo({ x: 150, y: 165 }, 0.4, { height: 40 }));
          shade.active = true;
          boy.picture = 'cool';
        },
        wait(0.3),
        scaleTo(0.6, 0.2),
        () => {
          sun.picture = 'cool';
          sun.z = 1;
        },
        together(scaleTo(1.15, 0.5), hopTo({ x: 135, y: -335 }, 0.5, { height: 40 })),
        () => {
          phew.active = true;
        },
        wait(1),
        // Whoever sits beside the sun gains nothing by it.
        () => {
          phew.active = false;
          sun.picture = 'embarrassed';
          boy.picture = 'hotAgain';
          goAway.active = true;
        },
      );
    };
    this.drag(cloud2, {
      axis: 'x',
      within: 'middle',
      fits: isHidden,
      miss: 'stay',
      missed: suffer,
      hit: hideSun,
    });
    this.drag(sun, {
      fits: isHidden,
      miss: 'home',
      tap: (touch) => {
        this.play('click');
        this.wrong(touch);
        suffer();
      },
      moved: () => {
        if (sun.y < SEA_Y) this.react(sun, 'steaming', 1);
      },
      hit: hideSun,
    });
  }
}
