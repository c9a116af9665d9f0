import { area, KaLevel, levelScene, moveTo, picture, upsideDown, wobble } from '#kit';

const scene = levelScene('箱子里哪根线最短？', {
  study: picture('study', { y: -40 }),
  boxBack: picture('boxBack', { y: -263 }),
  cables: picture('line', { y: -250, springy: false }, { shortest: area({ x: 46, y: 100, width: 92, height: 190 }) }),
  boxFront: picture('boxFront', { y: -263 }),
  boxWall: area({ y: -325, width: 350, height: 230 }),
  cat: picture({ puzzled: 'cat', unsure: 'catUnsure', happy: 'catHappy' }, { x: -140, y: 197, life: 'breathe' }),
  remark: picture({ none: null, doubt: 'doubt', heavy: 'heavy' }, { x: 60, y: 220 }),
});

/** "Which cable in the box is the shortest?" Turn the phone over: the cables fall out, and show their whole length. */
export class LevelKa6_21 extends KaLevel.on(scene) {
  openTouch() {
    const { cables, shortest, boxBack, boxFront, boxWall, cat, remark } = this;
    let out = false;
    const guessWrong = () => {
      this.react(cat, 'unsure');
      if (!out) this.react(remark, 'doubt');
      cables.runIfIdle(wobble(1));
    };
    this.touch(boxWall, () => {
      for (const side of [boxBack, boxFront]) side.runIfIdle(wobble(1));
      if (!out) this.react(remark, 'heavy');
    });
    this.decoy(cables, guessWrong);
    this.touch(shortest, (touch) => {
      if (out) {
        this.right(touch, 1.5);
        cat.picture = 'happy';
        return;
      }
      this.wrong(touch);
      guessWrong();
    });
    this.tilt(upsideDown, { silent: true }, () => {
      cables.stopRuns();
      cables.run(moveTo({ x: 0, y: -100 }, 0.5), () => {
        out = true;
      });
    });
  }
}
