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
  invitation: picture('invitation', { x: -62, y: 45, active: false }),
  overloaded: picture('overloaded', { x: -85, y: 60, active: false }),
});

/** Whether a sign hangs where it hung at the start. */
const hangsAtHome = ({ x, y, startPos }: Node) => x === startPos.x && y === startPos.y;

/**
 * "There is a long queue for the lift that goes up. How does Grandpa get up first?" Swap the signs of the two lifts:
 * then the empty one goes up, and has room for everybody.
 */
export class LevelSorn5_21 extends SornLevel.on(scene) {
  openTouch() {
    const { lifts, upSign, downSign, queue, curtain, grandpa, umbrella, invitation, overloaded } = this;
    const signs = [upSign, downSign];
    const swapSigns = () => {
      const [left, right] = [upSign.startPos, downSign.startPos];
      this.put(upSign, right);
      this.put(downSign, left);
      this.play('click');
      this.right({ x: 0, y: left.y }, 2.8);
      queue.picture = 'amazed';
      lifts.picture = 'open';
      grandpa.picture = 'waving';
      invitation.active = true;
      grandpa.run(together(moveTo({ x: 108, y: -20 }, 0.5), scaleTo(0.7, 0.5)), wait(0.05), bob(1));
      // They take him at his word.
      this.after(1.3, () => {
        for (const thing of [curtain, umbrella]) thing.active = false;
        queue.z = 1;
        queue.run(together(moveTo({ x: 108, y: -55 }, 0.4), scaleTo(0.75, 0.4)), () => {
          queue.picture = 'crammed';
          invitation.active = false;
          overloaded.active = true;
          lifts.run(wobble(2, 1));
        });
      });
    };

    this.touch(queue, () => queue.runIfIdle(wobble(1, 3)));
    this.decoy(lifts, 'lift', () => this.react(grandpa, 'shrugging'));
    this.decoy(grandpa, 'lift', () => grandpa.runIfIdle(bob(1)));
    this.drag(signs, {
      drop: () => {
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
