import { answerBox, levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('图里一共有几张脸？', {
  garden: picture({ dozing: 'icon', awake: 'icon1' }, { y: 75, springy: false }),
  grandma: picture(
    { smiling: 'grandma', sly: 'grandmaSly', laughing: 'grandmaLaughing' },
    { x: 165, y: -5, life: 'breathe' },
  ),
  girl: picture('girl', { x: 35, y: -50, life: 'breathe' }),
  dog: picture('dog', { x: -52, y: -135, life: 'breathe' }),
  snore: picture('snore', { x: 5, y: 262, active: false, life: 'float' }),
  rings: picture('rings', { y: 75, active: false }),
  input: answerBox({ hint: '请输入答案' }),
});

/** "How many faces are in the picture?" Answer 6: the cloud, the stone and, the largest of all, the tree have one too. */
export class LevelSorn17_191 extends SornLevel.on(scene) {
  openTouch() {
    const { garden, grandma, snore, rings, input } = this;
    this.answer(input, [6, '六'], {
      delay: 2,
      solved: () => {
        garden.picture = 'awake';
        grandma.picture = 'laughing';
        rings.active = true;
      },
      missed: () => {
        this.react(grandma, 'sly');
        this.showBriefly(snore);
      },
    });
  }
}
