import {
  bob,
  KaLevel,
  layer,
  levelScene,
  moveBy,
  moveTo,
  picture,
  scaleTo,
  set,
  show,
  type Touch,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('怎样帮奶奶跳过横杆？', {
  gym: picture('gym', { y: -40 }),
  score: picture({ unlit: null, lit: 'score' }, { x: 180, y: 181 }),
  mat: picture('mat', { y: -290 }),
  stand: picture('highjump', { y: -235 }),
  // The bar's height runs from -150, on the lowest pegs, to 130, and 0 is 200 below the middle of the scene.
  rail: layer({ bar: picture('sticker', { y: 63, springy: false }) }, { y: -200 }),
  grandma: picture(
    { ready: 'oldwoman', jumping: 'jumping', baffled: 'baffled', champion: 'champion' },
    { x: -110, y: -270, life: 'breathe' },
  ),
  rival: picture({ warmingUp: 'ant', flexing: 'antFlexing', beaten: 'antBeaten' }, { x: 195, y: -395, life: 'hop' }),
  sob: picture('sob', { x: 168, y: -195, active: false }),
  remark: picture({ ready: 'ready', bump: 'bump', record: 'record', none: null }, { x: -30, y: 115 }),
});

const JUMP_SECONDS = 0.3;
const JUMP_HEIGHT = 100;
/** The bounds of the bar's height, neither of which it reaches. */
const LOWEST = -150;
const HIGHEST = 130;
/** The bar's greatest height that she can clear. */
const CLEARED = -140;

/** "How can Grandma clear the bar?" Pull the bar all the way down, and then let her jump. The ant comes second. */
export class LevelKa6_25 extends KaLevel.on(scene) {
  openTouch() {
    const { score, bar, rail, grandma, rival, sob, remark } = this;
    this.touch(rival, () => this.react(rival, 'flexing', 1));
    this.drag(bar, { axis: 'y', within: ({ y }) => y > LOWEST && y < HIGHEST, tap: 'nothing', miss: 'stay' });
    const bump = (touch: Touch) => {
      this.wrong(touch);
      this.react(grandma, 'baffled');
      this.react(remark, 'bump');
      bar.run(wobble(2));
      grandma.run(moveTo(grandma.startPos, JUMP_SECONDS));
    };
    const land = (touch: Touch) => {
      this.right(touch, 2.4);
      // She comes down behind the bar, on the mat.
      rail.z = 1;
      grandma.run('champion', together(moveTo({ x: 0, y: -145 }, JUMP_SECONDS), scaleTo(0.9, JUMP_SECONDS)));
      score.picture = 'lit';
      // She has beaten somebody, after all.
      rival.run(wait(1), 'beaten', set({ life: 'breathe', z: 1 }));
      rival.run(wait(1), together(moveTo({ x: 142, y: -335 }, 0.2), scaleTo(1.35, 0.2)), bob());
      remark.run('record', wait(1), 'none');
      sob.run(wait(1), show());
    };
    this.touch(grandma, { when: () => !grandma.busy }, (touch) => {
      grandma.run('jumping', moveBy({ y: JUMP_HEIGHT }, JUMP_SECONDS), 'ready', () =>
        bar.y > CLEARED ? bump(touch) : land(touch),
      );
    });
  }
}
