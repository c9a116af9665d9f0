import {
  bob,
  hide,
  hopBy,
  hopTo,
  levelScene,
  meet,
  middleOf,
  moveTo,
  picture,
  scaleTo,
  set,
  together,
  turnBy,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('小偷溜进来了，用什么吓他一跳？', {
  bedroom: picture('bedroom', { y: -40 }),
  thief: picture(
    { sneaking: 'theif1', listening: 'thiefListening', caught: 'theif2' },
    { x: 130, y: -60, life: 'breathe' },
  ),
  bed: picture('bed', { x: -105, y: -215 }),
  cactus: picture('cactus', { x: -105, y: -155, life: 'sway' }),
  quilt: picture({ tuckedIn: 'quiltPlain', labelled: 'quilt' }, { x: -105, y: -290 }),
  song: picture('song', { x: -30, y: -40, life: 'float' }),
  tooFar: picture('tooFar', { x: -75, y: -20, active: false }),
  mask: picture('mask', { x: 160, y: -375 }),
  colleague: picture({ none: null, singing: 'colleague', masked: 'masked' }, { x: 30, y: 165 }),
});

/** The places over the thief, in units from his middle, to which the cactus leaps and from which it lands on him. */
const LEAP = { x: 40, y: 270 };
const LANDING = { x: -80, y: 197 };

/**
 * "A thief has crept in. What will startle him?" Drop the singing toy cactus on him. It hides under the quilt, which is
 * so thick that it takes two fingers, sideways. The ogre's mask only makes him think that he has met a colleague; on
 * the cactus it nearly works.
 */
export class LevelSorn5_235 extends WriteLevel.on(scene) {
  openTouch() {
    const { thief, bed, cactus, quilt, song, tooFar, mask, colleague } = this;
    let isPulledAside = false;
    this.clickTarget({
      elementNode: quilt,
      limitedRange: 'visible',
      twoFinger: true,
      moveY: false,
      startCallback: () => {
        quilt.runIfIdle(wobble(1, 2));
        if (!isPulledAside) this.react(quilt, 'labelled', 2.5);
      },
      endType: 'error',
      moveCallback: () => {
        if (isPulledAside) return;
        isPulledAside = true;
        this.flash(quilt, {}, 0); // the label has been understood
        // He has heard something.
        thief.picture = 'listening';
        song.run(together(scaleTo(1.4, 0.3), moveTo({ x: -130, y: -25 }, 0.3))); // nothing muffles the toy any more
      },
    });
    // Masks don't frighten him: he wears one himself.
    this.clickTarget({
      elementNode: mask,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        if (mask.busy) return;
        song.runIfIdle(bob(3));
        if (!meet(mask, cactus)) {
          this.react(colleague, 'singing', 2.5);
          this.moveTargetTo(mask);
          return;
        }
        this.react(colleague, 'masked', 2.5);
        this.react(thief, 'listening', 2.5);
        thief.runIfIdle(wobble(2, 4));
        mask.run(moveTo({ x: cactus.x, y: cactus.y + 20 }, 0.15), wobble(4, 8), wait(1), moveTo(mask.startPos, 0.3));
      },
    });
    this.clickError({ elementNode: bed });
    this.clickError({ elementNode: thief });
    this.clickTarget({
      elementNode: cactus,
      limitedRange: 'default',
      // The notes over the bed go with the toy.
      moveCallback: () => {
        song.active = false;
      },
      endType: 'crashCallback',
      // Not beside him: his picture is as wide as his arms.
      crashResultFun: () => meet(cactus, middleOf(thief, 0.6, 0.8)),
      wrongCallback: () => {
        song.active = true;
        this.showBriefly(tooFar);
      },
      endCallback: () => {
        this.win(2.8);
        song.active = false;
        const over = ({ x, y }: typeof LEAP) => ({ x: thief.x + x, y: thief.y + y });
        const land = together(turnBy(1080, 0.75), moveTo(over(LANDING), 0.75));
        cactus.run(hopTo(over(LEAP), 0.75, { height: 60 }), land, hide());
        // He was to be given a jump, and gets several.
        thief.run('listening', wait(1.5), 'caught', hopBy({}, 0.5, { height: 80 }), set({ life: 'hop' }));
        this.after(1.5, () => this.showTick({ x: 0, y: 0 }));
      },
    });
  }
}
