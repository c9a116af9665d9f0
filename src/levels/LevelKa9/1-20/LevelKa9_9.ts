import { bob, hide, KaLevel, levelScene, meet, moveTo, picture, show, type Touch, wait, wobble } from '#kit';

const scene = levelScene('小雪人烤着火睡着了，快救救它！', {
  clearing: picture('clearing', { y: -40 }),
  puddle: picture('puddle', { x: -75, y: -290 }),
  snowman: picture(
    { asleep: 'role', yawning: 'snowmanYawning', awake: 'snowmanAwake' },
    { x: -75, y: -105, life: 'breathe' },
  ),
  snore: picture('snore', { x: 30, y: 125, life: 'float' }),
  mumble: picture({ none: null, sleepy: 'mumble', stillHot: 'stillHot', heatingOff: 'complaint' }, { x: -105, y: 185 }),
  alarm: picture('alarm', { x: -190, y: -375 }),
  logs: picture('logs', { x: 150, y: -320 }),
  fire: picture('fire', { x: 150, y: -262, life: 'flicker' }),
  bough: picture('bough', { x: 144, y: 210 }),
  snow: picture({ lying: 'snow', alive: 'snowChild' }, { x: 150, y: 222 }),
  smoke: picture('smoke', { x: 150, y: -175, active: false, life: 'float' }),
  meToo: picture('meToo', { x: 138, y: -60, active: false }),
});

/**
 * "The little snowman has fallen asleep by the fire. Save it!" Nothing wakes or moves him, not even the alarm clock:
 * touch the fire, and the snow on the bough above puts it out. Whoever shakes the snow off or carries it there has had
 * the same idea. The heap turns out to be a chilly little snowman itself.
 */
export class LevelKa9_9 extends KaLevel.on(scene) {
  openTouch() {
    const { snowman, snore, mumble, alarm, fire, logs, bough, snow, smoke, meToo } = this;
    const murmur = (words: 'sleepy' | 'stillHot') => {
      this.react(snowman, 'yawning');
      this.react(mumble, words);
      snowman.runIfIdle(wobble(2, 3));
    };
    const putOut = (touch: Touch) => {
      this.right(touch, 2.6);
      bough.run(wobble(2, 4));
      fire.run(wait(0.3), hide());
      smoke.run(wait(0.3), show(), wait(1.2), hide());
      snore.active = false;
      snowman.run(wait(0.3), 'awake', bob());
      mumble.run(wait(0.3), 'heatingOff');
      // The heap of snow that has saved him takes after him.
      snow.run(moveTo({ x: logs.x, y: logs.y - 22 }, 0.3), wait(1.2), 'alive', bob());
      meToo.run(wait(1.5), show());
    };

    this.decoy(snowman, () => murmur('sleepy'));
    // It rings so loudly that the snow on the bough trembles.
    this.decoy(alarm, () => {
      murmur('sleepy');
      alarm.runIfIdle(wobble(6, 12));
      snow.runIfIdle(wobble(4, 3));
    });
    this.touch([fire, logs, bough], putOut);
    this.drag(snow, {
      to: [fire, logs],
      hit: putOut,
      tap: putOut,
      miss: 'home',
      missed: () => meet(snow, snowman) && murmur('stillHot'),
    });
  }
}
