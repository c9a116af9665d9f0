import { area, bob, hopTo, KaLevel, levelScene, meet, picture, set, wait, wobble } from '#kit';

/** The host, without the corners beside his hair and neck, where his guests are seen. */
const HOST = [
  [-55, 250],
  [55, 250],
  [100, 200],
  [100, 100],
  [50, 60],
  [85, 30],
  [85, -250],
  [-85, -250],
  [-85, 30],
  [-50, 60],
  [-100, 100],
  [-100, 200],
] as const;

const scene = levelScene('化装舞会开始了，他忘带面具！怎么办？', {
  restaurant: picture('restaurant', { y: -40 }),
  fox: picture({ masked: 'fox', puzzled: 'foxPuzzled' }, { x: -152, y: -60, life: 'breathe' }),
  rabbit: picture({ masked: 'rabbit', puzzled: 'rabbitPuzzled' }, { x: 158, y: -60, life: 'breathe' }),
  host: picture(
    { worried: 'boy', sulking: 'boySulking', dancing: 'boyDancing' },
    { x: 0, y: -115, life: 'breathe', outline: HOST, exact: true },
    { face: area({ y: 130, width: 130, height: 120 }) },
  ),
  table: picture('table', { y: -375 }),
  topHat: picture('basin', { x: -176, y: -270 }),
  cupcake: picture('soap', { x: -74, y: -275 }),
  sunglasses: picture('clothe2', { x: 28, y: -290 }),
  napkin: picture(
    { folded: 'clothe', worn: 'clotheWorn' },
    { x: 168, y: -262 },
    { cover: area({ width: 130, height: 110 }) },
  ),
  remark: picture({ hurry: 'hurry', bite: 'bite', known: 'known', mine: 'mine', guess: 'guess' }, { x: -95, y: 225 }),
});

/**
 * "The masked ball begins, and he has forgotten his mask! What now?" Hang the napkin over his face: nobody knows him.
 */
export class LevelKa6_15 extends KaLevel.on(scene) {
  openTouch() {
    const { fox, rabbit, host, face, topHat, cupcake, sunglasses, napkin, cover, remark } = this;
    this.touch([fox, rabbit], (_touch, guest) => {
      this.react(guest, 'puzzled');
      this.react(remark, 'mine');
    });
    this.drag([topHat, cupcake, sunglasses, napkin, host], {
      fits: () => meet(face, cover),
      hit: (touch) => {
        this.right(touch, 2.2);
        this.put(napkin, face, 0.15);
        napkin.picture = 'worn';
        host.picture = 'dancing';
        fox.picture = 'puzzled';
        rabbit.run('puzzled', bob());
        remark.picture = 'guess';
        // With a mask, the hat is just the thing.
        topHat.run(set({ z: 1 }), wait(0.7), hopTo({ x: 0, y: 128 }, 0.6, { height: 60 }), bob());
      },
      missed: (_touch, thing) => {
        this.react(host, 'sulking');
        if (thing === cupcake) this.react(remark, 'bite');
        if (thing === topHat || thing === sunglasses) this.react(remark, 'known');
        fox.runIfIdle(wobble());
      },
    });
  }
}
