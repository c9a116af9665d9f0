import { blink, bob, levelScene, moveTo, picture, SornLevel, stir, together, turnTo, wait } from '#kit';

const scene = levelScene('坏人就在她身后，快阻止他！', {
  village: picture('village', { y: -40 }),
  lady: picture({ strolling: 'girl', amazed: 'girlAmazed' }, { x: -148, y: -190, life: 'breathe' }),
  thief: picture(
    { sneaking: 'theif', innocent: 'thiefInnocent', frizzy: 'thiefFrizzy' },
    { x: 70, y: -345, anchorY: 0, life: 'breathe' },
  ),
  lightning: picture('light', { x: 80, y: 60, active: false }),
  drizzle: picture('drizzle', { x: 95, y: 120, active: false, life: 'shiver' }),
  bigCloud: picture({ grumpy: 'cloud', furious: 'cloudFurious' }, { x: 100, y: 255, scale: 1.85, life: 'breathe' }),
  smallCloud: picture({ grumpy: 'cloud', furious: 'cloudFurious' }, { x: -165, y: 190, life: 'float' }),
  stars: picture('stars', { x: 130, y: -230, active: false, life: 'sway' }),
});

/** "A bad man is right behind her. Stop him!" Push the small dark cloud into the big one: lightning knocks him over. */
export class LevelSorn17_263 extends SornLevel.on(scene) {
  openTouch() {
    const { lady, thief, lightning, drizzle, bigCloud, smallCloud, stars } = this;
    const strike = () => {
      this.right(thief);
      for (const cloud of [smallCloud, bigCloud]) cloud.picture = 'furious';
      this.put(smallCloud, { x: -70, y: 235 });
      lightning.active = true;
      lightning.run(blink(10, 2));
      thief.picture = 'frizzy';
      thief.run(wait(0.3), together(turnTo(90, 0.5), moveTo({ x: -105 }, 0.5)), () => {
        stars.active = true;
      });
      lady.picture = 'amazed';
    };

    stir(bigCloud);
    this.decoy(lady, () => lady.run(bob(1)));
    this.decoy(thief, () => this.react(thief, 'innocent'));
    this.decoy(bigCloud, () => this.showBriefly(drizzle));
    this.drag(smallCloud, { to: bigCloud, afterWin: false, hit: strike });
  }
}
