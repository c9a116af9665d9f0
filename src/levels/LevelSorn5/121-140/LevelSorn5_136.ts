import {
  area,
  distance,
  hide,
  levelScene,
  mask,
  moveTo,
  picture,
  scaleTo,
  show,
  stir,
  together,
  WriteLevel,
  wait,
} from '#kit';

/** The height of the waves, in units of the sea. */
const CREST = -245;

const scene = levelScene('风浪这么大，小鱼躲哪儿去了？', {
  seaAndSky: picture('water', { y: -40 }),
  water: area({ y: -205, width: 510, height: 490 }),
  cat: picture(
    {
      puzzled: 'cat',
      wet: 'catWet',
      denying: 'catDenying',
      hearing: 'catHearing',
      happy: 'catHappy',
      snoring: 'catSnoring',
    },
    { y: 120, life: 'float' },
  ),
  fish: picture(
    { asleep: 'fish1', giggling: 'fishGiggling', found: 'fishFound', mermaid: 'fish2' },
    { x: 164, y: -265, life: 'breathe', emptyCorners: { upper: [64, 28], lower: [68, 23] } },
  ),
  lodger: picture('lodger', { y: -265, life: 'breathe' }),
  // The waves never leave the card, however far they are pushed.
  sea: mask(
    { y: -40, width: 507, height: 817, cornerRadius: 26 },
    {
      waves: [-164, 0, 164].map((x) =>
        picture({ raging: 'spray', laughing: 'waveLaughing', asleep: 'waveAsleep' }, { x, y: CREST, life: 'float' }),
      ),
    },
  ),
  occupied: picture('occupied', { y: -120, active: false }),
  snorer: picture({ me: 'snorer', notMe: 'notMe' }, { x: 40, y: -62, active: false }),
});

/** How far a wave is pushed before one sees what was behind it, in units. */
const PUSH = 60;
/** How far a finger moves on a wave before it is tickled, in units. */
const TICKLE = 25;
/** The height of the sleeping waves. */
const SMOOTH = -400;
/** Where the waves rise again in the end. */
const RISING = -355;
/** Where the fish learns what it did. */
const IN_THE_MIDDLE = { x: 60, y: -195 };

/**
 * "Such a sea! Where has the little fish gone?" Push the waves aside, and tap the fish. Behind the middle one a duck
 * takes its bath. Rubbing the fish makes it a mermaid. Once it is awake, the waves go to sleep: they all came from its
 * snoring. Then the cat dozes off.
 */
export class LevelSorn5_136 extends WriteLevel.on(scene) {
  openTouch() {
    const { water, cat, fish, lodger, waves, occupied, snorer } = this;
    this.clickError({ elementNode: water });
    this.clickError({ elementNode: lodger, wrongCallback: () => this.showBriefly(occupied) });
    this.clickError({ elementNode: cat, wrongCallback: () => this.react(cat, 'denying') });
    for (const wave of waves) {
      // Pushed, a wave is ticklish.
      wave.on('move', ({ start, point }) => {
        if (distance(start, point) > TICKLE) this.react(wave, 'laughing', 0.8);
      });
      this.clickTarget({
        elementNode: wave,
        limitedRange: 'default',
        moveY: false,
        endType: 'error',
        endCallback: () => {
          this.react(wave, 'laughing');
          this.react(cat, 'wet');
        },
      });
      wave.on('end', () => {
        if (distance(wave.position, wave.startPos) <= PUSH) return;
        if (wave === waves[1]) this.showBriefly(occupied);
        if (wave !== waves[2]) return;
        // From now on nothing is in front of the fish, and the cat hears it.
        fish.z = 1;
        this.react(cat, 'hearing', 2.5);
      });
    }
    stir(fish);
    fish.on('move', () => {
      if (fish.picture !== 'mermaid') this.react(fish, 'giggling', 0.5);
    });
    this.rubTarget({
      elementNode: fish,
      axis: 'any',
      rubCallback: () => {
        fish.picture = 'mermaid';
      },
    });
    this.clickCallBack({
      elementNode: fish,
      endCallback: (event) => {
        this.right(event, 3.2);
        if (fish.picture !== 'mermaid') fish.picture = 'found';
        fish.z = 1;
        fish.run(together(moveTo(IN_THE_MIDDLE, 0.4), scaleTo(1.5, 0.4)));
        lodger.run(moveTo({ x: -150, y: -200 }, 0.4));
        occupied.run(hide());
        for (const wave of waves) {
          const { x } = wave.startPos;
          wave.run('asleep', moveTo({ x, y: SMOOTH }, 0.5), wait(1.4), 'raging', moveTo({ x, y: RISING }, 0.4));
        }
        // The cat can do it as well.
        cat.run('happy', wait(1.9), 'snoring');
        snorer.run(wait(0.4), show(), wait(1.5), 'notMe');
      },
    });
  }
}
