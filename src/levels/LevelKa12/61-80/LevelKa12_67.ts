import {
  area,
  bob,
  hide,
  levelScene,
  meet,
  type Node,
  picture,
  set,
  show,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('雪人的纽扣掉了，帮它们扣好', {
  snow: picture('snow', { y: -40 }),
  boy: picture(
    { sad: 'boy', showingOff: 'boyShowingOff', glad: 'boyGlad' },
    { x: -125, y: 40 },
    {
      muscles: picture('Abdominal_muscles', { y: -78, active: false }),
      roundHole: picture('stone_1', { y: -162, active: false }),
    },
  ),
  girl: picture(
    { sad: 'girl', tickled: 'girlTickled', glad: 'girlGlad' },
    { x: 125, y: 40 },
    {
      star: picture('chest_1', { y: -25, active: false }),
      heart: picture('chest_2', { y: -129, active: false }),
    },
  ),
  roundButton: picture('stone_1', { y: -345 }),
  mouse: picture(
    { asleep: 'mouse', freezing: 'mouseFreezing', tuckedIn: 'mouseTuckedIn' },
    { x: 142, y: -366, life: 'breathe' },
  ),
  starButton: picture('stone_2', { x: 158, y: -370 }),
  // The mouse's cheek, which is seen below an arm of the star.
  cheek: area({ x: 108, y: -386, width: 28, height: 50 }),
  heartButton: picture('stone_3', { x: -155, y: -345 }),
  bargain: picture('bargain', { x: -45, y: -262, active: false }),
});

/**
 * "The snowmen have lost their buttons: put them on." Each button fits the dent of its own shape. On the boy's bare
 * belly, the star and the heart only make him show off his muscles. A mouse uses the star as a blanket: in the end the
 * snowman gives it his hat to sleep in.
 */
export class LevelKa12_67 extends WriteLevel.on(scene) {
  openTouch() {
    const { boy, muscles, roundHole, girl, star, heart, roundButton, mouse, cheek, starButton, heartButton } = this;
    const { bargain } = this;
    wobbleAtTouch(mouse);
    cheek.on('start', () => mouse.runIfIdle(wobble()));
    const filled = new Set<Node>();
    const fasten = (button: Node, hole: Node) => {
      button.run(wait(0.12), hide());
      hole.run(wait(0.12), show());
    };
    for (const [button, hole] of [
      [roundButton, roundHole],
      [starButton, star],
      [heartButton, heart],
    ] as const) {
      const onBelly = () => button !== roundButton && !meet(button, hole) && meet(button, muscles);
      this.clickTarget({
        elementNode: button,
        stopPropagation: true,
        singlePoint: true,
        limitedRange: 'visible',
        endType: 'crashCallback',
        crashResultFun: () => meet(button, hole) || onBelly(),
        wrongCallback: () => button.runIfIdle(wobble()),
        endCallback: (event) => {
          if (onBelly()) {
            muscles.active = true;
            this.react(boy, 'showingOff');
            return this.moveTargetTo(button);
          }
          filled.add(hole);
          this.moveTargetTo(button, hole.placeIn(this.node));
          if (button !== roundButton) fasten(button, hole);
          if (button === starButton) mouse.run('freezing', set({ life: 'shiver' }), bob());
          if (filled.size < 3) return;
          this.right(event, 2.7);
          fasten(roundButton, roundHole);
          mouse.run('tuckedIn', set({ life: 'breathe' }), bob(3));
          bargain.run(wait(1.2), show());
          boy.run('glad', bob(3));
          girl.run('glad', bob(3));
        },
      });
    }
    this.clickError({ elementNode: boy, wrongCallback: () => boy.runIfIdle(wobble(2)) });
    this.clickError({ elementNode: girl, wrongCallback: () => this.react(girl, 'tickled') });
  }
}
