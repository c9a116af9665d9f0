import { hopBy, label, levelScene, moveBy, SornLevel, scaleTo, show, together, wait } from '#kit';

const QUESTION = '点击跳过';
const scene = levelScene(
  { tapWord: QUESTION.slice(0, 2), skipWord: QUESTION.slice(2) },
  {
    complaint: label('点击：喂，你还真跳过我呀！', { y: -150, fontSize: 36, active: false }),
    excuse: label('跳过：是题目让我跳的！', { y: -230, fontSize: 36, active: false }),
  },
);

/** The scale at which the two words play leapfrog in the middle of the page. */
const ZOOM = 2;

/** "Tap to skip." Do just that, anywhere. The level stands in no level order, and has neither pictures nor texts. */
export class LevelSorn17_231 extends SornLevel.on(scene) {
  openTouch() {
    const { tapWord, skipWord, complaint, excuse } = this;
    // "Skip" also means "jump over", and so it does.
    const leapfrog = () => {
      const way = (skipWord.x - tapWord.x) * ZOOM;
      for (const word of [tapWord, skipWord])
        word.run(together(scaleTo(ZOOM, 0.25), moveBy({ x: word.x * (ZOOM - 1), y: -word.y }, 0.25)));
      skipWord.run(wait(0.3), hopBy({ x: -way }, 0.6, { height: 170 }));
      tapWord.run(wait(0.3), moveBy({ x: way }, 0.6));
    };

    this.touch(this.node, (touch) => {
      this.right(touch, 3);
      leapfrog();
      complaint.run(wait(1.1), show());
      excuse.run(wait(1.9), show());
    });
  }
}
