import {
  circling,
  fadeTo,
  levelScene,
  moveTo,
  type Node,
  picture,
  Sorn13Level,
  show,
  type Touch,
  turnTo,
  upsideDown,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene(
  { request: '点击按钮，进入', nextWord: '下一关' },
  {
    cellar: picture('cellar', { y: -40 }),
    gate: picture({ shut: 'gate', open: 'gateOpen' }, { x: 75, y: 70, springy: false }),
    hero: picture({ waiting: 'hero', puzzled: 'heroPuzzled' }, { x: -135, y: -35, life: 'breathe' }),
    speech: picture(
      {
        none: null,
        complaint: 'complaint',
        onlyWords: 'onlyWords',
        glimpse: 'glimpse',
        turned: 'turned',
        another: 'another',
      },
      { x: -95, y: 175 },
    ),
    next: picture('bt1', { y: -320 }),
    previous: picture('bt2', { y: -320 }),
    behind: picture('behind', { y: -340, active: false }),
  },
);

/** The degrees that a finger has to circle to turn the button over. */
const CIRCLED = 200;

/**
 * "Tap the button to go to the next level." Drag "previous level" aside: the right button lies beneath it. Or turn the
 * button or the phone upside down: 上 (previous) becomes 下 (next).
 */
export class LevelSorn13_61 extends Sorn13Level.on(scene) {
  openTouch() {
    const { gate, nextWord, hero, speech, next, previous, behind } = this;
    const complain = (reason: 'complaint' | 'onlyWords' | 'glimpse') => {
      this.react(speech, reason);
      this.react(hero, 'puzzled');
      gate.runIfIdle(wobble(1));
    };
    wobbleAtTouch(gate);
    // The word can be carried to the button, but goes back.
    nextWord.z = 1;
    this.drag(nextWord, {
      miss: 'home',
      tap: () => complain('onlyWords'),
      missed: () => complain('onlyWords'),
    });
    const enter = (touch: Touch | Node, words: 'turned' | 'another') => {
      this.right(touch, 2.8);
      gate.picture = 'open';
      speech.picture = words;
      hero.picture = 'puzzled';
      hero.run(moveTo({ x: -110, y: -50 }, 0.4));
      // Whoever looks on is one more of him.
      behind.run(wait(1.4), show(), moveTo({ y: -40 }, 0.4));
    };
    // On its head, 上 is a 下.
    const turnOver = (touch: Touch | Node) => {
      enter(touch, 'turned');
      previous.position = previous.startPos;
      previous.run(turnTo(180, 0.4));
    };
    this.tilt(upsideDown, () => turnOver(previous));
    const circled = circling(previous);
    this.drag(previous, {
      within: 'middle',
      moved: (touch) => Math.abs(circled()) > CIRCLED && turnOver(touch),
      tap: (touch) => {
        this.wrong(touch, 'click');
        complain('complaint');
      },
      from: next,
      // Pushed half aside, it stays there: something green shows beneath it.
      miss: 'stay',
      missed: () => complain('glimpse'),
    });
    this.touch(next, (touch) => {
      enter(touch, 'another');
      previous.run(fadeTo(0, 0.3));
    });
  }
}
