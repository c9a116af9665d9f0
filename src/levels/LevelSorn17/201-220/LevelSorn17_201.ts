import {
  eased,
  hide,
  hopTo,
  levelScene,
  meetAlone,
  moveTo,
  type Node,
  offer,
  picture,
  SornLevel,
  Stack,
  set,
  show,
  wait,
} from '#kit';

const scene = levelScene('小猫下不来了，找出最长的梯子', {
  yard: picture('yard', { y: -40 }),
  worker: picture(
    {
      thinking: 'workerThinking',
      hopeful: 'workerHopeful',
      despairing: 'workerDespairing',
      catching: 'workerCatching',
      hugging: 'workerHugging',
    },
    { x: 92, y: -252, life: 'breathe' },
  ),
  longLadder: picture('stair1', { x: -168, y: -128, anchorX: 0.62, anchorY: 0.735 }),
  middleLadder: picture('stair2', { x: -25, y: -226 }),
  shortLadder: picture('stair3', { x: 178, y: -330, anchorX: 0.375, anchorY: 0.06 }),
  cat: picture({ worried: 'catWorried', crying: 'catCrying', happy: 'catHappy' }, { x: -45, y: 306, life: 'shiver' }),
  remark: picture(
    { none: null, tooShort: 'tooShort', gap: 'gap', afloat: 'afloat', longer: 'longer' },
    { x: 40, y: -20 },
  ),
  again: picture('again', { x: -22, y: -225, active: false }),
  hearts: picture('hearts', { x: 118, y: -20, active: false, life: 'float' }),
});

/** Where the middle ladder stands on the long one, and the short one on the middle one. */
const JOINTS = [
  { x: 32.4, y: 171.5 },
  { x: 22, y: 103.9 },
];

/** "The kitten can't get down. Find the longest ladder." Put all three together: that one is the longest. */
export class LevelSorn17_201 extends SornLevel.on(scene) {
  openTouch() {
    const { worker, longLadder, middleLadder, shortLadder, cat, remark, again, hearts } = this;
    const ladders = new Stack<Node>([longLadder, middleLadder, shortLadder], JOINTS);
    const despair = () => {
      this.react(cat, 'crying');
      this.react(worker, 'despairing');
    };
    const rescue = () => {
      this.right(longLadder, 3);
      // The kitten slides down into his arms. That was fun.
      const climbOn = hopTo({ x: -95, y: 250 }, 0.2, { height: 40 });
      const slide = eased(moveTo({ x: -165, y: -120 }, 0.45), 'in');
      cat.run(
        'happy',
        set({ life: 'breathe' }),
        climbOn,
        slide,
        hopTo({ x: 116, y: -75 }, 0.3, { height: 60 }),
        hide(),
      );
      worker.run('catching', moveTo({ x: 118 }, 0.2), wait(0.75), 'hugging');
      hearts.run(wait(0.95), show());
      again.run(wait(1.6), show());
    };

    /** Whether a ladder of this pile is at one of another. The box round a whole pile, which leans, holds much air. */
    const reaches = (foot: Node) => {
      const isItsOwn = (ladder: Node) => ladders.footOf(ladder) === foot;
      const others = ladders.things.filter((ladder) => !isItsOwn(ladder));
      return ladders.things.some((ladder) => isItsOwn(ladder) && others.some((other) => meetAlone(ladder, other)));
    };

    this.touch([cat, worker], { silent: true }, despair);
    this.drag(ladders.things, {
      when: (ladder) => !ladders.rides(ladder),
      tap: (touch, ladder) => {
        this.wrong(touch, 'click');
        offer(ladder);
        despair();
        this.react(remark, 'tooShort');
      },
      drop: (touch, ladder) => {
        if (!(reaches(ladder) && ladders.drop(ladder)) && !ladders.carries(ladder)) {
          this.react(remark, meetAlone(shortLadder, longLadder) ? 'gap' : 'afloat');
          return this.reject(touch, ladder);
        }
        this.sendHome(ladders.footOf(ladder));
        if (ladders.complete) return rescue();
        this.react(worker, 'hopeful');
        this.react(remark, 'longer');
      },
    });
  }
}
