import { bob, hide, levelScene, meet, type Node, picture, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('雪人掉了三颗纽扣，帮它们扣好', {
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
  tree: picture({ starred: 'tree', hatted: 'treeHatted' }, { x: 160, y: -340 }),
  starButton: picture('stone_2', { x: 160, y: -242 }),
  heartButton: picture('stone_3', { x: -155, y: -345 }),
  swap: picture('swap', { x: -110, y: 270, active: false }),
});

/**
 * "The snowmen have lost three buttons: put them on." Each fits the dent of its own shape, and the third is the star on
 * top of the Christmas tree, which gets the snowman's hat for it. On the boy's bare belly, the star and the heart only
 * make him show off his muscles.
 */
export class LevelKa12_67 extends WriteLevel.on(scene) {
  openTouch() {
    const { boy, muscles, roundHole, girl, star, heart, roundButton, tree, starButton, heartButton, swap } = this;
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
          if (filled.size < 3) return;
          this.right(event, 2.7);
          fasten(roundButton, roundHole);
          tree.run('hatted', bob(3));
          swap.run(wait(1.2), show());
          boy.run('glad', bob(3));
          girl.run('glad', bob(3));
        },
      });
    }
    this.clickError({ elementNode: boy, wrongCallback: () => boy.runIfIdle(wobble(2)) });
    this.clickError({ elementNode: girl, wrongCallback: () => this.react(girl, 'tickled') });
  }
}
