import {
  area,
  bob,
  hide,
  hopTo,
  levelScene,
  markFound,
  moveBy,
  picture,
  SornLevel,
  show,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene(
  { click: '点击', anywhere: '任意位置', pass: '过关' },
  {
    hills: picture('hills', { y: -40 }),
    barrier: picture('barrier', { x: 206, y: -92, anchorX: 1, springy: false }),
    post: picture('post', { x: 212, y: -170 }),
    officer: picture(
      { strict: 'girl', scolding: 'guardScolding', saluting: 'guardSaluting', searching: 'guardSearching' },
      { x: 70, y: -155, life: 'breathe' },
      { head: area({ y: 125, width: 215, height: 170 }), body: area({ x: 12, y: -90, width: 140, height: 255 }) },
    ),
    cap: picture('cap', { x: 70, y: 8, active: false, springy: false }),
    sheep: picture(
      { waiting: 'sheep', walking: 'sheepWalking', onDuty: 'sheepOnDuty' },
      { x: -122, y: -318, life: 'breathe' },
    ),
    papers: picture('papers', { x: -128, y: -118, active: false }),
    objection: picture('box', { x: -85, y: 120, active: false }),
  },
);

/** Where the tip of the raised barrier is. */
const BARRIER_TIP = { x: 122, y: 300 };
/** Where the head of the sheep is that has walked on. */
const SHEEP_HEAD = { x: 20, y: -230 };

/** "Tap anywhere to pass." Tap the word "anywhere" in the question: no other place lets anybody pass. */
export class LevelSorn5_2 extends SornLevel.on(scene) {
  openTouch() {
    const { anywhere, hills, barrier, officer, head, body, cap, sheep, papers, objection } = this;
    const object = () => {
      this.react(officer, 'scolding', 1);
      if (!objection.active) this.showBriefly(objection, 1);
    };
    this.decoy([head, body], 'lift', object);
    this.touch([hills, barrier, sheep], { silent: true }, object);
    this.touch(barrier, { silent: true }, () => barrier.runIfIdle(wobble(1, 2)));
    this.touch(sheep, { silent: true }, () => sheep.runIfIdle(bob(1)));
    this.touch(anywhere, 'lift', (touch) => {
      markFound(anywhere);
      this.right(touch, 3);
      // The barrier takes her cap along, and who wears the cap asks for the papers.
      barrier.run(turnTo(78, 0.5));
      cap.run(
        show(),
        hopTo(BARRIER_TIP, 0.5, { height: 60 }),
        wait(0.7),
        hopTo(SHEEP_HEAD, 0.4, { height: 40 }),
        hide(),
      );
      sheep.run(wait(0.3), 'walking', moveBy({ x: 60 }, 0.7), wait(0.6), 'onDuty');
      officer.run('saluting', wait(1.6), 'searching');
      papers.run(wait(1.6), show());
    });
  }
}
