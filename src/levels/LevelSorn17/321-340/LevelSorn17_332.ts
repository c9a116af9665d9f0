import { hide, levelScene, moveBy, picture, SornLevel, show, stir, together, turnBy, wait, wobble } from '#kit';

const scene = levelScene('浴缸里的水，怎样清空最快？', {
  bathroom: picture('bathroom', { y: -40 }),
  bathtub: picture('bathtub', { y: -10, emptyCorners: { lower: [50, 130] } }),
  water: picture('water', { y: 72 }),
  duck: picture({ floating: 'duck', bored: 'duckBored', stranded: 'duckStranded' }, { x: -60, y: 108, life: 'float' }),
  front: picture('front', { y: -10 }),
  sewer: picture({ shut: 'sewer1', open: 'sewer2' }, { y: -164 }),
  remark: picture({ none: null, slow: 'slow', dry: 'dry' }, { x: 60, y: 230 }),
  dustpan: picture('dustpan', { x: -165, y: -365 }),
  cup: picture('cup', { x: 170, y: -360 }),
  bucket: picture('bucket', { y: -358 }),
  neighbour: picture('neighbour', { x: 0, y: -326, active: false }),
  upstairs: picture('upstairs', { x: 150, y: -240, active: false }),
});

/** "How does the tub get empty fastest?" Tap the valve under the tub: no bucket is as fast as the drain. */
export class LevelSorn17_332 extends SornLevel.on(scene) {
  openTouch() {
    const { bathtub, water, duck, sewer, remark, bucket, dustpan, cup, neighbour, upstairs } = this;
    const sigh = () => {
      this.react(duck, 'bored');
      this.react(remark, 'slow');
    };
    stir(bathtub);
    this.decoy(bathtub, () => {
      duck.runIfIdle(wobble());
      sigh();
    });
    this.drag([bucket, dustpan, cup], { missed: sigh });
    this.touch(sewer, (touch) => {
      this.right(touch, 2.8);
      water.active = false;
      sewer.picture = 'open';
      // The whirl of the drain turns it round twice.
      duck.run('stranded', together(moveBy({ y: -40 }, 0.7), turnBy(720, 0.7)));
      // Whatever might have bailed it out gets wet feet.
      for (const thing of [dustpan, cup]) thing.run(wobble(3));
      // The floor is somebody's ceiling.
      bucket.run(wait(1.3), hide());
      neighbour.run(wait(1.3), show(), wobble(2, 5));
      upstairs.run(wait(1.3), show());
      remark.run('dry', wait(1.3), 'none');
    });
  }
}
