import {
  area,
  bob,
  held,
  hopTo,
  isTap,
  levelScene,
  line,
  type Motion,
  moveTo,
  picture,
  scaleTo,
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
    { x: 60, y: -290, width: 220, height: 250 },
    {
      vase: picture({ whole: 'vase1', unhurt: 'jarUnhurt', cracked: 'jarCracked', broken: 'vase2' }),
      angler: picture('angler', { y: 172, active: false }),
      king: picture('king', { y: 185, active: false }),
    },
  ),
  money: picture('money', { x: 60, y: -340, active: false }),
  lodger: picture('lodger', { x: 0, y: -270, active: false }),
  decree: picture('decree', { x: -25, y: 92, active: false }),
  bitten: picture('bitten', { x: 40, y: 45, active: false }),
  clink: picture('clink', { x: 165, y: -225, active: false }),
  noChange: picture('noChange', { x: 120, y: 215, active: false }),
  tooThick: picture('tooThick', { x: 60, y: -130, active: false }),
});

/** How far the savings jar has to be lifted to break when it drops, in units. */
const BREAKING_HEIGHT = 100;
/** The number of little knocks that break it too. The last but one cracks it. */
const KNOCKS = 3;
/** Where the princess stands once she has paid. */
const IN_DOORWAY = { x: 172, y: -72 };

/**
 * "The princess has no money for the ticket. What now?" Lift the savings jar up high and let it drop. Whoever knocks at
 * it stubbornly, shakes the phone or turns it upside down gets at the money as well. The coin on the ground hangs on a
 * thread: the mouse in the jar fishes with it.
 */
export class LevelIP2_30 extends WriteLevel.on(scene) {
  openTouch() {
    const { door, princess, tears, grip, vase, clink, tooThick, thread, bait, angler, bitten, noChange, king, decree } =
      this;
    let knocks = 0;

    this.setAccelerometerEnabled(true);
    tears.flip(['drops', 'spray'], { fps: 7, times: Infinity });
    this.clickError({ elementNode: door, wrongCallback: () => door.runIfIdle(wobble(1)) });
    this.clickError({
      elementNode: princess,
      wrongCallback: () => {
        tears.active = true;
      },
    });
    // The mouse pulls its coin in, laughs, and casts it again.
    const pullIn = () => {
      if (bait.busy) return;
      thread.active = false;
      bait.run(
        hopTo(RIM, 0.4, { height: 70 }),
        () => {
          bait.opacity = 0;
          this.showBriefly(angler, 2);
          this.showBriefly(bitten, 2);
        },
        wait(2),
        () => {
          bait.opacity = 255;
        },
        hopTo(BAIT, 0.4, { height: 70 }),
        () => {
          thread.active = !this.gameOver;
          stretch(thread, RIM, bait);
        },
      );
    };
    this.clickTarget({
      elementNode: bait,
      limitedRange: 'default',
      endType: 'userCallback',
      moveCallback: () => stretch(thread, RIM, bait),
      endCallback: pullIn,
    });
    // Pulled towards the door, perhaps by her crown, she is told that it can't be changed. The mouse in the jar keeps
    // it.
    princess.on('move', ({ point }) => {
      if (this.gameOver || king.active) return;
      if (grip.covers(point) && !bait.busy) {
        tears.active = noChange.active = false;
        this.react(princess, 'robbed', 2.4);
        this.showBriefly(king, 2.4);
        this.showBriefly(decree, 2.4);
        king.run(bob());
        return;
      }
      tears.active = true;
      if (!noChange.active) this.showBriefly(noChange);
    });
    this.clickTarget({
      elementNode: grip,
      moveX: false,
      limitedRange: 'custom',
      limitedCustomArr: { yMin: grip.y },
      endType: 'userCallback',
      endCallback: (event) => {
        knocks += 1;
        const dropped = !isTap(event) && grip.y - grip.startPos.y >= BREAKING_HEIGHT;
        this.play('click');
        if (dropped || knocks === KNOCKS) return this.drop();
        this.showBriefly(clink);
        if (knocks === KNOCKS - 1) {
          vase.picture = 'cracked';
          tooThick.active = false;
        } else {
          this.showBriefly(tooThick);
          this.react(vase, 'unhurt');
        }
        grip.run(moveTo(grip.startPos, 0.15), () => vase.run(wobble(2)));
      },
    });
  }

  /**
   * Wins: the jar drops from where it is and breaks, the princess pays with half of what was in it, and the mouse that
   * lived there with the rest.
   */
  drop() {
    const { door, princess, tears, grip, vase, money, lodger, thread, bait } = this;
    this.win(2.6);
    for (const lure of [thread, bait]) lure.active = false;
    grip.run(moveTo(grip.startPos, 0.15), () => {
      vase.picture = 'broken';
      money.active = true;
      tears.active = false;
      princess.picture = 'glad';
      money.run(bob(2));
      this.showTick(money);
      door.picture = 'open';
      princess.run(
        wait(0.35),
        together(hopTo(IN_DOORWAY, 0.5, { height: 60 }), scaleTo(0.58, 0.5)),
        () => {
          money.active = false;
          lodger.active = true;
          lodger.run(bob(2));
        },
        bob(2),
      );
    });
  }

  override onAccelerometerChange(accEvent: Motion) {
    const { grip, vase, clink } = this;
    const fling = () => {
      if (held(grip) || grip.busy) return;
      grip.run(moveTo({ y: grip.startPos.y + BREAKING_HEIGHT }, 0.2), () => this.drop());
    };
    const rattle = () => {
      vase.runIfIdle(wobble(2, 8));
      this.showBriefly(clink, 1);
    };
    this.onShake({ accEvent, autoClose: false, progressCallback: rattle, winCallback: fling });
    this.onGravity({ accEvent, type: 'down', winCallback: fling });
  }
}
