import { eased, KaLevel, levelScene, mask, moveBy, picture, type Touch, wobble } from '#kit';

/** The y of the wall at the start. */
const START_Y = -160;
/** The y between which the wall slides. */
const WALL_Y = { min: -600, max: 10 };
/** The y at which the wall is low enough to let the light in. */
const DOWN_Y = -360;
/** The y at which the wall comes to rest after the win. */
const REST_Y = -580;
/** The units by which each knock lowers the loose wall. */
const KNOCK = 75;
/** The height of the picture of the wall's shadow, which reaches up to the ceiling. */
const SHADOW_HEIGHT = 795;
/** The share of the room's height that lies in the shadow at the start: all but the gap above the wall. */
const START_SHADOW = 0.95;

/** The share of the room's height that lies in the shadow of a wall at this y. */
const shadowShare = (wallY: number) => Math.min(1, START_SHADOW + (wallY - START_Y) / SHADOW_HEIGHT);

const scene = levelScene('蜡烛烧完了，怎么继续看书？', {
  nextDoor: picture({ hidden: 'bg', shining: 'light' }, { y: -40 }),
  neighbour: picture(
    { eating: 'neighbour', shocked: 'neighbourShocked', robbed: 'neighbourRobbed' },
    { x: 80, y: 0, life: 'breathe' },
  ),
  outcry: picture({ wall: 'outcry', noodles: 'outcryNoodles' }, { x: 90, y: 270, active: false }),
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
    { worried: 'role', sneezing: 'boySneezing', yawning: 'boyYawning', reading: 'boyReading', eating: 'boyEating' },
    { x: -105, y: -150, life: 'breathe' },
  ),
  desk: picture('desk', { x: -55, y: -325 }),
  candle: picture('candle', { x: 55, y: -160 }),
  noodles: picture('noodles', { x: 45, y: -205, active: false }),
  smoke: picture('smoke', { x: 25, y: -120, active: false, life: 'float' }),
  shadow: picture('shadow', { y: -450, anchorY: 0, fill: 'up', share: START_SHADOW }),
});

/**
 * "The candle has burnt down. How can he go on reading?" Pull or knock the wall down: the neighbour's lamp is on. In an
 * old tale a poor boy bores a hole into the wall to read by such light.
 */
export class LevelKa9_49 extends KaLevel.on(scene) {
  openTouch() {
    const { nextDoor, neighbour, outcry, wall, cord, boy, candle, smoke, shadow, noodles } = this;
    this.decoy(boy, () => this.react(boy, 'yawning', 0.9));
    this.decoy(candle, () => {
      this.showBriefly(smoke, 0.9);
      this.react(boy, 'sneezing', 0.9);
    });
    const letLightIn = (touch: Touch) => {
      shadow.share = shadowShare(wall.y);
      if (this.gameOver || wall.y > DOWN_Y) return;
      this.put(wall, { y: REST_Y }, 0.2);
      shadow.active = false;
      nextDoor.picture = 'shining';
      neighbour.picture = 'shocked';
      outcry.active = true;
      boy.picture = 'reading';
      this.right(touch, 3.2);
      // The light isn't all that he borrows.
      this.after(1.5, () => {
        neighbour.picture = 'robbed';
        neighbour.run(wobble(2, 4));
        outcry.picture = 'noodles';
        boy.picture = 'eating';
        candle.active = false;
        noodles.active = true;
      });
    };
    this.drag(wall, {
      axis: 'y',
      within: ({ y }) => y > WALL_Y.min && y <= WALL_Y.max,
      miss: 'stay',
      tap: (touch) => {
        cord.runIfIdle(wobble());
        wall.runIfIdle(eased(moveBy({ y: -KNOCK }, 0.12), 'out'), () => letLightIn(touch));
      },
      blocked: () => cord.runIfIdle(wobble()),
      moved: letLightIn,
    });
  }
}
