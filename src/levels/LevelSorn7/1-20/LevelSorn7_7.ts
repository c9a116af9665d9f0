import {
  distance,
  hopTo,
  isTap,
  layer,
  levelScene,
  mask,
  meetAlone,
  moveTo,
  offer,
  type Point,
  picture,
  place,
  pulse,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('军营里人来人往，木兰怎样安心洗长发？', {
  washroom: picture('bathhouse', { y: -40 }),
  door: picture({ open: 'door', banged: 'doorShut' }, { x: 190, y: 45 }),
  alcove: layer(
    {
      girl: picture({ shy: 'girl', startled: 'girlStartled' }, { x: -70, y: 40, life: 'breathe' }),
      clothes: picture('clothes', { x: -165, y: -70 }),
      curtain: picture('curtain', { x: -265, y: 45, anchorX: 1, springy: false }),
    },
    { x: 100 },
  ),
  general: picture('general', { x: -110, y: 50, active: false }),
  song: picture('song', { x: 60, y: 262, active: false, life: 'float' }),
  hallway: mask(
    { y: -40, width: 506, height: 816 },
    {
      comrades: [
        picture('comrade1', { x: -175, y: -235, active: false }),
        picture('comrade2', { x: -45, y: -250, active: false }),
      ],
      man: picture(
        { left: 'man', right: 'manStepping', polite: 'manPolite', saluting: 'manSaluting', bearded: 'manBearded' },
        { y: -235 },
      ),
    },
  ),
  hail: picture({ hail: 'hail', imitation: 'imitation' }, { x: 110, y: -85, active: false }),
  noLock: picture('noLock', { x: 120, y: 215, active: false }),
  aboutArmour: picture({ tooHeavy: 'tooHeavy', noWar: 'noWar' }, { x: 30, y: 290, active: false }),
});

/**
 * Where the curtain's rod begins, and the places of its free edge at which it hides her face and at which the rod ends.
 */
const ROD_START = -352;
const HIDDEN = -20;
const ROD_END = 55;
/** Where in the hallway the comrade salutes. */
const AT_ATTENTION = 90;

/**
 * "The camp is full of people. How does Mulan wash her long hair in peace?" Nobody may see that she is a woman: draw
 * the curtain to the right. Once her face is hidden, it runs on to the end by itself, and she sings behind it. What
 * looks out is a general with a beard of foam, which her comrades want to have as well.
 */
export class LevelSorn7_7 extends WriteLevel.on(scene) {
  /** Lets the comrade who is passing stop for a moment, with his hands over his eyes. */
  #lookAway = () => {};
  /** Brings the comrade to attention in the middle of the hallway. */
  #salute = () => {};

  openTouch() {
    const { door } = this;
    this.#walkPast();
    // It bangs at a push too, but only a tap is a mistake.
    this.clickTarget({
      elementNode: door,
      endType: 'error',
      startCallback: () => {
        this.react(door, 'banged', 0.5);
        this.showBriefly(this.noLock);
      },
    });
    this.clickClothes();
    this.clickCurtain();
  }

  /** One comrade after the other passes, until the level is won. */
  #walkPast() {
    const { man } = this;
    this.add_outside_the_window_right(man);
    const start = man.position;
    const end = { x: start.x - this.node.width - man.width };
    const walkFrom = (from: Point) => {
      man.flip(['left', 'right'], { fps: 4, times: Infinity });
      const seconds = (4 * (from.x - end.x)) / (start.x - end.x);
      man.run(place(from), moveTo(end, seconds), wait(1), () => this.gameOver || walkFrom(start));
    };
    walkFrom(start);
    this.#lookAway = () => {
      man.stopRuns();
      man.picture = 'polite';
      man.run(wait(1.2), () => walkFrom(man.position));
    };
    this.#salute = () => {
      man.stopRuns();
      man.flip(['left', 'right'], { fps: 8, times: Infinity });
      man.scaleX = man.x < AT_ATTENTION ? -1 : 1;
      man.run(moveTo({ x: AT_ATTENTION, y: start.y }, 0.5), () => {
        man.stopFlip();
        man.scaleX = 1;
        man.picture = 'saluting';
        this.hail.active = true;
        this.after(0.9, () => {
          man.picture = 'bearded';
          this.hail.picture = 'imitation';
          // It becomes the fashion of the camp.
          for (const comrade of this.comrades) {
            comrade.active = true;
            comrade.run(place({ x: comrade.x - 320 }), hopTo(comrade.startPos, 0.7, { height: 30, hops: 3 }));
          }
        });
      });
    };
  }

  /** The armour is too heavy for one finger. Two can clear it away, which helps nobody. */
  clickClothes() {
    const { clothes, girl, aboutArmour } = this;
    this.clickTarget({
      elementNode: clothes,
      twoFinger: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => !meetAlone(clothes, girl),
      endCallback: () => {
        clothes.active = false;
      },
      wrongCallback: () => {
        clothes.runIfIdle(wobble());
        // One finger doesn't move it at all.
        aboutArmour.picture = distance(clothes, clothes.startPos) > 0 ? 'noWar' : 'tooHeavy';
        this.showBriefly(aboutArmour);
      },
    });
  }

  clickCurtain() {
    const { curtain, girl, general, song } = this;
    const unfold = () => {
      curtain.scaleX = (curtain.x - ROD_START) / (ROD_END - ROD_START);
    };
    unfold();
    let pulls = 0;
    this.clickTarget({
      elementNode: curtain,
      moveY: false,
      limitedRange: 'custom',
      limitedCustomArr: { xMin: curtain.x, xMax: ROD_END },
      endType: 'userCallback',
      moveCallback: unfold,
      endCallback: (event) => {
        if (isTap(event)) {
          this.wrong(event, 'click');
          return offer(curtain);
        }
        pulls += 1;
        // The first short pull startles her. At the second, she helps.
        if (curtain.x < HIDDEN && pulls < 2) {
          this.react(girl, 'startled');
          this.#lookAway();
          return;
        }
        this.right(girl, 3);
        curtain.x = ROD_END;
        unfold();
        song.active = true;
        general.run(wait(0.4), show(), pulse(1));
        this.#salute();
      },
    });
  }
}
