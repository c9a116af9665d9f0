import {
  bob,
  distance,
  fadeTo,
  hide,
  hopBy,
  levelScene,
  meet,
  picture,
  SornLevel,
  scaleTo,
  squash,
  together,
  turnBy,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('球赛开始了，怎么打开电视？', {
  livingRoom: picture('livingRoom', { y: -40 }),
  stand: picture('stand', { x: -40, y: -35 }),
  tv: picture(
    'tv',
    { x: -40, y: 155 },
    { screen: picture({ match: 'screen', fish: 'screenFish' }, { x: -22, y: -16, active: false }) },
  ),
  remote: picture('remotecontrol', { x: -150, y: -395 }),
  // The cat sleeps under the table, with its head on the remote control.
  cat: picture({ asleep: 'cat', watching: 'catWatching' }, { x: -15, y: -365, life: 'breathe' }),
  table: picture('table', { x: -85, y: -345 }),
  box: picture('box', { x: -85, y: -205 }),
  book: picture('book', { x: -85, y: -125 }),
  tablet: picture('pc', { x: -85, y: -60 }),
  viewer: picture(
    { puzzled: 'viewer', sulking: 'viewerSulks', alarmed: 'viewerAlarmed', cheering: 'viewerCheers' },
    { x: 140, y: -235, life: 'breathe' },
  ),
  myTurn: picture('myTurn', { x: -80, y: -205, active: false }),
  remark: picture({ broken: 'broken', knocking: 'knocking', loaded: 'loaded' }, { x: 90, y: 0, active: false }),
});

/** How far right of the middle of the television its buttons begin, in units. */
const KNOBS = 95;
/** How far a thing must be dragged away to be gone, in units. */
const AWAY = 170;

/**
 * "The match is on. How do you switch on the television?" With the remote control, which lies under all that has piled
 * up: drag the things away from the top down, then tap it, or hand it to him. The cat that slept on it prefers another
 * programme.
 */
export class LevelSorn5_49 extends SornLevel.on(scene) {
  openTouch() {
    const { tv, screen, remote, cat, table, box, book, tablet, viewer, remark, myTurn } = this;
    /** What still lies on the remote control, from the top down. */
    const pile = [tablet, book, box, table];

    this.touch(tv, { silent: true }, (touch) => {
      tv.runIfIdle(wobble(3, 3));
      this.react(viewer, 'sulking');
      remark.picture = touch.x > tv.x + KNOBS ? 'broken' : 'knocking';
      this.showBriefly(remark);
    });
    this.touch(pile, { on: 'press', silent: true, when: (thing) => thing !== pile[0] }, () => {
      // What lies higher hops higher.
      for (const [i, thing] of [...pile].reverse().entries())
        thing.runIfIdle(hopBy({}, 0.4, { height: 14 * i }), wobble(1, 3));
      this.react(viewer, 'alarmed');
      remark.picture = 'loaded';
      this.showBriefly(remark);
    });
    this.drag(pile, {
      when: (thing) => thing === pile[0],
      fits: (thing) => distance(thing, thing.startPos) >= AWAY,
      hit: (_touch, thing) => {
        pile.shift();
        // What it lay on can be touched while it still vanishes.
        thing.ignoresTouches = true;
        thing.run(together(scaleTo(0.2, 0.3), turnBy(900, 0.3), fadeTo(0, 0.3)), hide());
        if (!pile.length) remote.run(bob());
      },
      miss: 'stay',
      missed: (_touch, thing) => this.sendHome(thing, 0.1),
    });
    this.touch(cat, { silent: true }, () => cat.runIfIdle(wobble(2, 4)));
    // Whoever holds the table up can reach it as well.
    const inReach = () => pile.length === 0 || (pile[0] === table && !meet(table, remote));
    const switchOn = () => {
      this.right(remote, 3.4);
      table.active = false;
      screen.active = true;
      viewer.picture = 'cheering';
      viewer.x = 120;
      cat.run(wait(1.4), hopBy({ x: -60, y: 24 }, 0.3, { height: 30 }), () => {
        cat.picture = 'watching';
        cat.run(squash());
        remote.run(bob(1, -10));
        myTurn.active = true;
        screen.picture = 'fish';
        viewer.picture = 'alarmed';
      });
    };
    const press = () => {
      this.play('click');
      remote.run(bob());
      switchOn();
    };
    const handOver = () => {
      switchOn();
      this.put(remote, remote.startPos, 0.2);
    };
    this.drag(remote, { when: inReach, to: [viewer, tv], tap: press, hit: handOver, miss: 'home' });
  }
}
