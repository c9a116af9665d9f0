import {
  bob,
  eased,
  hide,
  KaLevel,
  levelScene,
  type Motion,
  meet,
  picture,
  show,
  turnTo,
  upsideDown,
  wait,
  wobble,
} from '#kit';

/** The seconds after the win at which the mask swings round, for a player who is turning the phone back. */
const SWING_AFTER = 0.7;

/** The pull to either side from which a tilted phone is answered, in g. */
const SIDEWAYS = 0.5;

const scene = levelScene('不许动手，让她的面具变好看', {
  shop: picture('shop', { y: -40 }),
  stick: picture('stick', { x: 42, y: -40 }),
  maskBox: picture({ shut: 'maskBox', open: 'maskBoxOpen' }, { x: 52, y: -370 }),
  lady: picture({ glum: 'role', glad: 'ladyGlad' }, { x: -110, y: -185 }),
  mask: picture(
    { frowning: 'mask', smiling: 'maskSmiling' },
    { x: 90, y: 150, life: 'breathe' },
    { scribble: picture('scribble', { y: 30, active: false }) },
  ),
  cat: picture({ bored: 'cat', scared: 'catScared', smitten: 'catSmitten' }, { x: 180, y: -262, life: 'breathe' }),
  brush: picture('brush', { x: 40, y: -285 }),
  worse: picture('worse', { x: 95, y: -140, active: false }),
  onItsHead: picture('onItsHead', { x: -10, y: -215, active: false }),
  hearts: picture('hearts', { x: 180, y: -120, active: false, life: 'float' }),
});

/**
 * "Hands off: make her mask look pretty." Turn the phone over: she holds it upside down, and the right way up it
 * smiles. A brush only makes it worse.
 */
export class LevelKa10_19 extends KaLevel.on(scene) {
  openTouch() {
    const { stick, lady, mask, maskBox, cat, hearts, brush, worse, scribble, onItsHead } = this;
    this.decoy([lady, mask, stick], () => {
      this.react(cat, 'scared');
      cat.runIfIdle(bob(1, 70));
    });
    for (const thing of [maskBox, cat])
      this.touch(thing, () => {
        this.react(cat, 'scared');
        thing.runIfIdle(wobble());
      });
    this.drag(brush, {
      miss: 'home',
      tap: () => brush.runIfIdle(wobble()),
      missed: () => {
        if (!meet(brush, mask)) return;
        this.showBriefly(scribble, 2.4);
        this.showBriefly(worse, 2.4);
        this.react(cat, 'scared', 2.4);
        cat.runIfIdle(bob(1, 40));
      },
    });
    this.tilt(upsideDown, () => {
      this.right(lady, 2.8);
      lady.picture = 'glad';
      hearts.run(show(), wait(SWING_AFTER + 0.7), hide());
      cat.run('smitten', wait(SWING_AFTER + 0.7), 'scared');
      // The old mouth disappears under the hair.
      mask.run(wait(SWING_AFTER), 'smiling', eased(turnTo(180, 0.5), 'backOut'));
      // Somebody has stood on his head in the box, too.
      maskBox.run(wait(SWING_AFTER), eased(turnTo(180, 0.5), 'backOut'), wait(0.2), 'open');
      onItsHead.run(wait(SWING_AFTER + 0.7), show());
      brush.run(wait(SWING_AFTER + 0.7), hide());
    });
  }

  /** Turned only sideways, the mask sways, and the cat is afraid of it. */
  override onAccelerometerChange(reading: Motion) {
    super.onAccelerometerChange(reading);
    if (this.gameOver || Math.abs(reading.x) < SIDEWAYS) return;
    this.react(this.cat, 'scared');
    this.mask.runIfIdle(wobble(2, 10));
  }
}
