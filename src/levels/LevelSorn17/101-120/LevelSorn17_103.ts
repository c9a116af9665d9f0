import {
  bob,
  EarlySorn17Level,
  hopTo,
  lengthOf,
  levelScene,
  picture,
  type Touch,
  together,
  turnBy,
  wobble,
} from '#kit';

const scene = levelScene('找出图中不合常理的地方', {
  park: picture('park', { y: -40 }),
  ball: picture('ball', { y: -332 }),
  clown: picture(
    { waving: 'clown', honking: 'clownHonking', foundOut: 'clownFoundOut', robbed: 'clownRobbed' },
    { y: -12, life: 'breathe', springy: false },
  ),
  hat: picture({ ears: 'hat', rabbit: 'hatRabbit' }, { x: -168, y: -298, life: 'breathe' }),
  feast: picture('rabbitFeasts', { x: -150, y: -255, active: false, life: 'breathe' }),
  sausage: picture('sausage', { x: 205, y: 140, active: false }),
  mask: picture({ still: 'mask', winking: 'maskWinking' }, { x: 175, y: -422, anchorY: 0, life: 'sway' }),
  says: picture({ nothing: null, honk: 'honk', mySnack: 'mySnack', carrot: 'carrot' }, { x: -60, y: 280 }),
  circle: picture('circle', { x: 158, y: 93, opacity: 0 }),
});

/** A finger that has gone this far, in units, has pulled the sausage out. */
const PULLED_OUT = 60;
/** Where the rabbit catches the sausage. */
const TO_RABBIT = { x: -160, y: -210 };

/**
 * "Find what can't be right in the picture." Tap the clown's glove with six fingers, or pull at it: one of them hides a
 * sausage. The rabbit takes that for a carrot.
 */
export class LevelSorn17_103 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { ball, clown, hat, feast, sausage, mask, says, circle } = this;
    this.decoy(this.background, (touch) => touch.over(ball) && ball.runIfIdle(wobble()));
    this.decoy(clown, () => {
      this.react(clown, 'honking');
      clown.run(wobble(2, 4));
      this.react(says, 'honk');
    });
    this.decoy(hat, () => this.react(hat, 'rabbit'));
    this.decoy(mask, () => this.react(mask, 'winking'));
    const findOut = (touch: Touch) => {
      this.right(touch, 2.8);
      circle.opacity = 255;
      clown.picture = 'foundOut';
      hat.picture = 'rabbit';
      says.picture = 'mySnack';
      this.after(0.9, () => {
        circle.active = false;
        sausage.active = true;
        clown.picture = 'robbed';
        says.picture = 'nothing';
        sausage.run(together(hopTo(TO_RABBIT, 0.5, { height: 120 }), turnBy(-360, 0.5)), () => {
          sausage.active = false;
          hat.active = false;
          feast.active = true;
          feast.run(bob(2, 16));
          says.picture = 'carrot';
          says.position = { x: -72, y: -92 };
        });
      });
    };
    this.touch(circle, findOut);
    this.touch(circle, 'move', (touch) => {
      if (!this.gameOver && lengthOf(touch.way) >= PULLED_OUT) findOut(touch);
    });
  }
}
