import {
  area,
  distance,
  fadeTo,
  forever,
  hopTo,
  inTurn,
  isTap,
  layer,
  levelScene,
  mask,
  meetAlone,
  moveTo,
  offer,
  picture,
  place,
  pulse,
  set,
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
      // The tub, where it is seen beside the waist of the armour.
      tub: area({ x: -108, y: -68, width: 40, height: 50 }),
      curtain: picture('curtain', { x: -265, y: 45, anchorX: 1, springy: false }),
    },
    { x: 100 },
  ),
  general: picture('general', { x: 5, y: 80, active: false }),
  song: picture('song', { x: 60, y: 282, active: false, life: 'float' }),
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
        // Below the curtain, which can be drawn while he passes.
        { body: area({ y: -30, width: 200, height: 250 }) },
      ),
    },
  ),
  hail: picture({ hail: 'hail', imitation: 'imitation' }, { x: 110, y: -85, active: false }),
  noLock: picture('noLock', { x: 120, y: 215, active: false }),
  aboutArmour: picture({ tooHeavy: 'tooHeavy', noWar: 'noWar' }, { x: 30, y: 290, active: false }),
});

/** Where the curtain's rod begins, and the places of its free edge at which it is drawn and at which the rod ends. */
const ROD_START = -352;
const DRAWN = 23;
const ROD_END = 55;
/** Where in the hallway the comrade salutes. */
const AT_ATTENTION = 90;

/**
 * "The camp is full of people. How does Mulan wash her long hair in peace?" Nobody may see that she is a woman: draw
 * the curtain to the right, and she sings behind it. What looks out is a general with a beard of foam, which her
 * comrades want to have as well.
 */
export class LevelSorn7_7 extends WriteLevel.on(scene) {
  openTouch() {
    const { door, girl, tub, man, body } = this;
    this.add_outside_the_window_right(man);
    const start = man.position;
    const end = { x: start.x - this.node.width - man.width };
    man.run(forever(inTurn(place(start), moveTo(end, 4), wait(1))));
    this.#step();
    body.on('start', () => this.#lookAway());
    for (const part of [girl, tub]) part.on('start', () => this.react(girl, 'startled'));
    this.clickError({
      elementNode: door,
      wrongCallback: () => {
        this.react(door, 'banged', 0.5);
        this.showBriefly(this.noLock);
      },
    });
    this.clickClothes();
    this.clickCurtain();
  }

  #step() {
    this.man.flip(['left', 'right'], { fps: 4, times: Infinity });
  }

  /** The comrade who is passing walks on for a moment with his hands over his eyes. */
  #lookAway() {
    if (this.gameOver || this.man.picture === 'polite') return;
    this.man.picture = 'polite';
    this.after(1.2, () => {
      if (this.man.picture !== 'polite') return;
      this.man.picture = 'left';
      this.#step();
    });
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
        clothes.run(fadeTo(0, 0.1));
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
    const { curtain, girl } = this;
    const unfold = () => {
      curtain.scaleX = (curtain.x - ROD_START) / (ROD_END - ROD_START);
    };
    unfold();
    this.clickTarget({
      elementNode: curtain,
      moveY: false,
      limitedRange: 'custom',
      limitedCustomArr: { xMin: curtain.x, xMax: ROD_END },
      endType: 'userCallback',
      moveCallback: unfold,
      endCallback: (event) => {
        if (curtain.x < DRAWN) {
          this.wrong(event);
          this.react(girl, 'startled');
          this.#lookAway();
          if (isTap(event)) offer(curtain);
          return;
        }
        this.right(girl, 3);
        curtain.x = ROD_END;
        unfold();
        this.#salute();
      },
    });
  }

  #salute() {
    const { general, song, man, comrades, hail } = this;
    song.active = true;
    general.run(wait(0.4), show(), pulse(1));
    man.stopRuns();
    man.scaleX = man.x < AT_ATTENTION ? -1 : 1;
    this.#step();
    man.run(moveTo({ x: AT_ATTENTION }, 0.5), set({ scaleX: 1 }), 'saluting', wait(0.9), 'bearded');
    hail.run(wait(0.5), show(), wait(0.9), 'imitation');
    // It becomes the fashion of the camp.
    for (const comrade of comrades)
      comrade.run(
        wait(1.4),
        place({ x: comrade.x - 320 }),
        show(),
        hopTo(comrade.startPos, 0.7, { height: 30, hops: 3 }),
      );
  }
}
