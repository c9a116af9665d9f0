import {
  area,
  bob,
  fadeTo,
  hide,
  levelScene,
  moveBy,
  moveTo,
  picture,
  place,
  SornLevel,
  scaleTo,
  together,
  wait,
  widenGrip,
} from '#kit';

const scene = levelScene('大侠的飞踢要来了，拿什么接招？', {
  gym: picture('gym', { y: -40 }),
  // They have come off the dandelion: the least breath carries them away. They lie behind all that is judged.
  looseSeeds: [
    picture('seed', { x: 156, y: -264, rotation: 18, life: 'float' }),
    picture('seed', { x: -14, y: -262, rotation: -14, scale: 0.9, life: 'float' }),
  ],
  man: picture(
    { poised: 'man1', scoffing: 'manScoffing', tumbling: 'manTumbling', ready: 'manReady', kicking: 'man2' },
    { x: 85, y: 15, life: 'breathe' },
  ),
  // The floor past both his feet, where a player may as well put the flower. It can't stand in the air before his face.
  spot: area({ x: -110, y: -120, anchorY: 1, width: 620, height: 92 }),
  mat: picture('mat', { x: -110, y: -198 }),
  apprentice: picture(
    { watching: 'panda', fluffy: 'pandaFluffy', shielded: 'pandaShielded' },
    { x: -152, y: 30, life: 'breathe' },
  ),
  tools: [
    picture('hammer', { x: -175, y: -352, rotation: -12 }),
    picture('pliers', { x: -60, y: -350, rotation: 10 }),
    picture('lipstick', { x: 180, y: -368 }),
  ],
  dandelion: picture('bottle', { x: 65, y: -338 }, { fluff: picture({ whole: 'cover', blown: 'seeds' }, { y: 84 }) }),
  pupils: [-185, -95, 0, 95, 185].map((x, i) =>
    picture('pupil', { x, y: i % 2 ? -330 : -350, scale: 0, life: 'sway' }),
  ),
  speech: picture(
    {
      none: null,
      scoffing: 'scoffing',
      nothingThere: 'nothingThere',
      ready: 'ready',
      atMyFeet: 'atMyFeet',
      respect: 'respect',
      teachUs: 'teachUs',
    },
    { x: -119, y: 212 },
  ),
});

/**
 * "The master's flying kick is coming. What can stand up to it?" Put the dandelion before him, and tap him: the wind of
 * his kick only blows the seeds away.
 */
export class LevelSorn17_186 extends SornLevel.on(scene) {
  openTouch() {
    const { man, spot, mat, apprentice, tools, looseSeeds, dandelion, fluff, pupils, speech } = this;
    let flowerStands = false;
    const awaitKick = (stands: boolean) => {
      flowerStands = stands;
      man.picture = stands ? 'ready' : 'poised';
      speech.picture = stands ? 'ready' : 'none';
    };
    const scoff = () => {
      this.react(man, 'scoffing');
      this.react(speech, 'scoffing');
    };

    this.touch(apprentice, { silent: true }, () => apprentice.runIfIdle(bob(1, 20)));
    this.drag(tools, { missed: scoff });
    this.drag(mat, {
      when: () => !flowerStands,
      tap: 'nothing',
      miss: 'home',
      missed: () => {
        this.react(apprentice, 'shielded');
        this.react(man, 'scoffing');
        this.flash(mat, { opacity: 0 }, 2);
      },
    });
    // A touched seed sails off the way it leans, and comes down again. When the pot is taken away, both are gone for
    // good.
    this.touch(looseSeeds, { on: 'press', silent: true }, (_touch, seed) =>
      seed.runIfIdle(moveBy({ x: 2 * seed.rotation, y: 110 }, 0.7), moveTo(seed.startPos, 1.2)),
    );
    // Most players take the flower by its head.
    widenGrip(fluff, 115, 115);
    this.drag(dandelion, {
      picked: () => {
        for (const seed of looseSeeds) seed.run(together(moveBy({ x: -60, y: 240 }, 1), fadeTo(0, 1)), hide());
      },
      to: spot,
      // Its head reaches up there from the start.
      alone: true,
      hit: () => {
        this.put(dandelion, spot, 0);
        awaitKick(true);
      },
      missed: () => {
        awaitKick(false);
        if (dandelion.y > spot.y) this.react(speech, 'atMyFeet');
      },
    });
    this.touch(man, (touch) => {
      if (!flowerStands) {
        this.wrong(touch);
        this.react(man, 'tumbling');
        this.react(speech, 'nothingThere');
        return;
      }
      this.right(touch, 2.6);
      // Another finger may be carrying the flower away.
      this.put(dandelion, spot, 0);
      dandelion.rotation = -12;
      man.run('kicking', wait(1), 'tumbling');
      apprentice.run('fluffy', bob(2, 25));
      fluff.run('blown', moveTo({ x: 82, y: 176 }, 0.8), wait(0.2), hide());
      // Each seed comes up, and wants to learn that kick.
      for (const tool of tools) tool.run(wait(1), hide());
      for (const [i, pupil] of pupils.entries()) pupil.run(wait(1 + 0.08 * i), scaleTo(1, 0.25));
      speech.run('respect', wait(1), 'teachUs', place({ x: 162, y: -185 }));
    });
  }
}
