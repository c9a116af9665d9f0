/*
 * Asks which animal on a board of five posters is absent. Tapping one of the four locals stamps
 * its poster and makes it laugh, while the owl and the bush merely answer with jokes. Tapping the
 * lion wins: the remaining stamps appear, his poster gives way to a wider one, and a timed finale
 * follows in which the monkey gets the crown.
 */
import {
  bob,
  levelScene,
  moveTo,
  type Node,
  picture,
  place,
  pulse,
  SornLevel,
  scaleTo,
  set,
  show,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('森林居民开武林大会，谁没有来？', {
  forest: picture('forest', { y: -40 }),
  board: picture('board', { y: -30 }),
  locals: [
    picture(
      { fierce: 'tiger', laughing: 'tigerLaughs' },
      { x: -162, y: 160 },
      { stamp: picture('stamp', { x: 42, y: -36, active: false }) },
    ),
    picture(
      { asleep: 'pig', laughing: 'pigLaughs' },
      { y: 160 },
      { stamp: picture('stamp', { x: 42, y: -36, active: false }) },
    ),
    picture(
      { fierce: 'bear', laughing: 'bearLaughs' },
      { x: 162, y: 160 },
      { stamp: picture('stamp', { x: 42, y: -36, active: false }) },
    ),
    picture(
      { sly: 'monkey', laughing: 'monkeyLaughs' },
      { x: 92, y: -82 },
      { stamp: picture('stamp', { x: 42, y: -36, active: false }) },
    ),
  ],
  lion: picture({ fierce: 'lion', atHome: 'lionAtHome' }, { x: -92, y: -82 }),
  crown: picture('crown', { x: 162, y: 10, active: false }),
  mouse: picture('mouse', { x: -150, y: -385, active: false }),
  bush: picture('bush', { x: -150, y: -418 }),
  owl: picture({ puzzled: 'owl', flustered: 'owlFlustered' }, { x: 160, y: -362, life: 'breathe' }),
  remark: picture(
    { missing: 'missing', present: 'present', host: 'host', fan: 'fan', ofCourse: 'ofCourse', king: 'king' },
    { x: -45, y: -295, life: 'float' },
  ),
});

/** "The forest's folk hold a kung fu contest. Who didn't come?" Tap the lion: he lives on the plains. */
export class LevelSorn17_296 extends SornLevel.on(scene) {
  openTouch() {
    const { locals, lion, crown, mouse, bush, owl, remark } = this;
    const stamp = (poster: Node) => {
      // Relies on each poster in `locals` having a child named `stamp`. The lion has none, so he
      // must not be passed here. Stamping a poster twice changes nothing.
      poster.child('stamp')!.active = true;
    };

    this.decoy(locals, (_touch, poster) => {
      stamp(poster);
      poster.runIfIdle(wobble());
      this.react(poster, 'laughing');
      this.react(remark, 'present');
    });
    this.touch(owl, { silent: true }, () => {
      this.react(owl, 'flustered');
      this.react(remark, 'host');
    });
    this.touch(bush, { silent: true }, () => {
      bush.runIfIdle(wobble());
      this.showBriefly(mouse);
      mouse.runIfIdle(bob(2, 30));
      this.react(remark, 'fan');
    });
    this.touch(lion, (touch) => {
      this.right(touch, 2.6);
      for (const poster of locals) {
        stamp(poster);
        poster.picture = 'laughing';
      }
      // The lion's holiday picture is twice as wide.
      lion.run('atHome', set({ x: -81, scale: 0.5 }), scaleTo(1, 0.3));
      // Picks by position: `locals` holds tiger, pig, bear and monkey in this order, so reordering
      // it would send another poster to the crown.
      const [tiger, , , monkey] = locals;
      // Makes room for the lion: his frame, 318 wide at x -81, reaches to 78, and the monkey's,
      // 156 wide, now starts at 162 - 78 = 84. At x 92 it would start at 14, beneath or over his.
      // The 0.3 and 0.9 seconds add up to the 1.2 that the crown, the tiger and the remark wait.
      monkey.run(moveTo({ x: 162, y: -82 }, 0.3), wait(0.9), pulse(1, 1.08));
      owl.picture = 'flustered';
      // When the king is away, the monkey wears the crown, as the saying goes.
      crown.run(wait(1.2), show(), bob());
      tiger.run(wait(1.2), 'fierce', wobble());
      remark.run('ofCourse', wait(1.2), 'king', place({ x: 118, y: -246 }));
    });
  }
}
