import {
  fadeTo,
  hopTo,
  Ka1Level,
  leaning,
  lengthOf,
  levelScene,
  moveBy,
  moveTo,
  picture,
  place,
  set,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('水里好冷，怎么给小狗挪个位子？', {
  sea: picture('sea', { y: -40 }),
  iceberg: picture('icemountain', { x: 60, y: 84, life: 'breathe' }),
  fish: picture('fish', { x: 140, y: -350, life: 'float' }),
  raft: picture('raft', { y: -105 }),
  cat: picture(
    { sprawling: 'rose_1', sliding: 'roseSliding', soaked: 'roseSoaked', makingRoom: 'rose_2', hugging: 'rose_3' },
    {
      x: -55,
      y: -10,
      life: 'breathe',
      emptyCorners: { upperRight: [300, 100], lowerLeft: [300, 75], lowerRight: [110, 45] },
    },
  ),
  bubbles: picture('bubbles', { x: -70, y: -265, active: false, life: 'float' }),
  remark: picture(
    {
      none: null,
      noRoom: 'noRoom',
      notBait: 'notBait',
      letHerStay: 'letHerStay',
      fishToo: 'fishToo',
      squeeze: 'squeeze',
    },
    { x: 125, y: -205 },
  ),
  dog: picture({ freezing: 'jack_1', diving: 'diving', saved: 'jack_2' }, { x: -60, y: -265, life: 'shiver' }),
  catSays: picture({ nothing: null, phew: 'phew', later: 'later' }, { x: -70, y: 195 }),
});

/** The units to the right by which the cat must be pushed to sit up, and those that push her off the raft. */
const ASIDE = 10;
const OVERBOARD = 150;
/** The units up or down that take her off the raft. */
const OFF = 70;
/** Where she floats then, and where the puppy's bubble has room meanwhile. */
const IN_THE_WATER = { x: 95, y: -215 };
const ABOVE_THE_PUPPY = { x: -110, y: -65 };
/** The last seat, between the two friends. */
const BETWEEN = { x: 0, y: -65 };

/**
 * "The water is so cold. How can room be made for the puppy?" Push the cat a little to the right, and she sits up: the
 * puppy can't climb up as long as she takes all the room. Nobody is to be thrown off the raft for it, and a puppy that
 * is touched puts on his goggles and dives. In the end there is a seat for the fish, too.
 */
export class LevelKa2_3 extends Ka1Level.on(scene) {
  openTouch() {
    const { iceberg, fish, cat, bubbles, remark, catSays, dog } = this;
    const makeRoom = () => {
      this.win(3);
      cat.run(
        'makingRoom',
        place({ x: 100, y: 0 }),
        wait(0.5),
        'hugging',
        moveBy({ x: -35 }, 0.5),
        wait(0.7),
        wobble(2, 5),
      );
      dog.run(
        wait(0.5),
        'saved',
        set({ x: -100, y: 22, life: 'breathe' }),
        moveBy({ x: 35 }, 0.5),
        wait(0.7),
        wobble(2, 5),
      );
      fish.run(wait(1.1), set({ z: 1 }), hopTo(BETWEEN, 0.6, { height: 160 }));
      remark.run(wait(0.5), 'fishToo', wait(1.2), 'squeeze', place({ x: 10, y: 195 }));
    };

    this.oneChance();
    this.decoy(dog, () => {
      remark.picture = 'noRoom';
      bubbles.active = true;
      dog.run('diving', together(moveBy({ y: -70 }, 1), fadeTo(0, 1)));
    });
    // It is too far away to be moved.
    this.touch(iceberg, { silent: true }, () => iceberg.runIfIdle(wobble()));
    this.touch(fish, { on: 'move', silent: true }, () => this.react(remark, 'notBait', 2));
    this.drag(cat, {
      oneFinger: true,
      drop: (touch) => {
        const way = { x: cat.x - cat.startPos.x, y: cat.y - cat.startPos.y };
        if (way.x > ASIDE && way.x < OVERBOARD && Math.abs(way.y) < OFF) return makeRoom();
        this.wrong(touch);
        if (lengthOf(way) <= ASIDE) {
          // She only stretches.
          catSays.picture = 'later';
          cat.scaleX = 1.14;
        } else {
          remark.run('letHerStay', place(ABOVE_THE_PUPPY));
          cat.run('soaked', set({ z: 1 }), moveTo(IN_THE_WATER, 0.3));
        }
      },
    });
    // On a leaning raft she slides aside by herself. On the left its edge stops her.
    let upright = false;
    this.tilt((reading) => {
      const side = (['left', 'right'] as const).find((to) => leaning(to)(reading));
      const tips = upright && side !== undefined;
      upright = side === undefined;
      if (tips && side === 'left') {
        this.react(cat, 'sliding');
        this.react(catSays, 'phew', 2);
      }
      return tips && side === 'right';
    }, makeRoom);
  }
}
