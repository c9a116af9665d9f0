import { hopBy, hopTo, KaLevel, levelScene, moveBy, picture, stir, wobble } from '#kit';

/** A downward step of the finger makes him squat if it is longer than this, in units. */
const SWIPE_STEP = 5;

const scene = levelScene('门太矮，精神小伙怎么进厕所？', {
  restaurant: picture('restaurant', { y: -40 }),
  door: picture({ shut: 'toilet', open: 'toiletOpen' }, { x: 125, y: -82 }),
  youth: picture(
    { waiting: 'role_4', dazed: 'youthDazed', strained: 'youthStrained', squatting: 'role_5' },
    { x: -105, y: -10, life: 'shiver' },
  ),
  rabbit: picture({ polite: 'role_1', laughing: 'rabbitLaughing' }, { x: 180, y: -320, life: 'breathe' }),
  hammer: picture('role_2', { x: 30, y: -365 }),
  lemonade: picture('role_3', { x: -150, y: -345 }),
  advice: picture({ none: null, tall: 'tall', costly: 'costly' }, { x: 75, y: -180 }),
  remark: picture({ none: null, full: 'full', neat: 'neat' }, { x: 95, y: 180 }),
});

/** "The door is too low. How does the lad get into the washroom?" Swipe him down: he only has to squat. */
export class LevelKa9_32 extends KaLevel.on(scene) {
  openTouch() {
    const { door, youth, rabbit, hammer, lemonade, advice, remark } = this;
    this.decoy(rabbit, () => {
      this.react(rabbit, 'laughing');
      this.react(youth, 'dazed');
      this.react(advice, 'tall');
      youth.runIfIdle(moveBy({ x: 90 }, 0.12), hopBy({ x: -90 }, 0.4, { height: 40 }));
    });
    this.decoy(hammer, () => {
      this.react(rabbit, 'laughing');
      this.react(advice, 'costly');
      hammer.runIfIdle(wobble(2, 12));
      door.runIfIdle(wobble(3, 2));
    });
    this.decoy(lemonade, () => {
      this.react(youth, 'strained');
      this.react(remark, 'full');
      youth.runIfIdle(hopBy({}, 1, { height: 24, hops: 5 }));
    });
    stir(youth, 24);
    this.decoy(youth, 'lift', () => this.react(youth, 'strained'));
    this.swipe(youth, 'down', SWIPE_STEP, (touch) => {
      this.right(touch, 1.5);
      door.picture = 'open';
      youth.picture = 'squatting';
      youth.life = 'breathe';
      youth.stopRuns();
      youth.run(hopTo({ x: 110, y: -34 }, 1, { height: 12, hops: 5 }), () => {
        remark.picture = 'neat';
        rabbit.picture = 'laughing';
      });
    });
  }
}
