import {
  area,
  covers,
  fadeTo,
  hide,
  levelScene,
  meet,
  moveTo,
  picture,
  scaleTo,
  show,
  together,
  turnBy,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('她脸红了，别让大家看见', {
  park: picture('park', { y: -40 }),
  woman: picture(
    { shy: 'girl', redder: 'womanRedder' },
    { x: -75, y: 25 },
    { face: area({ y: 130, width: 165, height: 160 }) },
  ),
  coat: picture('clother', { x: -75, y: -2, springy: false }),
  monkey: picture({ curious: 'monkey', puzzled: 'monkeyPuzzled' }, { x: 155, y: -150, life: 'breathe' }),
  eraser: picture('eraser', { x: 165, y: -385 }),
  handkerchief: picture('handkerchief', { x: -95, y: -330 }),
  news: picture('news', { x: 30, y: -320, scale: 0, active: false }),
  wonder: picture('wonder', { x: 145, y: 35, active: false, life: 'float' }),
});

/**
 * "She blushes: let nobody see it." Cover her face with the handkerchief. The eraser only makes her blush more, and
 * rubs out her coat. The monkey's picture makes the front page.
 */
export class LevelSorn5_304 extends WriteLevel.on(scene) {
  openTouch() {
    const { woman, face, coat, monkey, wonder, news, eraser, handkerchief } = this;
    const blush = () => this.react(woman, 'redder');
    this.clickError({ elementNode: woman, wrongCallback: blush });
    // It won't be driven away from such a picture.
    monkey.on('start', () => {
      monkey.runIfIdle(wobble(1));
      blush();
    });
    this.rubTargetCrash({
      elementNode: eraser,
      crashNode: coat,
      axis: 'any',
      showLose: true,
      rubCallback: () => coat.run(fadeTo(0, 0.2)),
      endCallback: () => this.moveTargetTo(eraser),
    });
    eraser.on('move', () => {
      if (meet(eraser, face)) blush();
    });
    this.clickTarget({
      elementNode: handkerchief,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => covers(handkerchief, face),
      wrongCallback: () => {
        monkey.runIfIdle(wobble(2));
        if (meet(handkerchief, monkey)) this.react(monkey, 'puzzled');
      },
      endCallback: () => {
        this.right(woman, 3);
        handkerchief.run(moveTo({ x: woman.x + 8, y: woman.y + 125 }, 0.15));
        monkey.picture = 'puzzled';
        wonder.active = true;
        // Nobody has seen her blush, but everybody reads the paper.
        news.run(wait(1.2), show(), together(scaleTo(1, 0.4), turnBy(354, 0.4)));
        eraser.run(wait(1.2), hide());
      },
    });
  }
}
