import {
  area,
  bob,
  EarlySorn17Level,
  hide,
  hopTo,
  levelScene,
  meet,
  middleOf,
  picture,
  place,
  pulse,
  show,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('小猫想吃香喷喷的烤鱼', {
  market: picture('market', { y: -40 }),
  cat: picture(
    { waiting: 'cat', sick: 'catSick', eager: 'catEager', crying: 'catCrying', fed: 'catFed' },
    {
      x: 98,
      y: -112,
      anchorY: 0.12,
      life: 'breathe',
    },
    {
      // What one sees of it: between its cheek and its paws stands the bucket.
      head: area({ x: -30, y: 210, width: 235, height: 195 }),
      body: area({ x: 31, y: 35, width: 237, height: 154 }),
    },
  ),
  fire: picture('fire', { x: -128, y: -295, life: 'flicker' }),
  says: picture(
    {
      nothing: null,
      stillRaw: 'stillRaw',
      noBath: 'noBath',
      ready: 'ready',
      hurry: 'hurry',
      charcoal: 'charcoal',
      purr: 'purr',
      pet: 'pet',
    },
    { x: -120, y: 175 },
  ),
  queue: picture('queue', { x: -110, y: -70, active: false }),
  bucket: picture('bucket', { x: -150, y: -55 }),
  fish: picture({ raw: 'fish1', grilled: 'fish2', burnt: 'fish3', eaten: 'fishBones' }, { x: 135, y: -330 }),
  smoke: picture('smoke', { x: -128, y: -205, active: false, life: 'flicker' }),
});

/** The seconds on the fire from raw to grilled, and from grilled to burnt. */
const SECONDS_TO_COOK = 2;

/** "The cat wants a nice grilled fish." Lay the fish on the fire, and give it to the cat when it is golden. */
export class LevelSorn17_114 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { cat, head, body, fire, says, queue, bucket, fish, smoke } = this;
    // The fish and the flames themselves, without the air round them.
    const fillet = () => middleOf(fish, 0.8, 0.6);
    const grilling = () => meet(fillet(), middleOf(fire, 1, 0.7));
    const served = () => [head, body].some((part) => meet(fillet(), part));
    let stopCooking = () => {};
    const comment = (face: 'sick' | 'eager' | 'crying', words: typeof says.picture) => {
      this.react(cat, face, 2);
      cat.run(face === 'eager' ? pulse(2, 1.08) : wobble());
      this.react(says, words, 2);
    };
    const cook = () => {
      if (!grilling()) return;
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

    /** Halfway from grilled to burnt it smokes, and the cat calls for it. */
    const warn = () => {
      if (fish.picture !== 'grilled' || !grilling()) return;
      comment('eager', 'hurry');
      this.showBriefly(smoke, SECONDS_TO_COOK / 2);
    };

    const feed = () => {
      this.right(cat, 2.4);
      this.put(fish, cat);
      fish.run(wait(0.4), 'eaten', hopTo(fish.startPos, 0.4, { height: 60 }));
      cat.picture = 'fed';
      // The neighbours have smelled it, and find another fish in the bucket.
      bucket.run(wait(1.1), hide());
      queue.run(wait(1.1), show(), bob());
      says.run('purr', wait(1.1), 'pet', place({ x: -122, y: 92 }));
    };

    this.decoy(fire, 'tap');
    this.decoy(cat, 'tap', (touch) => {
      if (!touch.over(fish)) this.react(cat, 'crying');
      else if (fish.picture === 'grilled') comment('eager', 'ready');
      else comment('sick', 'stillRaw');
    });
    this.drag(bucket, { miss: 'lose', missed: () => comment('crying', 'noBath') });
    this.drag(fish, {
      drop: (touch) => {
        stopCooking();
        if (grilling()) {
          this.put(fish, fire, 0);
          let done = false;
          stopCooking = this.every(SECONDS_TO_COOK / 2, () => {
            if (done) cook();
            else warn();
            done = !done;
          });
        } else if (fish.picture === 'grilled' && served()) {
          feed();
        } else {
          if (served()) comment('sick', 'stillRaw');
          this.reject(touch, fish);
        }
      },
    });
  }
}
