import { bob, KaLevel, levelScene, meet, picture, stir, wobble } from '#kit';

const scene = levelScene('学霸在打盹，怎样让小猴得100分？', {
  classroom: picture('classroom', { y: -40 }),
  rabbit: picture({ dozing: 'role_1', aghast: 'rabbitAghast' }, { x: -122, y: 175, life: 'breathe' }),
  bear: picture({ dozing: 'role_2', cross: 'bearCross' }, { x: 122, y: 160, life: 'breathe' }),
  backDesks: [picture('desk100', { x: -122, y: 15 }), picture('desk10', { x: 122, y: 15 })],
  cat: picture({ smug: 'role_3', cross: 'catCross' }, { x: -122, y: -185, life: 'breathe' }),
  monkey: picture(
    { worried: 'role_4', caught: 'monkeyCaught', cheering: 'monkeyCheering' },
    { x: 122, y: -185, life: 'breathe' },
  ),
  frontDesks: [picture('desk99', { x: -122, y: -335 }), picture('desk0', { x: 122, y: -335 })],
  rabbitTag: picture('text_1', { x: -172, y: 30, life: 'sway' }),
  bearTag: picture('text_2', { x: 72, y: 30, life: 'sway' }),
  catTag: picture('text_3', { x: -172, y: -320, life: 'sway' }),
  monkeyTag: picture('text_4', { x: 72, y: -320, life: 'sway' }),
});

/**
 * "The top pupil is dozing: how does the monkey get 100 marks?" Drag his name onto the rabbit's, or hers onto his: the
 * marks stay where they are, but the names come off.
 */
export class LevelKa9_68 extends KaLevel.on(scene) {
  openTouch() {
    const { rabbit, bear, cat, monkey, backDesks, frontDesks, rabbitTag, bearTag, catTag, monkeyTag } = this;

    for (const desk of [...backDesks, ...frontDesks]) stir(desk, 6);
    this.drag([rabbitTag, bearTag, catTag, monkeyTag], {
      fits: () => meet(rabbitTag, monkeyTag),
      missed: () => {
        this.react(bear, 'cross');
        this.react(cat, 'cross');
        this.react(monkey, 'caught');
        monkey.runIfIdle(wobble());
      },
      hit: (touch) => {
        this.right(touch, 1.5);
        this.put(rabbitTag, monkeyTag.startPos);
        this.put(monkeyTag, rabbitTag.startPos);
        rabbit.picture = 'aghast';
        monkey.picture = 'cheering';
        monkey.run(bob(4));
      },
    });
  }
}
