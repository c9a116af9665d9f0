import { area, bob, KaLevel, levelScene, meet, moveTo, picture, pulse, wait } from '#kit';

const scene = levelScene('乌鸦张着嘴等下雨，怎样让它喝到水？', {
  dryLand: picture('dryLand', { y: -40 }),
  bucket: picture(
    { full: 'water', drinking: 'bucketDrinking', hat: 'bucketHat' },
    { x: 150, y: -150 },
    { rim: area({ y: 10, width: 150, height: 150 }) },
  ),
  cloud: picture(
    { dozing: 'could', teasing: 'cloudTeasing', raining: 'cloudRaining' },
    { x: -70, y: 195, life: 'float' },
  ),
  crow: picture(
    { waiting: 'crow', parched: 'crowParched' },
    { x: -95, y: -285, life: 'breathe' },
    // Reaches above his beak, where a player may hold the bucket to pour.
    { body: area({ y: 80, width: 230, height: 340 }) },
  ),
  taunt: picture({ forecast: 'forecast', onlyLooking: 'onlyLooking' }, { x: -70, y: 314, active: false }),
  complaint: picture('complaint', { x: -160, y: 65, active: false }),
});

/**
 * "The crow waits, beak open, for rain: how does it get a drink?" Drag it to the bucket, or the bucket to it: the cloud
 * rains only when the bucket is empty.
 */
export class LevelKa9_75 extends KaLevel.on(scene) {
  openTouch() {
    const { bucket, rim, cloud, crow, body, taunt, complaint } = this;

    this.drag([cloud, bucket, crow], {
      picked: (_touch, thing) => {
        for (const other of [cloud, bucket, crow]) other.z = other === thing ? 1 : 0;
      },
      fits: () => meet(body, rim),
      missed: (_touch, thing) => {
        this.react(cloud, 'teasing');
        this.react(crow, 'parched');
        taunt.picture = thing === cloud ? 'forecast' : 'onlyLooking';
        this.showBriefly(taunt);
        cloud.runIfIdle(pulse(2));
      },
      hit: (touch) => {
        this.right(touch, 2.8);
        crow.active = false;
        bucket.picture = 'drinking';
        bucket.z = 1;
        bucket.run(moveTo({ x: 0, y: -250 }, 0.3), bob(3, 10));
        cloud.run(moveTo({ x: 0, y: 195 }, 0.6), wait(0.7), () => {
          cloud.picture = 'raining';
          bucket.picture = 'hat';
          complaint.active = true;
          complaint.z = 2;
        });
      },
    });
  }
}
