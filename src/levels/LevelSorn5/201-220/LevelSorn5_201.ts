import { hide, hopBy, layer, levelScene, picture, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('电视上的鱼怎么看不清？', {
  world: layer({
    room: picture('room', { y: -40 }),
    stand: picture('stand', { y: -165 }),
    tv: picture(
      'tv',
      { y: 70 },
      {
        fish: picture({ swimming: 'fish', alarmed: 'fishAlarmed', barking: 'fishBarking' }, { x: -29, y: 16 }),
        ghost: picture('ghost', { x: -29, y: 10, active: false }),
        dirt: picture('dirt', { x: -29, y: 10 }),
        paw: picture('paw', { x: 65, y: -35, active: false }),
      },
    ),
    cat: picture(
      {
        puzzled: 'cat',
        hissing: 'catHissing',
        inGlasses: 'catInGlasses',
        delighted: 'catDelighted',
        terrified: 'catTerrified',
      },
      { x: -130, y: -310, life: 'breathe' },
    ),
    glasses: picture('glasses', { x: 110, y: -365 }),
    remote: picture('remote', { y: -300 }),
  }),
});

/**
 * "Why can't the cat see the fish on TV?" Rub the paw prints off the screen. The remote control, which only two fingers
 * can pan into view, switches to a ghost for a second. In glasses the cat sees the dirt all the better. When it leaps
 * at the fish, that barks.
 */
export class LevelSorn5_201 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, tv, fish, ghost, dirt, paw, cat, glasses, remote } = this;
    const showGhost = () => {
      ghost.active = true;
      dirt.active = false;
      this.after(1, () => {
        ghost.active = false;
        dirt.active = !this.gameOver;
      });
    };

    this.add_outside_the_window_right(remote, remote.width);
    this.clickMainLayer(world, true);
    cat.on('start', () => this.react(cat, 'hissing', 1));
    this.clickTarget({
      elementNode: remote,
      stopPropagation: true,
      endType: 'error',
      wrongCallback: () => {
        if (!ghost.active) showGhost();
      },
    });
    this.clickTarget({
      elementNode: glasses,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        this.moveTargetTo(glasses);
        this.react(cat, 'inGlasses', 2.6);
        this.flash(glasses, { opacity: 0 }, 2.6);
      },
    });
    this.rubTarget({
      elementNode: tv,
      stopPropagation: true,
      axis: 'any',
      progressCallback: (share) => {
        dirt.opacity = 255 - 150 * share;
      },
      rubCallback: () => {
        if (ghost.active) {
          tv.isRubOver = false; // the ghost can't be rubbed off
          return;
        }
        this.right(tv, 3.3);
        dirt.active = false;
        // So that's whose paws they were: the cat leaps at the fish at once. But that knows how to help itself.
        cat.run('delighted', wait(0.5), hopBy({ x: 30 }, 0.8, { height: 260 }));
        cat.run(wait(2), 'terrified', hopBy({ x: -20 }, 0.4, { height: 70 }));
        paw.run(wait(0.9), show(), wait(1.1), hide());
        fish.run(wait(0.9), 'alarmed', wait(1.1), 'barking');
        tv.run(wait(0.9), wobble(2));
      },
    });
    this.clickError({
      elementNode: tv,
      wrongCallback: () => {
        tv.runIfIdle(wobble(2));
        this.react(cat, 'hissing');
      },
    });
  }
}
