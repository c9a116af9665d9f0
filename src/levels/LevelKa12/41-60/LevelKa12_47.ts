import {
  customNames,
  distance,
  fadeTo,
  levelScene,
  moveBy,
  nameTag,
  picture,
  stir,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('生日惊喜要露馅了，怎样瞒过她？', {
  livingRoom: picture('livingRoom', { y: -40 }),
  balloons: picture('balloons', { x: 110, y: 225, life: 'float' }),
  girl: picture(
    { suspicious: 'girl_stand', leaving: 'girl_walk' },
    { x: -168, y: -215, life: 'breathe' },
    { herName: nameTag('小美', { y: -212 }), doubt: picture('bubble', { x: 35, y: 225 }) },
  ),
  friend: picture(
    { hiding: 'man2', showing: 'man2Relieved' },
    { x: 158, y: -228, life: 'breathe' },
    { friendName: nameTag('老王', { y: -199 }) },
  ),
  boyfriend: picture(
    { nervous: 'man1', relieved: 'man1Relieved' },
    { x: -5, y: -228 },
    { hisName: nameTag('阿强', { y: -199 }) },
  ),
  hair: picture('hair', { x: 22, y: -290 }),
  names: customNames(3, { premise: '他俩偷偷给她买了只小猫，\n可她好像看出了什么' }),
});

/** How far the tuft must come away from the jacket, in units. */
const PLUCKED = 60;

/**
 * "The birthday surprise is about to come out. How do you keep her in the dark?" Pluck the tuft of cat's hair off the
 * boyfriend's jacket.
 */
export class LevelKa12_47 extends WriteLevel.on(scene) {
  get customLabel() {
    return [this.herName, this.hisName, this.friendName];
  }

  openTouch() {
    const { balloons, girl, doubt, friend, boyfriend, hair } = this;
    wobbleAtTouch(balloons);
    for (const one of [girl, friend, boyfriend]) {
      stir(one);
      this.clickError({ elementNode: one, wrongCallback: () => one.runIfIdle(wobble()) });
    }
    this.clickTarget({
      elementNode: hair,
      stopPropagation: true,
      limitedRange: 'default',
      moveCallback: (event) => {
        if (this.gameOver || distance(hair, hair.startPos) <= PLUCKED) return;
        hair.isNotMove = true;
        this.right(event, 1.5);
        hair.run(wait(0.3), fadeTo(0, 0.3));
        doubt.active = false;
        girl.picture = 'leaving';
        girl.run(moveBy({ x: -1000 }, 3));
        boyfriend.picture = 'relieved';
        friend.picture = 'showing';
      },
    });
  }
}
