import { bob, hopBy, levelScene, moveBy, picture, SornLevel, stir } from '#kit';

const scene = levelScene('爷爷走不动，怎么快点过马路？', {
  garden: picture('garden', { y: -40 }),
  road: picture(
    'road',
    { y: -135 },
    {
      cars: [
        picture('redCar', { x: -185, y: -40, life: 'shiver' }),
        picture('blueCar', { x: 170, y: 52, life: 'shiver' }),
      ],
    },
  ),
  man: picture({ tired: 'man', creaking: 'manCreaking', across: 'manAcross' }, { x: -20, y: 125, life: 'breathe' }),
  grandma: picture({ waiting: 'grandma', amazed: 'grandmaAmazed' }, { x: 140, y: -310, life: 'breathe' }),
  remark: picture({ none: null, back: 'back', further: 'further', sideways: 'sideways' }, { x: -150, y: 205 }),
  call: picture({ hurry: 'hurry', amazed: 'soFast' }, { x: -65, y: -300, life: 'float' }),
});

/** The y of the road at which its lower kerb is under the old man's soles: he has it behind him. */
const PAST_HIM = 60;
/** The y at which the road comes to rest after the win. */
const REST = 170;
/** The units that grandma comes to meet him. */
const RUN_UP = 165;
/** The y between which the road slides, so that it stays in the picture. */
const ROAD_Y = { min: -320, max: 200 };

/** "Grandpa can hardly walk. How does he get across quickly?" Slide the road up, under his feet and past him. */
export class LevelSorn17_173 extends SornLevel.on(scene) {
  openTouch() {
    const { road, man, grandma, remark, call } = this;
    const say = (words: typeof remark.picture) => this.react(remark, words);

    stir(man, 8);
    this.touch(man, { on: 'lift', silent: true }, () => {
      this.react(man, 'creaking', 1.8);
      say('back');
    });
    this.drag(road, {
      axis: 'y',
      within: ({ y }) => y >= ROAD_Y.min && y <= ROAD_Y.max,
      fits: () => road.y >= PAST_HIM,
      missed: ({ way }) => say(Math.abs(way.x) > Math.abs(way.y) ? 'sideways' : 'further'),
      hit: () => {
        this.right(man, 2.2);
        this.put(road, { y: REST });
        man.run('across', bob(1, 20));
        grandma.run('amazed', hopBy({ y: RUN_UP }, 0.6, { height: 30, hops: 2 }));
        call.run('amazed', moveBy({ y: RUN_UP }, 0.6));
      },
    });
  }
}
