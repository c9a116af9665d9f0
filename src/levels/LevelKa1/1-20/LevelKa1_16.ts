import { Ka1Level, levelScene, moveBy, picture, scaleTo, squash, type Touch, wait, wobble } from '#kit';

const scene = levelScene('别吃瓜了，快把火灭掉！', {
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
    { x: 67, y: -148, life: 'breathe' },
  ),
  pips: picture('arrow', { x: 45, y: -120, active: false }),
  fire: picture({ burning: 'fire', out: 'fireOut' }, { x: -8, y: -345, scale: 0.75, life: 'flicker' }),
  water: picture('pee', { x: -52, y: -222, active: false }),
  melon: picture('melon', { x: -32, y: -138, active: false }),
  wage: picture('wage', { x: 40, y: 60, active: false }),
  grass: picture('grass', { x: 133, y: -307, anchorY: 0, life: 'sway' }),
});

/**
 * "Stop munching melon and put out the fire!" Push the tall grass down: the elephant behind it has a bucket of water,
 * and a tap lets it use its trunk. Before that it only spits pips, and the cloud only blows. In the end it takes his
 * melon as its wage.
 */
export class LevelKa1_16 extends Ka1Level.on(scene) {
  openTouch() {
    const { cloud, gust, man, elephant, pips, fire, water, grass, wage, melon } = this;
    let bucketSeen = false;
    const spit = (touch: Touch) =>
      this.playOut(
        pips,
        () => {
          pips.active = true;
          elephant.picture = 'chewing';
        },
        wait(0.3),
        () => {
          elephant.picture = 'spitting';
        },
        moveBy({ x: -165 }, 0.5),
        () => {
          man.picture = 'startled';
          this.wrong(touch);
        },
      );
    const pour = (touch: Touch) => {
      elephant.picture = 'watering';
      water.active = true;
      this.showTick(touch);
      this.playOut(fire, scaleTo(0.1, 0.5), () => {
        water.active = false;
        fire.picture = 'out';
        fire.life = 'sway';
        fire.scale = 0.75;
        man.picture = 'eating';
        this.win(2.6);
        // Whoever works wants to be paid.
        this.after(0.9, () => {
          man.picture = 'robbed';
          man.run(wobble(2));
          elephant.picture = 'eating';
          melon.active = true;
          elephant.run(squash());
          wage.active = true;
        });
      });
    };

    this.oneChance();
    this.touch(cloud, (touch) => {
      gust.active = true;
      man.picture = 'windswept';
      this.wrong(touch);
    });
    this.touch([man, fire], (touch) => {
      this.playOut(fire, scaleTo(1, 0.5), () => {
        man.picture = 'startled';
        this.wrong(touch);
      });
    });
    this.touch(grass, () => {
      if (bucketSeen) return;
      bucketSeen = true;
      // Trodden flat, it leaves the whole bucket to the finger.
      grass.ignoresTouches = true;
      grass.run(scaleTo({ y: 0.3 }, 0.4));
    });
    this.touch(elephant, (touch) => (bucketSeen ? pour(touch) : spit(touch)));
  }
}
