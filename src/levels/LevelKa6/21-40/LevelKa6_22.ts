import { area, bob, KaLevel, levelScene, picture, place, stir, wobble } from '#kit';

const scene = levelScene('小狗玩疯了，怎么让它回窝？', {
  garden: picture('garden', { y: -40 }),
  house: picture('house', { x: 60, y: 165 }, { doorway: area({ y: -70, width: 210, height: 220 }) }),
  dog: picture(
    { playing: 'dog', stubborn: 'dogStubborn', hungry: 'dogHungry', asleep: 'dogAsleep' },
    { x: -92, y: -215, life: 'breathe' },
  ),
  stone: picture('stone', { x: 60, y: -375 }),
  baseball: picture('baseball', { x: 185, y: -370 }),
  bone: picture('bone', { x: 140, y: -225 }),
  notice: picture('notice', { x: -110, y: -230, active: false }),
  snore: picture('snore', { x: 150, y: 160, active: false, life: 'float' }),
  remark: picture({ none: null, stubborn: 'stubborn', again: 'again', hungry: 'hungry' }, { x: -70, y: -35 }),
});

/** "The dog plays and plays. How does it get back into its kennel?" Put the bone in: the dog follows by itself. */
export class LevelKa6_22 extends KaLevel.on(scene) {
  openTouch() {
    const { house, doorway, dog, stone, baseball, bone, notice, snore, remark } = this;
    stir(house);
    this.drag([stone, baseball, dog], {
      missed: (_touch, thing) => {
        const wantsBall = thing === baseball;
        this.react(dog, wantsBall ? 'playing' : 'stubborn');
        this.react(remark, wantsBall ? 'again' : 'stubborn');
        dog.runIfIdle(wantsBall ? bob() : wobble());
      },
    });
    this.drag(bone, {
      to: doorway,
      hit: (touch) => {
        this.right(touch, 1.5);
        dog.picture = 'asleep';
        dog.run(place({ x: 60, y: 72 }));
        this.put(bone, { x: 62, y: -8 });
        bone.scale = 0.6;
        snore.active = true;
        notice.active = true;
      },
      missed: () => {
        this.react(dog, 'hungry');
        this.react(remark, 'hungry');
      },
    });
  }
}
