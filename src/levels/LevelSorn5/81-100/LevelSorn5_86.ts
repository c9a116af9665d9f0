import { area, bob, hide, layer, levelScene, meet, picture, SornLevel, show, wait } from '#kit';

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
    { mouth: area({ x: 17, y: 5, width: 80, height: 60 }) },
  ),
  pillow: picture('pillow', { x: 135, y: -365 }),
  moon: picture(
    { full: 'moon1', bitten: 'moon2' },
    { x: -75, y: 180, life: 'breathe' },
    { rim: area({ width: 110, height: 110 }) },
  ),
  goodNight: layer(
    { shade: picture('shade', { y: -40 }), snores: picture('snores', { x: 30, y: 60, life: 'float' }) },
    { active: false },
  ),
  shining: picture('shining', { x: -125, y: -315, active: false, life: 'breathe' }),
});

/**
 * "The puppy is so hungry that it barks and barks. How does the kitten get a good sleep?" Give the puppy the moon: it
 * is as round as the mooncake that it dreams of. From then on its belly shines.
 */
export class LevelSorn5_86 extends SornLevel.on(scene) {
  openTouch() {
    const { shining, window, ghost, sleeper, wish, dog, mouth, pillow, goodNight, moon, rim } = this;
    const coverEars = () => this.react(sleeper, 'covering');
    this.touch(sleeper, { on: 'press', silent: true }, coverEars);
    this.drag([moon, pillow, dog], {
      fits: (thing) => thing === moon && meet(rim, mouth),
      hit: (touch) => {
        this.right(touch, 2.6);
        this.sendHome(moon);
        moon.picture = 'bitten';
        wish.active = false;
        goodNight.active = true;
        // Whoever eats the moon shines.
        dog.run('chewing', wait(1.1), hide());
        shining.run(wait(1.1), show(), bob(1));
        sleeper.run('asleep', wait(1.1), 'shaded');
      },
      tap: 'drop',
      miss: 'wrong',
      missed: (_touch, thing) => {
        if (thing === dog) this.react(dog, 'growling');
        else if (thing === pillow && meet(pillow, window)) this.showBriefly(ghost, 0.7);
        else coverEars();
        this.sendHome(thing, 0);
      },
    });
  }
}
