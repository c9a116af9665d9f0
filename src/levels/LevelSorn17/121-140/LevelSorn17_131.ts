import {
  area,
  EarlySorn17Level,
  hopTo,
  levelScene,
  meet,
  moveTo,
  picture,
  place,
  pulse,
  set,
  type Touch,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('怎样摸到洞里的栗子，又不被啄？', {
  hills: picture('hills', { y: -40 }),
  trunk: picture('wood', { y: -40 }),
  nut: picture({ whole: 'nut', cracked: 'nutCracked' }, { x: -85, y: 128, life: 'breathe' }),
  hole: area({ x: -85, y: 141, width: 150, height: 174 }),
  woodpecker: picture(
    { watching: 'bird1', fed: 'bird2', pecking: 'bird3', helping: 'birdHelping' },
    { x: 150, y: 22, life: 'breathe' },
  ),
  monkey: picture(
    { longing: 'monkey', ducking: 'monkeyDucking', glad: 'monkeyGlad' },
    { x: 135, y: -290, life: 'breathe' },
  ),
  worm: picture('worm', { x: -165, y: -385, life: 'sway' }),
  glove: picture('glove', { x: -45, y: -392 }),
  fourHands: picture('fourHands', { x: 120, y: -115, active: false }),
  birdSays: picture(
    { nothing: null, hungry: 'hungry', cosy: 'cosy', full: 'full', shelled: 'shelled' },
    { x: 130, y: 170 },
  ),
});

/** Where the woodpecker pecks at a finger in the hole, and for how many seconds. */
const PECKING = { x: 48, y: 144 };
const PECK = 0.8;

/** Where the woodpecker wears the glove for a cap. */
const ON_ITS_HEAD = { x: 122, y: 92 };

/** Where the monkey wears the glove. */
const ON_ITS_HAND = { x: 62, y: -200 };

/** Where the monkey catches the nut. */
const UNDER_THE_NUT = { x: 106, y: -290 };

/** Where the woodpecker shells the nut above the monkey's head. */
const AT_THE_NUT = { x: 170, y: -42 };

/**
 * "How to get the chestnut from the hole without being pecked?" Feed the worm to the woodpecker, then tap the hole or
 * pull the nut out. Full and friendly, the bird even shells the nut. A glove doesn't help: the bird wears it for a cap.
 */
export class LevelSorn17_131 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { nut, hole, woodpecker, monkey, worm, glove, fourHands, birdSays } = this;
    const perch = woodpecker.position;
    let fed = false;
    let pecking = false;
    const peck = () => {
      pecking = true;
      birdSays.picture = 'nothing';
      woodpecker.picture = 'pecking';
      woodpecker.position = PECKING;
      woodpecker.run(wobble(3));
      this.react(monkey, 'ducking', PECK);
      this.after(PECK, () => {
        pecking = false;
        woodpecker.position = perch;
        woodpecker.picture = fed ? 'fed' : 'watching';
        if (!fed) this.react(birdSays, 'hungry', 2);
      });
    };
    // The woodpecker keeps the glove that was to protect the fingers, for a while.
    const lend = () => {
      if (meet(glove, monkey)) {
        this.put(glove, ON_ITS_HAND, 0.2);
        this.react(monkey, 'glad', 2);
        this.showBriefly(fourHands);
        return glove.run(wait(2), () => this.sendHome(glove));
      }
      if (fed || pecking) return this.sendHome(glove);
      this.put(glove, ON_ITS_HEAD, 0.25);
      woodpecker.runIfIdle(wobble());
      this.react(monkey, 'ducking', 1);
      this.react(birdSays, 'cosy', 2.4);
      glove.run(wait(2.4), () => this.sendHome(glove));
    };

    const takeOut = (touch: Touch) => {
      this.right(touch, 3);
      monkey.run('glad', moveTo(UNDER_THE_NUT, 0.3));
      nut.run(hopTo({ x: 106, y: -140 }, 0.5, { height: 120 }), wait(0.8), 'cracked', set({ z: 1 }), pulse());
      woodpecker.run(wait(0.5), 'helping', place(AT_THE_NUT), wobble(4));
      birdSays.run(wait(1.3), place({ y: 110 }), 'shelled');
    };

    this.touch(woodpecker, { silent: true }, () => woodpecker.runIfIdle(wobble()));
    this.decoy(hole, { when: () => !fed && !pecking }, peck);
    // The nut can be pulled out, too.
    this.touch(hole, { on: 'lift', when: () => fed && !pecking }, takeOut);
    // The monkey may reach into the hole itself.
    this.drag(monkey, {
      tap: () => monkey.runIfIdle(wobble()),
      drop: (touch) => {
        const reachesIn = meet(monkey, hole) && !pecking;
        if (reachesIn && fed) return takeOut(touch);
        if (reachesIn) peck();
        this.sendHome(monkey);
      },
    });
    this.drag(glove, { when: () => !glove.busy, tap: lend, drop: lend });
    this.drag(worm, {
      to: woodpecker,
      hit: () => {
        fed = true;
        glove.stopRuns();
        this.sendHome(glove);
        worm.active = false;
        woodpecker.picture = 'fed';
        birdSays.picture = 'full';
      },
    });
  }
}
