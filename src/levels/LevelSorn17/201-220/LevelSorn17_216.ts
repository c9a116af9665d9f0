import { area, bob, levelScene, moveTo, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('来到小人国，怎样才能融入他们？', {
  meadow: picture('meadow', { y: -40 }),
  castle: picture('castle', { x: -130, y: -130 }),
  prince: picture({ afraid: 'prince', glad: 'princeGlad' }, { x: -185, y: -340, life: 'shiver' }),
  cook: picture({ afraid: 'cook', glad: 'cookGlad' }, { x: -88, y: -345, life: 'shiver' }),
  visitor: picture(
    { worried: 'girl', sulking: 'visitorSulking', glad: 'visitorGlad' },
    { x: 74, y: -425, anchorY: 0, life: 'breathe' },
  ),
  pinchArea: area({ x: 105, y: -60, width: 310, height: 780 }),
  confetti: picture('confetti', { y: 130, active: false, life: 'float' }),
  tooBig: picture('tooBig', { x: -135, y: 45, active: false }),
  welcome: picture('welcome', { x: -80, y: 30, active: false }),
});

/** The scale at which the visitor is as small as the little people. */
const SMALL_ENOUGH = 0.25;

/** "You have come to the land of the little people. How do you fit in?" Pinch the visitor until she is as small. */
export class LevelSorn17_216 extends SornLevel.on(scene) {
  openTouch() {
    const { castle, prince, cook, visitor, pinchArea, confetti, tooBig, welcome } = this;
    const shutOut = () => {
      castle.run(wobble(2, 3));
      for (const local of [prince, cook]) local.run(bob(1, 50));
      this.react(visitor, 'sulking');
      this.showBriefly(tooBig);
    };
    const join = () => {
      this.right({ x: visitor.x, y: -170 });
      visitor.scale = SMALL_ENOUGH;
      visitor.picture = 'glad';
      visitor.run(moveTo({ x: 30 }, 0.4), bob());
      for (const local of [prince, cook]) {
        local.picture = 'glad';
        local.life = 'breathe';
        local.run(bob(3));
      }
      welcome.active = true;
      confetti.active = true;
    };

    this.decoy([castle, pinchArea], 'tap', shutOut);
    this.pinch(visitor, { where: pinchArea, min: 0.15, max: 1, scaled: (scale) => scale <= SMALL_ENOUGH && join() });
  }
}
