import {
  area,
  bob,
  hide,
  hopTo,
  isTap,
  levelScene,
  line,
  type Motion,
  moveTo,
  picture,
  scaleTo,
  set,
  show,
  stretch,
  together,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** Where a coin lies as bait, and the rim of the jar, from which its thread comes. */
const BAIT = { x: 208, y: -392 };
const RIM = { x: 70, y: -178 };

const scene = levelScene('公主没带钱，买不了门票怎么办？', {
  park: picture('park', { y: -40 }),
  door: picture({ shut: 'door', open: 'doorOpen' }, { x: 145, y: -20 }),
  princess: picture(
    { sad: 'beier', robbed: 'princessRobbed', glad: 'princessGlad' },
    { x: -130, y: -90, life: 'breathe' },
    { tears: picture({ drops: 'tears1', spray: 'tears2' }, { y: 65, active: false }) },
  ),
  thread: line(RIM, BAIT, { thickness: 3 }),
  bait: picture('money', { ...BAIT, scale: 0.9 }),
  // The grip is a little wider than the jar that it carries.
  grip: area(
    { x: 60, y: -290, width: 190, height: 250 },
    {
      vase: picture({ whole: 'vase1', unhurt: 'jarUnhurt', broken: 'vase2' }),
      mouse: picture({ none: null, fishing: 'angler', reigning: 'king' }, { y: 172 }),
    },
  ),
  money: picture('money', { x: 60, y: -340, active: false }),
  lodger: picture('lodger', { x: 0, y: -270, active: false }),
  tooThick: picture('tooThick', { x: 60, y: -130, active: false }),
  noChange: picture('noChange', { x: 120, y: 215, active: false }),
});

/** How far the savings jar has to be lifted to break when it drops, in units. */
const BREAKING_HEIGHT = 150;
/** Where the princess stands once she has paid. */
const IN_DOORWAY = { x: 172, y: -72 };

/**
 * "The princess has no money for the ticket. What now?" Lift the savings jar up high and let it drop. The coin on the
 * ground hangs on a thread: the mouse in the jar fishes with it.
 */
export class LevelIP2_30 extends WriteLevel.on(scene) {
  openTouch() {
    const { door, princess, tears, grip, vase, mouse, thread, bait, tooThick, noChange } = this;
    this.setAccelerometerEnabled(true);
    tears.flip(['drops', 'spray'], { fps: 7, times: Infinity });
    this.clickError({ elementNode: door, wrongCallback: () => door.runIfIdle(wobble(1)) });
    this.clickError({ elementNode: princess, wrongCallback: () => tears.run(show()) });
    // Her crown can't be changed at the door. The mouse in the jar keeps it.
    princess.on('move', ({ point }) => {
      if (!grip.covers(point)) return this.showBriefly(noChange);
      noChange.active = false;
      this.react(princess, 'robbed');
      this.react(mouse, 'reigning');
    });
    // The mouse pulls its coin in, laughs, and casts it again.
    this.clickTarget({
      elementNode: bait,
      limitedRange: 'default',
      endType: 'userCallback',
      moveCallback: () => stretch(thread, RIM, bait),
      endCallback: () => {
        if (bait.busy) return;
        thread.run(hide(), wait(2.8), show(), () => stretch(thread, RIM, BAIT));
        bait.run(hopTo(RIM, 0.4, { height: 70 }), set({ opacity: 0 }), () => this.react(mouse, 'fishing'));
        bait.run(wait(2.4), set({ opacity: 255 }), hopTo(BAIT, 0.4, { height: 70 }));
      },
    });
    this.clickTarget({
      elementNode: grip,
      moveX: false,
      limitedRange: 'custom',
      limitedCustomArr: { yMin: grip.y },
      endType: 'userCallback',
      endCallback: (event) => {
        this.play('click');
        if (!isTap(event) && grip.y - grip.startPos.y >= BREAKING_HEIGHT) return this.drop();
        this.wrong(event);
        this.react(vase, 'unhurt');
        this.showBriefly(tooThick);
        grip.run(moveTo(grip.startPos, 0.15), () => vase.run(wobble(2)));
      },
    });
  }

  /** Wins: the jar drops and breaks. The princess pays with one coin, and the mouse that lived there with the other. */
  drop() {
    const { door, princess, tears, grip, vase, money, lodger, thread, bait } = this;
    this.win(2.6);
    for (const stray of [thread, bait, tears]) stray.opacity = 0;
    grip.run(moveTo(grip.startPos, 0.15), () => this.showTick(money));
    vase.run(wait(0.15), 'broken');
    money.run(wait(0.15), show(), wait(0.85), hide());
    door.run(wait(0.15), 'open');
    princess.run(wait(0.15), 'glad', wait(0.35), together(hopTo(IN_DOORWAY, 0.5, { height: 60 }), scaleTo(0.58, 0.5)));
    lodger.run(wait(1), show(), bob(2));
  }

  /** Shaken or turned upside down with the phone, the jar only rattles. */
  override onAccelerometerChange(accEvent: Motion) {
    const rattle = () => {
      this.vase.runIfIdle(wobble(2, 8));
      this.showBriefly(this.tooThick);
    };
    this.onShake({ accEvent, autoClose: false, progressCallback: rattle, winCallback: rattle });
    this.onGravity({ accEvent, type: 'down', winCallback: rattle });
  }
}
