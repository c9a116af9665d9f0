import { hopBy, layer, levelScene, picture, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('电视上的鱼怎么看不清？', {
  world: layer({
    room: picture('room', { y: -40 }),
    stand: picture('stand', { y: -165 }),
    tv: picture(
      { showing: 'tv', alarmed: 'tvAlarmed', dogShow: 'tvDogShow' },
      { y: 70, springy: false },
      {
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

/** The share of a rub's strokes that cleans the screen. */
const CLEAN = 0.4;

/**
 * "Why can't the cat see the fish on TV?" Rub the paw prints off the screen. The remote control, which only two fingers
 * can pan into view, switches to a ghost for a second. In glasses the cat sees the dirt all the better. When it leaps
 * at the fish, that changes to the dogs' channel.
 */
export class LevelSorn5_201 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, tv, ghost, dirt, paw, cat, glasses, remote } = this;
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
    this.clickTarget({
      elementNode: glasses,
      stopPropagation: true,
      limitedRange: 'default',
      wrongCallback: () => {
        this.react(cat, 'inGlasses', 2.6);
        this.flash(glasses, { opacity: 0 }, 2.6);
      },
    });
    const clean = () => {
      this.right(tv, 3.3);
      dirt.active = false;
      cat.picture = 'delighted';
      // So that's whose paws they were: the cat leaps at the fish at once.
      cat.run(wait(0.5), hopBy({ x: 30 }, 0.8, { height: 260 }));
      this.after(0.9, () => {
        paw.active = true;
        tv.picture = 'alarmed';
        tv.runIfIdle(wobble(2));
      });
      // The fish knows how to help itself.
      this.after(2, () => {
        paw.active = false;
        tv.picture = 'dogShow';
        tv.run(wobble(2));
        cat.picture = 'terrified';
        cat.run(hopBy({ x: -20 }, 0.4, { height: 70 }));
      });
    };
    this.rubTarget({
      elementNode: tv,
      axis: 'any',
      progressCallback: (share, wearsOff) => {
        dirt.opacity = 255 * (1 - share);
        if (share >= CLEAN && !wearsOff && !ghost.active) clean();
      },
      rubCallback: () => {
        tv.isRubOver = false; // the ghost can't be rubbed off
      },
    });
    this.clickCallBack({
      elementNode: tv,
      endCallback: () => {
        tv.runIfIdle(wobble(2));
        this.react(cat, 'hissing');
      },
    });
  }
}
