import { hopBy, hopTo, KaLevel, levelScene, moveBy, picture, stir, wobble } from '#kit';

/** A downward step of the finger makes him squat if it is longer than this, in units. */
const SWIPE_STEP = 5;

const scene = levelScene('门太矮，精神小伙怎么进厕所？', {
  restaurant: picture('restaurant', { y: -40 }),
  door: picture({ shut: 'toilet', open: 'toiletOpen' }, { x: 135, y: -112 }),
  charge: picture('role_1', { x: -160, y: 255, life: 'float' }),
  demolish: picture('role_2', { y: 255, life: 'float' }),
  endure: picture('role_3', { x: 160, y: 255, life: 'float' }),
  youth: picture(
    { waiting: 'role_4', dazed: 'youthDazed', strained: 'youthStrained', squatting: 'role_5' },
    { x: -115, y: -130, life: 'shiver' },
  ),
});

/** "The door is too low. How does the lad get into the washroom?" Swipe him down: he only has to squat. */
export class LevelKa9_32 extends KaLevel.on(scene) {
  openTouch() {
    const { door, charge, demolish, endure, youth } = this;
    this.decoy(charge, () => {
      this.react(youth, 'dazed');
      youth.runIfIdle(moveBy({ x: 110 }, 0.12), hopBy({ x: -110 }, 0.4, { height: 40 }));
    });
    this.decoy(demolish, () => {
      this.react(youth, 'dazed');
      door.runIfIdle(wobble(3, 2));
    });
    this.decoy(endure, () => {
      this.react(youth, 'strained');
      youth.runIfIdle(hopBy({}, 1, { height: 24, hops: 5 }));
    });
    stir(youth, 24);
    this.decoy(youth, { on: 'lift', afterWin: false }, () => this.react(youth, 'strained'));
    this.swipe(youth, 'down', SWIPE_STEP, (touch) => {
      this.right(touch, 1.5);
      door.picture = 'open';
      for (const plan of [charge, demolish, endure]) plan.active = false;
      youth.picture = 'squatting';
      youth.life = 'breathe';
      youth.stopRuns();
      youth.run(hopTo({ x: 130, y: -62 }, 1.1, { height: 12, hops: 5 }));
    });
  }
}
