import { answerBox, bob, KaLevel, levelScene, picture, turnBy, turnTo, wait, wobble } from '#kit';

const HIDDEN_NUMBER = '9212';
/** The number as it looks while the painting hangs upside down. */
const UPSIDE_DOWN = '2126';

const scene = levelScene('画里藏着一个四位数，是多少？', {
  painting: picture('figure', { y: 170, rotation: 180 }, { tracing: picture('tracing', { active: false }) }),
  pictureFrame: picture('box', { y: 170 }),
  priceTag: picture({ asked: 'priceTag', sold: 'priceTagSold' }, { x: 120, y: -5, anchorY: 1, life: 'sway' }),
  painter: picture(
    { proud: 'painter', onHisHead: 'painterOnHisHead', hurt: 'painterHurt', moved: 'painterMoved' },
    { x: -140, y: -140, life: 'breathe' },
  ),
  remark: picture({ none: null, thanks: 'thanks', deal: 'deal' }, { x: 50, y: -135 }),
  input: answerBox({ hint: '请输入数字', on: 'press' }),
});

/**
 * "Which four-digit number hides in the painting?" 9212: the shapes of a balloon, a swan, a bulrush and a swan. The
 * painting hangs upside down, where they look like 2126. A touch turns it.
 */
export class LevelKa9_16 extends KaLevel.on(scene) {
  openTouch() {
    const { painting, tracing, priceTag, painter, remark, input } = this;
    this.touch(painting, () => painting.runIfIdle(turnBy(180, 0.4)));
    this.touch(painter, () => this.react(painter, 'hurt', 1));
    this.answer(input, HIDDEN_NUMBER, {
      delay: 2.4,
      solved: () => {
        painting.stopRuns();
        painting.run(turnTo(0, 0.4));
        tracing.active = true;
        painter.run('moved', bob());
        // He takes the number for an offer.
        remark.run('thanks', wait(1.3), 'deal');
        priceTag.run(wait(1.3), 'sold');
      },
      missed: () => {
        this.react(painter, input.value === UPSIDE_DOWN ? 'onHisHead' : 'hurt');
        priceTag.runIfIdle(wobble());
      },
    });
  }
}
