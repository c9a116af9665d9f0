import { area, bob, hide, KaLevel, levelScene, moveTo, picture, place, show, wait, wobble } from '#kit';

const scene = levelScene('小雪人烤着火睡着了，快救救它！', {
  clearing: picture('clearing', { y: -40 }),
  puddle: picture('puddle', { x: -75, y: -290 }),
  snowman: picture(
    { asleep: 'role', yawning: 'snowmanYawning', awake: 'snowmanAwake' },
    { x: -75, y: -105, life: 'breathe' },
    { coffee: area({ x: 66, y: -46, width: 90, height: 90 }) },
  ),
  snore: picture('snore', { x: 30, y: 125, life: 'float' }),
  mumble: picture({ none: null, sleepy: 'mumble', sleepier: 'sleepier', heatingOff: 'complaint' }, { x: -105, y: 185 }),
  alarm: picture('alarm', { x: -190, y: -375 }),
  logs: picture('logs', { x: 150, y: -320 }),
  fire: picture('fire', { x: 150, y: -262, life: 'flicker' }),
  bough: picture('bough', { x: 144, y: 210 }),
  snow: picture({ lying: 'snow', alive: 'snowChild' }, { x: 150, y: 222 }),
  smoke: picture('smoke', { x: 150, y: -175, active: false, life: 'float' }),
  heapSays: picture({ none: null, tooHot: 'tooHot', meToo: 'meToo' }, { x: 168, y: 130 }),
});

/**
 * "The little snowman has fallen asleep by the fire. Save it!" Nothing wakes or moves him, not even the alarm clock:
 * touch the fire, and the snow on the bough above puts it out. Who drags the snow there wins too. The heap turns out to
 * be a chilly little snowman itself.
 */
export class LevelKa9_9 extends KaLevel.on(scene) {
  openTouch() {
    const { snowman, coffee, snore, mumble, alarm, fire, logs, bough, snow, smoke, heapSays } = this;
    const murmur = (words: 'sleepy' | 'sleepier') => {
      this.react(snowman, 'yawning');
      this.react(mumble, words);
      snowman.runIfIdle(wobble(2, 3));
    };

    this.decoy(snowman, () => murmur('sleepy'));
    this.decoy(coffee, () => murmur('sleepier'));
    // It rings so loudly that the snow on the bough trembles.
    this.touch(alarm, () => {
      murmur('sleepy');
      alarm.runIfIdle(wobble(6, 12));
      snow.runIfIdle(wobble(4, 3));
    });
    const tremble = () => {
      this.react(heapSays, 'tooHot');
      for (const part of [bough, snow]) part.runIfIdle(wobble(2, 4));
    };
    const putOut = () => {
      this.right(fire, 2.6);
      bough.run(wobble(2, 4));
      fire.run(wait(0.3), hide());
      smoke.run(wait(0.3), show(), wait(1.2), hide());
      snore.active = false;
      snowman.run(wait(0.3), 'awake', bob());
      mumble.run(wait(0.3), 'heatingOff');
      // The heap of snow that has saved him takes after him.
      snow.run(moveTo({ x: logs.x, y: logs.y - 22 }, 0.3), wait(1.2), 'alive', bob());
      heapSays.run(wait(1.5), place({ x: 134, y: -138 }), 'meToo');
    };
    this.touch([bough, snow], tremble);
    this.touch([fire, logs], { orBring: snow }, putOut);
  }
}
