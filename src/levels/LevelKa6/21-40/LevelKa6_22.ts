import { area, bob, hopTo, KaLevel, levelScene, meet, picture, place, show, wait, wobble } from '#kit';

const scene = levelScene('小狗玩疯了，怎么让它回窝？', {
  garden: picture('garden', { y: -40 }),
  house: picture('house', { x: 60, y: 165 }, { doorway: area({ y: -70, width: 210, height: 220 }) }),
  dog: picture(
    { playing: 'dog', stubborn: 'dogStubborn', fetching: 'dogFetching', hungry: 'dogHungry', asleep: 'dogAsleep' },
    { x: -92, y: -215, life: 'breathe' },
  ),
  stone: picture('stone', { x: 60, y: -375 }),
  baseball: picture('baseball', { x: 185, y: -370 }),
  bone: picture('bone', { x: 140, y: -225 }),
  guests: picture('guests', { x: 122, y: -215, active: false, life: 'breathe' }),
  notice: picture('notice', { x: -110, y: -230, active: false }),
  snore: picture('snore', { x: 150, y: 160, active: false, life: 'float' }),
  remark: picture({ none: null, stubborn: 'stubborn', again: 'again', hungry: 'hungry' }, { x: -70, y: -35 }),
});

/** Where the dog fetches a ball that lies in the kennel. */
const AT_THE_DOOR = { x: 10, y: -30 };

/**
 * "The dog plays and plays. How does it get back into its kennel?" Put the bone in: the dog follows by itself, and its
 * friends queue at the sign. A ball in the kennel is only fetched.
 */
export class LevelKa6_22 extends KaLevel.on(scene) {
  openTouch() {
    const { house, doorway, dog, stone, baseball, bone, guests, notice, snore, remark } = this;
    // Who puts the kennel over the dog hears that it doesn't want to stay in.
    this.touch(house, 'move', () => {
      if (dog.busy || !meet(house, dog)) return;
      this.react(dog, 'stubborn');
      this.react(remark, 'stubborn');
      dog.runIfIdle(wobble());
    });
    const fetch = () => {
      this.flash(baseball, { opacity: 0 }, 2);
      dog.run(
        hopTo(AT_THE_DOOR, 0.6, { height: 30, hops: 2 }),
        () => this.react(dog, 'fetching', 1.4),
        hopTo(dog.startPos, 0.6, { height: 30, hops: 2 }),
        () => this.react(remark, 'again'),
      );
    };
    this.drag([stone, baseball, dog], {
      when: () => !dog.busy,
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
      hit: (touch) => {
        this.right(touch, 1.5);
        dog.stopRuns();
        dog.picture = 'asleep';
        dog.run(place({ x: 60, y: 72 }));
        this.put(bone, { x: 62, y: -8 });
        bone.scale = 0.6;
        snore.active = true;
        notice.active = true;
        guests.run(wait(0.6), show(), bob());
      },
      missed: () => {
        this.react(dog, 'hungry');
        this.react(remark, 'hungry');
      },
    });
  }
}
