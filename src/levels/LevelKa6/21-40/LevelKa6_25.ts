import { bob, KaLevel, layer, levelScene, moveBy, moveTo, picture, scaleTo, type Touch, together, wobble } from '#kit';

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
  sob: picture('sob', { x: 120, y: -238, active: false }),
  remark: picture({ ready: 'ready', bump: 'bump', record: 'record', none: null }, { x: -30, y: 115 }),
});

const JUMP_SECONDS = 0.3;
const JUMP_HEIGHT = 100;
/** The bounds of the bar's height. */
const LOWEST = -150;
const HIGHEST = 130;
/** The bar's greatest height that she can clear. */
const CLEARED = -140;
/** The bar's height on the lowest pegs, and the way from one pair of pegs to the next. */
const LOWEST_REST = -145;
const PEG_GAP = 52;

/** "How can Grandma clear the bar?" Pull the bar all the way down, and then let her jump. The ant comes second. */
export class LevelKa6_25 extends KaLevel.on(scene) {
  openTouch() {
    const { score, bar, rail, grandma, rival, sob, remark } = this;
    this.touch(rival, () => this.react(rival, 'flexing', 1));
    const land = (touch: Touch) => {
      this.right(touch, 2.4);
      // She comes down behind the bar, on the mat.
      rail.z = 1;
      grandma.picture = 'champion';
      grandma.run(together(moveTo({ x: 0, y: -145 }, JUMP_SECONDS), scaleTo(0.9, JUMP_SECONDS)));
      remark.picture = 'record';
      score.picture = 'lit';
      // She has beaten somebody, after all.
      this.after(1, () => {
        rival.picture = 'beaten';
        rival.life = 'breathe';
        rival.z = 1;
        rival.run(together(moveTo({ x: 80, y: -362 }, 0.2), scaleTo(1.35, 0.2)), bob());
        remark.picture = 'none';
        sob.active = true;
      });
    };
    const bump = (touch: Touch) => {
      // Whoever has lowered the bar is on the right way. Her toes knock it down to the next pegs.
      if (bar.y < bar.startPos.y - PEG_GAP / 2)
        this.put(bar, { y: Math.max(LOWEST_REST, bar.y - PEG_GAP) }, JUMP_SECONDS);
      else this.wrong(touch);
      this.react(grandma, 'baffled');
      this.react(remark, 'bump');
      bar.run(wobble(2));
      grandma.run(moveTo(grandma.startPos, JUMP_SECONDS));
    };

    this.drag(bar, {
      axis: 'y',
      within: ({ y }) => y > LOWEST && y < HIGHEST,
      tap: 'nothing',
      miss: 'stay',
      missed: () => {
        const pegs = Math.max(0, Math.floor((bar.y - LOWEST_REST) / PEG_GAP));
        this.put(bar, { y: LOWEST_REST + PEG_GAP * pegs }, 0.1);
      },
    });
    this.touch(grandma, { when: () => !grandma.busy }, (touch) => {
      grandma.picture = 'jumping';
      grandma.run(moveBy({ y: JUMP_HEIGHT }, JUMP_SECONDS), () => {
        grandma.picture = 'ready';
        if (bar.y > CLEARED) bump(touch);
        else land(touch);
      });
    });
  }
}
