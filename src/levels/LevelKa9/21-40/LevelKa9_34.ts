import { answerBox, bob, KaLevel, levelScene, picture, wobble } from '#kit';

const scene = levelScene('狐狸手里的密码是多少？', {
  bedroom: picture('bedroom', { y: 75 }),
  mirror: picture(
    { note: 'picture', laughing: 'mirrorLaughing', back: 'mirrorBehind', thief: 'mirrorThief' },
    { x: 78, y: 148 },
  ),
  safe: picture({ locked: 'safe', open: 'safeOpen', emptied: 'safeEmptied' }, { x: 150, y: -135 }),
  fox: picture(
    { turnedAway: 'foxSideways', showing: 'foxFront', robbed: 'foxRobbed' },
    { x: -125, y: -60, life: 'breathe' },
  ),
  thanks: picture('thanks', { x: -75, y: 270, active: false }),
  fooled: picture('fooled', { x: -75, y: 270, active: false }),
  input: answerBox({ hint: '输入答案...', on: 'press' }),
});

/**
 * "What is the code in the fox's hands?" Type 0055: the 2200 is its image in the mirror. The fox in the mirror is the
 * first to help himself.
 */
export class LevelKa9_34 extends KaLevel.on(scene) {
  openTouch() {
    const { mirror, safe, fox, thanks, fooled, input } = this;
    this.answer(input, '0055', {
      delay: 2.6,
      solved: () => {
        fox.picture = 'showing';
        mirror.picture = 'back';
        safe.picture = 'open';
        safe.run(bob());
        // His image knows the code as well.
        this.after(1.2, () => {
          mirror.picture = 'thief';
          safe.picture = 'emptied';
          fox.picture = 'robbed';
          fox.run(bob());
          thanks.active = true;
        });
      },
      missed: () => {
        safe.runIfIdle(wobble());
        this.react(mirror, 'laughing');
        this.showBriefly(fooled);
        fox.runIfIdle(bob(3, 10));
      },
    });
  }
}
