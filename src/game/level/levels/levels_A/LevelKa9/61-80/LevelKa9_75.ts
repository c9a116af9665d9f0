import { area, bob, KaLevel, levelScene, meet, moveTo, picture, pulse } from '#kit';

const scene = levelScene('乌鸦张着嘴等下雨，怎样让它喝到水？', {
  dryLand: picture('dryLand', { y: -40 }),
  bucket: picture(
    { full: 'water', occupied: 'bucketOccupied' },
    { x: 160, y: -195 },
    { rim: area({ y: 10, width: 130, height: 130 }) },
  ),
  cloud: picture({ dozing: 'could', teasing: 'cloudTeasing' }, { x: -90, y: 240, life: 'float' }),
  crow: picture(
    { waiting: 'crow', parched: 'crowParched' },
    { x: -105, y: -300, life: 'breathe' },
    { body: area({ width: 170, height: 170 }) },
  ),
});

/**
 * "The crow waits, beak open, for rain: how does it get a drink?" Drag it to the bucket, or the bucket to it: the cloud
 * hasn't a drop in it.
 */
export class LevelKa9_75 extends KaLevel.on(scene) {
  openTouch() {
    const { bucket, rim, cloud, crow, body } = this;

    this.drag([cloud, bucket, crow], {
      drop: (touch, thing) => {
        if (!meet(body, rim)) {
          this.reject(touch, thing);
          this.react(cloud, 'teasing');
          this.react(crow, 'parched');
          cloud.runIfIdle(pulse(2));
          return;
        }
        this.right(touch, 1.55);
        crow.active = false;
        bucket.picture = 'occupied';
        bucket.run(moveTo({ x: 0, y: -290 }, 0.3), bob(3, 14));
        cloud.picture = 'teasing';
      },
    });
  }
}
