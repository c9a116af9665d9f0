import { area, bob, hopTo, levelScene, picture, SornLevel, show, wait } from '#kit';

const scene = levelScene('她说自己不是熊猫，怎么证明？', {
  zoo: picture('zoo', { y: -40 }),
  keeper: picture({ sure: 'boy1', laughing: 'boyLaughs', amazed: 'boy2' }, { x: 158, y: -90, life: 'breathe' }),
  bear: picture('girl2', { x: -72, y: -175 }),
  paint: picture(
    { worried: 'girl1', refusing: 'girlRefuses', tickled: 'girlTickled' },
    { x: -72, y: -175, springy: false, emptyCorners: { upperRight: [85, 290] } },
    {
      face: area({ x: -41, y: 60, width: 280, height: 250 }),
    },
  ),
  keeperSays: picture({ none: null, choosy: 'choosy', goOn: 'goOn' }, { x: 60, y: 120 }),
  bamboo: picture('bamboo', { x: 176, y: -345, scale: 0.85 }),
  next: picture('next', { x: 350, y: -330, active: false, life: 'hop' }),
  meToo: picture('meToo', { x: 140, y: -188, active: false }),
  handkerchief: picture({ clean: 'handkerchief', black: 'clothBlack' }, { x: 22, y: -392 }),
});

/** The strokes that wipe the paint off. */
const STROKES = 6;

/**
 * "She says that she is no panda. How can she prove it?" Rub her with the handkerchief: the black is only paint, and
 * beneath it she is a polar bear. A penguin wants to be wiped next.
 */
export class LevelSorn5_50 extends SornLevel.on(scene) {
  openTouch() {
    const { keeper, bear, paint, face, keeperSays, bamboo, next, meToo, handkerchief } = this;
    const tickle = () => this.react(paint, 'tickled', 1.2);
    const laugh = () => this.react(keeper, 'laughing');

    this.decoy(paint, 'tap', tickle);
    this.decoy(keeper, 'tap', laugh);
    this.drag(bamboo, {
      tap: 'offer',
      miss: 'home',
      to: face,
      hit: () => {
        this.sendHome(bamboo);
        this.react(paint, 'refusing');
        laugh();
        this.react(keeperSays, 'choosy');
      },
    });
    this.drag(handkerchief, { missSound: 'click', missed: tickle });
    const wear = (share: number, wearsOff = false) => {
      paint.opacity = 255 * (1 - 0.7 * share);
      handkerchief.picture = share > 0 ? 'black' : 'clean';
      if (wearsOff) this.react(keeperSays, 'goOn', 3);
    };
    this.rub(handkerchief, STROKES, { over: face, silent: true, progress: wear }, () => {
      this.right(bear, 2.8);
      paint.active = false;
      bear.run(bob());
      keeper.picture = 'amazed';
      this.sendHome(handkerchief);
      // The next one who claims to be something else queues up.
      bamboo.active = false;
      next.run(show(), wait(0.7), hopTo({ x: 172 }, 0.8, { height: 50, hops: 3 }));
      meToo.run(wait(1.5), show());
    });
  }
}
