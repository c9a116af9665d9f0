import {
  area,
  bob,
  hide,
  hopTo,
  KaLevel,
  levelScene,
  meet,
  type Outline,
  outlinesMeet,
  picture,
  place,
  pulse,
  set,
  show,
  type Touch,
  wait,
  wobble,
} from '#kit';

/** The bone, which lies aslant. */
const BONE: Outline = [
  [-60, -60],
  [-60, -15],
  [15, 60],
  [60, 60],
  [60, 15],
  [-15, -60],
];

/** The arch of the kennel's doorway. */
const ARCH: Outline = [
  [-70, -85],
  [-70, 18],
  [-49, 67],
  [0, 85],
  [49, 67],
  [70, 18],
  [70, -85],
];

const scene = levelScene('小狗玩疯了，怎么让它回窝？', {
  garden: picture('garden', { y: -40 }),
  house: picture('house', { x: 60, y: 165 }, { doorway: area({ y: -75, width: 140, height: 170, outline: ARCH }) }),
  dog: picture(
    {
      playing: 'dog',
      stubborn: 'dogStubborn',
      chased: 'dogChased',
      fetching: 'dogFetching',
      hungry: 'dogHungry',
      asleep: 'dogAsleep',
    },
    { x: -92, y: -215, life: 'breathe' },
  ),
  stone: picture('stone', { x: 60, y: -375 }),
  baseball: picture('baseball', { x: 185, y: -370 }),
  bone: picture('bone', { x: 140, y: -225, outline: BONE }),
  crowd: picture('crowd', { x: 60, y: 48, active: false, life: 'shiver' }),
  sheepdog: picture('sheepdog', { x: 340, y: -190, active: false }),
  corgi: picture('corgi', { x: -340, y: -170, active: false }),
  notice: picture('notice', { x: -110, y: -230, active: false }),
  snore: picture('snore', { x: 150, y: 160, active: false, life: 'float' }),
  remark: picture(
    { none: null, stubborn: 'stubborn', chased: 'chased', again: 'again', hungry: 'hungry' },
    { x: -70, y: -35 },
  ),
});

/** Where the dog fetches a ball that lies in the kennel. */
const AT_THE_DOOR = { x: 10, y: -30 };

/**
 * "The dog plays and plays. How does it get back into its kennel?" Put the bone in: the dog follows by itself, and two
 * friends squeeze in with their own, whatever the sign says. A ball in the kennel is only fetched.
 */
export class LevelKa6_22 extends KaLevel.on(scene) {
  openTouch() {
    const { house, doorway, dog, stone, baseball, bone, crowd, sheepdog, corgi, notice, snore, remark } = this;
    // A dog that doesn't come home is startled when its home comes to it.
    this.touch(house, 'move', () => {
      if (dog.busy || !meet(house, dog)) return;
      this.react(dog, 'chased');
      this.react(remark, 'chased');
      dog.runIfIdle(bob(2, 30));
    });
    const fetch = () => {
      this.flash(baseball, { active: false }, 2);
      dog.runAs(
        'fetch',
        hopTo(AT_THE_DOOR, 0.6, { height: 30, hops: 2 }),
        () => this.react(dog, 'fetching', 1.4),
        hopTo(dog.startPos, 0.6, { height: 30, hops: 2 }),
        () => this.react(remark, 'again'),
      );
    };
    const comeHome = (touch: Touch) => {
      this.right(touch, 3.2);
      dog.stopRuns();
      dog.run('playing', hopTo({ x: 60, y: 72 }, 0.35, { height: 40 }), 'asleep', wait(1.55), hide());
      bone.run(place({ x: 62, y: -8 }), set({ scale: 0.6 }), wait(1.9), hide());
      // So fast that the kennel shakes.
      house.run(wait(0.35), wobble(3, 9));
      snore.run(wait(0.35), show(), wait(1.55), hide());
      notice.run(wait(0.35), show());
      // Friends have smelt the bone. They have brought their own, and squeeze in.
      for (const friend of [sheepdog, corgi])
        friend.run(wait(1.1), show(), hopTo({ x: 60, y: 60 }, 0.8, { height: 40, hops: 3 }), hide());
      crowd.run(wait(1.9), show(), pulse());
      house.run(wait(1.9), wobble(3, 9));
    };
    // Any release counts while another finger holds the bone in the doorway.
    this.drag([stone, baseball, dog], {
      fits: () => outlinesMeet(bone, doorway),
      hit: comeHome,
      picked: (_touch, thing) => thing.stopRuns('fetch'),
      missed: (_touch, thing) => {
        if (thing === baseball && meet(baseball, doorway)) return fetch();
        const wantsBall = thing === baseball;
        this.react(dog, wantsBall ? 'playing' : 'stubborn');
        this.react(remark, wantsBall ? 'again' : 'stubborn');
        dog.runIfIdle(wantsBall ? bob() : wobble());
      },
    });
    this.drag(bone, {
      to: doorway,
      orBring: house,
      fits: () => outlinesMeet(bone, doorway),
      hit: comeHome,
      missed: () => {
        this.react(dog, 'hungry');
        this.react(remark, 'hungry');
      },
    });
  }
}
