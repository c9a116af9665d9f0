/*
 * Lets the player drag the box and the magician into the light in either order, and wins the level
 * once both are there. Both drags share one set of who is on stage: the first to arrive is moved
 * to its place and brings up a question about the other, and the second starts the final trick.
 * The chairs and spectators answer touches of their own until the trick seats the audience.
 */
import { area, hopTo, levelScene, meet, moveTo, picture, WriteLevel, wobble } from '#kit';

/**
 * The area spot has to match the light painted on the stage card: the card lies at y -40 and its
 * oval at -150 within it, which gives -190.
 */
const scene = levelScene('魔术开演了，灯光下还缺什么？', {
  stage: picture('stage', { y: -40 }),
  spot: area({ y: -190, width: 370, height: 150 }),
  box: picture({ shut: 'box', open: 'boxOpen' }, { x: -178, y: -5 }),
  magician: picture(
    { waiting: 'man2', swapped: 'magicianSwapped' },
    { x: 167, y: 85, life: 'breathe' },
    { body: area({ y: -5, width: 80, height: 350 }) },
  ),
  backChair: picture('chair', { x: -62, y: -372 }),
  frontChair: picture('chair', { x: 66, y: -372 }),
  woman: picture({ watching: 'girl', cheering: 'womanCheering' }, { x: -185, y: -335, life: 'breathe' }),
  man: picture({ watching: 'man1', cheering: 'manCheering' }, { x: 190, y: -335, life: 'breathe' }),
  whereIsBox: picture('whereIsBox', { x: 30, y: 95, active: false }),
  whereIsHe: picture('whereIsHe', { x: -100, y: -60, active: false }),
  spectator: picture('spectator', { x: -125, y: -190, active: false }),
});

/** Where the magic box and the magician stand on the stage. */
const BOX_PLACE = { x: -107, y: -228 };
const MAGICIAN_PLACE = { x: 8, y: -117 };

/**
 * "The magic show begins. What does the spotlight still lack?" Drag both the box and the magician into the spotlight:
 * then it is the rabbit that conjures, and pulls the magician out of the box.
 */
export class LevelSorn5_269 extends WriteLevel.on(scene) {
  openTouch() {
    const { spot, box, magician, body, woman, man, backChair, frontChair, whereIsBox, whereIsHe, spectator } = this;
    // Declared outside the loop, so that both drags count into the same set.
    const onStage = new Set<typeof box | typeof magician>();
    for (const seat of [frontChair, man])
      this.clickError({ elementNode: seat, wrongCallback: () => seat.runIfIdle(wobble(2)) });
    this.clickError({ elementNode: woman, wrongCallback: () => this.showBriefly(spectator) });
    this.clickTarget({
      elementNode: backChair,
      twoFinger: true,
      limitedRange: 'custom',
      limitedCustomArr: { yMin: frontChair.y },
      endType: 'error',
    });
    // Each question asks for the other actor. The magician is tested by his narrow body area, 80
    // wide, and not by his whole picture.
    const acts = [
      { actor: box, base: box, place: BOX_PLACE, question: whereIsHe },
      { actor: magician, base: body, place: MAGICIAN_PLACE, question: whereIsBox },
    ];
    for (const { actor, base, place, question } of acts)
      this.clickTarget({
        elementNode: actor,
        limitedRange: 'default',
        singlePoint: true,
        endType: 'crashCallback',
        // Runs the test afresh, so an actor dragged out of the light leaves the set again.
        // Otherwise the other could win alone.
        crashResultFun: () => {
          if (meet(base, spot)) onStage.add(actor);
          else onStage.delete(actor);
          return onStage.has(actor);
        },
        endCallback: () => {
          this.moveTargetTo(actor, place);
          if (onStage.size < acts.length) return this.showBriefly(question);
          this.right(magician, 2.4);
          // The great trick: the magician and his rabbit change places.
          magician.run('swapped', hopTo({ x: 70, y: MAGICIAN_PLACE.y }, 0.4, { height: 60 }));
          box.run('open', wobble(3));
          woman.picture = man.picture = 'cheering';
          // The cheering pictures show both people seated, so a chair slides under each. The back
          // chair can be dragged and needs a y as well; the front one just wobbles and keeps its
          // own.
          backChair.run(moveTo({ x: woman.x, y: frontChair.y }, 0.2));
          frontChair.run(moveTo({ x: man.x }, 0.2));
        },
      });
  }
}
