import { bob, layer, levelScene, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('电视上的鱼怎么看不清？', {
  world: layer({
    room: picture('room', { y: -40 }),
    stand: picture('stand', { y: -165 }),
    tv: picture(
      { showing: 'tv', alarmed: 'tvAlarmed' },
      { y: 70, springy: false },
      { ghost: picture('ghost', { x: -29, y: 10, active: false }), dirt: picture('dirt', { x: -29, y: 10 }) },
    ),
    cat: picture(
      { puzzled: 'cat', hissing: 'catHissing', delighted: 'catDelighted' },
      { x: -130, y: -310, life: 'breathe' },
    ),
    remote: picture('remote', { y: -300 }),
  }),
});

/**
 * "Why can't the cat see the fish on TV?" Rub the paw prints off the screen. The remote control, which only two fingers can pan into
 * view, switches to a ghost for a second.
 */
export class LevelSorn5_201 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, tv, ghost, dirt, cat, remote } = this;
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
    this.clickTarget({
      elementNode: remote,
      stopPropagation: true,
      endType: 'error',
      wrongCallback: () => {
        if (!ghost.active) showGhost();
      },
    });
    this.rubTarget({
      elementNode: tv,
      axis: 'any',
      progressCallback: (share) => {
        dirt.opacity = 255 * (1 - 0.8 * share);
      },
      rubCallback: () => {
        if (ghost.active) {
          tv.isRubOver = false;
          return;
        }
        this.right(tv);
        dirt.active = false;
        cat.picture = 'delighted';
        cat.run(bob(2, 24));
        // Now the fish sees the cat, too.
        tv.picture = 'alarmed';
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
