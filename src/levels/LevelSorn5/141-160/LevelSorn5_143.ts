import {
  area,
  hopTo,
  INK,
  isTap,
  levelScene,
  meet,
  moveTo,
  near,
  picture,
  together,
  turnTo,
  WriteLevel,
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
  flakes: FLAKES.map(([x, y, scale]) => picture('flake', { x, y, scale, life: 'float' })),
  // Only as large as the coat itself, so that a finger gets at the rest of her. Its anchor is her middle.
  coat: area(
    { x: -50, y: -160, width: 140, height: 170, anchorY: 0.735, emptyCorners: { upper: [40, 75] } },
    { cloth: picture('coat1', { springy: false }), scarf: picture('coat2', { springy: false }) },
  ),
  summerHat: picture('bikini', { x: 150, y: -345 }),
  whereIsSummer: picture('whereIsSummer', { x: 55, y: 105, active: false }),
  // The question is two pictures, so that its last word can be dragged.
  questionStart: picture('text1', { y: 430, tint: INK }),
  winterWord: picture(
    'text2',
    { y: 430, tint: INK },
    {
      legs: picture({ left: 'legs1', right: 'legs2' }, { y: -42, active: false }),
      staying: picture('staying', { x: -40, y: -105, active: false }),
    },
  ),
});

/** The woman's nose, on which a snowflake lands, and where a coat lies that nobody wears. */
const NOSE = { x: -52, y: -66 };
const ON_THE_GROUND = { y: -365, angle: 82, within: 110 };

/**
 * "How do you chase away / winter?" Drag the word "winter" off the screen. Dropped earlier, it comes back on its short
 * legs: it's too cold out there. Taking off her coat, or putting on a summer hat, only makes the woman shiver. A
 * snowflake that is pushed away comes back onto her nose.
 */
export class LevelSorn5_143 extends WriteLevel.on(scene) {
  openTouch() {
    const { country, woman, coat, summerHat, flakes, whereIsSummer, questionStart, winterWord, legs, staying } = this;
    const feelCold = () => {
      const [wrapped, summery] = [near(coat, woman, 70), meet(summerHat, woman)];
      woman.picture = wrapped && !summery ? 'wrapped' : 'freezing';
      woman.life = woman.picture === 'wrapped' ? 'breathe' : 'shiver';
      if (!wrapped && summery) this.showBriefly(whereIsSummer);
    };
    woman.on('start', () => this.react(woman, 'sneezing', 1));
    this.alignTitle({ elementArr: [questionStart, winterWord] });
    this.clickTarget({ elementNode: summerHat, limitedRange: 'default', endType: 'error', moveCallback: feelCold });
    this.clickTarget({
      elementNode: coat,
      limitedRange: 'default',
      endType: 'userCallback',
      startCallback: () => {
        coat.stopRuns();
        coat.rotation = 0;
      },
      moveCallback: feelCold,
      endCallback: (event) => {
        if (isTap(event)) this.wrong(event, 'click');
        // She slips it on again, or it drops to the ground.
        if (near(coat, woman, 70)) return this.moveTargetTo(coat);
        const x = Math.max(-ON_THE_GROUND.within, Math.min(ON_THE_GROUND.within, coat.x));
        coat.run(together(moveTo({ x, y: ON_THE_GROUND.y }, 0.25), turnTo(ON_THE_GROUND.angle, 0.25)));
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
    legs.flip(['left', 'right'], { fps: 9, times: Infinity });
    this.clickTarget({
      elementNode: winterWord,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        if (!this.isOutScreen({ elementNode: winterWord })) {
          this.moveTargetTo(winterWord);
          winterWord.run(wobble(3, 6));
          this.showBriefly(legs, 1);
          this.showBriefly(staying);
          this.react(woman, 'freezing');
          return;
        }
        this.right(winterWord, 2);
        for (const wintry of [winterWord, ...flakes, coat, summerHat]) wintry.active = false;
        country.picture = 'spring';
        woman.picture = 'happy';
        woman.life = 'breathe';
      },
    });
  }
}
