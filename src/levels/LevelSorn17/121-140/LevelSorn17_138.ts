import {
  bob,
  EarlySorn17Level,
  hopTo,
  inTurn,
  levelScene,
  meet,
  middleOf,
  moveTo,
  picture,
  stir,
  times,
  wobble,
} from '#kit';

const scene = levelScene('唱得真好！让台下响起掌声吧', {
  stage: picture('stage', { y: -40 }),
  confetti: picture('confetti', { y: 170, active: false, life: 'float' }),
  grandpa: picture(
    { asleep: 'grandpa', drowsy: 'grandpaDrowsy', awake: 'grandpaAwake' },
    { x: -172, y: 60, life: 'breathe' },
  ),
  singer: picture(
    { waiting: 'singer', hurt: 'singerHurt', louder: 'singerLouder', moved: 'singerMoved', baffled: 'singerBaffled' },
    { x: 65, y: 60, life: 'breathe' },
  ),
  clap: picture('clap', { y: -130, active: false, life: 'flicker' }),
  leftPalm: picture('hand', { x: -135, y: -305, life: 'sway' }),
  rightPalm: picture('hand', { x: 135, y: -305, scaleX: -1, life: 'sway' }),
  can: picture({ shut: 'can', open: 'canOpen' }, { y: -368 }),
  expired: picture('expired', { x: 125, y: 275, active: false }),
  silence: picture('silence', { x: 165, y: 275, active: false }),
  drowsy: picture('drowsy', { x: -135, y: 215, active: false }),
  tooLoud: picture('tooLoud', { x: -135, y: 215, active: false }),
  again: picture('again', { x: 132, y: 278, active: false }),
  encore: picture('encore', { x: -150, y: 225, active: false }),
});

/** The middle share of each palm that must meet the other's when one is brought to the other. */
const PALM = 0.6;
/** The seconds that the palms take to meet, and to part again. */
const CLAP = 0.12;
/** Where the can lands when the palms clap. */
const ON_STAGE = { x: 183, y: -75 };

/**
 * "Well sung! Let there be applause." Press both palms at the same time, or bring one to the other: one palm alone
 * cannot clap. The tin of applause holds only a raspberry. The only one who wants an encore sleeps through that as
 * well.
 */
export class LevelSorn17_138 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const {
      grandpa,
      drowsy,
      tooLoud,
      again,
      encore,
      singer,
      confetti,
      can,
      clap,
      leftPalm,
      rightPalm,
      expired,
      silence,
    } = this;
    const palms = [leftPalm, rightPalm];
    const applaud = () => {
      this.win(3.2);
      // The palms squeeze the can out. It lands on the stage, and adds what it has.
      can.stopRuns();
      can.picture = 'shut';
      can.run(hopTo(ON_STAGE, 0.8, { height: 240 }), () => {
        can.picture = 'open';
      });
      for (const palm of palms) {
        const { x, y } = palm.startPos;
        const together = { x: Math.sign(x) * 35, y };
        palm.run(times(3, inTurn(moveTo(together, CLAP), moveTo({ x, y }, CLAP))), moveTo(together, CLAP));
      }
      this.after(CLAP, () => {
        this.showTick();
        singer.picture = 'moved';
        confetti.active = true;
        clap.active = true;
        grandpa.picture = 'awake';
        encore.active = true;
      });
      this.after(1.9, () => {
        encore.active = false;
        clap.active = false;
        grandpa.picture = 'asleep';
        singer.picture = 'baffled';
        singer.run(bob(1, 20));
        again.active = true;
      });
    };

    // He has slept through the whole song, and wakes up for the applause alone.
    this.touch(grandpa, { silent: true }, () => {
      this.react(grandpa, 'drowsy');
      tooLoud.active = false;
      this.showBriefly(drowsy);
    });
    // Her highest note doesn't earn applause either.
    stir(singer);
    this.touch(singer, { on: 'press', silent: true }, () => {
      this.react(singer, 'louder');
      this.react(grandpa, 'drowsy');
      drowsy.active = false;
      this.showBriefly(tooLoud);
    });
    // The canned applause is long past its date.
    stir(can);
    this.touch(can, { on: 'lift', silent: true }, () => {
      this.react(can, 'open');
      this.react(singer, 'hurt');
      this.react(grandpa, 'drowsy');
      silence.active = false;
      this.showBriefly(expired);
    });
    this.touchTogether(palms, applaud);
    this.drag(palms, {
      tap: 'nothing',
      moved: () => meet(middleOf(leftPalm, PALM), middleOf(rightPalm, PALM)) && applaud(),
    });
    this.touch(palms, { on: 'lift', silent: true }, (touch, palm) => {
      this.wrong(touch);
      palm.runIfIdle(wobble(2, 14));
      this.react(singer, 'hurt');
      expired.active = false;
      this.showBriefly(silence);
    });
  }
}
