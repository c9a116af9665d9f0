import { area, bob, EarlySorn17Level, levelScene, meet, picture, set, wait, wobble } from '#kit';

const scene = levelScene('蚂蚁被粘住了脚，怎么拦住大灰狼？', {
  savannah: picture('savannah', { y: -40 }),
  pine: picture('tree', { x: -150, y: 70 }),
  wolf: picture(
    { chasing: 'bear', playing: 'bearPlaying', stuck: 'bearStuck', pondering: 'bearPondering' },
    { x: 75, y: 35, life: 'breathe' },
    // Without the tip of his tail, which nearly reaches the resin.
    { body: area({ x: 10, width: 210, height: 372 }) },
  ),
  ant: picture({ stuck: 'ant', laughing: 'antLaughing' }, { x: -130, y: -308, life: 'shiver' }),
  puddle: picture('resin2', { x: -115, y: -380 }),
  bat: picture('baseball', { x: 150, y: -265 }),
  stone: picture('stone', { x: 130, y: -375 }),
  resin: picture({ lump: 'resin1', puddle: 'resin2' }, { x: -150, y: -50 }),
  board: picture('board', { x: 110, y: -290, active: false }),
  wolfSays: picture({ nothing: null, fetch: 'fetch', gluey: 'gluey', again: 'again' }, { x: 110, y: 250 }),
  antSays: picture({ none: null, noRadish: 'noRadish', game: 'antSays' }, { x: -62, y: -203 }),
});

/** Where the wolf's feet are. */
const UNDERFOOT = { x: 63, y: -125 };

/**
 * "The ant's feet are stuck. How to stop the wolf?" Drag the resin from the tree to him: it holds wolves as well. Now
 * that neither can leave, they may as well play a game of draughts.
 */
export class LevelSorn17_135 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { pine, wolf, body, ant, bat, stone, resin, board, wolfSays, antSays } = this;
    const mock = () => {
      wolf.runIfIdle(bob(2, 36));
      this.react(wolf, 'playing');
      this.react(wolfSays, 'fetch');
    };
    const stick = () => {
      this.right(undefined, 2.2);
      for (const thing of [bat, stone]) thing.active = false;
      board.active = true;
      antSays.run('game', wait(1), 'none');
      resin.run('puddle', set(UNDERFOOT));
      ant.picture = 'laughing';
      wolf.run('stuck', set({ life: 'shiver' }), wait(1), 'pondering', set({ life: 'breathe' }));
      wolfSays.run('gluey', wait(1), 'again');
    };

    this.decoy(pine);
    this.decoy(wolf, mock);
    this.decoy(ant, () => {
      ant.runIfIdle(wobble());
      this.react(antSays, 'noRadish');
    });
    this.drag([bat, stone], {
      miss: 'lose',
      missSound: 'click',
      missed: (_touch, weapon) => meet(weapon, wolf) && mock(),
    });
    this.drag(resin, { to: body, hit: stick });
  }
}
