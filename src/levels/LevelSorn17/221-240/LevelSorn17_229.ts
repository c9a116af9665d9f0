/*
 * Runs a level whose answer is a word of the question itself. `scene` sets out the pictures,
 * `onLoad` tints `text2`, and `openTouch` wires two taps: `icon` is a decoy that makes the pupil
 * cry, while `text2` wins and starts the closing scene.
 */
import { bob, eased, INK, levelScene, markFound, moveTo, picture, place, SornLevel, show, wait } from '#kit';

const scene = levelScene('', {
  icon: picture('icon', { y: -40, springy: false }),
  text1: picture('text1', { y: 430 }),
  text2: picture('text2', { x: -74, y: 430 }),
  teacher: picture(
    { asking: 'teacherAsking', speechless: 'teacherSpeechless', floored: 'teacherFloored' },
    { x: -152, y: -232, life: 'breathe' },
  ),
  pupil: picture(
    { worried: 'pupilWorried', crying: 'pupilCrying', cheering: 'pupilCheering' },
    { x: 135, y: -292, life: 'breathe' },
  ),
  remark: picture({ none: null, notHere: 'notHere', really: 'really', surname: 'surname' }, { x: 20, y: -40 }),
  signature: picture('signature', { x: -74, y: 430, active: false }),
});

/** The line for the name on the test paper. */
const NAME_LINE = { x: 46, y: 188 };

/** "Who has seen the name? Tap it when you find it." Tap the word for "name" in the question itself. */
export class LevelSorn17_229 extends SornLevel.on(scene) {
  override onLoad() {
    super.onLoad();
    this.text2.tint = INK;
  }

  openTouch() {
    const { icon, text2, teacher, pupil, remark, signature } = this;
    this.decoy(icon, () => {
      this.react(pupil, 'crying');
      pupil.run(bob(3, 14));
      this.react(remark, 'notHere');
    });
    this.touch(text2, (touch) => {
      this.right(touch, 2.7);
      markFound(text2);
      // `signature` starts hidden on the very spot of `text2`, so the word seems to leave the
      // question for the paper. Move one and the other must follow.
      signature.run(show(), eased(moveTo(NAME_LINE, 0.5), 'out'));
      // The wait equals that of `remark`, so both change to their last picture together.
      teacher.run('speechless', wait(1.3), 'floored', place({ x: -138 }));
      pupil.run('cheering', bob());
      remark.run('really', wait(1.3), 'surname');
    });
  }
}
