import { levelScene, moveTo, picture, SornLevel, type Touch, wobble } from '#kit';

const scene = levelScene('妈妈在哪儿？快让她出来', {
  home: picture('home', { y: -40 }),
  door: picture({ shut: 'door1', open: 'door2' }, { x: 140, y: 62 }),
  mum: picture('mom', { x: 132, y: 36, active: false }),
  cabinet: picture('cabinet', { x: -112, y: -10 }),
  cup: picture({ whole: 'cup1', broken: 'cup2' }, { x: -75, y: 134 }),
  horse: picture('horse', { x: 135, y: -300, life: 'breathe' }),
  baby: picture(
    { sad: 'baby', crying: 'babyCrying', whistling: 'babyWhistling' },
    { x: -110, y: -290, life: 'breathe' },
  ),
  question: picture('question', { x: 110, y: 235, active: false }),
});

/** Where the cup lands on the floor. */
const ON_FLOOR = { x: -45.938, y: -118 };

/** "Where is mum? Make her come out." Break the cup: nothing brings a mother as fast as that noise. */
export class LevelSorn18_15 extends SornLevel.on(scene) {
  openTouch() {
    const { door, mum, cabinet, cup, horse, baby, question } = this;
    this.decoy([baby, door, cabinet, horse], (_touch, thing) => {
      this.react(baby, 'crying');
      if (thing !== baby) thing.runIfIdle(wobble());
      if (thing === cabinet) cup.runIfIdle(wobble());
    });
    const smash = (touch: Touch) => {
      this.play('click');
      this.right(touch);
      cup.run(moveTo(ON_FLOOR, 0.2), () => {
        cup.picture = 'broken';
        door.picture = 'open';
        baby.picture = 'whistling';
        mum.active = question.active = true;
      });
    };
    // It breaks however it is let go of: tapped, or pushed off the cabinet.
    this.drag(cup, { tap: smash, drop: smash });
  }
}
