import {
  bob,
  EarlySorn17Level,
  hopTo,
  inTurn,
  levelScene,
  moveTo,
  picture,
  scaleTo,
  show,
  stir,
  times,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('唱得真好！让台下响起掌声吧', {
  stage: picture('stage', { y: -40 }),
  confetti: picture('confetti', { y: 170, active: false, life: 'float' }),
  grandpa: picture(
    { asleep: 'grandpa', drowsy: 'grandpaDrowsy', awake: 'grandpaAwake', clapping: 'grandpaClapping' },
    { x: -172, y: 60, life: 'breathe' },
  ),
  singer: picture(
    { waiting: 'singer', hurt: 'singerHurt', louder: 'singerLouder', moved: 'singerMoved', amused: 'singerAmused' },
    { x: 65, y: 60, life: 'breathe' },
  ),
  clap: picture('clap', { y: -130, active: false, life: 'flicker' }),
  leftPalm: picture('hand', { x: -135, y: -305, life: 'sway' }),
  rightPalm: picture('hand', { x: 135, y: -305, scaleX: -1, life: 'sway' }),
  can: picture({ shut: 'can', open: 'canOpen' }, { y: -368 }),
  singerSays: picture(
    { nothing: null, expired: 'expired', silence: 'silence', whoSnored: 'whoSnored' },
    { x: 130, y: 275 },
  ),
  grandpaSays: picture(
    { nothing: null, drowsy: 'drowsy', tooLoud: 'tooLoud', encore: 'encore', harmony: 'harmony' },
    { x: -135, y: 232 },
  ),
});

/** The seconds that the palms take to meet, and to part again. */
const CLAP = 0.12;
/** Where the can lands when the palms clap. */
const ON_STAGE = { x: 165, y: -335 };

/**
 * "Well sung! Let there be applause." Press both palms at the same time: one palm alone cannot clap. The tin of
 * applause holds only a raspberry. The clap wakes the only listener. He joins in, and swears that he never slept.
 */
export class LevelSorn17_138 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { grandpa, grandpaSays, singer, singerSays, confetti, can, clap, leftPalm, rightPalm } = this;
    const palms = [leftPalm, rightPalm];
    const applaud = () => {
      this.win(3.2);
      this.after(CLAP, () => this.showTick());
      for (const palm of palms) {
        const { x, y } = palm.startPos;
        const side = Math.sign(x);
        // Seen from the side, as they meet.
        const meeting = together(moveTo({ x: 26 * side, y }, CLAP), scaleTo({ x: -0.45 * side }, CLAP));
        const parting = together(moveTo({ x, y }, CLAP), scaleTo({ x: -side }, CLAP));
        palm.run(times(3, inTurn(meeting, parting)), meeting);
      }
      for (const thing of [confetti, clap]) thing.run(wait(CLAP), show());
      singer.run(wait(CLAP), 'moved', wait(1.3), 'amused', bob(1, 20));
      singerSays.run(wait(1.4), 'whoSnored', wait(0.8), 'nothing');
      grandpa.run(wait(CLAP), 'awake', wait(2), 'clapping');
      grandpaSays.run(wait(CLAP), 'encore', wait(1.3), 'nothing', wait(0.7), 'harmony');
      // The palms squeeze the can out. It lands on the stage, and adds what it has.
      can.run(hopTo(ON_STAGE, 0.8, { height: 240 }), 'open');
    };

    // He has slept through the whole song, and wakes up for the applause alone.
    this.touch(grandpa, { silent: true }, () => {
      this.react(grandpa, 'drowsy');
      this.react(grandpaSays, 'drowsy');
    });
    // Her highest note doesn't earn applause either.
    stir(singer);
    this.touch(singer, { on: 'press', silent: true }, () => {
      this.react(singer, 'louder');
      this.react(grandpa, 'drowsy');
      this.react(grandpaSays, 'tooLoud');
    });
    // The canned applause is long past its date.
    stir(can);
    this.touch(can, { on: 'lift', silent: true }, () => {
      this.react(can, 'open');
      this.react(singer, 'hurt');
      this.react(singerSays, 'expired');
      this.react(grandpa, 'drowsy');
    });
    this.touchTogether(palms, applaud);
    this.decoy(palms, { on: 'lift', silent: true }, (_touch, palm) => {
      palm.runIfIdle(wobble(2, 14));
      this.react(singer, 'hurt');
      this.react(singerSays, 'silence');
    });
  }
}
