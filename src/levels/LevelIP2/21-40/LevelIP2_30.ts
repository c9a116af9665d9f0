import {
  area,
  bob,
  hopTo,
  isTap,
  levelScene,
  type Motion,
  moveTo,
  picture,
  scaleTo,
  together,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('公主没带钱，买不了门票怎么办？', {
  park: picture('park', { y: -40 }),
  door: picture({ shut: 'door', open: 'doorOpen' }, { x: 145, y: -20 }),
  princess: picture(
    { sad: 'beier', glad: 'princessGlad' },
    { x: -130, y: -90, life: 'breathe' },
    { tears: picture({ drops: 'tears1', spray: 'tears2' }, { y: 65, active: false }) },
  ),
  // The grip is a little wider than the jar that it carries.
  grip: area(
    { x: 60, y: -290, width: 220, height: 250 },
    { vase: picture({ whole: 'vase1', unhurt: 'jarUnhurt', broken: 'vase2' }) },
  ),
  money: picture({ both: 'money', change: 'change' }, { x: 60, y: -340, active: false }),
  clink: picture('clink', { x: 165, y: -225, active: false }),
  tooThick: picture('tooThick', { x: 60, y: -130, active: false }),
});

/** How far the savings jar has to be lifted to break when it drops, in units. */
const BREAKING_HEIGHT = 150;
/** Where the princess stands once she has paid. */
const IN_DOORWAY = { x: 172, y: -72 };

/** "The princess has no money for the ticket. What now?" Lift the savings jar up high and let it drop. */
export class LevelIP2_30 extends WriteLevel.on(scene) {
  openTouch() {
    const { door, princess, tears, grip, vase, money, clink, tooThick } = this;
    const smash = () => {
      vase.picture = 'broken';
      money.active = true;
      tears.active = false;
      princess.picture = 'glad';
      money.run(bob(2));
      this.showTick(money);
      door.picture = 'open';
      princess.run(
        wait(0.35),
        () => {
          money.picture = 'change';
        },
        together(hopTo(IN_DOORWAY, 0.5, { height: 60 }), scaleTo(0.58, 0.5)),
        bob(2),
      );
    };

    this.setAccelerometerEnabled(true);
    tears.flip(['drops', 'spray'], { fps: 7, times: Infinity });
    this.clickError({ elementNode: door, wrongCallback: () => door.runIfIdle(wobble(1)) });
    this.clickError({
      elementNode: princess,
      wrongCallback: () => {
        tears.active = true;
      },
    });
    this.clickTarget({
      elementNode: grip,
      moveX: false,
      limitedRange: 'custom',
      limitedCustomArr: { yMin: grip.y },
      endType: 'userCallback',
      endCallback: (event) => {
        if (this.gameOver) return;
        const breaks = !isTap(event) && grip.y - grip.startPos.y >= BREAKING_HEIGHT;
        if (breaks) {
          this.play('click');
          this.win(1.8);
          grip.run(moveTo(grip.startPos, 0.15), smash);
          return;
        }
        this.wrong(event, 'click');
        this.showBriefly(clink);
        this.showBriefly(tooThick);
        this.react(vase, 'unhurt');
        grip.run(moveTo(grip.startPos, 0.15), () => vase.run(wobble(2)));
      },
    });
  }

  /** A jar that is shaken or turned over with the phone rattles, but keeps its coins. */
  rattle() {
    if (this.gameOver || this.vase.busy) return;
    this.vase.run(wobble(2, 8));
    this.showBriefly(this.clink, 1);
  }

  override onAccelerometerChange(accEvent: Motion) {
    this.onShake({ accEvent, autoClose: false, progressCallback: () => this.rattle() });
    this.onGravity({ accEvent, type: 'down', winCallback: () => this.rattle() });
  }
}
