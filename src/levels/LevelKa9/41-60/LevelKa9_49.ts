import { area, bob, hide, hopTo, KaLevel, levelScene, mask, picture, show, wait, wobble } from '#kit';

/** The y of the wall at the start. */
const START_Y = -160;
/** The y between which the wall slides. */
const WALL_Y = { min: -600, max: 10 };
/** The y at which the wall is low enough to let the light in. */
const DOWN_Y = -560;
/** The y at which the wall comes to rest after the win. */
const REST_Y = -580;
/** The height of the picture of the wall's shadow, which reaches up to the ceiling. */
const SHADOW_HEIGHT = 795;
/** The share of the room's height that lies in the shadow at the start: all but the gap above the wall. */
const START_SHADOW = 0.95;

/** The share of the room's height that lies in the shadow of a wall at this y. */
const shadowShare = (wallY: number) => Math.min(1, START_SHADOW + (wallY - START_Y) / SHADOW_HEIGHT);

/** Where the boy's bowl of noodles lands. */
const ON_DESK = { x: 45, y: -205 };

/** The boy and his book, without the wall beside them and the desk below. */
const BOY = [
  [-20, 180],
  [50, 180],
  [80, 140],
  [103, 90],
  [103, 25],
  [80, -5],
  [87, -60],
  [87, -131],
  [-76, -131],
  [-76, -60],
  [-85, 0],
  [-103, 25],
  [-103, 90],
  [-75, 140],
] as const;

const scene = levelScene('蜡烛烧完了，怎么继续看书？', {
  nextDoor: picture({ hidden: 'bg', shining: 'light' }, { y: -40 }),
  neighbour: picture(
    { eating: 'neighbour', shocked: 'neighbourShocked', sharing: 'neighbourSharing' },
    { x: 80, y: 0, life: 'breathe' },
  ),
  remark: picture({ outcry: 'outcry', invitation: 'invitation' }, { x: 90, y: 270, active: false }),
  wallFrame: mask(
    { width: 470, height: 780, y: -40 },
    {
      wall: picture(
        'wall',
        { y: START_Y, anchorY: 0.325 },
        { cord: picture('cord', { x: 165, y: 504, anchorY: 1, life: 'sway' }) },
      ),
    },
  ),
  room: picture('room', { y: -40 }),
  boy: picture(
    { worried: 'role', sneezing: 'boySneezing', yawning: 'boyYawning', reading: 'boyReading' },
    { x: -105, y: -150, life: 'breathe', outline: BOY, exact: true },
  ),
  desk: picture('desk', { x: -55, y: -325 }),
  candle: picture('candle', { x: 55, y: -202 }, { stub: area({ y: -38, width: 104, height: 58 }) }),
  noodles: picture('noodles', { x: 80, y: -60, active: false }),
  smoke: picture('smoke', { x: 25, y: -120, active: false, life: 'float' }),
  shadow: picture('shadow', { y: -450, anchorY: 0, fill: 'up', share: START_SHADOW }),
});

/**
 * "The candle has burnt down. How can he go on reading?" Pull the wall down: the neighbour's lamp is on. In an old tale
 * a poor boy bores a hole into the wall to read by such light.
 */
export class LevelKa9_49 extends KaLevel.on(scene) {
  openTouch() {
    const { nextDoor, neighbour, remark, wall, cord, boy, candle, stub, smoke, shadow, noodles } = this;
    this.decoy(boy, () => this.react(boy, 'yawning', 0.9));
    this.decoy(stub, () => {
      this.showBriefly(smoke, 0.9);
      this.react(boy, 'sneezing', 0.9);
    });
    this.drag(wall, {
      axis: 'y',
      within: ({ y }) => y > WALL_Y.min && y <= WALL_Y.max,
      miss: 'stay',
      tap: () => cord.runIfIdle(wobble()),
      blocked: () => cord.runIfIdle(wobble()),
      moved: (touch) => {
        shadow.share = shadowShare(wall.y);
        if (wall.y > DOWN_Y) return;
        this.right(touch, 3.2);
        this.put(wall, { y: REST_Y }, 0.2);
        shadow.active = false;
        nextDoor.picture = 'shining';
        boy.picture = 'reading';
        // The neighbour shares more than his light.
        neighbour.run('shocked', wait(1.5), 'sharing', bob());
        remark.run(show(), wait(1.5), 'invitation');
        candle.run(wait(1.5), hide());
        noodles.run(wait(1.5), show(), hopTo(ON_DESK, 0.4, { height: 60 }));
      },
    });
  }
}
