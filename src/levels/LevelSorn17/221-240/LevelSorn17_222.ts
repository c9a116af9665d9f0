import { area, bob, hopTo, layer, levelScene, meet, picture, place, SornLevel, set, stir, wait } from '#kit';

/** The scale of the layer in which the stones and their places on the belly are measured. */
const ZOOM = 1.25;
const stone = (key: string, x: number, y: number) => picture(key, { x, y, scale: 1 / ZOOM });

/** The wolf, without the farm beside his ears and his legs. */
const WOLF = [
  [-80, 520],
  [190, 460],
  [165, 350],
  [200, 220],
  [90, 100],
  [90, -64],
  [-120, -64],
  [-205, 90],
  [-205, 180],
] as const;

const scene = levelScene('小狼想练出一身肌肉，怎么办？', {
  farm: picture('farm', { y: -40 }),
  sheep: picture({ laughing: 'sheepLaughing', amazed: 'sheepAmazed' }, { x: 178, y: 80, life: 'breathe' }),
  wolf: picture(
    { weak: 'wolf', sick: 'wolfSick', hungry: 'wolfHungry', keen: 'wolfKeen', posing: 'wolfPosing' },
    { x: -55, y: -284, anchorY: 0.109, outline: WOLF, exact: true },
  ),
  potion: picture('potion', { x: 200, y: -150 }),
  steam: picture('steam', { x: 125, y: -215, life: 'float' }),
  pot: picture('pot', { x: 125, y: -290 }),
  pebbles: layer(
    {
      belly: area({ x: -31, y: -68, width: 80, height: 104 }),
      stones: [
        stone('stone1', -146, -244),
        stone('stone2', -82, -258),
        stone('stone3', -18, -248),
        stone('stone4', 46, -260),
        stone('stone5', 110, -246),
        stone('stone6', 174, -256),
      ],
    },
    { x: -16, y: -90, scale: ZOOM },
  ),
  sparkles: picture('sparkles', { x: -150, y: -150, active: false, life: 'flicker' }),
  remark: picture({ none: null, stale: 'stale', greens: 'greens', hard: 'hard' }, { x: 90, y: 225 }),
});

/** Each stone's own place on the belly. */
const MUSCLES = [
  { x: -45, y: -28 },
  { x: -13, y: -27 },
  { x: -51, y: -61 },
  { x: -14, y: -62 },
  { x: -50, y: -93 },
  { x: -13, y: -94 },
];

/** "The little wolf wants muscles. What does he do?" Drag the six stones onto his belly: they make a six-pack. */
export class LevelSorn17_222 extends SornLevel.on(scene) {
  openTouch() {
    const { sheep, wolf, potion, pot, belly, stones, sparkles, remark } = this;
    const fail = (look: 'sick' | 'hungry', words: 'stale' | 'greens') => {
      this.react(wolf, look);
      this.react(remark, words);
      sheep.run(bob(3));
    };
    for (const meal of [pot, potion]) stir(meal);
    this.touch(sheep, { silent: true }, () => sheep.runIfIdle(bob(3)));
    this.decoy(wolf, 'lift', () => sheep.run(bob(3)));
    this.decoy(potion, 'lift', () => fail('sick', 'stale'));
    this.decoy(pot, 'lift', () => fail('hungry', 'greens'));
    this.drag(stones, {
      to: belly,
      hit: (_touch, pebble) => {
        this.put(pebble, MUSCLES[stones.indexOf(pebble)]!);
        if (!stones.every((one) => meet(one, belly))) return this.react(wolf, 'keen', 0.8);
        this.right(wolf, 2.8);
        sparkles.active = true;
        wolf.picture = 'posing';
        // She has a close look, and can't tell what they are.
        sheep.run('amazed', wait(0.5), set({ z: 1 }), hopTo({ x: 135, y: -45 }, 0.5, { height: 60 }));
        remark.run(wait(1), place({ x: 166, y: 78 }), 'hard');
      },
    });
  }
}
