import { area, bob, held, hopTo, levelScene, picture, SornLevel, wait, wobble } from '#kit';
import { wipeOff } from './wiping';

const scene = levelScene('她说自己不是熊猫，怎么证明？', {
  zoo: picture('zoo', { y: -40 }),
  keeper: picture({ sure: 'boy1', laughing: 'boyLaughs', amazed: 'boy2' }, { x: 158, y: -90, life: 'breathe' }),
  bear: picture({ worried: 'bearWorried', glad: 'girl2' }, { x: -72, y: -175 }),
  paint: picture(
    { worried: 'girl1', refusing: 'girlRefuses', tickled: 'girlTickled' },
    { x: -72, y: -175, springy: false },
    {
      face: area({ x: -41, y: 60, width: 280, height: 250 }),
    },
  ),
  remark: picture({ none: null, choosy: 'choosy', ticklish: 'ticklish', polarBear: 'polarBear' }, { x: 60, y: 120 }),
  bamboo: picture('bamboo', { x: 176, y: -345, scale: 0.85 }),
  next: picture('next', { x: 350, y: -330, active: false, life: 'hop' }),
  meToo: picture('meToo', { x: 140, y: -188, active: false }),
  handkerchief: picture({ clean: 'handkerchief', black: 'clothBlack' }, { x: 22, y: -392 }),
});

/** The strokes that wipe the paint off. */
const STROKES = 6;

/**
 * "She says that she is no panda. How can she prove it?" Rub her with the handkerchief or a bare finger: the black is
 * only paint, and beneath it she is a polar bear. What is wiped stays wiped. A penguin wants to be wiped next.
 */
export class LevelSorn5_50 extends SornLevel.on(scene) {
  openTouch() {
    const { keeper, bear, paint, face, remark, bamboo, next, meToo, handkerchief } = this;
    const tickle = () => {
      this.react(paint, 'tickled', 1.2);
      this.react(bear, 'glad', 1.2);
      this.react(remark, 'ticklish', 1.2);
    };

    this.decoy([keeper, paint], 'tap', (_touch, thing) => thing.runIfIdle(wobble()));
    this.touch(keeper, 'move', () => this.react(keeper, 'laughing'));
    this.drag(bamboo, {
      miss: 'home',
      to: face,
      hit: () => {
        this.sendHome(bamboo);
        this.react(paint, 'refusing');
        this.react(keeper, 'laughing');
        this.react(remark, 'choosy');
      },
    });
    this.drag(handkerchief, {
      to: face,
      hit: () => {
        this.sendHome(handkerchief);
        tickle();
      },
      missSound: 'click',
      missed: () => this.react(keeper, 'laughing'),
    });
    this.touch(paint, { on: 'lift', silent: true }, (touch) => {
      if (touch.way.x || touch.way.y) tickle();
    });
    const wear = (share: number) => {
      paint.opacity = 255 * (0.75 - 0.45 * share);
      if (held(handkerchief)) handkerchief.picture = 'black';
    };
    wipeOff(this, [handkerchief, paint], { strokes: STROKES, over: face, progress: wear }, () => {
      this.right(bear, 2.8);
      paint.active = false;
      bear.picture = 'glad';
      bear.run(bob());
      keeper.picture = 'amazed';
      remark.picture = 'polarBear';
      this.sendHome(handkerchief);
      // The next one who claims to be something else queues up.
      bamboo.active = false;
      next.active = true;
      next.run(wait(0.7), hopTo({ x: 172 }, 0.8, { height: 50, hops: 3 }), () => {
        meToo.active = true;
      });
    });
  }
}
