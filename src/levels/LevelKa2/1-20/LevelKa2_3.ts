import {
  bob,
  circling,
  fadeTo,
  held,
  hopTo,
  Ka1Level,
  leaning,
  lengthOf,
  levelScene,
  moveBy,
  moveTo,
  picture,
  type Touch,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('水里好冷，怎么给小狗挪个位子？', {
  sea: picture('sea', { y: -40 }),
  iceberg: picture('icemountain', { x: 60, y: 84, life: 'breathe' }),
  fish: picture('fish', { x: 140, y: -350, life: 'float' }),
  raft: picture('raft', { y: -105 }),
  cat: picture(
    {
      sprawling: 'rose_1',
      sliding: 'roseSliding',
      soaked: 'roseSoaked',
      makingRoom: 'rose_2',
      hugging: 'rose_3',
      drenched: 'roseDrenched',
    },
    { x: -55, y: -10, life: 'breathe' },
  ),
  bubbles: picture('bubbles', { x: -70, y: -265, active: false, life: 'float' }),
  protest: picture(
    {
      none: null,
      noRoom: 'noRoom',
      letHerStay: 'letHerStay',
      fishToo: 'fishToo',
      squeeze: 'squeeze',
      wetAgain: 'wetAgain',
    },
    { x: 135, y: -205 },
  ),
  dog: picture(
    { freezing: 'jack_1', lifted: 'jackLifted', diving: 'diving', saved: 'jack_2', wetAgain: 'jackWetAgain' },
    { x: -60, y: -265, life: 'shiver' },
  ),
  phew: picture('phew', { x: -70, y: 195, active: false }),
  flood: picture('flood', { y: -300, active: false }),
});

/** The units by which the cat must be moved, to either side or up, to sit up. */
const OVER = 10;
/** The units from the raft's middle at which the cat still lies on it, and those down that she may stray. */
const ON_RAFT = 205;
const STRAY = 100;
/**
 * The units under the raft's middle at which the dog is still in the water, and the place where he sits on the raft.
 */
const BESIDE_RAFT = 70;
const CORNER = { x: 165, y: 15 };
/** The last seat, between the two friends. */
const BETWEEN = { x: 0, y: -65 };
/** At the second pat the cat sits up, too. */
const PATS = 2;
/** The degrees that a finger has to circle to turn her upright. */
const CIRCLED = 80;
/** How far all slide when the phone is tilted, in units, and the degrees by which the raft leans. */
const SLIDES = 50;
const LEANS = 8;

/** How deep the raft sinks under all three, in units. */
const SINKS = 104;

/**
 * "The water is so cold. How can room be made for the puppy?" Push the cat aside or lift her, and she sits up: the
 * puppy can't climb up as long as she takes all the room. Patted, she first only stretches. Whoever throws her off the
 * raft gets her back, wet and just as broad. A puppy that is set on the raft is pushed off by her feet, and one that is
 * touched puts on his goggles and looks at the fish for a while. If the phone is tilted, all slide along and back;
 * tilted to the other side as well, it shakes the cat awake.
 */
export class LevelKa2_3 extends Ka1Level.on(scene) {
  openTouch() {
    const { flood, fish, raft, cat, bubbles, protest, phew, dog } = this;
    const climbUp = () => {
      cat.picture = 'hugging';
      cat.run(moveBy({ x: -35 }, 0.5));
      dog.stopRuns();
      dog.opacity = 255;
      dog.picture = 'saved';
      dog.life = 'breathe';
      dog.position = { x: -100, y: 22 };
      dog.run(moveBy({ x: 35 }, 0.5));
      this.win(3.6);
      protest.picture = 'fishToo';
      protest.x = 115;
      // There is, if they all squeeze up.
      fish.z = 1;
      fish.run(bob(2, 40), hopTo(BETWEEN, 0.6, { height: 160 }), () => {
        protest.picture = 'squeeze';
        protest.position = { x: 10, y: 195 };
        for (const other of [cat, dog]) other.run(wobble(2, 5));
        // It's one too many for the raft.
        this.after(0.9, () => {
          flood.z = 2;
          fish.z = 3;
          protest.z = 3;
          flood.active = true;
          for (const thing of [raft, cat, dog, fish]) thing.run(moveBy({ y: -SINKS }, 0.6));
          this.after(0.6, () => {
            cat.picture = 'drenched';
            dog.picture = 'wetAgain';
            protest.picture = 'wetAgain';
            protest.position = { x: -90, y: 120 };
          });
        });
      });
    };

    let over = false;
    const refuse = (words: 'noRoom' | 'letHerStay') => {
      this.react(protest, words);
      dog.runIfIdle(wobble(2, 6));
    };
    const dive = (touch: Touch) => {
      refuse('noRoom');
      this.showBriefly(bubbles);
      this.react(dog, 'diving', 1.8);
      dog.run(
        together(moveBy({ y: -70 }, 1), fadeTo(0, 1)),
        wait(0.5),
        together(moveBy({ y: 70 }, 0.3), fadeTo(255, 0.3)),
      );
      this.wrong(touch);
    };
    this.drag(dog, {
      when: () => !over && !dog.busy,
      tap: dive,
      moved: () => {
        dog.picture = 'lifted';
      },
      drop: (touch) => {
        if (dog.y < raft.y - BESIDE_RAFT) {
          dog.picture = 'freezing';
          dog.position = dog.startPos;
          return dive(touch);
        }
        // He gets the last free corner, until the cat stretches.
        dog.run(moveTo(CORNER, 0.15), wait(0.5), () => {
          this.flash(cat, { scaleX: 1.2 }, 0.9);
        });
        dog.run(wait(0.8), hopTo(dog.startPos, 0.5, { height: 120 }), () => {
          dog.picture = 'freezing';
          this.react(protest, 'noRoom');
        });
      },
    });
    const sitUp = () => {
      over = true;
      cat.picture = 'makingRoom';
      cat.position = { x: 100, y: 0 };
      this.after(0.5, climbUp);
    };
    /** The side to which the phone leans now, and the one to which the cat has slid. */
    let leansTo: 'left' | 'right' | undefined;
    let slidTo: typeof leansTo;
    this.tilt(
      (reading) => {
        if (over || cat.busy || held(cat)) return false;
        const side = (['left', 'right'] as const).find((to) => leaning(to)(reading));
        const turned = side !== leansTo;
        leansTo = side;
        if (!side || !turned) return false;
        if (slidTo && slidTo !== side) {
          sitUp();
          return false;
        }
        slidTo = side;
        const way = side === 'left' ? -1 : 1;
        // On the left, the edge stops her.
        this.flash(cat, { picture: 'sliding', scaleX: side === 'left' ? 0.84 : 1 }, 1.5);
        this.after(1.1, () => this.showBriefly(phew));
        for (const thing of [raft, cat])
          thing.run(turnTo(way * LEANS, 0.3), wait(0.7), turnTo(-way * LEANS * 0.4, 0.3), turnTo(0, 0.2));
        for (const thing of [cat, dog, fish]) {
          const x = way * (thing === cat && side === 'left' ? SLIDES / 2 : SLIDES);
          if (thing === cat || !(thing.busy || held(thing)))
            thing.run(moveBy({ x }, 0.4), wait(0.6), moveBy({ x: -x }, 0.5));
        }
        return false;
      },
      () => {},
    );
    let pats = 0;
    const circled = circling(cat);
    this.drag(cat, {
      oneFinger: true,
      when: () => !over && !cat.busy,
      drop: (touch) => {
        if (Math.abs(circled()) > CIRCLED) return sitUp();
        const { x, y } = cat.startPos;
        const way = { x: cat.x - x, y: cat.y - y };
        if (lengthOf(way) <= OVER) {
          cat.position = cat.startPos;
          pats += 1;
          if (pats === PATS) return sitUp();
          this.flash(cat, { scaleX: 1.14 }, 0.9);
          return refuse('noRoom');
        }
        if (Math.abs(cat.x - raft.x) > ON_RAFT || way.y <= -STRAY) {
          cat.picture = 'soaked';
          cat.z = 1;
          cat.run(wait(0.4), hopTo(cat.startPos, 0.5, { height: 120 }), () => {
            cat.picture = 'sprawling';
          });
          refuse('letHerStay');
          return this.wrong(touch);
        }
        sitUp();
      },
    });
  }
}
