import { bob, hopTo, levelScene, meet, outlinesMeet, picture, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('猩猩最喜欢哪种线？给它来一组', {
  savannah: picture('savannah', { y: -40 }),
  board: picture('board', { y: 97 }),
  ape: picture(
    { hungry: 'apeHungry', cross: 'apeCross', feasting: 'apeFeasting' },
    { x: -15, y: -226, scale: 1.3, life: 'breathe' },
  ),
  remark: picture({ dream: 'dream', parallel: 'parallel', none: null }, { x: 170, y: -25, life: 'float' }),
  lines: [
    picture('line1', { x: -110, y: 270 }),
    picture('line2', { x: -110, y: 180 }),
    picture('line3', { x: 75, y: 225, rotation: 100 }),
    picture('line4', { x: 165, y: 225, rotation: 100 }),
  ],
  bananas: [0, 1, 2].map(() => picture('banana', { y: 185, active: false })),
  pun: picture('pun', { x: -15, y: 45, active: false }),
});

/** The shape of a line as it is drawn, without the margin for the finger. */
const SHAPE = [
  [-102, -9],
  [102, -9],
  [102, 9],
  [-102, 9],
] as const;

/** "Which lines does the orangutan like best?" Lay one across another: "相交", to cross, sounds like "香蕉", banana. */
export class LevelSorn17_243 extends SornLevel.on(scene) {
  openTouch() {
    const { ape, remark, lines, bananas, pun } = this;
    for (const line of lines) line.outline = SHAPE;
    const refuse = () => {
      this.react(ape, 'cross');
      this.react(remark, 'parallel');
      ape.run(wobble(2, 4));
    };
    this.drag(lines, {
      within: 'middle',
      miss: 'stay',
      fits: () => lines.some((line) => lines.some((other) => other !== line && outlinesMeet(line, other))),
      tap: refuse,
      missed: (_touch, line) => meet(line, ape) && refuse(),
      hit: (_touch, line) => {
        this.right();
        remark.picture = 'none';
        // The bubble waits, because the tick covers its place at first.
        pun.run(wait(0.5), show());
        ape.picture = 'feasting';
        ape.run(bob());
        for (const [i, banana] of bananas.entries()) {
          banana.position = line.position;
          banana.run(show(), hopTo({ x: 182, y: -400 + 34 * i }, 0.5 + 0.15 * i, { height: 160 }));
        }
      },
    });
  }
}
