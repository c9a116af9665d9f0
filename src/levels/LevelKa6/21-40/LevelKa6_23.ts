import { KaLevel, levelScene, moveBy, moveTo, picture, scaleTo, together, wobble } from '#kit';

const scene = levelScene('毒蛇赖在营地，怎么赶走它？', {
  camp: picture('camp', { y: -40 }),
  camper: picture({ scared: 'camper', happy: 'camperHappy' }, { x: -158, y: -120, life: 'shiver' }),
  snake: picture(
    { sly: 'snake', smug: 'snakeSmug', hot: 'snakeHot', fleeing: 'snakeFleeing' },
    { x: 110, y: -130, life: 'breathe' },
  ),
  fire: picture('fire', { x: -10, y: -325, anchorY: 0, scale: 0.45, life: 'flicker' }),
  remark: picture({ comfy: 'comfy', miss: 'miss', warm: 'warm', hot: 'hot' }, { x: 105, y: 85 }),
  stone: picture('stone', { x: -205, y: -295 }),
  hammer: picture('hammer', { x: 190, y: -315 }),
  woods: [-140, 0, 140].map((x) => picture('wood', { x, y: -395 })),
});

/** The fire's scale by the number of logs that it still needs. */
const FIRE_SCALES = [1.2, 0.8, 0.6] as const;

/** "A venomous snake won't leave the camp. How can it be driven off?" Feed the fire with all three logs. */
export class LevelKa6_23 extends KaLevel.on(scene) {
  openTouch() {
    const { camper, snake, fire, remark, stone, hammer, woods } = this;
    const mock = () => {
      this.react(snake, 'smug');
      this.react(remark, 'miss');
      snake.runIfIdle(wobble());
    };
    let needed = woods.length;

    this.decoy([fire, snake], mock);
    this.drag([stone, hammer], { missed: mock });
    this.drag(woods, {
      to: fire,
      hit: (touch, wood) => {
        needed -= 1;
        wood.active = false;
        fire.run(scaleTo(FIRE_SCALES[needed]!, 0.2));
        if (needed > 0) {
          this.reject(touch, wood);
          this.react(snake, 'hot', 2);
          this.react(remark, 'warm', 2);
          snake.run(moveBy({ x: 8, y: 12 }, 0.3));
          return;
        }
        this.right(touch, 1.5);
        snake.picture = 'fleeing';
        snake.run(together(moveTo({ x: 195, y: -10 }, 0.7), scaleTo(0.42, 0.7)));
        remark.picture = 'hot';
        camper.picture = 'happy';
        camper.life = 'breathe';
      },
      missed: mock,
    });
  }
}
