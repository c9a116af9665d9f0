import { bob, hide, hopTo, levelScene, picture, SornLevel, show, wait, wobble } from '#kit';
import { foldFingers, handParts } from './raisedHand';

const scene = levelScene('说好明天再比一场，该怎么比划？', {
  playground: picture('playground', { y: -40 }),
  podium: picture('podium', { x: 140, y: 95 }),
  tortoise: picture(
    { smug: 'tortoise', flattered: 'tortoiseFlattered', glad: 'tortoiseGlad', stunned: 'tortoiseStunned' },
    { x: 140, y: 212, life: 'breathe' },
  ),
  // It wakes at last, and finds the podium free.
  latecomer: picture('latecomer', { x: 330, y: 215, active: false }),
  boy: picture({ puzzled: 'boy1', cheering: 'boy2' }, { x: -128, y: 112, life: 'breathe' }),
  hand: picture('hand', { x: 65, y: -198 }, handParts),
  praise: picture('objection', { x: 60, y: 322, active: false }),
  hare: picture('hare', { x: 60, y: 322, active: false }),
  phone: picture('phone', { x: 60, y: 322, active: false }),
  promise: picture('promise', { x: -50, y: 320, active: false }),
  first: picture('first', { x: -20, y: 325, active: false }),
});

const LITTLE_FINGER = '5';
/** The signs for first place: the thumb alone, and the index finger alone. */
const FIRST_PLACE = ['1', '2'];
/** The index and the middle finger, like the ears of the hare that lost the race. */
const EARS = '23';
/** The thumb and the little finger, like a receiver at the ear. */
const PHONE = '15';
/** On the folded fingers, nose to nose with the little one. */
const AT_LITTLE_FINGER = { x: 92, y: -58 };

/**
 * "We agree to race again tomorrow. What is the sign for that?" Fold all fingers but the little one: a pinky promise.
 */
export class LevelSorn17_198 extends SornLevel.on(scene) {
  openTouch() {
    const { boy, tortoise, hand, praise, hare, phone, promise, latecomer, first } = this;
    this.decoy(boy, 'tap', () => boy.runIfIdle(wobble()));
    // It takes every knock for applause.
    this.touch(tortoise, { silent: true }, () => {
      this.react(tortoise, 'flattered');
      this.showBriefly(praise);
      tortoise.runIfIdle(bob(2, 24));
    });
    foldFingers(this, (raised) => {
      praise.active = FIRST_PLACE.includes(raised);
      hare.active = raised === EARS;
      phone.active = raised === PHONE;
      tortoise.picture = praise.active ? 'flattered' : 'smug';
      if (raised !== LITTLE_FINGER) return;
      boy.picture = 'cheering';
      boy.run(bob());
      promise.run(show(), wait(1.4), hide());
      // It comes down from its podium to hook in.
      tortoise.z = 1;
      tortoise.scaleX = -1;
      tortoise.run('glad', hopTo(AT_LITTLE_FINGER, 0.6, { height: 50 }), wait(1.2), 'stunned');
      latecomer.run(wait(1.4), show(), hopTo({ x: 140, y: 236 }, 0.4, { height: 60 }));
      first.run(wait(1.8), show());
      this.right(hand, 3);
    });
  }
}
