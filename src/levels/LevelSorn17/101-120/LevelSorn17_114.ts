import { area, bob, EarlySorn17Level, hopTo, levelScene, meet, middleOf, picture, pulse, wait, wobble } from '#kit';

const scene = levelScene('小猫想吃香喷喷的烤鱼', {
  market: picture('market', { y: -40 }),
  cat: picture(
    { waiting: 'cat', sick: 'catSick', eager: 'catEager', crying: 'catCrying', fed: 'catFed' },
    { x: 98, y: -112, anchorY: 0.12, life: 'breathe' },
  ),
  fire: picture('fire', { x: -128, y: -295, life: 'flicker' }),
  says: picture(
    {
      nothing: null,
      stillRaw: 'stillRaw',
      noBath: 'noBath',
      ready: 'ready',
      charcoal: 'charcoal',
      purr: 'purr',
      more: 'more',
    },
    { x: -120, y: 175 },
  ),
  /** The painted plate beside the cat. */
  plate: area({ x: 130, y: -352, width: 190, height: 80 }),
  // They have smelled it.
  queue: picture('queue', { x: -135, y: -70, active: false }),
  bucket: picture('bucket', { x: -150, y: -55 }),
  fish: picture({ raw: 'fish1', grilled: 'fish2', burnt: 'fish3', eaten: 'fishBones' }, { x: 135, y: -330 }),
});

/** The seconds on the fire from raw to grilled, and from grilled to burnt. */
const SECONDS_TO_COOK = 2;

/**
 * "The cat wants a nice grilled fish." Lay the fish on the fire, and serve it to the cat or on its plate when it is
 * golden.
 */
export class LevelSorn17_114 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { cat, fire, says, plate, queue, bucket, fish } = this;
    let stopCooking = () => {};
    const comment = (face: 'sick' | 'eager' | 'crying', words: 'stillRaw' | 'noBath' | 'ready' | 'charcoal') => {
      this.react(cat, face, 2);
      cat.run(face === 'eager' ? pulse(2, 1.08) : wobble());
      this.react(says, words, 2);
    };
    const cook = () => {
      if (!meet(fish, fire)) return;
      if (fish.picture === 'raw') {
        fish.picture = 'grilled';
        comment('eager', 'ready');
        return;
      }
      stopCooking();
      fish.picture = 'burnt';
      this.wrong(fish);
      comment('crying', 'charcoal');
      this.after(0.4, () => {
        this.sendHome(fish, 0);
        fish.picture = 'raw';
      });
    };

    const putOnFire = () => {
      this.put(fish, fire.startPos, 0);
      stopCooking = this.every(SECONDS_TO_COOK, cook);
    };
    const feed = () => {
      stopCooking();
      this.put(fish, cat.startPos);
      cat.picture = 'fed';
      says.picture = 'purr';
      this.right(cat.startPos, 2.4);
      this.after(1.1, () => {
        bucket.active = false;
        queue.active = true;
        queue.run(bob());
        says.picture = 'more';
      });
      fish.run(
        wait(0.4),
        () => {
          fish.picture = 'eaten';
        },
        hopTo(fish.startPos, 0.4, { height: 60 }),
      );
    };

    this.decoy([cat, fire], 'tap');
    // The cat may come to the fish.
    this.drag(cat, {
      tap: 'nothing',
      miss: 'home',
      to: fish,
      fits: () => fish.picture === 'grilled',
      hit: () => {
        this.sendHome(cat);
        feed();
      },
      missed: () => meet(cat, fish) && comment('sick', 'stillRaw'),
    });
    // Whoever pulls the fire to the fish means the same: the fish hops onto the grill.
    this.touch(fire, { on: 'lift', silent: true, when: () => fish.picture === 'raw' }, (touch) => {
      if (!touch.over(fish) || meet(fish, fire)) return;
      stopCooking();
      putOnFire();
    });
    this.drag(bucket, { miss: 'lose', missed: () => comment('crying', 'noBath') });
    this.drag(fish, {
      drop: (touch) => {
        stopCooking();
        if (meet(middleOf(fish, 0.5), fire)) {
          putOnFire();
        } else if (fish.picture === 'grilled' && (meet(fish, cat) || meet(middleOf(fish, 0.5), plate))) {
          feed();
        } else {
          if (fish.picture === 'raw' && meet(fish, cat)) comment('sick', 'stillRaw');
          this.reject(touch, fish);
        }
      },
    });
  }
}
