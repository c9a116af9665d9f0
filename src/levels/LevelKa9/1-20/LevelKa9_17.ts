import { area, bob, KaLevel, levelScene, picture, show, stir, type Touch, wait } from '#kit';

const scene = levelScene('窗外有鬼，好可怕！怎么办？', {
  bedroom: picture('bg', { y: -40 }),
  darkness: picture('darkness', { y: -40 }),
  window: picture('window', { y: 135 }),
  fruit: picture('fruit', { y: 100 }),
  mouse: picture('mouse', { x: 128, y: 18 }),
  curtain: picture(
    { closed: 'curtain_1', open: 'curtain_2' },
    { y: 130 },
    { ghost: picture({ looming: 'role_2', howling: 'ghostHowling' }, { y: -15, life: 'float' }) },
  ),
  rod: picture('rod', { y: 332 }),
  realGhost: picture('realGhost', { x: 142, y: -190, active: false, life: 'shiver' }),
  dad: picture(
    { scared: 'role_1', crying: 'dadCrying', hiding: 'dadHiding', cosy: 'dadCosy', laughing: 'role_3' },
    { y: -300, life: 'shiver' },
    { quilt: area({ x: 18, y: -14, width: 260, height: 130 }) },
  ),
  tooScary: picture('tooScary', { x: 60, y: -75, active: false }),
});

/** A step of the finger to the side opens the curtain if it is longer than this, in units. */
const SWIPE_STEP = 5;

/**
 * "A ghost at the window, how scary! What now?" Pull the curtain away: the ghost is only the shadow of some fruit that
 * a mouse has piled up.
 */
export class LevelKa9_17 extends KaLevel.on(scene) {
  openTouch() {
    const { bedroom, darkness, mouse, curtain, ghost, dad, quilt, realGhost, tooScary } = this;
    const frightenDad = () => this.react(dad, 'crying');
    this.decoy(bedroom, frightenDad);
    // Too short for head and feet.
    this.drag(quilt, {
      movable: () => false,
      missed: ({ way }) => {
        if (way.x === 0 && way.y === 0) frightenDad();
        else this.react(dad, way.x > 0 ? 'cosy' : 'hiding');
      },
    });
    stir(curtain, 24);
    const open = (touch: Touch) => {
      this.right(touch, 2);
      this.put(curtain, curtain.startPos);
      curtain.picture = 'open';
      darkness.active = false;
      ghost.active = false;
      mouse.run(bob(5));
      dad.picture = 'laughing';
      dad.life = 'breathe';
      // Somebody else is still afraid of the fruit.
      realGhost.run(wait(0.9), show(), bob());
      tooScary.run(wait(0.9), show());
    };
    this.decoy(curtain, 'lift', () => {
      this.react(ghost, 'howling');
      frightenDad();
    });
    this.swipe(curtain, 'x', SWIPE_STEP, open);
  }
}
