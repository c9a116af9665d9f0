/*
 * Sets a counting riddle over one garden picture and waits for a typed answer. Taps on the figures
 * or the garden play short reactions and leave the riddle open. Only the solved callback wakes the
 * garden and brings out the hidden rings, mole and bubble; a miss just hints at the tree again.
 */
import { answerBox, bob, levelScene, picture, SornLevel, scaleTo, show, wait } from '#kit';

const scene = levelScene('图里一共有几张脸？', {
  garden: picture({ dozing: 'icon', awake: 'icon1' }, { y: 75, springy: false }),
  grandma: picture(
    { smiling: 'grandma', sly: 'grandmaSly', laughing: 'grandmaLaughing', startled: 'grandmaStartled' },
    { x: 165, y: -5, life: 'breathe' },
  ),
  girl: picture('girl', { x: 35, y: -50, life: 'breathe' }),
  dog: picture('dog', { x: -52, y: -135, life: 'breathe' }),
  snore: picture('snore', { x: 5, y: 262, active: false, life: 'float' }),
  mole: picture('mole', { x: 172, y: -215, anchorY: 0, scale: 0 }),
  rings: picture('rings', { y: 75, active: false }),
  unwashed: picture('unwashed', { x: 172, y: -62, active: false }),
  input: answerBox({ hint: '请输入答案' }),
});

/**
 * "How many faces are in the picture?" Answer 6: the cloud, the stone and, the largest of all, the tree have one too.
 */
export class LevelSorn17_191 extends SornLevel.on(scene) {
  openTouch() {
    const { garden, grandma, girl, dog, snore, rings, input, mole, unwashed } = this;
    // The tree snores, whoever is tapped on the way.
    this.touch([grandma, girl, dog], { silent: true }, (_touch, one) => one.runIfIdle(bob(1, 14)));
    this.touch(garden, { silent: true }, () => this.showBriefly(snore));
    // Grandma, the girl and the dog make 3, and the cloud, the tree and the stone bring it to 6.
    // The digit and the Chinese numeral both count.
    this.answer(input, [6, '六'], {
      delay: 2.8,
      solved: () => {
        garden.picture = 'awake';
        // The rings and the garden both stand at y 75 with a 510 by 590 frame, so move them
        // together or the circles miss the faces.
        rings.active = true;
        grandma.run('laughing', wait(1.5), 'startled');
        mole.run(wait(1.5), scaleTo(1, 0.2));
        unwashed.run(wait(1.5), show());
      },
      missed: () => {
        this.react(grandma, 'sly');
        this.showBriefly(snore);
      },
    });
  }
}
