import { bob, levelScene, meet, moveTo, type Node, picture, SornLevel, wait, wobble } from '#kit';

const scene = levelScene('女洗手间排着长队，怎样让她马上进去？', {
  park: picture('park', { y: -40 }),
  washrooms: picture({ shut: 'wc', open: 'wcOpen' }, { y: 20, springy: false }),
  ladiesSign: picture('female', { x: -108, y: 176, anchorY: 1, life: 'sway' }),
  gentsSign: picture('men', { x: 108, y: 176, anchorY: 1, life: 'sway' }),
  queue: picture({ waiting: 'queue', shocked: 'queueShocked' }, { x: -112, y: -160, life: 'breathe' }),
  curtain: picture('curtain', { x: 184, y: -215 }),
  woman: picture(
    { waiting: 'girl1', disguised: 'girl2', blushing: 'girlBlushing', cheering: 'girlCheering' },
    { x: 38, y: -262, life: 'breathe' },
  ),
  umbrella: picture('umbrella', { x: -170, y: -365 }),
});

/** Whether a sign hangs where it hung at the start. */
const hangsAtHome = ({ x, y, startPos }: Node) => x === startPos.x && y === startPos.y;

/**
 * "There is a long queue for the ladies'. How does she get in at once?" Swap the signs of the two doors: then the
 * empty washroom is hers.
 */
export class LevelSorn5_21 extends SornLevel.on(scene) {
  openTouch() {
    const { washrooms, ladiesSign, gentsSign, queue, curtain, woman, umbrella } = this;
    const signs = [ladiesSign, gentsSign];
    const swapSigns = () => {
      const [left, right] = [ladiesSign.startPos, gentsSign.startPos];
      this.put(ladiesSign, right);
      this.put(gentsSign, left);
      this.play('click');
      this.right({ x: 0, y: left.y });
      queue.picture = 'shocked';
      washrooms.picture = 'open';
      woman.picture = 'cheering';
      woman.run(moveTo({ x: 108, y: -205 }, 0.4), wait(0.05), bob(1));
    };

    this.touch(queue, () => queue.runIfIdle(wobble(1, 3)));
    this.decoy(washrooms, 'lift', () => this.react(woman, 'blushing'));
    this.decoy(woman, 'lift', () => woman.runIfIdle(bob(1)));
    this.drag(signs, {
      drop: () => {
        this.play('click');
        if (meet(ladiesSign, gentsSign) && signs.some(hangsAtHome)) swapSigns();
        else for (const sign of signs) this.sendHome(sign);
      },
    });
    this.drag([umbrella, curtain], {
      within: 'middle',
      miss: 'wrong',
      missSound: 'click',
      missed: (_touch, thing) => {
        if (thing !== umbrella || !meet(umbrella, woman)) return;
        this.flash(umbrella, { active: false }, 1);
        this.react(woman, 'disguised', 1);
      },
    });
  }
}
