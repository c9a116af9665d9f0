import { bob, counter, FirstLevel, levelScene, picture, plate, wobble } from '#kit';

const scene = levelScene('从头到尾，你一共看到了几张脸？', {
  stage: picture('stage', { y: 75 }),
  faces: picture({ smiling: 'face', puzzled: 'facesPuzzled', waving: 'facesHappy' }, { y: 31, life: 'breathe' }),
  mirror: picture('mirror', { y: -70, active: false }),
  input: counter({ clear: false }),
  darkness: plate({ width: 1800, height: 2400, tint: 0x000000, active: false }),
  gleam: picture('gleam', { active: false }),
});

const DARK_SECONDS = 2.5;
/** The five faces on the stage, and the player's own on the dark screen. */
const FACES = 6;

/** "From first to last, how many faces did you see?" 6: the screen goes dark once, and the player sees their own. */
export class Level2_29 extends FirstLevel.on(scene) {
  openTouch() {
    const { faces, mirror, input, darkness, gleam } = this;
    this.touch(faces, 'press', () => this.react(faces, 'waving'));
    let haveSeenThemselves = false;
    input.allowsStep = () => {
      if (darkness.active) gleam.runIfIdle(wobble(2, 8));
      else if (!haveSeenThemselves) {
        darkness.active = true;
        gleam.active = true;
        this.after(DARK_SECONDS, () => {
          darkness.active = false;
          gleam.active = false;
          haveSeenThemselves = true;
        });
      }
      return haveSeenThemselves;
    };
    input.onOk = () => {
      if (Number(input.value) !== FACES) {
        this.wrong(input.ok);
        this.react(faces, 'puzzled');
        return;
      }
      this.right(input.ok);
      faces.picture = 'waving';
      mirror.active = true;
      mirror.run(bob());
    };
  }
}
