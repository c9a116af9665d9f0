import { area, bob, levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('大侠的开盖飞踢要来了，快接招！', {
  gym: picture('gym', { y: -40 }),
  man: picture(
    { poised: 'man1', scoffing: 'manScoffing', tumbling: 'manTumbling', ready: 'manReady', kicking: 'man2' },
    { x: 85, y: 15, life: 'breathe' },
  ),
  // Reaches past both his feet, where a player may as well put the bottle, but not down to the things on the floor.
  spot: area({ x: -110, y: -112, anchorY: 0.42, width: 620, height: 174 }),
  apprentice: picture({ thirsty: 'panda', drenched: 'pandaDrenched' }, { x: -172, y: 30, life: 'breathe' }),
  tools: [
    picture('hammer', { x: -175, y: -352, rotation: -12 }),
    picture('pliers', { x: -60, y: -350, rotation: 10 }),
    picture('lipstick', { x: 180, y: -368 }),
  ],
  bottle: picture(
    'bottle',
    { x: 65, y: -338 },
    { fizz: picture('fizz', { y: 96, active: false, life: 'shiver' }), cap: picture('cover', { y: 88 }) },
  ),
  speech: picture(
    { none: null, scoffing: 'scoffing', nothingThere: 'nothingThere', ready: 'ready' },
    { x: -125, y: 212 },
  ),
});

/**
 * "The master's cap-opening kick is coming. Get ready!" Stand the soda bottle before him, and tap him: the kick
 * needs a cap to open.
 */
export class LevelSorn17_186 extends SornLevel.on(scene) {
  openTouch() {
    const { man, spot, apprentice, tools, bottle, cap, fizz, speech } = this;
    let bottleStands = false;
    const awaitKick = (stands: boolean) => {
      bottleStands = stands;
      man.picture = stands ? 'ready' : 'poised';
      speech.picture = stands ? 'ready' : 'none';
    };
    const scoff = () => {
      this.react(man, 'scoffing');
      this.react(speech, 'scoffing');
    };

    this.drag(tools, { missed: scoff });
    this.drag(bottle, {
      to: spot,
      alone: true,
      hit: () => {
        this.put(bottle, spot, 0);
        awaitKick(true);
      },
      missed: () => awaitKick(false),
    });
    this.touch(man, (touch) => {
      if (!bottleStands) {
        this.wrong(touch);
        this.react(man, 'tumbling');
        this.react(speech, 'nothingThere');
        return;
      }
      this.right(touch);
      man.picture = 'kicking';
      speech.picture = 'none';
      // Another finger may be carrying the bottle away.
      this.put(bottle, spot, 0);
      bottle.rotation = -20;
      fizz.active = true;
      apprentice.picture = 'drenched';
      apprentice.run(bob(2, 25));
      Object.assign(cap, { x: 37, y: 141, rotation: 20 });
    });
  }
}
