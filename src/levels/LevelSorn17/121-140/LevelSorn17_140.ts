import { area, bob, EarlySorn17Level, levelScene, picture, set, show, wait, wobble } from '#kit';

const scene = levelScene('下冰雹了，拿什么给他挡一挡？', {
  village: picture('village', { y: -40 }),
  hail: picture({ first: 'hail', second: 'hailLower' }, { y: 130 }),
  cloud: picture({ sly: 'cloud', laughing: 'cloudLaughing', foiled: 'cloudFoiled' }, { x: -60, y: 280, life: 'float' }),
  shelf: picture({ full: 'shelf', empty: 'shelfEmpty' }, { x: 150, y: -315 }),
  veggies: picture('veggies', { x: 138, y: -205, active: false, life: 'hop' }),
  saved: picture('saved', { x: 142, y: -112, active: false }),
  groom: picture(
    { pelted: 'man', wincing: 'manWincing', safe: 'manSafe' },
    { x: -35, y: -225, life: 'shiver' },
    // Narrower than it is, so that a mere nudge doesn't bring the pot to it.
    { head: area({ y: 170, anchorY: 0.8, width: 50, height: 160 }) },
  ),
  umbrella: picture({ whole: 'umbrella', holey: 'umbrellaHoley' }, { x: -168, y: -345 }),
  allHoles: picture('allHoles', { x: 70, y: 30, active: false }),
  pot: picture('pot', { x: 150, y: -190 }),
  clang: picture('ding', { x: 150, y: -125, scale: 0.75, active: false, life: 'flicker' }),
  ding: picture('ding', { x: -35, y: 45, active: false, life: 'flicker' }),
});

/** Where the umbrella is over his head. */
const OVERHEAD = { x: -50, y: 30 };

/**
 * "It hails. What can shield him?" Put the pot on his head: upside down it is a helmet. The hail shoots the umbrella
 * full of holes, and only rings on the pot. The vegetables have waited for the soup, and rejoice.
 */
export class LevelSorn17_140 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { hail, shelf, cloud, veggies, saved, groom, head, umbrella, allHoles, pot, clang, ding } = this;
    const pelt = () => {
      groom.runIfIdle(wobble(3, 10));
      this.react(groom, 'wincing', 1);
      this.react(cloud, 'laughing', 1);
    };
    const leak = () => {
      umbrella.picture = 'holey';
      pelt();
      this.showBriefly(allHoles);
    };
    const shelter = () => {
      this.put(umbrella, OVERHEAD, 0.15);
      if (umbrella.picture === 'whole') this.react(groom, 'safe', 0.8);
      // Meanwhile a touch there is meant for his head.
      umbrella.runUntouched(wait(0.8), leak, wait(1.2), () => {
        this.showBriefly(clang, 1.2);
        pot.runIfIdle(wobble(2, 5));
        this.sendHome(umbrella);
      });
    };

    const wear = () => {
      umbrella.stopRuns();
      this.sendHome(umbrella, 0);
      pot.scaleY = -1;
      this.put(pot, head, 0);
      this.right(pot, 2.6);
      groom.run('safe', set({ life: 'breathe' }));
      cloud.picture = 'foiled';
      ding.active = true;
      shelf.run(wait(1.1), 'empty');
      veggies.run(wait(1.1), show(), bob(3, 24));
      saved.run(wait(1.1), set({ active: true, z: 1 }));
    };

    hail.flip(['first', 'second'], { fps: 5, times: Infinity });
    this.decoy(groom, pelt);
    this.decoyAsOne([hail, cloud], pelt);
    this.drag(umbrella, { when: () => !umbrella.busy, tap: shelter, drop: shelter });
    this.drag(pot, { to: head, miss: 'lose', missed: pelt, hit: wear });
  }
}
