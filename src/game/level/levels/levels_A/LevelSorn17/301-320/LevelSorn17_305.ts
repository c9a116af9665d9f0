import { forever, hopBy, inTurn, layer, levelScene, picture, SornLevel, scaleTo, turnTo } from '#kit';

/** How far the beam leans towards the pillows at rest, in degrees. The pans turn back by as much, to hang straight. */
const LEAN = 10;

const scene = levelScene('天平哪边更轻？', {
  room: picture('room', { y: 5 }),
  stand: picture('balance', { y: -40 }),
  beam: picture(
    'beam',
    { y: 238, rotation: LEAN },
    {
      girlSide: layer(
        {
          girlPan: picture('girlPan', { y: -205 }),
          girl: picture({ sitting: 'girl', cheering: 'girlCheering' }, { y: -222 }),
        },
        { x: -144, rotation: -LEAN },
      ),
      pillowSide: layer(
        {
          pillowPan: picture('pillowPan', { y: -205 }),
          pillows: picture({ bearAsleep: 'pillows', bearAwake: 'pillowsBearAwake' }, { y: -232 }),
        },
        { x: 144, rotation: -LEAN },
      ),
    },
  ),
});

/**
 * "Which side of the balance is lighter?" Tap the girl: the labels say 30 kg for her and 5 kg for the pillows, but her
 * pan hangs higher, because a bear sleeps among them.
 */
export class LevelSorn17_305 extends SornLevel.on(scene) {
  openTouch() {
    const { stand, beam, girlSide, girlPan, girl, pillowSide, pillowPan, pillows } = this;
    const swingThrough = (...angles: number[]) => {
      beam.runAs('swing', ...angles.map((angle) => turnTo(angle, 0.2)));
      for (const side of [girlSide, pillowSide]) side.runAs('swing', ...angles.map((angle) => turnTo(-angle, 0.2)));
    };

    // The pillows rise and fall with the bear's breath.
    pillows.run(forever(inTurn(scaleTo({ x: 0.99, y: 1.04 }, 1), scaleTo(1, 1))));
    this.decoy([stand, beam]);
    this.touch([pillows, pillowPan], (touch) => {
      this.wrong(touch);
      swingThrough(14, 8, LEAN);
    });
    this.touch([girl, girlPan], (touch) => {
      this.right(touch);
      girl.picture = 'cheering';
      pillows.picture = 'bearAwake';
      girl.run(hopBy({}, 0.5, { height: 40, hops: 1 }));
      swingThrough(6, 13, LEAN);
    });
  }
}
