import {
  area,
  hide,
  hopTo,
  levelScene,
  meet,
  moveTo,
  picture,
  place,
  scaleTo,
  set,
  show,
  squash,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('停水了，怎样才能接满一桶水？', {
  farm: picture('farm', { y: -40 }),
  elephant: picture(
    { idle: 'elephant_2', sneezing: 'elephantSneezing', spraying: 'elephant_3' },
    { x: 52, y: 15, life: 'breathe' },
  ),
  // From the trunk on, for the sprinkler stands at the elephant's ear, and down to the girl's hat; and the ground below
  // the trunk.
  atElephant: [area({ x: 71, y: 29, width: 362, height: 242 }), area({ x: -20, y: -150, width: 40, height: 60 })],
  cloud: picture({ asleep: 'cloud', squeezing: 'cloudSqueezing' }, { x: 20, y: 275, life: 'float' }),
  onlyDrop: picture('drop', { x: 20, y: 215, active: false }),
  bring: picture('bring', { x: -60, y: 195, active: false }),
  sprinkler: picture('sprinkler', { x: -192, y: -240 }),
  dry: picture('dry', { x: -130, y: -75, active: false }),
  valve: picture({ off: 'switch_1', on: 'switch_2' }, { x: -205, y: -270 }),
  girl: picture(
    { waiting: 'girl', soaked: 'girlSoaked', dreaming: 'girlDreaming' },
    { x: 173, y: -290, life: 'breathe' },
  ),
  besideGirl: area({ x: 180, y: -300, width: 130, height: 230 }),
  dream: picture('soul', { x: 40, y: -60, scale: 0 }),
  sailor: picture('girl_2', { x: 40, y: -45, active: false, life: 'sway' }),
  water: picture('water', { x: -88, y: -75, active: false }),
  bucket: picture({ empty: 'bucket', full: 'bucketFull' }, { x: -40, y: -366 }),
  voyage: picture('voyage', { x: -22, y: -200, active: false, life: 'sway' }),
});

/** Where the bucket stands under the elephant's trunk, and at the girl's feet. */
const UNDER_TRUNK = { x: -58, y: -225 };
const AT_HER_FEET = { x: 85, y: -370 };

/**
 * "The water is cut off. How do you fill a bucket?" Bring it to the elephant, who has a shower of its own. The girl
 * only dreams of going to sea in it, until it is full: then she jumps in. Without a bucket, the shower hits her. The
 * rain cloud has a single drop left, which makes the elephant sneeze.
 */
export class LevelKa12_49 extends WriteLevel.on(scene) {
  openTouch() {
    const { elephant, atElephant, cloud, onlyDrop, bring, sprinkler, dry, valve } = this;
    const { girl, besideGirl, dream, sailor, water, bucket, voyage } = this;
    this.clickCallBack({
      elementNode: valve,
      endCallback: () => {
        valve.picture = valve.picture === 'on' ? 'off' : 'on';
        if (valve.picture === 'on') this.showBriefly(dry);
      },
    });
    // He is glad to help, but misses the bucket.
    this.clickError({
      elementNode: elephant,
      wrongCallback: () => {
        this.react(elephant, 'spraying', 1.8);
        this.react(girl, 'soaked', 1.8);
        this.showBriefly(water, 1.8);
        this.showBriefly(bring, 1.8);
      },
    });
    this.clickTarget({
      elementNode: cloud,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: () => {
        this.moveTargetTo(cloud);
        this.react(cloud, 'squeezing', 1.8);
        onlyDrop.runIfIdle(place(onlyDrop.startPos), show(), wait(0.4), moveTo({ y: 110 }, 0.35), hide(), () => {
          this.react(elephant, 'sneezing', 1.4);
          this.showBriefly(water, 1.4);
        });
      },
    });
    for (const one of [sprinkler, girl])
      this.clickError({ elementNode: one, wrongCallback: () => one.runIfIdle(wobble()) });

    const fill = () => {
      this.moveTargetTo(bucket, UNDER_TRUNK);
      elephant.run(wait(0.5), 'spraying');
      water.run(wait(0.5), show());
      bucket.run(wait(0.5), 'full', wait(1.1), hide());
      // So much water: she puts to sea.
      girl.run(wait(0.5), 'dreaming', wait(0.7), hopTo({ x: UNDER_TRUNK.x, y: -150 }, 0.4, { height: 130 }), hide());
      voyage.run(wait(1.6), show(), squash());
    };
    const dreamOfTheSea = () => {
      this.moveTargetTo(bucket, AT_HER_FEET);
      this.react(girl, 'dreaming', 1.7);
      dream.run(scaleTo(1, 0.2), wait(1.5), set({ scale: 0 }));
      sailor.run(wait(0.2), show(), wait(1.5), hide());
      this.after(1.7, () => {
        this.moveTargetTo(bucket);
        bucket.isNotMove = false;
      });
    };
    const reachesElephant = () => atElephant.some((place) => meet(bucket, place));
    this.clickTarget({
      elementNode: bucket,
      limitedRange: 'visible',
      endType: 'crashCallback',
      crashResultFun: () => !bucket.isNotMove && (reachesElephant() || meet(bucket, besideGirl)),
      wrongCallback: () => {
        if (meet(bucket, sprinkler)) this.showBriefly(dry);
      },
      endCallback: (event) => {
        bucket.isNotMove = true;
        if (!reachesElephant()) return dreamOfTheSea();
        this.right(event, 2.8);
        fill();
      },
    });
  }
}
