import { area, bob, KaLevel, levelScene, meet, picture, wobble } from '#kit';

const scene = levelScene('果汁洒了一身，太丢脸了！怎么办？', {
  restaurant: picture('restaurant', { y: -40 }),
  fox: picture({ giggling: 'fox', puzzled: 'foxPuzzled' }, { x: -175, y: -60, life: 'breathe' }),
  rabbit: picture({ giggling: 'rabbit', puzzled: 'rabbitPuzzled' }, { x: 180, y: -60, life: 'breathe' }),
  host: picture(
    { ashamed: 'boy', worse: 'boyWorse', calm: 'boyCalm' },
    { x: 0, y: -115, life: 'breathe' },
    { face: area({ y: 130, width: 130, height: 120 }) },
  ),
  table: picture('table', { y: -375 }),
  basin: picture('basin', { x: -176, y: -270 }),
  soap: picture('soap', { x: -48, y: -285 }),
  shirt: picture('clothe2', { x: 52, y: -270 }),
  napkin: picture(
    { folded: 'clothe', worn: 'clotheWorn' },
    { x: 168, y: -262 },
    { cover: area({ width: 130, height: 110 }) },
  ),
  remark: picture({ giggle: 'giggle', worse: 'worse', tiny: 'tiny', lost: 'lost' }, { x: -95, y: 225 }),
});

/** "Juice all over him, and he has lost face! What now?" Hang the napkin over his face: nobody can tell who he is. */
export class LevelKa6_15 extends KaLevel.on(scene) {
  openTouch() {
    const { fox, rabbit, host, face, basin, soap, shirt, napkin, cover, remark } = this;
    this.drag([basin, soap, shirt, napkin, host], {
      fits: () => meet(face, cover),
      hit: (touch) => {
        this.right(touch, 1.5);
        this.put(napkin, face, 0.15);
        napkin.picture = 'worn';
        host.picture = 'calm';
        fox.picture = 'puzzled';
        rabbit.picture = 'puzzled';
        rabbit.run(bob());
        remark.picture = 'lost';
      },
      missed: (_touch, thing) => {
        if (thing !== shirt) this.react(host, 'worse');
        this.react(remark, thing === shirt ? 'tiny' : 'worse');
        fox.runIfIdle(wobble());
      },
    });
  }
}
