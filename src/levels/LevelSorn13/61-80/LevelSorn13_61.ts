import { fadeTo, levelScene, meet, moveTo, picture, Sorn13Level, show, wait, wobble, wobbleAtTouch } from '#kit';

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
        another: 'another',
      },
      { x: -95, y: 175 },
    ),
    next: picture('bt1', { y: -320 }),
    previous: picture('bt2', { y: -320 }),
    behind: picture('behind', { y: -340, active: false }),
  },
);

/** "Tap the button to go to the next level." Drag "previous level" aside: the right button lies beneath it. */
export class LevelSorn13_61 extends Sorn13Level.on(scene) {
  openTouch() {
    const { gate, nextWord, hero, speech, next, previous, behind } = this;
    const complain = (reason: 'complaint' | 'onlyWords' | 'glimpse') => {
      this.react(speech, reason);
      this.react(hero, 'puzzled');
      gate.runIfIdle(wobble(1));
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
      this.right(touch, 2.8);
      previous.run(fadeTo(0, 0.3));
      gate.picture = 'open';
      speech.picture = 'another';
      hero.run('puzzled', moveTo({ x: -110, y: -50 }, 0.4));
      // Whoever looks on is one more of him.
      behind.run(wait(1.4), show(), moveTo({ y: -40 }, 0.4));
    });
  }
}
