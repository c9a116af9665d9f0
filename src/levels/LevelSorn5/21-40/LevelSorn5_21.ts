import { bob, levelScene, meet, moveTo, type Node, picture, SornLevel, scaleTo, together, wait, wobble } from '#kit';

const scene = levelScene('上楼的电梯排长队，怎样让爷爷先上去？', {
  lobby: picture('lobby', { y: -40 }),
  lifts: picture({ shut: 'wc', open: 'wcOpen' }, { y: 20, springy: false }),
  upSign: picture('female', { x: -108, y: 226, anchorY: 1, life: 'sway' }),
  downSign: picture('men', { x: 108, y: 226, anchorY: 1, life: 'sway' }),
  queue: picture(
    { waiting: 'queue', amazed: 'queueAmazed', crammed: 'queueCrammed' },
    { x: -112, y: -160, life: 'breathe' },
  ),
  curtain: picture('curtain', { x: 184, y: -215 }),
  grandpa: picture(
    { waiting: 'girl1', disguised: 'girl2', shrugging: 'grandpaShrugging', waving: 'grandpaWaving' },
    { x: 38, y: -262, life: 'breathe' },
  ),
  umbrella: picture('umbrella', { x: -170, y: -365 }),
  remark: picture({ none: null, goingUp: 'goingUp', goingDown: 'goingDown' }, { x: 108, y: 310 }),
});

/** Whether a sign hangs where it hung at the start. */
const hangsAtHome = ({ x, y, startPos }: Node) => x === startPos.x && y === startPos.y;

/**
 * "There is a long queue for the lift that goes up. How does Grandpa get up first?" Swap the signs of the two lifts:
 * then the empty one goes up, and the others queue for the way down.
 */
export class LevelSorn5_21 extends SornLevel.on(scene) {
  openTouch() {
    const { lifts, upSign, downSign, queue, curtain, grandpa, umbrella, remark } = this;
    const signs = [upSign, downSign];
    const swapSigns = () => {
      const [left, right] = [upSign.startPos, downSign.startPos];
      this.put(upSign, right);
      this.put(downSign, left);
      this.play('click');
      this.right({ x: 0, y: left.y }, 2.8);
      grandpa.run('waving', together(moveTo({ x: 108, y: -22 }, 0.5), scaleTo(0.58, 0.5)), bob(1));
      lifts.run('open', wait(0.6), wobble(2, 1));
      // They have queued for the lift that goes down now.
      queue.run(wait(1.4), 'amazed', bob(1));
      remark.run(wait(0.6), 'goingUp', wait(0.8), 'goingDown', moveTo({ x: -122, y: 60 }, 0));
      for (const thing of [curtain, umbrella]) this.sendHome(thing);
    };

    this.touch(queue, 'lift', (touch) => {
      // They stand close before the doors of their lift.
      if (lifts.covers(touch.event.start)) this.wrong(touch);
      this.react(queue, 'crammed', 1);
    });
    this.decoy([lifts, grandpa], 'lift', () => this.react(grandpa, 'shrugging'));
    this.drag(signs, {
      moved: (_touch, sign) => {
        for (const one of signs) one.z = one === sign ? 1 : 0;
      },
      drop: () => {
        for (const sign of signs) sign.z = 0;
        this.play('click');
        if (meet(upSign, downSign) && signs.some(hangsAtHome)) swapSigns();
        else for (const sign of signs) this.sendHome(sign);
      },
    });
    this.drag([umbrella, curtain], {
      within: 'middle',
      miss: 'wrong',
      missSound: 'click',
      missed: (_touch, thing) => {
        if (thing !== umbrella || !meet(umbrella, grandpa)) return;
        this.flash(umbrella, { active: false }, 1);
        this.react(grandpa, 'disguised', 1);
      },
    });
  }
}
