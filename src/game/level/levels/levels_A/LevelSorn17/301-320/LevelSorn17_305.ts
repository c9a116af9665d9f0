import { forever, hopBy, inTurn, layer, levelScene, picture, SornLevel, scaleTo, turnTo } from '#kit';

const scene = levelScene('天平哪边更轻？', {
  room: picture('room', { y: 5 }),
  balance: picture('balance', { y: -40 }),
  beam: picture(
    'beam',
    { y: 238, rotation: 10 },
    {
      girlSide: layer(
        { girlPan: picture('girlPan', { y: -205 }), girl: picture(['girl', 'girl2'], { y: -222 }) },
        { x: -144, rotation: -10 },
      ),
      pillowSide: layer(
        { pillowPan: picture('pillowPan', { y: -205 }), pillows: picture(['pillows', 'pillows2'], { y: -232 }) },
        { x: 144, rotation: -10 },
      ),
    },
  ),
});

/** The numbers say one thing, the balance another: a bear sleeps among the pillows. */
export class LevelSorn17_305 extends SornLevel.on(scene) {
  openTouch() {
    const { balance, beam, girlSide, girlPan, girl, pillowSide, pillowPan, pillows } = this;
    const swing = (...angles: number[]) => {
      beam.runAs('swing', ...angles.map((angle) => turnTo(angle, 0.2)));
      for (const side of [girlSide, pillowSide]) side.runAs('swing', ...angles.map((angle) => turnTo(-angle, 0.2)));
    };

    // Somebody breathes in there.
    pillows.run(forever(inTurn(scaleTo({ x: 0.99, y: 1.04 }, 1), scaleTo(1, 1))));
    this.decoy([balance, beam]);
    this.touch([pillows, pillowPan], (touch) => {
      this.wrong(touch);
      swing(14, 8, 10);
    });
    this.touch([girl, girlPan], (touch) => {
      this.right(touch);
      girl.picture = 'girl2';
      pillows.picture = 'pillows2';
      girl.run(hopBy({}, 0.5, { height: 40, hops: 1 }));
      swing(6, 13, 10);
    });
  }
}
