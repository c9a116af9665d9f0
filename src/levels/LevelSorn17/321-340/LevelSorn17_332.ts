import {
  area,
  levelScene,
  meet,
  middleOf,
  moveBy,
  picture,
  SornLevel,
  stir,
  type Touch,
  together,
  turnBy,
  wobble,
} from '#kit';

const scene = levelScene('浴缸里的水，怎样清空最快？', {
  bathroom: picture('bathroom', { y: -40 }),
  bathtub: picture('bathtub', { y: -10 }),
  water: picture('water', { y: 72 }),
  duck: picture({ floating: 'duck', bored: 'duckBored', stranded: 'duckStranded' }, { x: -60, y: 108, life: 'float' }),
  front: picture('front', { y: -10 }),
  // Where a finger turns the valve that goes round it widely.
  aroundValve: area({ y: -164, width: 300, height: 260, active: false }),
  sewer: picture({ shut: 'sewer1', open: 'sewer2' }, { y: -164 }),
  remark: picture({ none: null, slow: 'slow', dry: 'dry' }, { x: 60, y: 230 }),
  dustpan: picture('dustpan', { x: -165, y: -365 }),
  cup: picture('cup', { x: 170, y: -360 }),
  bucket: picture('bucket', { x: -8, y: -222 }),
  neighbour: picture('neighbour', { x: 0, y: -326, active: false }),
  upstairs: picture('upstairs', { x: 150, y: -240, active: false }),
});

/** By how many degrees a wide circle opens the valve. */
const OPENS_AT = 120;

/** Where the bucket is put once it has been moved. */
const ASIDE = { x: 0, y: -352 };

/**
 * "How does the tub get empty fastest?" Tap the valve under the tub: no bucket is as fast as the drain. The bucket
 * stands before it, so whoever starts to bail out the water finds it.
 */
export class LevelSorn17_332 extends SornLevel.on(scene) {
  openTouch() {
    const { bathtub, water, duck, sewer, remark, bucket, dustpan, cup, aroundValve, neighbour, upstairs } = this;
    const sigh = () => {
      this.react(duck, 'bored');
      this.react(remark, 'slow');
    };
    stir(bathtub);
    this.decoy([bathtub, aroundValve], () => {
      duck.runIfIdle(wobble());
      sigh();
    });
    this.drag([dustpan, cup], { missed: sigh });
    this.drag(bucket, {
      drop: (touch) => {
        if (meet(middleOf(bucket, 0.3), bathtub)) {
          this.wrong(touch);
          sigh();
        }
        this.put(bucket, ASIDE, 0.2);
        aroundValve.active = true;
      },
    });
    const drain = (touch: Touch) => {
      this.right(touch, 2.8);
      if (!water.active) return;
      water.active = false;
      sewer.picture = 'open';
      duck.picture = 'stranded';
      // The whirl of the drain turns it round twice.
      duck.run(together(moveBy({ y: -40 }, 0.7), turnBy(720, 0.7)));
      remark.picture = 'dry';
      // Whatever might have bailed it out gets wet feet.
      this.put(bucket, ASIDE, 0.3);
      for (const thing of [dustpan, cup]) thing.run(wobble(3));
      // The floor is somebody's ceiling.
      this.after(1.3, () => {
        bucket.active = false;
        remark.picture = 'none';
        neighbour.active = upstairs.active = true;
        neighbour.run(wobble(2, 5));
      });
    };
    this.touch(sewer, drain);
    let turned = 0;
    this.turn(aroundValve, {
      turned: (by, touch) => {
        turned += by;
        if (Math.abs(turned) >= OPENS_AT) drain(touch);
      },
    });
  }
}
