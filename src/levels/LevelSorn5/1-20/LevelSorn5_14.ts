import { fadeTo, inTurn, levelScene, meet, moveBy, picture, SornLevel, scaleTo, together, wait, wobble } from '#kit';

const scene = levelScene('让屏幕上的女士都穿运动装', {
  gym: picture('gym', { y: -40 }),
  lady: picture(
    {
      posing: 'girl2',
      refusing: 'ladyRefusing',
      sneezing: 'ladySneezing',
      leaving: 'ladyLeaving',
      peeping: 'ladyPeeping',
    },
    { y: 40, life: 'breathe' },
    {
      refusal: picture('refusal', { x: -85, y: 205, active: false }),
      hankie: picture('hankie', { x: -85, y: 205, active: false }),
    },
  ),
  weightLifter: picture(
    { training: 'girl1', offended: 'weightLifterOffended', cheering: 'weightLifterCheering' },
    { x: -140, y: -235, life: 'breathe' },
  ),
  runner: picture(
    { training: 'girl3', offended: 'runnerOffended', cheering: 'runnerCheering' },
    { x: 145, y: -235, life: 'breathe' },
  ),
  outside: picture({ toRight: 'outside', toLeft: 'outsideLeft' }, { y: 265, active: false }),
  jersey: picture('jersey', { y: -375 }),
});

/** How near her middle comes to an edge of the screen before she is gone, in units: a finger gets no further. */
const EDGE = 60;

/**
 * "Make all ladies on the screen wear sportswear." Drag the one in the gown off the screen: she won't change, but then
 * the rest of them wear it. She blows her nose in the jersey.
 */
export class LevelSorn5_14 extends SornLevel.on(scene) {
  openTouch() {
    const { lady, refusal, hankie, jersey, outside, weightLifter, runner } = this;
    this.drag([weightLifter, runner], {
      within: 'middle',
      tap: 'drop',
      miss: 'wrong',
      missSound: 'click',
      missed: (_touch, athlete) => this.react(athlete, 'offended'),
    });
    // She takes the jersey for a handkerchief.
    this.drag(jersey, {
      within: 'middle',
      missed: () => {
        if (!meet(jersey, lady)) return;
        refusal.active = false;
        this.flash(jersey, { opacity: 0 });
        this.react(lady, 'sneezing');
        this.showBriefly(hankie);
      },
    });
    this.drag(lady, {
      within: ({ x, y }) => Math.abs(x) <= this.node.width / 2 - EDGE && Math.abs(y) <= this.node.height / 2 - EDGE,
      tap: () => {
        this.react(lady, 'refusing');
        this.showBriefly(refusal);
        lady.runIfIdle(wobble(1, 3));
      },
      miss: 'stay',
      moved: () => {
        if (refusal.active || hankie.active) return;
        this.react(lady, 'refusing');
        this.showBriefly(refusal);
      },
      blocked: () => {
        this.right(lady, 2.8);
        const side = lady.x < 0 ? -1 : 1;
        lady.picture = 'leaving';
        lady.run(together(inTurn(wait(0.3), fadeTo(0, 0.3)), moveBy({ x: Math.sign(lady.x) * 3 * EDGE }, 0.6)));
        for (const athlete of [weightLifter, runner]) {
          athlete.picture = 'cheering';
          athlete.run(together(scaleTo(1.2, 0.7), moveBy({ y: 50 }, 0.7)));
        }
        // She looks in on the two, who train at once. Strictly speaking she is still outside.
        this.after(1.5, () => {
          lady.stopRuns();
          lady.picture = 'peeping';
          lady.opacity = 255;
          lady.scaleX = side;
          lady.position = { x: side * (this.node.width / 2 - 8), y: 60 };
          outside.picture = side > 0 ? 'toRight' : 'toLeft';
          outside.x = side * (this.node.width / 2 - 165);
          outside.active = true;
          for (const athlete of [weightLifter, runner]) athlete.picture = 'training';
        });
      },
    });
  }
}
