import { bob, hopTo, levelScene, picture, SornLevel, wobble } from '#kit';
import { foldFingers, handParts } from './raisedHand';

const scene = levelScene('都等你呢，快比个OK的手势', {
  stage: picture('stage', { y: -40 }),
  confetti: picture('confetti', { y: 170, active: false, life: 'float' }),
  pig: picture(
    { waiting: 'pigWaiting', playing: 'pigPlaying', dancing: 'pigDancing', swinging: 'pigSwinging' },
    { x: 135, y: 158, life: 'breathe' },
  ),
  boy: picture({ puzzled: 'boy1', cheering: 'boy2', startled: 'boyStartled' }, { x: -128, y: 125, life: 'breathe' }),
  hand: picture(
    'hand',
    { x: 65, y: -198 },
    {
      raisedFingers: handParts.raisedFingers,
      foldedFingers: [
        picture('finger1_2', { x: -143, y: -53, active: false }),
        picture('finger2_2', { x: -141, y: 67, active: false, emptyCorners: { upperLeft: [70, 60] } }),
        ...handParts.foldedFingers.slice(2),
      ],
      palm: handParts.palm,
      bouquet: handParts.bouquet,
      fingers: handParts.fingers,
    },
  ),
  speech: picture(
    {
      asking: 'asking',
      guessing: 'guessing',
      one: 'one',
      three: 'three',
      four: 'four',
      six: 'six',
      eight: 'eight',
      paw: 'paw',
      praise: 'praise',
      starting: 'starting',
      swing: 'swing',
    },
    { x: -10, y: 312 },
  ),
});

/** Where the pig sits in the ring. */
const IN_THE_RING = { x: -80, y: -175 };
const OK_SIGN = '345';
/** Where the bent index finger is while the thumb is straight. */
const SHORT_OF_THE_THUMB = { x: -118, y: 96 };
/**
 * What the boy takes other signs for. A fist and a V are rock and scissors, and the rest count or look like something.
 */
const MISREADINGS = {
  '': 'guessing',
  '23': 'guessing',
  '2': 'one',
  '234': 'three',
  '2345': 'four',
  '15': 'six',
  '12': 'eight',
  '1345': 'paw',
  '1': 'praise',
} as const;

/** "They are all waiting for you. Make the OK sign." Bend the thumb and the index finger into a ring. */
export class LevelSorn17_181 extends SornLevel.on(scene) {
  openTouch() {
    const { boy, pig, hand, foldedFingers, speech, confetti } = this;
    // The ring's halves grow out from behind the palm; the other fingers fold onto it.
    for (const finger of foldedFingers.slice(2)) finger.z = 1;
    this.decoy(boy, 'tap', () => boy.runIfIdle(wobble()));
    this.touch(pig, { silent: true }, () => this.react(pig, 'playing', 0.8));
    foldFingers(this, (raised) => {
      // As long as the thumb is straight, the index finger doesn't reach it.
      foldedFingers[1]!.position = raised.startsWith('1') ? SHORT_OF_THE_THUMB : foldedFingers[1]!.startPos;
      foldedFingers[1]!.rotation = raised.startsWith('1') ? 14 : 0;
      speech.picture = MISREADINGS[raised as keyof typeof MISREADINGS] ?? 'asking';
      pig.picture = speech.picture === 'guessing' ? 'playing' : 'waiting';
      if (raised !== OK_SIGN) return;
      boy.picture = 'cheering';
      pig.picture = 'dancing';
      // Then it takes the ring of the two fingers for a swing.
      pig.run(
        bob(2),
        () => {
          pig.z = 1;
          pig.picture = 'swinging';
          speech.picture = 'swing';
          boy.picture = 'startled';
          pig.life = 'sway';
        },
        hopTo(IN_THE_RING, 0.6, { height: 90 }),
      );
      speech.picture = 'starting';
      confetti.active = true;
      this.right(hand, 2.8);
    });
  }
}
