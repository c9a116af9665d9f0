import { bob, levelScene, meet, moveTo, picture, SornLevel, Stack, show, stir, wait } from '#kit';

// The dwarfs' anchors are set so that `SEAT` puts the feet of each on the head of the next larger one.
const scene = levelScene('洗手池太高，小矮人怎么洗手？', {
  washroom: picture('washroom', { y: -40 }),
  basin: picture('toilet', { x: 10, y: 30 }),
  water: picture('water', { x: -70, y: 100, active: false, life: 'shiver' }),
  big: picture(
    { alone: 'man1', carrying: 'man1Carrying', stunned: 'man1Stunned' },
    { x: -155, y: -131, anchorY: 0.895 },
  ),
  middle: picture(
    { alone: 'man2', carrying: 'man2Carrying', stunned: 'man2Stunned' },
    { x: 12, y: -289, anchorY: 0.475, life: 'breathe' },
  ),
  small: picture({ alone: 'man3', washing: 'man3Washing' }, { x: 178, y: -421, anchorY: 0.04, life: 'breathe' }),
  // It comes a little late with what they had needed.
  mouse: picture('mouse', { x: 360, y: -312, active: false }),
  ladder: picture('ladder', { x: 45, y: -215, active: false }),
  remark: picture(
    { none: null, screwed: 'screwed', base: 'base', lightest: 'lightest', tooHigh: 'tooHigh' },
    { x: 20, y: -85 },
  ),
});

/** Where a dwarf stands, in the space of the one below him. */
const SEAT = { x: 0, y: 67 };

/** "The basin is too high. How do the dwarfs wash their hands?" Stack them, the largest at the bottom. */
export class LevelSorn17_226 extends SornLevel.on(scene) {
  openTouch() {
    const { basin, water, big, middle, small, remark, mouse, ladder } = this;
    const tower = new Stack<typeof middle | typeof small>([big, middle, small], [SEAT, SEAT]);
    const say = (picture: 'screwed' | 'base' | 'lightest' | 'tooHigh') => this.react(remark, picture);

    stir(basin, 5);
    this.touch(basin, 'move', () => {
      say('screwed');
      middle.runIfIdle(bob(1, 30));
      small.runIfIdle(bob(2, 45));
    });
    this.decoy(basin, () => {
      say('tooHigh');
      big.run(bob(2, 30));
    });
    this.touch(big, { on: 'lift', silent: true, when: () => !tower.carries(big) }, () => say('base'));
    this.drag([middle, small], {
      when: (dwarf) => !tower.rides(dwarf),
      drop: (touch, dwarf) => {
        if (!tower.drop(dwarf) && !tower.carries(dwarf)) {
          say(dwarf === small && meet(small, big) ? 'lightest' : 'tooHigh');
          return this.reject(touch, dwarf);
        }
        this.sendHome(tower.footOf(dwarf));
        remark.picture = 'none';
        for (const carrier of [big, middle]) if (tower.carries(carrier)) carrier.picture = 'carrying';
        if (!tower.complete) return;
        this.right(big, 2.7);
        small.picture = 'washing';
        water.active = true;
        mouse.run(wait(0.8), show(), moveTo({ x: 115 }, 0.6));
        for (const dwarf of [big, middle]) dwarf.run(wait(1.4), 'stunned');
        ladder.run(wait(1.4), show());
      },
    });
  }
}
