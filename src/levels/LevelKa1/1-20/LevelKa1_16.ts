import { Ka1Level, levelScene, moveBy, on, picture, scaleTo, set, show, squash, type Touch, wait, wobble } from '#kit';

const scene = levelScene('别吃瓜了，灭火只有一次机会！', {
  savannah: picture('savannah', { y: -40 }),
  shelf: picture('shelf', { x: -10, y: -165 }),
  cloud: picture('cloud', { x: -70, y: 190, life: 'float' }),
  gust: picture('lightning', { x: -120, y: 45, active: false }),
  man: picture(
    { eating: 'man1', startled: 'man2', windswept: 'man3', robbed: 'manRobbed' },
    { x: -155, y: -205, life: 'breathe' },
  ),
  elephant: picture(
    {
      eating: 'savage_stand',
      chewing: 'savage_shoot1',
      spitting: 'savage_shoot2',
      watering: 'savage_pee',
    },
    {
      x: 67,
      y: -148,
      life: 'breathe',
      emptyCorners: { lowerLeft: [140, 125] },
    },
  ),
  pips: picture('arrow', { x: 45, y: -120, active: false }),
  fire: picture({ burning: 'fire', out: 'fireOut' }, { x: -8, y: -345, scale: 0.75, life: 'flicker' }),
  water: picture('pee', { x: -52, y: -222, active: false }),
  melon: picture('melon', { x: -32, y: -138, active: false }),
  wage: picture('wage', { x: 40, y: 60, active: false }),
  grass: picture({ tall: 'grass', flat: 'grassFlat' }, { x: 133, y: -307, anchorY: 0, life: 'sway' }),
});

/**
 * "Stop munching melon: there is only one chance to put out the fire!" Push the tall grass down: the elephant behind it
 * has a bucket of water, and a tap lets it use its trunk. Before that it only spits pips, and the cloud only blows. In
 * the end it takes his melon as its wage.
 */
export class LevelKa1_16 extends Ka1Level.on(scene) {
  openTouch() {
    const { cloud, gust, man, elephant, pips, fire, water, grass, wage, melon } = this;
    let bucketSeen = false;
    const spit = (touch: Touch) =>
      this.playOut(
        elephant,
        'chewing',
        on(pips, show()),
        wait(0.3),
        'spitting',
        on(pips, moveBy({ x: -165 }, 0.5)),
        on(man, 'startled'),
        () => this.wrong(touch),
      );
    const pour = (touch: Touch) => {
      this.showTick(touch);
      this.playOut(elephant, 'watering', on(water, show()), on(fire, scaleTo(0.1, 0.5)), () => {
        this.win(2.4);
        water.active = false;
        fire.run('out', set({ life: 'sway', scale: 0.75 }));
        // Whoever works wants to be paid.
        man.run(wait(0.9), 'robbed', wobble(2));
        elephant.run(wait(0.9), 'eating', squash());
        for (const part of [melon, wage]) part.run(wait(0.9), show());
      });
    };

    this.oneChance();
    this.touch(cloud, (touch) => {
      gust.active = true;
      man.picture = 'windswept';
      this.wrong(touch);
    });
    this.touch([man, fire], (touch) =>
      this.playOut(fire, scaleTo(1, 0.5), on(man, 'startled'), () => this.wrong(touch)),
    );
    this.touch(grass, () => {
      if (!bucketSeen) grass.run(scaleTo({ y: 0.2 }, 0.4), 'flat', set({ scaleY: 1 }));
      bucketSeen = true;
    });
    this.touch(elephant, (touch) => (bucketSeen ? pour(touch) : spit(touch)));
  }
}
