import { bob, hide, levelScene, meet, moveTo, picture, place, SornLevel, wait, wobble } from '#kit';

const scene = levelScene('让屏幕上的女士都穿运动装', {
  gym: picture('gym', { y: -40 }),
  weightLifter: picture(
    { training: 'girl1', offended: 'weightLifterOffended', cheering: 'weightLifterCheering' },
    { x: -140, y: -235, life: 'breathe' },
  ),
  lady: picture(
    {
      posing: 'girl2',
      refusing: 'ladyRefusing',
      sneezing: 'ladySneezing',
      leaving: 'ladyLeaving',
      sporty: 'ladySporty',
    },
    { y: 40, life: 'breathe' },
    {
      refusal: picture({ firm: 'refusal', atLeft: 'leavingLeft', atRight: 'leavingRight' }, { active: false }),
      hankie: picture('hankie', { x: -85, y: 205, active: false }),
    },
  ),
  runner: picture(
    { training: 'girl3', offended: 'runnerOffended', cheering: 'runnerCheering' },
    { x: 145, y: -235, life: 'breathe' },
  ),
  jersey: picture('jersey', { y: -375 }),
});

/** How far from the middle she stands half beyond the card, where one more pull takes her off the screen. */
const NEAR_EDGE = 160;
/** Where her bubble hangs, from her middle, so that it stays on the screen. */
const BUBBLE = { firm: { x: 0, y: 232 }, atLeft: { x: 110, y: 205 }, atRight: { x: -110, y: 205 } };

/**
 * "Make all ladies on the screen wear sportswear." Drag the one in the gown off the screen: she won't change, but then
 * the rest of them wear it. Left alone, she changes after all.
 */
export class LevelSorn5_14 extends SornLevel.on(scene) {
  openTouch() {
    const { lady, refusal, hankie, jersey, weightLifter, runner } = this;
    const refuse = () => {
      const words = Math.abs(lady.x) < NEAR_EDGE ? 'firm' : lady.x < 0 ? 'atLeft' : 'atRight';
      if (hankie.active || (refusal.active && refusal.picture === words)) return;
      this.react(lady, 'refusing');
      refusal.picture = words;
      refusal.position = BUBBLE[words];
      this.showBriefly(refusal);
    };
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
      tap: 'offer',
      miss: 'home',
      missed: () => {
        if (!meet(jersey, lady)) return;
        refusal.active = false;
        this.flash(jersey, { opacity: 0 });
        this.react(lady, 'sneezing');
        this.showBriefly(hankie);
      },
    });
    this.drag(lady, {
      within: 'middle',
      tap: () => {
        refuse();
        lady.runIfIdle(wobble(1, 3));
      },
      miss: 'stay',
      moved: refuse,
      blocked: () => {
        this.right(lady, 2.8);
        const outside = (lady.x < 0 ? -1 : 1) * (this.node.width / 2 + 150);
        lady.run('leaving', moveTo({ x: outside }, 0.5), wait(0.6), 'sporty', place({ y: 60 }), moveTo({ x: 0 }, 0.5));
        jersey.run(wait(0.8), hide());
        for (const athlete of [weightLifter, runner]) athlete.run('cheering', bob(3));
      },
    });
  }
}
