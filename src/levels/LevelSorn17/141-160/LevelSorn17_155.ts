/*
 * Runs a puzzle that is solved by a sustained hold on the man's eyes. While the hold lasts, its
 * progress is passed to one callback that sets the present, both people and the remark together,
 * so they stay in step. Taps on the people and a drag of the curtain lead to a scolding instead.
 * Completing the hold starts the closing scene.
 */
import { area, bob, EarlySorn17Level, hide, levelScene, picture, pulse, show, wait } from '#kit';

/**
 * The eyes are a bare touch area laid over the man, so moving him means moving it too.
 */
const scene = levelScene('他撞见她在包惊喜礼物，先捂住哪儿好？', {
  room: picture('room', { y: -40 }),
  window: picture('window', { x: 135, y: 225 }),
  rod: picture('rod', { x: 135, y: 335 }),
  woman: picture(
    { caught: 'girl', cross: 'girlCross', wrapping: 'girlWrapping', done: 'girlDone' },
    { x: -118, y: -12, life: 'breathe' },
  ),
  table: picture('table', { x: -138, y: -172 }),
  toy: picture('toy', { x: -134, y: -75 }),
  present: picture('present', { x: -138, y: -57, fill: 'up', share: 0 }),
  man: picture({ staring: 'man', covering: 'manCovering', peeping: 'manPeeping' }, { x: 85, y: -220 }),
  eyes: area({ x: 88, y: -220, width: 180, height: 80 }),
  hearts: picture('hearts', { x: 42, y: 150, active: false, life: 'float' }),
  curtain: picture('curtain', { x: 168, y: 335, anchorY: 1, life: 'sway' }),
  remark: picture(
    { dontLook: 'dontLook', notYet: 'notYet', sheer: 'sheer', none: null, onBirthday: 'onBirthday' },
    { x: -65, y: 205 },
  ),
  mayLook: picture('mayLook', { x: 122, y: 15, active: false }),
});

/** How long she takes to wrap the present, in seconds. */
const WRAPPING_SECONDS = 1.5;

/**
 * "He has walked in on her wrapping a secret present. What should be covered until she is done?" Hold a finger on his
 * eyes: that is easier than hiding everything that he might see.
 */
export class LevelSorn17_155 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { woman, toy, present, man, eyes, hearts, curtain, remark, mayLook } = this;
    // The words are set outright, so they stay until another scolding or the hold replaces them.
    const scold = (words: 'dontLook' | 'sheer') => {
      remark.picture = words;
      this.react(woman, 'cross');
      woman.run(bob(2, 14));
    };
    // At a share of 0.5 he covers his eyes and she wraps; at 0 he stares, then peeps, and she is
    // caught again.
    const wrap = (share: number) => {
      const covered = share > 0;
      present.share = share;
      man.picture = covered ? 'covering' : 'staring';
      if (!covered) this.react(man, 'peeping', 1.5);
      woman.picture = covered ? 'wrapping' : 'caught';
      remark.picture = 'notYet';
    };

    this.decoy([man, woman], 'tap', () => scold('dontLook'));
    this.decoy(eyes, 'tap');
    this.drag(curtain, { miss: 'lose', missed: () => scold('sheer') });
    this.hold(eyes, WRAPPING_SECONDS, { progress: wrap }, () => {
      this.right({ x: 0, y: 0 }, 3);
      toy.active = false;
      present.share = 1;
      present.run(pulse(2));
      // The hearts, woman and remark all wait 1.4 seconds, so their changes coincide; alter the
      // three together.
      hearts.run(show(), wait(1.4), hide());
      mayLook.active = true;
      woman.run('done', wait(1.4), bob(1, 24));
      remark.run('none', wait(1.4), 'onBirthday');
    });
  }
}
