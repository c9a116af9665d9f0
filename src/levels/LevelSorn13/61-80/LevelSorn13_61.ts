import {
  fadeTo,
  levelScene,
  meet,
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

/**
 * "Tap the button to go to the next level." Drag "previous level" aside: the right button lies beneath it. Or turn the
 * phone upside down: 上 (previous) becomes 下 (next).
 */
export class LevelSorn13_61 extends Sorn13Level.on(scene) {
  openTouch() {
    const { gate, nextWord, hero, speech, next, previous, behind } = this;
    const complain = (reason: 'complaint' | 'onlyWords' | 'glimpse') => {
      this.react(speech, reason);
      this.react(hero, 'puzzled');
      gate.runIfIdle(wobble(1));
    };
    const enter = (at: Touch | Node, words: 'turned' | 'another') => {
      this.right(at, 2.8);
      gate.picture = 'open';
      speech.picture = words;
      hero.run('puzzled', moveTo({ x: -110, y: -50 }, 0.4));
      // Whoever looks on is one more of him.
      behind.run(wait(1.4), show(), moveTo({ y: -40 }, 0.4));
    };

    wobbleAtTouch(gate);
    this.touch(hero, { silent: true }, () => this.react(hero, 'puzzled'));
    // The word can be carried to the button, but goes back.
    nextWord.z = 1;
    this.drag(nextWord, { tap: 'drop', miss: 'home', missed: () => complain('onlyWords') });
    this.drag(previous, {
      within: 'middle',
      from: next,
      tap: (touch) => {
        this.wrong(touch, 'click');
        complain('complaint');
      },
      miss: 'home',
      missed: (touch) => {
        this.wrong(touch);
        complain('glimpse');
      },
    });
    this.touch(next, { when: () => !meet(next, previous) }, (touch) => {
      enter(touch, 'another');
      previous.run(fadeTo(0, 0.3));
    });
    this.tilt(upsideDown, () => {
      enter(previous, 'turned');
      previous.run(turnTo(180, 0.4));
    });
  }
}
