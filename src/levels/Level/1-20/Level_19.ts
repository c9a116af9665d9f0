import { bob, FirstLevel, held, hide, levelScene, type Node, picture, pulse, show, wait, wobble } from '#kit';

const scene = levelScene('四块饼干，哪块才是“月牙”？', {
  table: picture('table', { y: -40 }),
  shine: picture('shine', { x: -120, y: 5, active: false, life: 'flicker' }),
  itemButton: [
    picture('1', { x: -120, y: 215 }),
    picture('2', { x: -120, y: 5 }),
    picture('3', { x: 120, y: 215 }),
    picture({ asleep: '4', scared: 'moonScared' }, { x: 120, y: 5 }),
  ],
  crumbs: picture('crumbs', { x: 40, y: -385 }),
  mouse: picture(
    { innocent: 'mouseInnocent', chewing: 'mouse', shy: 'mouseShy', hungry: 'mouseHungry' },
    { x: -80, y: -310, life: 'breathe' },
  ),
  confession: picture('confession', { x: 60, y: -175, active: false }),
  eclipse: picture('eclipse', { x: 90, y: -135, active: false }),
  verdict: picture({ noTooth: 'noTooth', noMoon: 'noMoon' }, { x: 60, y: -175, active: false }),
});

/**
 * "Which of the four biscuits is the crescent, the 'moon tooth'?" The one at the lower left: a tooth has made it one.
 * Whoever takes another hears what it lacks, the tooth or the moon, from a mouse with its mouth full.
 */
export class Level_19 extends FirstLevel.on(scene) {
  openTouch() {
    const { shine, itemButton, mouse, confession, eclipse, verdict } = this;
    const beg = () => {
      this.react(mouse, 'hungry');
      mouse.runIfIdle(bob());
    };
    // While one biscuit is pressed, the others take no touches.
    let pressed: Node | undefined;
    this.touch(itemButton, 'press', (_touch, item) => {
      if (!pressed || !held(pressed)) pressed = item;
    });
    this.touch(itemButton, { on: 'lift', when: (item) => item === pressed }, (touch, item) => {
      if (!touch.over(item)) return beg();
      if (item !== itemButton[1]) {
        this.wrong(item);
        verdict.picture = item === itemButton[2] ? 'noMoon' : 'noTooth';
        this.showBriefly(verdict);
        this.react(mouse, 'chewing');
        item.runIfIdle(wobble());
        return;
      }
      this.right(item, 2.4);
      shine.active = true;
      item.run(pulse());
      mouse.run('shy', wait(1.1), 'hungry');
      confession.run(show(), wait(1.1), hide());
      // The full moon has heard it.
      itemButton[3].run(wait(1.1), 'scared', wobble(3, 5));
      eclipse.run(wait(1.1), show());
    });
    this.touch(mouse, 'lift', beg);
  }
}
