import {
  bob,
  distance,
  fadeTo,
  hide,
  hopBy,
  levelScene,
  picture,
  place,
  SornLevel,
  scaleTo,
  show,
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
    { screen: picture({ match: 'screen', both: 'screenFish' }, { x: -22, y: -16, active: false }) },
  ),
  remote: picture('remotecontrol', { x: -150, y: -385 }),
  // The cat sleeps under the table, with its head on the remote control.
  cat: picture({ asleep: 'cat', watching: 'catWatching' }, { x: -15, y: -365, life: 'breathe' }),
  table: picture('table', { x: -85, y: -345 }),
  box: picture('box', { x: -85, y: -205 }),
  book: picture('book', { x: -85, y: -125 }),
  tablet: picture('pc', { x: -85, y: -60 }),
  viewer: picture(
    { puzzled: 'viewer', sulking: 'viewerSulks', alarmed: 'viewerAlarmed', cheering: 'viewerCheers' },
    { x: 140, y: -235, life: 'breathe', emptyCorners: { lowerLeft: [40, 185] } },
  ),
  meToo: picture('meToo', { x: -80, y: -205, active: false }),
  broken: picture('broken', { x: 90, y: 0, active: false }),
});

/** How far a thing must be dragged away to be gone, in units. */
const AWAY = 170;

/**
 * "The match is on. How do you switch on the television?" With the remote control, which lies under all that has piled
 * up: drag the things away from the top down, then tap it. The cat that slept on it wants half of the screen.
 */
export class LevelSorn5_49 extends SornLevel.on(scene) {
  openTouch() {
    const { tv, screen, remote, cat, table, box, book, tablet, viewer, broken, meToo } = this;
    /** What still lies on the remote control, from the top down. */
    const pile = [tablet, book, box, table];

    this.touch([tv, viewer], { on: 'press', silent: true, pass: true }, (_touch, thing) => {
      this.react(viewer, 'sulking');
      if (thing === viewer) return;
      tv.runIfIdle(wobble(3, 3));
      this.showBriefly(broken);
    });
    this.touch(pile, { on: 'press', silent: true, pass: true, when: (thing) => thing !== pile[0] }, () => {
      // What lies higher sways more.
      for (const [i, thing] of [...pile].reverse().entries()) thing.runIfIdle(wobble(2, 2 + 3 * i));
      this.react(viewer, 'alarmed');
    });
    /** Judges how far away the uppermost thing has come. */
    const settle = () => {
      const [thing] = pile;
      const way = thing ? distance(thing, thing.startPos) : 0;
      if (!thing || way === 0) return;
      if (way < AWAY) return this.sendHome(thing, 0.1);
      pile.shift();
      // What it lay on can be touched while it still vanishes.
      thing.ignoresTouches = true;
      thing.run(together(scaleTo(0.2, 0.3), turnBy(900, 0.3), fadeTo(0, 0.3)), hide());
      if (!pile.length) remote.run(bob());
    };
    this.drag(pile, { when: (thing) => thing === pile[0], tap: (touch) => this.wrong(touch, 'lose'), drop: settle });
    // A finger that comes from elsewhere takes it along, too.
    this.touch(this.node, 'move', ({ over, step }) => {
      const [thing] = pile;
      if (!thing || !over(thing)) return;
      thing.x += step.x;
      thing.y += step.y;
    });
    this.touch(cat, { silent: true, pass: true }, () => cat.runIfIdle(wobble(2, 4)));
    // Any finger that lifts over it presses its button, also one that came from elsewhere or lifts over the cat's head.
    this.touch(this.node, { on: 'lift', silent: true }, (touch) => {
      if (pile.length) return settle();
      if (!touch.over(remote)) return;
      this.play('click');
      this.right(touch, 2.8);
      screen.run(show(), wait(1.7), 'both');
      viewer.run('cheering', place({ x: 120 }));
      cat.run(wait(1.4), hopBy({ x: -60, y: 24 }, 0.3, { height: 30 }), 'watching', squash());
      meToo.run(wait(1.7), show());
    });
  }
}
