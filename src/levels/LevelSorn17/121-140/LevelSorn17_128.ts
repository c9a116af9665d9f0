import { bob, EarlySorn17Level, hopBy, levelScene, meet, moveTo, type Node, picture, wait, wobble } from '#kit';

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
const AT_BALL = { x: 50, y: -350 };

const scene = levelScene(
  { before: '谁也游不过鲨鱼，快把', rescuer: '救星', rest: '拉到他身边' },
  {
    sea: picture('bg', { y: -40 }),
    swimmer: picture({ adrift: 'boy', puzzled: 'boyPuzzled', riding: 'boy1' }, { y: -105, life: 'float' }),
    beachBall: picture('ball', { x: -45, y: -375, life: 'float' }),
    fins: FINS.map((place, i) => picture(i === DOLPHIN ? 'dolphinFin' : 'fin', { ...place, life: 'float' })),
    shadow: picture('shadow', { active: false }),
    fishes: FINS.map((place, i) => picture(i === DOLPHIN ? 'dolphin' : 'shark', { ...place, opacity: 0 })),
    beatenSharks: FINS.filter((_place, i) => i !== DOLPHIN).map((place) =>
      picture({ crying: 'sharkBeaten', glad: 'sharkGlad' }, { ...place, active: false }),
    ),
    onlyAWord: picture('onlyAWord', { x: 5, y: 50, active: false }),
    whoPlays: picture('whoPlays', { x: 5, y: 50, active: false }),
    snack: picture('snack', { x: 5, y: 50, active: false }),
    justTheBall: picture('justTheBall', { x: -120, y: -265, active: false }),
    cheer: picture('cheer', { x: 5, y: 158, active: false }),
  },
);

/**
 * "Nobody outswims a shark. Bring him a rescuer." The fin beside the ball is a dolphin's: tap it, or drag it to him, or
 * him to it. A pull at another fin shows its shark. A tap shows what is under a fin too, but counts as a mistake if it
 * is a shark.
 */
export class LevelSorn17_128 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const {
      rescuer,
      swimmer,
      beachBall,
      fins,
      shadow,
      fishes,
      beatenSharks,
      onlyAWord,
      whoPlays,
      snack,
      justTheBall,
      cheer,
    } = this;
    const dolphin = fishes[DOLPHIN]!;
    const sharks = fishes.filter((fish) => fish !== dolphin);
    const finOf = (fish: typeof dolphin) => fins[fishes.indexOf(fish)]!;
    const peek = (fish: typeof dolphin) => {
      finOf(fish).opacity = fish.opacity;
      fish.opacity = 255 - fish.opacity;
    };

    const say = (remark: Node) => {
      for (const other of [onlyAWord, whoPlays, snack]) other.active = false;
      this.showBriefly(remark);
    };
    const rescue = () => {
      for (const thing of [...fishes, ...fins, shadow]) thing.active = false;
      for (const shark of beatenSharks) shark.active = true;
      swimmer.picture = 'riding';
      cheer.active = true;
      this.right(swimmer, 2.8);
      // Now the sharks get what they came for.
      const fetcher = beatenSharks.at(-1)!;
      fetcher.run(wait(1.1), moveTo(AT_BALL, 0.4), () => {
        for (const shark of beatenSharks) shark.picture = 'glad';
        beachBall.run(bob(3, 40));
        justTheBall.active = true;
      });
    };

    rescuer.z = 1;
    this.drag(rescuer, {
      tap: 'nothing',
      missed: () => {
        if (!meet(rescuer, swimmer)) return;
        this.react(swimmer, 'puzzled');
        say(onlyAWord);
      },
    });
    // He has no mind to play. The dolphin has.
    this.drag(beachBall, {
      tap: () => beachBall.runIfIdle(bob(1, 60)),
      missed: () => {
        if (meet(beachBall, swimmer)) {
          this.react(swimmer, 'puzzled');
          say(whoPlays);
        }
        const fin = finOf(dolphin);
        fin.runIfIdle(hopBy({ x: 0 }, 0.6, { height: 45, hops: 2 }));
      },
    });
    this.decoy(swimmer, 'tap', () => {
      swimmer.runIfIdle(wobble());
    });
    this.decoy(sharks, 'tap', (_touch, shark) => peek(shark));
    this.touch(sharks, 'move', (_touch, shark) => {
      if (shark.opacity === 0) {
        this.flash(shark, { opacity: 255 }, 1.5);
        this.flash(finOf(shark), { opacity: 0 }, 1.5);
      }
      if (!snack.active) say(snack);
      shark.runIfIdle(wobble());
    });
    this.drag(dolphin, {
      to: swimmer,
      orBring: swimmer,
      moved: (touch) => {
        shadow.active = dolphin.opacity === 0 && !touch.event.taken;
        shadow.position = dolphin.position;
      },
      tap: () => {
        this.play('click');
        peek(dolphin);
        this.playOut(dolphin, bob(1, 40), moveTo({ x: -90, y: -150 }, 0.5), rescue);
      },
      missed: () => {
        shadow.active = false;
      },
      hit: rescue,
    });
  }
}
