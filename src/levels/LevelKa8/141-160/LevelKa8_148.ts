import { area, bob, hide, KaLevel, levelScene, meet, picture, show, wait, wobble } from '#kit';

const scene = levelScene('马上考试了，怎样最快削好铅笔？', {
  classroom: picture('classroom', { y: -40 }),
  pupil: picture(
    { worried: 'pupil', crying: 'pupilCrying', amazed: 'pupilAmazed', happy: 'pupilHappy' },
    { x: -115, y: 26, life: 'breathe' },
  ),
  deskTop: picture('deskTop', { y: -272 }),
  knife: picture('knife', { x: -110, y: -335 }),
  sharpener: picture('pencil_sharpener', { x: 135, y: -335 }),
  pencil: picture(
    'pen_1',
    { x: -49, y: -190 },
    { tip: area({ x: 127, width: 40, height: 20 }), cap: picture('pen_2', { x: 156 }) },
  ),
  glint: picture('glint', { x: 155, y: -165, active: false, life: 'flicker' }),
  paper: picture('paper', { y: -355, active: false }),
  remark: picture({ none: null, tooSlow: 'tooSlow', relief: 'relief' }, { x: -105, y: 245 }),
});

/** "The exam is about to start. What sharpens the pencil fastest?" Pull off its blunt end: that is only a cap. */
export class LevelKa8_148 extends KaLevel.on(scene) {
  openTouch() {
    const { pupil, knife, sharpener, pencil, tip, cap, glint, paper, remark } = this;
    const despair = () => {
      this.react(pupil, 'crying');
      this.react(remark, 'tooSlow');
      pupil.runIfIdle(wobble(2, 4));
      // It sits loosely.
      cap.runIfIdle(wobble(1, 4));
    };
    this.touch(pupil, despair);
    // Another finger may hold the cap off the tip.
    this.drag([knife, sharpener, pencil, cap], {
      fits: () => !meet(cap, tip),
      missed: despair,
      hit: (touch) => {
        this.right(touch, 2.6);
        // Onto the desk, below the pencil.
        this.put(cap, { x: 21, y: -74 }, 0.3);
        glint.active = true;
        pupil.run('amazed', wait(1.2), 'happy', bob());
        remark.run('relief', wait(1.2), 'none');
        for (const tool of [knife, sharpener]) tool.run(wait(1.2), hide());
        paper.run(wait(1.2), show(), bob(1, 20));
      },
    });
  }
}
