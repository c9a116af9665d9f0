import {
  distance,
  eased,
  hopBy,
  hopTo,
  INK,
  isTap,
  levelScene,
  meet,
  moveTo,
  near,
  picture,
  scaleTo,
  together,
  turnTo,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** The middle of each snowflake, and its scale. */
const FLAKES = [
  [-200, 150, 0.8],
  [-120, 280, 1],
  [-20, 200, 0.8],
  [90, 290, 0.9],
  [190, 180, 1],
  [140, 30, 0.7],
  [-190, 0, 0.9],
] as const;

const scene = levelScene('', {
  country: picture({ winter: 'winter', spring: 'spring' }, { y: -40, springy: false }),
  woman: picture(
    { wrapped: 'girl', freezing: 'womanFreezing', sneezing: 'womanSneezing', happy: 'womanHappy' },
    { x: -50, y: -160, life: 'breathe' },
  ),
  coat: picture('coat1', { x: -50, y: -160, springy: false }),
  scarf: picture('coat2', { x: -50, y: -160, springy: false }),
  summerHat: picture('bikini', { x: 150, y: -345 }),
  flakes: FLAKES.map(([x, y, scale]) => picture('flake', { x, y, scale, life: 'float' })),
  stillHere: picture('stillHere', { x: 55, y: 95, active: false }),
  whereIsSummer: picture('whereIsSummer', { x: 55, y: 105, active: false }),
  // The question is two pictures, so that its last word can be dragged.
  questionStart: picture('text1', { y: 430, tint: INK }),
  winterWord: picture(
    'text2',
    { y: 430, tint: INK },
    {
      legs: picture({ left: 'legs1', right: 'legs2' }, { y: -42, active: false }),
      grumble: picture('grumble', { y: 68, scale: 0.72, active: false }),
    },
  ),
});

/** How far from its place the word winter is chased out of the question, in units. */
const CHASED = 110;
/** The woman's nose, on which a snowflake lands, and where a coat lies that nobody wears. */
const NOSE = { x: -52, y: -66 };
const ON_THE_GROUND = { y: -365, angle: 82, within: 110 };

/**
 * "How do you chase away / winter?" Drag the word "winter" off the screen, or just out of the question: then it runs
 * off by itself. Taking off her coat, or putting on a summer hat, only makes the woman shiver. A snowflake that is
 * pushed away comes back onto her nose.
 */
export class LevelSorn5_143 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      country,
      woman,
      coat,
      scarf,
      summerHat,
      flakes,
      stillHere,
      whereIsSummer,
      questionStart,
      winterWord,
      legs,
      grumble,
    } = this;
    const loose = { limitedRange: 'default', endType: 'error' } as const;
    const feelCold = () => {
      const wrapped = near(coat, woman, 70) && !meet(summerHat, woman);
      woman.picture = wrapped ? 'wrapped' : 'freezing';
      woman.life = wrapped ? 'breathe' : 'shiver';
      if (!near(coat, woman, 70) && meet(summerHat, woman)) this.showBriefly(whereIsSummer);
    };
    this.alignTitle({ elementArr: [questionStart, winterWord] });
    this.clickTarget({ elementNode: summerHat, ...loose, moveCallback: feelCold });
    this.clickTarget({
      elementNode: coat,
      limitedRange: 'default',
      endType: 'userCallback',
      startCallback: () => {
        for (const garment of [coat, scarf]) {
          garment.stopRuns();
          garment.rotation = 0;
        }
      },
      moveCallback: () => {
        scarf.position = coat.position;
        feelCold();
      },
      endCallback: (event) => {
        if (isTap(event)) this.wrong(event, 'click');
        // She slips it on again, or it drops to the ground.
        const worn = near(coat, woman, 70);
        const x = Math.max(-ON_THE_GROUND.within, Math.min(ON_THE_GROUND.within, coat.x));
        for (const garment of [coat, scarf]) {
          if (worn) this.moveTargetTo(garment);
          else garment.run(together(moveTo({ x, y: ON_THE_GROUND.y }, 0.25), turnTo(ON_THE_GROUND.angle, 0.25)));
        }
      },
    });
    for (const flake of flakes)
      this.clickTarget({
        elementNode: flake,
        limitedRange: 'default',
        endType: 'userCallback',
        endCallback: () => {
          const sneeze = () => this.react(woman, 'sneezing', 1);
          flake.run(hopTo(NOSE, 0.4, { height: 60 }), sneeze, hopTo(flake.startPos, 0.5, { height: 90 }));
        },
      });
    this.clickTarget({
      elementNode: winterWord,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        const gone = this.isOutScreen({ elementNode: winterWord });
        if (!gone && distance(winterWord, winterWord.startPos) < CHASED) {
          this.moveTargetTo(winterWord);
          if (isTap(event)) winterWord.run(wobble(2, 6));
          this.react(woman, 'freezing');
          this.showBriefly(stillHere);
          return;
        }
        const turnToSpring = () => {
          for (const wintry of [winterWord, ...flakes, coat, scarf, summerHat]) wintry.active = false;
          country.picture = 'spring';
          woman.picture = 'happy';
          woman.life = 'breathe';
        };
        if (gone) {
          this.right(winterWord);
          return turnToSpring();
        }
        // Thrown out of the question, it takes to its heels.
        this.right(winterWord, 3);
        winterWord.z = 1;
        legs.active = true;
        legs.flip(['left', 'right'], { fps: 9, times: Infinity });
        grumble.active = true;
        const away = winterWord.x < 0 ? -1 : 1;
        winterWord.run(
          together(scaleTo(1.4, 0.2), moveTo({ x: Math.max(-95, Math.min(95, winterWord.x)) }, 0.2)),
          wait(0.7),
          eased(hopBy({ x: 460 * away }, 0.8, { height: 30, hops: 4 }), 'in'),
          turnToSpring,
        );
      },
    });
  }
}
