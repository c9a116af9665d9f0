import { answerBox, bob, KaLevel, levelScene, picture, show, wait, wobble } from '#kit';

const scene = levelScene('狐狸手里的密码是多少？', {
  bedroom: picture('bedroom', { y: 75 }),
  mirror: picture(
    { note: 'picture', laughing: 'mirrorLaughing', back: 'mirrorBehind', eating: 'mirrorEating' },
    { x: 78, y: 148 },
  ),
  safe: picture({ locked: 'safe', open: 'safeOpen', emptied: 'safeEmptied' }, { x: 150, y: -135 }),
  fox: picture(
    { turnedAway: 'foxSideways', showing: 'foxFront', served: 'foxServed' },
    { x: -125, y: -60, life: 'breathe' },
  ),
  thanks: picture('thanks', { x: -75, y: 270, active: false }),
  taunt: picture({ believed: 'fooled', guessed: 'guessed' }, { x: -75, y: 270, active: false }),
  input: answerBox({ hint: '输入答案...', on: 'press' }),
});

/**
 * "What is the code in the fox's hands?" Type 0055: the 2200 is its image in the mirror. There is a drumstick for the
 * fox, and one for his image, who can't wait.
 */
export class LevelKa9_34 extends KaLevel.on(scene) {
  openTouch() {
    const { mirror, safe, fox, thanks, taunt, input } = this;
    this.touch([fox, mirror], () => this.react(mirror, 'laughing'));
    this.answer(input, '0055', {
      delay: 2.6,
      solved: () => {
        // His image knows the code as well.
        mirror.run('back', wait(1.2), 'eating');
        safe.run('open', bob(), wait(0.6), 'emptied');
        fox.run('showing', wait(1.2), 'served', bob());
        thanks.run(wait(1.2), show());
      },
      missed: () => {
        safe.runIfIdle(wobble());
        this.react(mirror, 'laughing');
        taunt.picture = input.value === '2200' ? 'believed' : 'guessed';
        this.showBriefly(taunt);
        fox.runIfIdle(bob(3, 10));
      },
    });
  }
}
