import {
  bob,
  hopTo,
  KaLevel,
  levelScene,
  meet,
  moveBy,
  type Node,
  picture,
  pulse,
  show,
  stir,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('香蕉在小兔那儿，怎样让小猴吃上？', {
  classroom: picture('classroom', { y: -40 }),
  rabbit: picture({ puzzled: 'role_1', eating: 'rabbitEating' }, { x: -122, y: 175, life: 'breathe' }),
  bear: picture({ eating: 'role_2', cross: 'bearCross', tempted: 'bearTempted' }, { x: 122, y: 160, life: 'breathe' }),
  cat: picture({ eating: 'role_3', cross: 'catCross', guarding: 'catGuarding' }, { x: -122, y: -185, life: 'breathe' }),
  monkey: picture(
    { worried: 'role_4', caught: 'monkeyCaught', pointing: 'monkeyPoints', eating: 'monkeyEating' },
    { x: 122, y: -193, life: 'breathe' },
  ),
  bananas: picture('bananas', { x: -122, y: 15 }),
  honey: picture('honey', { x: 122, y: 15 }),
  fish: picture('fish', { x: -122, y: -335 }),
  carrots: picture('carrots', { x: 122, y: -335 }),
  rabbitTag: picture('text_1', { x: -172, y: 30, life: 'sway' }),
  bearTag: picture('text_2', { x: 72, y: 30, life: 'sway' }),
  catTag: picture('text_3', { x: -172, y: -320, life: 'sway' }),
  monkeyTag: picture('text_4', { x: 72, y: -320, life: 'sway' }),
  shallWe: picture('shallWe', { x: 112, y: 326, active: false }),
  stuckFast: picture('stuckFast', { x: -10, y: -48, active: false }),
  notOnMe: picture('notOnMe', { active: false }),
});

/**
 * "The rabbit has the bananas: how does the monkey get them?" Drag his name onto hers, or hers onto his: the lunches
 * stick to the desks, but the names come off the desks, and everybody sits where their name is. At a pupil's touch,
 * that name shakes.
 */
export class LevelKa9_68 extends KaLevel.on(scene) {
  openTouch() {
    const {
      rabbit,
      bear,
      cat,
      monkey,
      bananas,
      honey,
      fish,
      carrots,
      rabbitTag,
      bearTag,
      catTag,
      monkeyTag,
      stuckFast,
      notOnMe,
      shallWe,
    } = this;

    for (const lunch of [bananas, honey, fish, carrots]) {
      stir(lunch, 6);
      this.touch(lunch, 'move', () => this.showBriefly(stuckFast));
    }
    const nameOf = new Map<Node, Node>([
      [rabbit, rabbitTag],
      [bear, bearTag],
      [cat, catTag],
      [monkey, monkeyTag],
    ]);
    this.touch([rabbit, bear, cat, monkey], (_touch, pupil) => {
      nameOf.get(pupil)?.runIfIdle(wobble(2, 14));
      if (pupil === monkey) this.react(monkey, 'pointing');
    });
    this.drag([rabbitTag, bearTag, catTag, monkeyTag], {
      fits: () => meet(rabbitTag, monkeyTag),
      missed: () => {
        // The right name, but on a forehead: names belong on desks.
        const labelled = meet(monkeyTag, rabbit) ? rabbit : meet(rabbitTag, monkey) && monkey;
        if (labelled) {
          notOnMe.position = { x: 0.8 * labelled.x, y: labelled.y + 150 };
          this.showBriefly(notOnMe);
        }
        this.react(bear, 'cross');
        this.react(cat, 'cross');
        this.react(monkey, 'caught');
        monkey.runIfIdle(wobble());
      },
      hit: (touch) => {
        this.right(touch, 2.6);
        this.put(rabbitTag, monkeyTag.startPos);
        this.put(monkeyTag, rabbitTag.startPos);
        rabbit.run('eating', hopTo({ x: 122, y: -220 }, 0.5, { height: 60 }), bob(2));
        monkey.run('eating', hopTo(rabbit.startPos, 0.5, { height: 60 }), bob(2));
        // It sets a bad example: the bear has long had an eye on the cat's fish.
        bear.run(wait(1.1), 'tempted');
        cat.run(wait(1.1), 'guarding');
        shallWe.run(wait(1.1), show(), pulse());
        bearTag.run(wait(1.1), together(moveBy({ x: -22, y: -14 }, 0.3), turnTo(-24, 0.3)));
      },
    });
  }
}
