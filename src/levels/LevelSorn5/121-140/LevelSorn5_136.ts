import {
  area,
  distance,
  isTap,
  levelScene,
  mask,
  moveTo,
  offer,
  picture,
  scaleTo,
  stir,
  together,
  WriteLevel,
} from '#kit';

/** Where a wave rests, and where it ducks to when it is pushed down, in units of the sea. */
const CREST = -245;
const DUCKED = -530;

const scene = levelScene('风浪这么大，小鱼躲哪儿去了？', {
  water: picture('water', { y: -40 }),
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
    { x: 164, y: -265, life: 'breathe' },
    { scales: area({ width: 170, height: 140 }) },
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

/** How far a wave is pushed down before it ducks, in units. */
const PUSH = 60;
/** How far a finger moves on a wave or the boat before it answers, in units. */
const TICKLE = 25;
/** Where the ducked waves end up, and where the fish learns what it did. */
const SMOOTH = -400;
/** Where the waves rise again in the end. */
const RISING = -355;
const IN_THE_MIDDLE = { x: 60, y: -195 };
/** The share of the rubbing that a single stroke makes. */
const ONE_STROKE = 0.1;

/**
 * "Such a sea! Where has the little fish gone?" Push the waves aside or down, and tap the fish. Behind the middle one a
 * duck takes its bath. Rubbing the fish makes it a mermaid. Once it is awake, the waves go to sleep: they all came from
 * its snoring. Then the cat dozes off.
 */
export class LevelSorn5_136 extends WriteLevel.on(scene) {
  openTouch() {
    const { water, cat, fish, scales, lodger, waves, occupied, snorer } = this;
    this.clickError({ elementNode: water });
    this.clickError({ elementNode: lodger, wrongCallback: () => this.showBriefly(occupied) });
    cat.on('move', ({ start, point }) => {
      if (distance(start, point) > TICKLE) this.react(cat, 'denying');
    });
    for (const wave of waves) {
      // Stroked or pushed, a wave is ticklish.
      wave.on('move', ({ start, point }) => {
        if (distance(start, point) > TICKLE) this.react(wave, 'laughing', 0.8);
      });
      this.clickTarget({
        elementNode: wave,
        limitedRange: 'custom',
        limitedCustomArr: { yMin: DUCKED, yMax: CREST },
        endType: 'userCallback',
        endCallback: (event) => {
          if (!isTap(event)) return;
          this.wrong(event, 'click');
          offer(wave);
          this.react(wave, 'laughing');
          this.react(cat, 'wet');
        },
      });
      wave.on('end', () => {
        if (wave === waves[1] && distance(wave.position, wave.startPos) > PUSH) this.showBriefly(occupied);
        if (wave.y < CREST - PUSH) this.moveTargetTo(wave, { x: wave.x, y: DUCKED });
        // The cat hears the fish as soon as nothing is in front of it.
        if (wave === waves[2] && distance(wave.position, wave.startPos) > PUSH) this.react(cat, 'hearing', 2.5);
      });
    }
    stir(fish);
    let rubbed = 0;
    fish.on('start', () => {
      rubbed = 0;
    });
    this.rubTarget({
      elementNode: scales,
      axis: 'any',
      progressCallback: (share, wearsOff) => {
        if (wearsOff) return;
        rubbed = share;
        this.react(fish, 'giggling', 0.5);
      },
      rubCallback: () => {
        fish.picture = 'mermaid';
      },
    });
    fish.on(['end', 'cancel'], (event) => {
      // Pulled out, it is caught too; stroked to and fro, it only giggles.
      const pulled = rubbed <= ONE_STROKE && distance(event.start, event.point) > TICKLE;
      if (this.gameOver || event.taken || !(isTap(event) || pulled)) return;
      this.play('click');
      this.right(event, 3.2);
      if (fish.picture !== 'mermaid') fish.picture = 'found';
      fish.z = 1;
      fish.run(together(moveTo(IN_THE_MIDDLE, 0.4), scaleTo(1.5, 0.4)), () => {
        snorer.active = true;
      });
      lodger.run(moveTo({ x: -150, y: -200 }, 0.4));
      occupied.active = false;
      for (const [i, wave] of waves.entries()) {
        wave.picture = 'asleep';
        wave.run(moveTo({ x: wave.startPos.x, y: SMOOTH }, 0.4 + 0.1 * i));
      }
      cat.picture = 'happy';
      // The cat can do it as well.
      this.after(1.9, () => {
        cat.picture = 'snoring';
        snorer.picture = 'notMe';
        for (const wave of waves) {
          wave.picture = 'raging';
          wave.run(moveTo({ x: wave.startPos.x, y: RISING }, 0.4));
        }
      });
    });
  }
}
