import {
  bob,
  hide,
  inOutline,
  levelScene,
  meet,
  moveBy,
  offer,
  picture,
  pulse,
  SornLevel,
  show,
  wait,
  wobble,
} from '#kit';

/** The slanting bottle, without the corners where the cub is seen. */
const BOTTLE = [
  [-57, 57],
  [-22, 57],
  [0, 50],
  [57, 0],
  [5, -57],
  [-52, -6],
  [-57, 25],
] as const;

const scene = levelScene('趁火还小，快把它灭掉！', {
  camp: picture('camp', { y: -40 }),
  baby: picture(
    { asleep: 'boy1', crying: 'boy2', content: 'boyContent', fireman: 'cubFireman' },
    { x: 105, y: 15, life: 'breathe' },
  ),
  zzz: picture('zzz', { x: 205, y: 170, life: 'float' }),
  fire: picture({ sly: 'fire', laughing: 'fireLaughing', scared: 'fireScared' }, { x: -130, y: -262, life: 'flicker' }),
  wood: picture('wood', { x: -130, y: -300 }),
  smoke: picture('smoke', { x: -160, y: -250, active: false, life: 'float' }),
  feed: picture('feed', { x: 105, y: -55, outline: BOTTLE }),
  bucket: picture({ empty: 'bucket1', full: 'bucket2', poured: 'bucket3' }, { x: 155, y: -345 }),
  cubSays: picture({ none: null, bottle: 'myBottle', hot: 'tooHot' }, { x: 25, y: 215 }),
  taunt: picture({ none: null, empty: 'empty', tooLittle: 'tooLittle' }, { x: -105, y: -115 }),
  siren: picture('siren', { x: -95, y: 210, active: false }),
});

/** Where the bottle ends that was thrown on the fire. */
const BESIDE_FIRE = { x: 40, y: -350 };

/**
 * "Put the fire out before it grows!" Take the bear cub's bottle, catch his tears in the bucket, and pour them on it.
 */
export class LevelSorn17_240 extends SornLevel.on(scene) {
  openTouch() {
    const { baby, zzz, cubSays, fire, wood, smoke, feed, bucket, taunt, siren } = this;
    const mock = (picture: 'empty' | 'tooLittle') => {
      this.react(fire, 'laughing');
      this.react(taunt, picture);
      fire.run(pulse(2, 1.25));
    };
    const pour = () => {
      this.put(bucket, { x: wood.x + 50, y: wood.y + 60 });
      bucket.run(wait(0.2), 'poured');
      fire.run(wait(0.2), hide());
      smoke.run(wait(0.2), show(), moveBy({ y: 110 }, 0.7));
      // The cub gets his bottle back.
      this.sendHome(feed);
      zzz.active = false;
      baby.run(wait(0.2), 'content', wait(0.8), 'fireman', bob());
      siren.run(wait(1), show());
    };

    this.touch(fire, { silent: true }, () => {
      this.react(fire, 'laughing');
      fire.runIfIdle(pulse(2, 1.25));
    });
    // He is not to be carried, least of all to a fire.
    const refuse = () => {
      this.react(cubSays, baby.picture === 'crying' ? 'hot' : 'bottle');
      baby.runIfIdle(wobble(2, 4));
    };
    this.touch(baby, { on: 'lift', silent: true }, refuse);
    this.drag(feed, {
      within: 'middle',
      tap: (touch) => {
        if (!inOutline(feed, touch)) return refuse();
        offer(feed);
        this.wrong(touch, 'click');
      },
      drop: () => {
        const fed = meet(feed, baby);
        baby.picture = fed ? 'asleep' : 'crying';
        zzz.active = fed;
        if (fed) this.sendHome(feed);
        else if (meet(feed, wood)) {
          mock('tooLittle');
          this.put(feed, BESIDE_FIRE, 0.3);
        }
      },
    });
    this.drag(bucket, {
      within: 'middle',
      drop: () => {
        // A full one that still touches his rug has been brought to the fire.
        if (bucket.picture === 'empty' && baby.picture === 'crying' && meet(bucket, baby)) {
          bucket.picture = 'full';
          fire.picture = 'scared';
          return;
        }
        if (!meet(bucket, wood)) return;
        if (bucket.picture === 'empty') {
          mock('empty');
          this.sendHome(bucket, 0.3);
          return;
        }
        this.right(wood, 2.4);
        pour();
      },
    });
  }
}
