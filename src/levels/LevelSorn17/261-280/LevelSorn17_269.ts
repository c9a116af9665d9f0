/*
 * Sets a scene of a crow, a soda and three stones, and ties touch and motion to it. Only shaking
 * the phone leads to `gush`, which calls the win and then starts separate runs for the soda, fizz,
 * crow, burp and stones. Most of those wait for the shared BURP delay, so that they change at the
 * same moment. The other gestures end in short reactions made from `frothUp` and `dizzy`.
 */
import {
  bob,
  hide,
  hopBy,
  levelScene,
  moveBy,
  onSide,
  picture,
  SornLevel,
  scaleTo,
  shaken,
  show,
  together,
  upsideDown,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('乌鸦口渴了，怎样才能喝到柠檬汽水？', {
  desert: picture('desert', { y: -40 }),
  sun: picture({ smug: 'sun', laughing: 'sunLaughing' }, { x: 150, y: 260, life: 'breathe' }),
  soda: picture(
    { still: 'lemon1', gushing: 'lemon2', drunk: 'lemon3' },
    { x: -130, y: -130 },
    {
      fizz: picture('fizz', { y: -10, life: 'float' }),
      froth: picture('froth', { y: 60, active: false, life: 'shiver' }),
    },
  ),
  crow: picture(
    { thirsty: 'crow', dizzy: 'crowDizzy', drinking: 'crowDrinking', burping: 'crowBurping' },
    { x: 125, y: -200, life: 'breathe' },
  ),
  burp: picture('burp', { x: 105, y: 45, active: false }),
  protest: picture('protest', { x: 105, y: -55, active: false }),
  stones: [-150, -20, 120].map((x) => picture('stone', { x, y: -385 })),
});

/** When the crow has drunk its fill, in seconds after the win. */
const BURP = 1.1;

/**
 * "The crow is thirsty. How does it get at the soda?" Shake the phone: unlike the fable's water, soda gushes, and makes
 * it burp.
 */
export class LevelSorn17_269 extends SornLevel.on(scene) {
  openTouch() {
    const { sun, soda, fizz, froth, crow, burp, protest, stones } = this;
    const frothUp = () => {
      soda.runIfIdle(wobble(2, 4));
      this.showBriefly(froth, 0.8);
    };
    const dizzy = () => this.react(crow, 'dizzy');
    const gush = () => {
      this.right(soda, 2);
      soda.run('gushing', wait(BURP), 'drunk');
      fizz.run(wait(BURP), hide());
      // This run has no wait(BURP): 'burping' comes when bob() and the 0.5 s of growing are over,
      // so a change to BURP or to these steps shifts the crow against its burp.
      crow.run('drinking', bob(), together(scaleTo(1.3, 0.5), moveBy({ x: -22, y: 26 }, 0.5)), 'burping');
      burp.run(wait(BURP), show());
      // The empty offset makes the stones hop on the spot.
      for (const stone of stones) stone.run(wait(BURP), hopBy({}, 0.3, { height: 30 }));
    };

    this.touch(sun, { silent: true }, () => this.react(sun, 'laughing'));
    this.decoy(crow, dizzy);
    this.decoy(soda, frothUp);
    this.drag(stones, {
      missed: (touch) => {
        dizzy();
        // A stone dropped elsewhere only makes the crow dizzy; over the soda it also brings the
        // froth and the protest.
        if (!touch.over(soda)) return;
        frothUp();
        this.showBriefly(protest);
      },
    });
    this.tilt(shaken({ progress: () => soda.runIfIdle(wobble(1, 4)) }), gush);
    // Tipped over, it only froths.
    this.tilt(
      (motion) => {
        // The test of `froth.active` keeps a phone that stays tipped from starting the froth again
        // while it still shows.
        if (!froth.active && [onSide('left'), onSide('right'), upsideDown].some((pose) => pose(motion))) frothUp();
        return false;
      },
      () => {},
    );
  }
}
