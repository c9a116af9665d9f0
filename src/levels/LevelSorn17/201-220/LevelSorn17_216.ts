import { area, bob, levelScene, moveTo, picture, pulse, SornLevel, wobble } from '#kit';

const scene = levelScene('小人国请客，怎样才进得了门？', {
  meadow: picture('meadow', { y: -40 }),
  castle: picture('castle', { x: -130, y: -130 }),
  jogger: picture({ inviting: 'jogger', glad: 'joggerGlad' }, { x: -185, y: -340, life: 'breathe' }),
  cook: picture({ inviting: 'cook', glad: 'cookGlad' }, { x: -88, y: -345, life: 'breathe' }),
  visitor: picture(
    { musing: 'girl', stuck: 'visitorStuck', glad: 'visitorGlad' },
    { x: 58, y: -425, anchorY: 0, life: 'breathe' },
  ),
  pinchArea: area({ x: 105, y: -60, width: 310, height: 780 }),
  cake: picture('cake', { x: 156, y: -325, active: false }),
  confetti: picture('confetti', { x: 20, y: 130, active: false, life: 'float' }),
  tooBig: picture('tooBig', { x: -135, y: 45, active: false }),
  welcome: picture('welcome', { x: -80, y: 30, active: false }),
});

/** The scale at which the visitor is as small as the little people. */
const SMALL_ENOUGH = 0.25;

/** "The little people are giving a party. How do you get in at the door?" Pinch the guest until he is as small. */
export class LevelSorn17_216 extends SornLevel.on(scene) {
  openTouch() {
    const { castle, jogger, cook, visitor, pinchArea, cake, confetti, tooBig, welcome } = this;
    const shutOut = () => {
      castle.run(wobble(2, 3));
      for (const local of [jogger, cook]) local.run(bob(1, 50));
      this.react(visitor, 'stuck');
      this.showBriefly(tooBig);
    };
    const join = () => {
      this.right({ x: visitor.x, y: -170 });
      visitor.scale = SMALL_ENOUGH;
      visitor.picture = 'glad';
      visitor.run(moveTo({ x: 30 }, 0.4), bob());
      for (const local of [jogger, cook]) {
        local.picture = 'glad';
        local.run(bob(3));
      }
      welcome.active = true;
      cake.active = true;
      cake.run(pulse());
      confetti.active = true;
    };

    this.decoy([castle, pinchArea], 'tap', shutOut);
    this.pinch(visitor, { where: pinchArea, min: 0.15, max: 1, scaled: (scale) => scale <= SMALL_ENOUGH && join() });
  }
}
