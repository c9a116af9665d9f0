import { area, bob, levelScene, meet, moveBy, picture, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('彩绘大赛，谁的脸画得最漂亮？', {
  playground: picture('playground', { y: -40 }),
  contestants: picture(
    { backs: 'girls', turned: 'girlsTurned' },
    { y: -5, life: 'breathe' },
    {
      startled: picture('startled', { active: false, springy: false }),
    },
  ),
  confetti: picture('confetti', { y: 250, active: false, life: 'float' }),
  figures: [
    area({ x: -160, y: -5, width: 150, height: 388 }),
    area({ y: -15, width: 150, height: 368 }),
    area({ x: 160, y: -30, width: 150, height: 338 }),
  ],
  faces: [-160, 0, 160].map((x) => area({ x, y: 90, width: 40, height: 70 })),
  cub: picture('cub', { x: 85, y: -310, active: false, life: 'hop' }),
  daddy: picture('daddy', { x: 10, y: -195, active: false }),
  remark: picture({ none: null, face1: 'smudged', face2: 'modernArt', face3: 'roar' }, { y: 205, springy: false }),
  lookFirst: picture('lookFirst', { x: 172, y: -245, active: false }),
  mirror: picture(
    'mirror',
    { y: -303 },
    {
      reflection: picture(
        { none: null, face1: 'mirrorGirl1', face2: 'mirrorGirl2', face3: 'mirrorGirl3' },
        { y: 38, springy: false },
      ),
    },
  ),
});

const FACES = ['face1', 'face2', 'face3'] as const;

/**
 * "Face-painting contest: whose face is painted most beautifully?" Hold the mirror up to each, then tap the tiger on
 * the right: the finest clothes hide the silliest faces. A tiger cub takes him for its father.
 */
export class LevelSorn5_22 extends SornLevel.on(scene) {
  openTouch() {
    const { contestants, startled, confetti, cub, daddy, remark, lookFirst, figures, faces, mirror, reflection } = this;
    let seen = false;

    this.touch(figures, { on: 'press', silent: true }, (touch, figure) => {
      if (!seen || figure !== figures[2]) {
        this.wrong(touch);
        contestants.runIfIdle(wobble(1, 2));
        // Nobody can judge a face from behind.
        if (!seen) this.showBriefly(lookFirst);
        return;
      }
      this.right(touch, 2.6);
      for (const used of [mirror, remark]) used.active = false;
      confetti.active = true;
      contestants.run('turned', moveBy({ y: -50 }, 0.3), bob());
      for (const surprise of [cub, daddy, startled]) surprise.run(wait(0.8), show());
    });
    this.drag(mirror, {
      tap: 'drop',
      moved: () => {
        const shown = faces.findIndex((face) => meet(mirror, face));
        reflection.picture = FACES[shown] ?? 'none';
        if (shown === 2) seen = true;
      },
      missed: () => {
        // Whoever was in the mirror has something to say about it.
        if (reflection.picture !== 'none') this.react(remark, reflection.picture);
        reflection.picture = 'none';
      },
    });
  }
}
