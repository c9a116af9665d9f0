import { bob, hopTo, KaLevel, levelScene, picture, pulse, scaleTo, set, show, wait, wobble } from '#kit';

const scene = levelScene('着火啦，怎么办？', {
  yard: picture('bg', { y: -40 }),
  cabinet: picture(
    { shut: 'fire_fighting_1', chipped: 'paneChipped', cracked: 'fire_fighting_2', empty: 'fire_fighting_3' },
    { x: 140, y: 120 },
  ),
  cook: picture(
    { scared: 'cook', leaping: 'cookLeaping', glad: 'cookGlad', mistaken: 'cookMistaken' },
    { x: -105, y: -45, life: 'shiver' },
  ),
  fan: picture('fan', { x: 105, y: -140, life: 'sway' }),
  fires: [-155, 0, 155].map((x) => picture({ sly: 'fire', laughing: 'fireLaughing' }, { x, y: -350, life: 'flicker' })),
  foam: picture('symbol', { y: -340, active: false }),
  remark: picture({ none: null, again: 'again', beard: 'text' }, { x: -85, y: 290 }),
  admirer: picture('child', { x: 330, y: -235, active: false }),
  santa: picture('santa', { x: 120, y: -42, active: false }),
});

/** The knocks at which the cabinet's pane gets its first crack, is full of them, and breaks. */
const KNOCKS = { chip: 1, crack: 2, break: 4 };

/**
 * "Fire! What now?" Knock on the extinguisher's cabinet until its pane breaks. Fanning or moving a fire only feeds it.
 * The foam gives the cook a white beard, and a child takes him for Santa.
 */
export class LevelKa8_146 extends KaLevel.on(scene) {
  openTouch() {
    const { yard, cabinet, cook, fan, fires, foam, remark, admirer, santa } = this;
    const flareUp = () => {
      for (const fire of fires) {
        this.react(fire, 'laughing');
        fire.runIfIdle(pulse(2, 1.35));
      }
      this.react(cook, 'leaping', 0.7);
      cook.runIfIdle(bob(2, 45));
    };
    this.decoy(yard, (touch) => {
      if (touch.over(fan)) fan.runIfIdle(wobble(3, 25));
      flareUp();
    });
    this.drag(fires, { missed: flareUp });

    let knocks = 0;
    this.touch(cabinet, (touch) => {
      knocks += 1;
      cabinet.runIfIdle(wobble(1, 2 * knocks));
      if (knocks === KNOCKS.chip) cabinet.picture = 'chipped';
      if (knocks === KNOCKS.crack) cabinet.picture = 'cracked';
      if (knocks < KNOCKS.break) return this.react(remark, 'again', 1);
      this.right(touch, 2.8);
      cabinet.picture = 'empty';
      foam.active = true;
      for (const fire of fires) fire.run(scaleTo(0, 0.7));
      remark.run('beard', wait(1.3), 'none');
      // A white beard, a white cap and something red: a child knows who that is.
      admirer.run(wait(1.3), show(), hopTo({ x: 130, y: -235 }, 0.5, { height: 40, hops: 2 }));
      santa.run(wait(1.8), show());
      cook.run('glad', set({ life: 'breathe' }), wait(1.8), 'mistaken');
    });
  }
}
