import { levelScene, picture, Sorn13Level, scaleTo, show, tile, wait } from '#kit';

const scene = levelScene('你现在的体温是多少？', {
  clinic: picture('clinic', { y: -40 }),
  nurse: picture(
    { asking: 'nurse', puzzled: 'nursePuzzled', amazed: 'nurseAmazed' },
    { x: -120, y: -70, life: 'breathe' },
  ),
  warmth: picture('warmth', { x: 112, y: 25, opacity: 0 }),
  thermometer: picture('thermometer', { x: 112, y: 25, springy: false }),
  redLine: picture('redLine', { x: 112, y: 68, fill: 'up', share: 0.3 }),
  overflow: picture('overflow', { x: 143, y: 268, scale: 0, life: 'float' }),
  blush: picture('blush', { x: 112, y: -145, scale: 0 }),
  shy: picture('shy', { x: -65, y: -268, active: false }),
  answers: ['35度', '36度', '37度', '38度'].map((text, i) =>
    tile('bt', text, { x: 122 * i - 183, y: -370, fontSize: 34 }),
  ),
  speech: picture({ none: null, tooSoon: 'tooSoon', notDone: 'notDone', full: 'full' }, { x: -80, y: 200 }),
});

const SECONDS = 1.7;

/** "What is your temperature now?" Nobody knows before it is taken: hold the thermometer. */
export class LevelSorn13_126 extends Sorn13Level.on(scene) {
  #rising = false;

  openTouch() {
    const { nurse, overflow, warmth, thermometer, answers, speech, blush, shy } = this;
    const glowing = (share: number) => {
      warmth.opacity = 255 * share;
    };
    const ask = () => {
      this.react(nurse, 'puzzled');
      this.react(speech, 'tooSoon');
    };
    this.decoy(answers, ask);
    this.touch(nurse, { on: 'press', silent: true }, ask);
    this.hold(thermometer, SECONDS, { silent: true, progress: glowing }, () => {
      this.#rising = true;
      this.right(thermometer, 3);
      nurse.picture = 'amazed';
      speech.picture = 'full';
      // The column shoots out at the top.
      overflow.run(wait(0.7), scaleTo(1, 0.3));
      // So long has somebody held its hand!
      blush.run(wait(1.7), scaleTo(1, 0.25));
      shy.run(wait(1.95), show());
    });
    this.touch(thermometer, 'lift', (touch) => {
      this.wrong(touch);
      this.react(speech, 'notDone');
    });
  }

  /** After the win the column rises to the top. */
  override update(seconds: number) {
    if (this.#rising) this.redLine.share = Math.min(1, this.redLine.share + seconds);
  }
}
