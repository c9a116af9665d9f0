import {
  eased,
  hopTo,
  lengthOf,
  levelScene,
  meet,
  moveTo,
  type Node,
  offer,
  picture,
  SornLevel,
  Stack,
  type Touch,
} from '#kit';

const scene = levelScene('小猫下不来了，找出最长的梯子', {
  yard: picture('yard', { y: -40 }),
  worker: picture(
    {
      thinking: 'workerThinking',
      despairing: 'workerDespairing',
      catching: 'workerCatching',
      hugging: 'workerHugging',
    },
    { x: 150, y: -252, life: 'breathe' },
  ),
  longLadder: picture('stair1', { x: -168, y: -128, anchorX: 0.62, anchorY: 0.735 }),
  middleLadder: picture('stair2', { x: -60, y: -226 }),
  shortLadder: picture('stair3', { x: 38, y: -330, anchorX: 0.375, anchorY: 0.06 }),
  cat: picture({ worried: 'catWorried', crying: 'catCrying', happy: 'catHappy' }, { x: -45, y: 306, life: 'shiver' }),
  tooShort: picture('tooShort', { x: 115, y: -35, active: false }),
  noFit: picture('noFit', { x: 85, y: -15, active: false }),
  again: picture('again', { x: 75, y: 300, active: false }),
  hearts: picture('hearts', { x: 0, y: -250, active: false, life: 'float' }),
});

/** Where the middle ladder stands on the long one, and the short one on the middle one. */
const JOINTS = [
  { x: 32.4, y: 171.5 },
  { x: 22, y: 103.9 },
];

/** The ladders stand close together, so a finger that moves less than this joins none, in units. */
const SHORTEST_WAY = 30;

/** "The kitten can't get down. Find the longest ladder." Put all three together: that one is the longest. */
export class LevelSorn17_201 extends SornLevel.on(scene) {
  openTouch() {
    const { worker, longLadder, middleLadder, shortLadder, cat, tooShort, noFit, again, hearts } = this;
    const ladders = new Stack([longLadder, middleLadder, shortLadder], JOINTS);
    const tap = (touch: Touch, ladder: Node) => {
      this.wrong(touch, 'click');
      if (ladder !== longLadder) return offer(ladder);
      this.react(cat, 'crying');
      this.react(worker, 'despairing');
      noFit.active = false;
      this.showBriefly(tooShort);
    };
    const refuse = (touch: Touch, ladder: Node) => {
      if (meet(shortLadder, longLadder)) {
        tooShort.active = false;
        this.showBriefly(noFit);
      }
      this.reject(touch, ladder);
    };
    const rescue = () => {
      this.right(longLadder, 3);
      worker.picture = 'catching';
      worker.run(moveTo({ x: 118 }, 0.2));
      cat.picture = 'happy';
      cat.life = 'breathe';
      const climbOn = hopTo({ x: -95, y: 250 }, 0.2, { height: 40 });
      const slide = eased(moveTo({ x: -165, y: -120 }, 0.45), 'in');
      cat.run(climbOn, slide, hopTo({ x: 116, y: -75 }, 0.3, { height: 60 }), () => {
        cat.active = false;
        worker.picture = 'hugging';
        hearts.active = true;
      });
      // That was fun, and up on the wall the kitten can have it once more.
      this.after(1.9, () => {
        hearts.active = false;
        worker.picture = 'despairing';
        cat.active = true;
        cat.run(hopTo(cat.startPos, 0.5, { height: 60 }), () => {
          again.active = true;
        });
      });
    };

    this.drag(ladders.things, {
      when: (ladder) => !ladders.rides(ladder),
      tap,
      drop: (touch, ladder) => {
        const joined = lengthOf(touch.way) >= SHORTEST_WAY && ladders.drop(ladder);
        if (!joined && !ladders.carries(ladder)) return refuse(touch, ladder);
        this.sendHome(ladders.footOf(ladder));
        if (ladders.complete) rescue();
      },
    });
  }
}
