import { bob, distance, hopTo, isTap, levelScene, picture, SornLevel, scaleTo, set, show, wait, wobble } from '#kit';

const scene = levelScene('奶奶的灵感灯泡不见了，找个替身！', {
  parlour: picture('parlour', { y: -40 }),
  thought: picture('wire', { x: -95, y: 60 }),
  light: picture('light', { x: -95, y: 60, active: false, life: 'flicker' }),
  shelf: picture('shelf', { x: 95, y: 225 }),
  pear: picture({ plain: 'prop1', shining: 'pearShining', scared: 'pearScared' }, { x: 186, y: 285 }),
  hammer: picture('prop2', { x: 3, y: 287 }),
  screwdriver: picture('prop3', { x: 97, y: 287 }),
  ledge: picture('ledge', { x: 183, y: 62 }),
  apple: picture('apple', { x: 183, y: 114 }),
  noBulb: picture('noBulb', { x: 80, y: 0, active: false }),
  dinner: picture('dinner', { x: 95, y: 5, active: false }),
  tv: picture({ off: 'tv', scene1: 'tv1', scene2: 'tv2' }, { x: -110, y: -300, springy: false }),
  curtain: picture('curtain', { x: -110, y: -325, springy: false }),
  grandma: picture(
    {
      squinting: 'grandma',
      grumbling: 'grandmaGrumbling',
      bumped: 'grandmaBumped',
      delighted: 'grandmaDelighted',
      cooking: 'grandmaCooking',
    },
    { x: 140, y: -235, life: 'breathe' },
  ),
});

/** The gap in the thought, where the bulb of an idea should shine. */
const GAP = { x: -95, y: 80 };
/** The units from the gap at which the pear touches the thought, which is round. */
const REACH = 240;
/** Where the apple bumps against grandma's head. */
const ON_HER_HEAD = { x: 140, y: -40 };
/** How far two fingers have to pull the cloth down before the television plays, in units. */
const UNVEILED = 151;

/**
 * "Grandma's bulb of ideas is gone. Find a stand-in!" Drag the pear into her thoughts: upside down it looks like a
 * bulb, and it is an idea, too. It pales when it hears what the idea is. The apple only falls on her head.
 */
export class LevelSorn5_115 extends SornLevel.on(scene) {
  openTouch() {
    const { thought, light, pear, hammer, screwdriver, apple, noBulb, dinner, tv, curtain, grandma } = this;
    const grumble = () => this.react(grandma, 'grumbling');
    this.decoy([tv, thought], grumble);
    this.touch(grandma, { on: 'press', silent: true }, grumble);
    // The television can be slid behind her, with its cloth.
    this.touch(grandma, { on: 'release', silent: true }, (touch) => {
      if (touch.over(curtain) ? isTap(touch.event) : touch.over(tv)) this.wrong(touch, 'click');
    });
    this.drag([pear, hammer, screwdriver], {
      within: 'middle',
      to: thought,
      fits: (prop) => prop === pear && distance(pear, GAP) < REACH,
      missSound: 'click',
      missed: (_touch, prop) => {
        prop.runIfIdle(wobble());
        grumble();
      },
      hit: (touch) => {
        this.play('click');
        this.put(pear, GAP, 0);
        this.right(touch, 2);
        light.run(show());
        grandma.run('delighted', bob(), wait(0.5), 'cooking');
        dinner.run(wait(0.9), show());
        pear.run('shining', scaleTo(1.3, 0.3), wait(1), 'scared', set({ life: 'shiver' }));
      },
    });

    // An apple falls on her head, as apples do, but inspires nobody.
    this.drag(apple, {
      when: () => !apple.busy,
      to: thought,
      tap: 'offer',
      miss: 'home',
      hit: () => {
        apple.run(hopTo(ON_HER_HEAD, 0.5, { height: 50 }), () => {
          if (this.gameOver) return;
          this.react(grandma, 'bumped', 2);
          this.showBriefly(noBulb);
          apple.run(wait(0.3), hopTo(apple.startPos, 0.5, { height: 40 }));
        });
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
