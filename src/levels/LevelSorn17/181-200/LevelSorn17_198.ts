import { bob, levelScene, picture, SornLevel, wobble } from '#kit';
import { foldFingers, handParts } from './raisedHand';

const scene = levelScene('说好明天再比一场，该怎么比划？', {
  playground: picture('playground', { y: -40 }),
  podium: picture('podium', { x: 140, y: 95 }),
  tortoise: picture(
    { smug: 'tortoise', flattered: 'tortoiseFlattered', glad: 'tortoiseGlad' },
    { x: 140, y: 212, life: 'breathe' },
  ),
  boy: picture({ puzzled: 'boy1', cheering: 'boy2' }, { x: -128, y: 112, life: 'breathe' }),
  hand: picture('hand', { x: 65, y: -198 }, handParts),
  praise: picture('objection', { x: 60, y: 322, active: false }),
  promise: picture('promise', { x: -50, y: 320, active: false }),
});

const LITTLE_FINGER = '5';
/** The signs for first place: the thumb alone, and the index finger alone. */
const FIRST_PLACE = ['1', '2'];

/** "We agree to race again tomorrow. What is the sign for that?" Fold all fingers but the little one: a pinky promise. */
export class LevelSorn17_198 extends SornLevel.on(scene) {
  openTouch() {
    const { boy, tortoise, hand, praise, promise } = this;
    this.decoy(boy, 'tap', () => boy.runIfIdle(wobble()));
    foldFingers(this, (raised) => {
      praise.active = FIRST_PLACE.includes(raised);
      tortoise.picture = praise.active ? 'flattered' : 'smug';
      if (raised !== LITTLE_FINGER) return;
      boy.picture = 'cheering';
      boy.run(bob());
      tortoise.picture = 'glad';
      promise.active = true;
      this.right(hand);
    });
  }
}
