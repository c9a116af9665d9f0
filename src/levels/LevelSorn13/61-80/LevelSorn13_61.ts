import { fadeTo, levelScene, moveTo, picture, Sorn13Level, scaleTo, together, wobble, wobbleAtTouch } from '#kit';

const scene = levelScene(
  { request: '点击按钮，进入', nextWord: '下一关' },
  {
    cellar: picture('cellar', { y: -40 }),
    gate: picture({ shut: 'gate', open: 'gateOpen' }, { x: 75, y: 70, springy: false }),
    hero: picture(
      { waiting: 'hero', puzzled: 'heroPuzzled', waving: 'heroWaving' },
      { x: -135, y: -35, life: 'breathe' },
    ),
    speech: picture(
      { none: null, complaint: 'complaint', onlyWords: 'onlyWords', glimpse: 'glimpse' },
      { x: -95, y: 175 },
    ),
    next: picture('bt1', { y: -320 }),
    previous: picture('bt2', { y: -320 }),
  },
);

/** "Tap the button to go to the next level." Drag "previous level" aside: the right button lies beneath it. */
export class LevelSorn13_61 extends Sorn13Level.on(scene) {
  openTouch() {
    const { gate, nextWord, hero, speech, next, previous } = this;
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
    this.drag(previous, {
      within: 'middle',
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
      this.right(touch);
      gate.picture = 'open';
      hero.picture = 'waving';
      hero.run(together(moveTo({ x: 75, y: -30 }, 0.6), scaleTo(0.8, 0.6)));
      previous.run(fadeTo(0, 0.3));
    });
  }
}
