import { area, bob, hopTo, KaLevel, levelScene, meet, type Node, picture, pulse, type Touch } from '#kit';

const scene = levelScene('堵在路上，怎样浪漫一下？', {
  street: picture('bg', { y: -40 }),
  sign: picture({ far: 'signFar', farther: 'signFarther', here: 'signHere' }, { x: 90, y: 195 }),
  queue: picture({ waiting: 'queue', moved: 'queueMoved' }, { y: 55, life: 'breathe' }),
  couple: picture(
    { bored: 'car_role', cross: 'coupleCross', inLove: 'coupleInLove' },
    { y: -165 },
    { seats: area({ x: -36, y: 20, width: 300, height: 170 }) },
  ),
  honk: picture('honk', { x: 165, y: -75, active: false, life: 'shiver' }),
  hearts: picture('hearts', { x: 160, y: -85, active: false, life: 'float' }),
  tulip: picture('flower_1', { x: -155, y: -380, life: 'sway' }),
  rose: picture('flower_2', { x: 5, y: -380, life: 'sway' }),
  sunflower: picture('flower_3', { x: 162, y: -380, life: 'sway' }),
  hedge: picture('hedge', { y: -40 }),
});

/** Where the other two flowers go. */
const AT_RABBIT = { x: 45, y: 75 };
const AT_PIG = { x: 215, y: 75 };

/** "Stuck in traffic: how about some romance?" Hand a flower from the roadside into the car, or pick it: the dinner is far away. */
export class LevelKa9_21 extends KaLevel.on(scene) {
  openTouch() {
    const { street, sign, queue, couple, seats, honk, hearts, tulip, rose, sunflower } = this;
    this.decoy([street, sign], (_touch, thing) => {
      if (thing === sign) this.react(sign, 'farther');
      this.react(couple, 'cross');
      this.showBriefly(honk);
      couple.runIfIdle(bob(2, 12));
    });
    const give = (touch: Touch, flower: Node) => {
      flower.z = 1;
      this.right(touch, 2);
      this.put(flower, seats, 0.5);
      // The queue wants some romance, too.
      const [forRabbit, forPig] = [tulip, rose, sunflower].filter((one) => one !== flower);
      for (const [one, place] of [
        [forRabbit!, AT_RABBIT],
        [forPig!, AT_PIG],
      ] as const) {
        one.z = 1;
        one.run(hopTo(place, 0.7, { height: 60 }));
      }
      couple.picture = 'inLove';
      sign.picture = 'here';
      queue.picture = 'moved';
      queue.run(bob(3, 16));
      hearts.active = true;
      hearts.run(pulse(4));
    };
    this.drag([tulip, rose, sunflower], {
      tap: give,
      missed: (_touch, flower) => {
        flower.z = 0;
      },
      moved: (touch, flower) => {
        flower.z = 1;
        if (meet(flower, seats)) give(touch, flower);
      },
    });
  }
}
