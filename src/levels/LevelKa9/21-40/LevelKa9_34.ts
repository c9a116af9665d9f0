import { answerBox, bob, KaLevel, levelScene, picture, wobble } from '#kit';

const scene = levelScene('狐狸手里的密码是多少？', {
  bedroom: picture('bedroom', { y: 75 }),
  mirror: picture({ note: 'picture', back: 'mirrorBehind' }, { x: 78, y: 148 }),
  safe: picture({ locked: 'safe', open: 'safeOpen' }, { x: 150, y: -135 }),
  fox: picture({ turnedAway: 'foxSideways', showing: 'foxFront' }, { x: -125, y: -60, life: 'breathe' }),
  input: answerBox({ hint: '输入答案...', on: 'press' }),
});

/** "What is the code in the fox's hands?" Type 0055: the 2200 is its image in the mirror. */
export class LevelKa9_34 extends KaLevel.on(scene) {
  openTouch() {
    const { mirror, safe, fox, input } = this;
    this.answer(input, '0055', {
      delay: 1.5,
      solved: () => {
        fox.picture = 'showing';
        mirror.picture = 'back';
        safe.picture = 'open';
        safe.run(bob());
      },
      missed: () => {
        safe.runIfIdle(wobble());
        fox.runIfIdle(bob(3, 10));
      },
    });
  }
}
