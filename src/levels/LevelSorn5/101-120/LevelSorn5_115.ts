import { bob, isTap, levelScene, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('灯泡不见了，找个替身顶一下！', {
  parlour: picture('parlour', { y: -40 }),
  gloom: picture('gloom', { y: -40 }),
  light: picture('light', { y: -40, active: false, life: 'flicker' }),
  cord: picture('wire', { x: -130, y: 270 }),
  shelf: picture('shelf', { x: 95, y: 50 }),
  pear: picture({ plain: 'prop1', shining: 'pearShining' }, { x: 97, y: 110 }),
  hammer: picture('prop2', { x: 3, y: 112 }),
  screwdriver: picture('prop3', { x: 186, y: 112 }),
  tv: picture({ off: 'tv', scene1: 'tv1', scene2: 'tv2' }, { x: -110, y: -300, springy: false }),
  curtain: picture('curtain', { x: -110, y: -325, springy: false }),
  grandma: picture(
    { squinting: 'grandma', grumbling: 'grandmaGrumbling', delighted: 'grandmaDelighted' },
    { x: 140, y: -235, life: 'breathe' },
  ),
});

/** Where the pear hangs, from the middle of the cord. */
const HANGING = { x: 0, y: -92 };
/** How far two fingers have to pull the cloth down before the television plays, in units. */
const UNVEILED = 151;

/**
 * "The light bulb is gone. Find a stand-in!" Drag the pear to the cord: none of the tools looks like a bulb, but a pear
 * does.
 */
export class LevelSorn5_115 extends SornLevel.on(scene) {
  openTouch() {
    const { gloom, light, cord, pear, hammer, screwdriver, tv, curtain, grandma } = this;
    const grumble = () => this.react(grandma, 'grumbling');
    this.decoy([tv, cord], grumble);
    this.drag([pear, hammer, screwdriver], {
      within: 'middle',
      to: cord,
      fits: (prop) => prop === pear,
      missSound: 'click',
      missed: (_touch, prop) => {
        prop.runIfIdle(wobble());
        grumble();
      },
      hit: (touch) => {
        this.play('click');
        this.put(pear, { x: cord.x + HANGING.x, y: cord.y + HANGING.y }, 0);
        this.right(touch);
        gloom.active = false;
        light.active = true;
        pear.picture = 'shining';
        grandma.picture = 'delighted';
        grandma.run(bob());
      },
    });

    // One finger slides the cloth with the television; two pull it down.
    let playing = false;
    const slideTo = (x: number) => {
      const limit = (this.node.width - curtain.width) / 2;
      curtain.x = Math.min(limit, Math.max(-limit, x));
      tv.x = curtain.x;
    };
    const pullTo = (y: number) => {
      curtain.y = Math.min(curtain.startPos.y, Math.max(-this.node.height / 2, y));
      const unveiled = curtain.startPos.y - curtain.y >= UNVEILED;
      if (unveiled === playing) return;
      playing = unveiled;
      if (playing) tv.flip(['scene1', 'scene2'], { fps: 10, times: Infinity });
      else tv.stopFlip();
    };
    this.touch(curtain, 'move', ({ step, event }) => {
      if (event.fingers.length >= 2) pullTo(curtain.y + step.y / event.fingers.length);
      else slideTo(curtain.x + step.x);
    });
    this.touch(curtain, 'lift', (touch) => {
      if (!isTap(touch.event)) return;
      this.wrong(touch);
      grumble();
    });
  }
}
