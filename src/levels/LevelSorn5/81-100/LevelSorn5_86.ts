import { area, bob, layer, levelScene, meet, picture, SornLevel } from '#kit';

const scene = levelScene('小狗饿得汪汪叫，怎样让小猫睡个好觉？', {
  room: picture('room', { y: -40 }),
  window: picture('window', { x: -90, y: 175 }),
  ghost: picture('ghost', { x: -150, y: 150, active: false, life: 'float' }),
  sleeper: picture(
    { awake: 'sleeper', covering: 'sleeperCovering', asleep: 'sleeperAsleep', shaded: 'sleeperShaded' },
    { x: 55, y: -75, life: 'breathe' },
  ),
  wish: picture('wish', { x: 28, y: -222, life: 'float' }),
  dog: picture(
    { barking: 'dog', growling: 'dogGrowling', chewing: 'dogChewing' },
    { x: -125, y: -315, life: 'breathe' },
    { mouth: area({ x: 25, y: 20, width: 150, height: 130 }) },
  ),
  pillow: picture('pillow', { x: 135, y: -365 }),
  goodNight: layer(
    { shade: picture('shade', { y: -40 }), snores: picture('snores', { x: 30, y: 60, life: 'float' }) },
    { active: false },
  ),
  shining: picture('shining', { x: -125, y: -315, active: false, life: 'breathe' }),
  moon: picture(
    { full: 'moon1', bitten: 'moon2' },
    { x: -75, y: 180, life: 'breathe' },
    { rim: area({ width: 110, height: 110 }) },
  ),
});

/**
 * "The puppy is so hungry that it barks and barks. How does the kitten get a good sleep?" Give the puppy the moon: it
 * is as round as the mooncake that it dreams of. From then on its belly shines.
 */
export class LevelSorn5_86 extends SornLevel.on(scene) {
  openTouch() {
    const { shining, window, ghost, sleeper, wish, dog, mouth, pillow, goodNight, moon, rim } = this;
    const fallAsleep = () => {
      moon.picture = 'bitten';
      for (const one of [moon, dog]) this.sendHome(one);
      dog.picture = 'chewing';
      wish.active = false;
      sleeper.picture = 'asleep';
      goodNight.active = true;
      // Whoever eats the moon shines.
      this.after(1.1, () => {
        dog.active = false;
        shining.active = true;
        shining.run(bob(1));
        sleeper.picture = 'shaded';
      });
    };

    this.drag([moon, pillow, dog], {
      fits: (thing) => thing !== pillow && meet(rim, mouth),
      hit: (touch) => {
        this.right(touch, 2.6);
        fallAsleep();
      },
      tap: 'drop',
      miss: 'wrong',
      missed: (_touch, thing) => {
        if (thing === pillow && meet(pillow, window)) this.showBriefly(ghost, 0.7);
        else if (thing === pillow && meet(pillow, sleeper)) this.react(sleeper, 'covering');
        else if (thing === dog) this.react(dog, 'growling');
        this.sendHome(thing, 0);
      },
    });
  }
}
