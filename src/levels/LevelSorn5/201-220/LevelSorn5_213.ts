import { area, bob, distance, hopBy, hopTo, levelScene, meet, moveTo, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('魔术演砸了，怎么打开手铐？', {
  stage: picture('stage', { y: -40 }),
  // The rabbit sits in the hat.
  rabbit: picture({ peeping: 'head1', glad: 'head2' }, { x: -18.4, y: 98.6, active: false, life: 'breathe' }),
  catInHat: picture('catInHat', { x: -25, y: 85, active: false }),
  hat: picture('hat', { x: -18, y: -90 }),
  // The hat without its stool, and the place above it.
  hatTop: area({ x: -18, y: 20, width: 130, height: 200 }),
  magician: picture(
    { stuck: 'girl1', free: 'girl2', annoyed: 'magicianAnnoyed' },
    { x: -160, y: -100, life: 'breathe' },
  ),
  handcuffs: picture({ locked: 'handcuffs1', open: 'handcuffs2' }, { x: -141, y: -176, springy: false }),
  key: picture('key', { x: 135, y: -265 }),
  // The grip covers the whole key: no finger gets at it before the armchair has moved.
  chairGrip: area(
    { x: 138, y: -165, width: 216, height: 330 },
    { chair: picture({ sleeping: 'chair', grumbling: 'chairGrumbling', lifted: 'chairLifted', taken: 'chairTaken' }) },
  ),
  handkerchief: picture('handkerchief', { x: -60, y: -375 }),
});

/** How far the chair must be moved for the key to come out, in units, and where the key then lies. */
const LIFTED = 40;
const IN_FRONT = { x: 120, y: -390 };

/**
 * "The trick has gone wrong. How do the handcuffs open?" With the key, which lies under the chair: pull chair and cat
 * aside, who are too heavy for one finger. The handkerchief can only conjure up a rabbit.
 */
export class LevelSorn5_213 extends WriteLevel.on(scene) {
  openTouch() {
    const { rabbit, catInHat, magician, hatTop, handcuffs, key, chairGrip, chair, handkerchief } = this;
    let keyIsFree = false;
    const annoy = () => this.react(magician, 'annoyed');

    this.clickError({ elementNode: handcuffs, wrongCallback: () => handcuffs.runIfIdle(wobble()) });
    this.clickError({ elementNode: magician, wrongCallback: annoy });
    this.rubTargetCrash({
      elementNode: handkerchief,
      crashNode: hatTop,
      axis: 'any',
      rubCallback: () => {
        rabbit.active = true;
      },
      endCallback: (event) => {
        handkerchief.run(moveTo(handkerchief.startPos, 0.1));
        this.wrong(event, 'click');
      },
    });
    this.clickTarget({
      elementNode: chairGrip,
      limitedRange: 'default',
      twoFinger: true,
      endType: 'error',
      startCallback: () => {
        this.react(chair, 'grumbling');
        chair.runIfIdle(wobble(2, 2));
      },
      moveCallback: () => {
        this.react(chair, 'lifted', 1);
        if (keyIsFree || distance(chairGrip, chairGrip.startPos) < LIFTED) return;
        // It hops out in front, so that the chair can't come down on it again.
        keyIsFree = true;
        key.z = 1;
        key.startPos = IN_FRONT;
        key.run(hopTo(IN_FRONT, 0.3, { height: 40 }));
      },
    });
    // Nobody holds it up for long.
    chairGrip.on(['end', 'cancel'], () => this.moveTargetTo(chairGrip));
    this.clickTarget({
      elementNode: key,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(key, handcuffs),
      endCallback: () => {
        this.right(magician, 2.4);
        key.active = false;
        magician.picture = 'free';
        magician.run(bob(2));
        handcuffs.picture = 'open';
        handcuffs.run(hopBy({ x: -29, y: -174 }, 0.5, { height: 60 }));
        rabbit.active = true;
        rabbit.picture = 'glad';
        // One more trick: rabbit and cat change places.
        this.after(1, () => {
          rabbit.active = false;
          catInHat.active = true;
          catInHat.run(bob(2));
          chair.picture = 'taken';
          chair.run(wobble(2, 3));
        });
      },
    });
  }
}
