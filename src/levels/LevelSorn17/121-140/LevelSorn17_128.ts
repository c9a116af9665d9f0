import { bob, EarlySorn17Level, hopBy, levelScene, meet, moveTo, picture, place, set, wait, wobble } from '#kit';

/** Where the fins cut the water. */
const FINS = [
  { x: -150, y: 105, scaleX: -1 },
  { x: 150, y: 60 },
  { x: -145, y: -345, scaleX: -1 },
  { x: 150, y: -300 },
];
/** Which of the fins is the dolphin's. */
const DOLPHIN = 2;

/** Where a shark has the ball before its nose. */
const AT_BALL = { x: 77, y: -350 };

const scene = levelScene(
  { before: '谁也游不过鲨鱼，快把', rescuer: '救星', rest: '拉到他身边' },
  {
    sea: picture('bg', { y: -40 }),
    swimmer: picture({ adrift: 'boy', puzzled: 'boyPuzzled', riding: 'boy1' }, { y: -105, life: 'float' }),
    beachBall: picture('ball', { x: -18, y: -375, life: 'float' }),
    fins: FINS.map((place, i) => picture(i === DOLPHIN ? 'dolphinFin' : 'fin', { ...place, life: 'float' })),
    shadow: picture('shadow', { active: false }),
    fishes: FINS.map((place, i) =>
      picture(
        { hunting: i === DOLPHIN ? 'dolphin' : 'shark', crying: 'sharkBeaten', glad: 'sharkGlad' },
        // There is only water above the slope of a fin.
        { ...place, opacity: 0, emptyCorners: { upperLeft: [80, 60] } },
      ),
    ),
    remark: picture(
      { none: null, onlyAWord: 'onlyAWord', whoPlays: 'whoPlays', slow: 'slow', snack: 'snack', cheer: 'cheer' },
      { x: 5, y: 50 },
    ),
    fishSays: picture({ nothing: null, takeMe: 'takeMe', justTheBall: 'justTheBall' }, { x: -120, y: -265 }),
  },
);

/**
 * "Nobody outswims a shark. Bring him a rescuer." The fin beside the ball is a dolphin's: drag it to him. A tap shows
 * what is under a fin, but counts as a mistake. A pull at a fin shows its shark for nothing.
 */
export class LevelSorn17_128 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { rescuer, swimmer, beachBall, fins, shadow, fishes, remark, fishSays } = this;
    const dolphin = fishes[DOLPHIN]!;
    const sharks = fishes.filter((fish) => fish !== dolphin);
    const finOf = (fish: typeof dolphin) => fins[fishes.indexOf(fish)]!;

    rescuer.z = 1;
    this.drag(rescuer, {
      tap: 'nothing',
      missed: () => {
        if (!meet(rescuer, swimmer)) return;
        this.react(swimmer, 'puzzled');
        this.react(remark, 'onlyAWord');
      },
    });
    // He has no mind to play. The dolphin has.
    this.drag(beachBall, {
      tap: () => beachBall.runIfIdle(bob(1, 60)),
      missed: () => {
        if (meet(beachBall, swimmer)) {
          this.react(swimmer, 'puzzled');
          this.react(remark, 'whoPlays');
        }
        finOf(dolphin).runIfIdle(hopBy({ x: 0 }, 0.6, { height: 45, hops: 2 }));
      },
    });
    this.decoy(swimmer, 'tap', () => {
      swimmer.runIfIdle(wobble());
      this.react(remark, 'slow');
    });
    this.decoy(fishes, 'tap', (_touch, fish) => {
      finOf(fish).opacity = fish.opacity;
      fish.opacity = 255 - fish.opacity;
      if (fish === dolphin) this.react(fishSays, fish.opacity ? 'takeMe' : 'nothing');
    });
    this.touch(sharks, 'move', (_touch, shark) => {
      if (shark.opacity === 0) {
        this.flash(shark, { opacity: 255 }, 1.5);
        this.flash(finOf(shark), { opacity: 0 }, 1.5);
      }
      this.react(remark, 'snack');
      shark.runIfIdle(wobble());
    });
    this.drag(dolphin, {
      to: swimmer,
      tap: 'nothing',
      moved: (touch) => {
        shadow.active = dolphin.opacity === 0 && !touch.event.taken;
        shadow.position = dolphin.position;
      },
      missed: () => {
        shadow.active = false;
      },
      hit: () => {
        this.right(swimmer, 2.8);
        for (const thing of [dolphin, shadow, ...fins]) thing.active = false;
        swimmer.picture = 'riding';
        remark.run(place({ y: 158 }), 'cheer');
        // Now the sharks get what they came for.
        for (const shark of sharks) shark.run(set({ opacity: 255 }), 'crying', wait(1.5), 'glad');
        sharks.at(-1)!.run(wait(1.1), moveTo(AT_BALL, 0.4));
        beachBall.run(wait(1.5), bob(3, 40));
        fishSays.run('nothing', wait(1.5), 'justTheBall');
      },
    });
  }
}
