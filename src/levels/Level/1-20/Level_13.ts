import { area, bob, FirstLevel, hopTo, levelScene, picture, set, show, turnTo, wait } from '#kit';

const scene = levelScene('福怎么还没到？', {
  room: picture('room', { y: -40 }),
  blessing: picture({ hanging: 'blessing', arrived: 'blessingArrived' }, { y: 130, springy: false }),
  window: picture({ shut: 'window', open: 'windowOpen' }, { y: 126 }),
  latch: picture('latch', { x: 160, y: 112 }),
  stars: picture('stars', { x: 105, y: 240, active: false, life: 'flicker' }),
  lanterns: [-208, 208].map((x) => picture('lantern', { x, y: 290, life: 'sway' })),
  cat: picture(
    { calm: 'cat', puzzled: 'catPuzzled', freezing: 'catFreezing', glad: 'catGlad' },
    { x: 160, y: -360, life: 'breathe' },
  ),
  grandma: picture(
    { waiting: 'grandma', shrugging: 'grandmaShrugging', freezing: 'grandmaFreezing', glad: 'grandmaGlad' },
    { x: -70, y: -270, life: 'breathe' },
  ),
  outside: picture('outside', { x: 75, y: -95, active: false }),
  fromBelow: picture('fromBelow', { x: 118, y: -235, active: false }),
  nearly: picture('nearly', { x: -5, y: -95, active: false }),
  family: picture('family', { y: 6, active: false }),
  hello: picture({ here: 'hello', five: 'fiveOfUs' }, { x: 82, y: -97, active: false }),
  pane: area({ y: 130, width: 270, height: 270 }),
});

/** Where the blessing lands in the room, and where grandma and the cat make way for it. */
const INDOORS = { x: 88, y: -272 };
const ASIDE = { x: -105, y: -270 };
const BESIDE_GRANDMA = { x: -200, y: -372 };
/** The pull towards the phone's top edge, in g, above which it stands on its head. */
const UPSIDE_DOWN = 0.95;
/** How far a finger has to go round the blessing to show that the player wants to turn it, in degrees. */
const MEANS_TO_TURN = 60;
/** How far the wind turns the blessing when the window is open, in degrees. */
const BLOWN = 105;

/**
 * "Why hasn't the blessing arrived yet?" Turn the phone upside down: the words for "arrived" and "upside down" sound
 * alike, so a blessing that stands on its head has arrived. Turned by a finger, it swings back, and the cat shows who
 * else could stand on his head. An open window lets in nothing but wind, which nearly turns the blessing over. Once it
 * has arrived, the blessing jumps into the room with its luggage and its family: "five blessings at the door" is a
 * saying.
 */
export class Level_13 extends FirstLevel.on(scene) {
  override readonly crossScale = 1;

  openTouch() {
    const { node, blessing, stars, cat, grandma, outside, fromBelow, family, hello, pane, window, latch, nearly } =
      this;
    let arriving = false;
    const shrug = () => {
      this.react(grandma, 'shrugging');
      this.react(cat, 'puzzled');
      this.showBriefly(outside);
    };
    this.decoy(node, { when: () => !arriving }, shrug);

    // The window can be opened, but only the cold comes in.
    this.touch(latch, { on: 'lift', when: () => !arriving }, (touch) => {
      this.wrong(touch);
      this.react(window, 'open', 2.4);
      this.react(grandma, 'freezing', 2.4);
      this.react(cat, 'freezing', 2.4);
      blessing.stopRuns();
      blessing.run(turnTo(BLOWN, 0.5), wait(0.2), turnTo(-30, 0.4), turnTo(15, 0.3), turnTo(0, 0.2));
      this.after(0.5, () => !arriving && this.showBriefly(nearly, 1.9));
    });

    let angle = 0;
    this.touch(pane, { on: 'press', when: () => !arriving }, () => {
      angle = 0;
      blessing.stopRuns();
    });
    this.turn(pane, {
      when: () => !arriving,
      turned: (by) => {
        angle += by;
        blessing.rotation += by;
      },
    });
    const arrive = () => {
      arriving = true;
      blessing.stopRuns();
      blessing.run(wait(0.5), turnTo(180, 0.5), () => {
        this.win(3);
        // Now it has arrived indeed: it jumps in, with its luggage.
        blessing.run('arrived', set({ rotation: 0, z: 1 }), hopTo(INDOORS, 0.7, { height: 90 }));
        grandma.run('glad', hopTo(ASIDE, 0.5, { height: 30 }));
        cat.run('glad', hopTo(BESIDE_GRANDMA, 0.5, { height: 60 }));
        stars.active = true;
        // They always come in fives.
        hello.run(wait(0.7), show(), wait(0.8), 'five');
        family.run(wait(1.5), show(), bob(3));
      });
    };
    this.touch(pane, { on: 'lift', when: () => !arriving }, (touch) => {
      blessing.run(turnTo(0, 0.3));
      this.wrong(touch);
      if (Math.abs(angle) < MEANS_TO_TURN) return shrug();
      this.react(cat, 'glad', 2.4);
      cat.runIfIdle(turnTo(180, 0.3), wait(1.8), turnTo(0, 0.3));
      this.showBriefly(fromBelow, 2.2);
    });
    this.tilt(({ y }) => y > UPSIDE_DOWN, { silent: true, when: () => !arriving }, arrive);
  }
}
