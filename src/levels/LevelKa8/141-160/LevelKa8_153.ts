import { area, bob, INK, KaLevel, levelScene, mask, meet, picture, plate, set, wobble } from '#kit';

const scene = levelScene('厨房里有怪声，快把灯打开！', {
  kitchen: picture('kitchen', { y: -40 }),
  lamp: picture({ off: 'light_2', on: 'light_3', cross: 'lampCross' }, { y: 282, life: 'sway' }),
  socket: picture({ calm: 'socket', cross: 'socketCross' }, { x: -185, y: 195 }),
  mum: picture({ scared: 'role', cross: 'mumCross' }, { x: -130, y: -150, life: 'shiver' }),
  pig: picture({ eating: 'pigEating', caught: 'pigCaught' }, { x: 135, y: -170, life: 'breathe' }),
  wallSwitch: picture({ off: 'open', on: 'switchOn' }, { x: 165, y: 175 }),
  darkness: mask(
    { inverted: true },
    { black: plate({ y: -40, width: 510, height: 820, cornerRadius: 28, tint: INK }) },
  ),
  munching: picture('munching', { x: 55, y: -410, life: 'float' }),
  torch: picture(
    'electric_torch',
    { x: -100, y: -270 },
    { beam: picture('light_1', { y: 135 }, { spot: area({ y: 75, width: 130, height: 130 }) }) },
  ),
  findSwitch: picture('findSwitch', { x: -145, y: 320, active: false }),
  notMe: picture('notMe', { x: -110, y: 285, active: false }),
  excuse: picture('excuse', { x: 105, y: -25, active: false }),
});

/** The radius of the torch's light, in units. */
const LIGHT_RADIUS = 105;
/** The bounds of the torch, which keep its light in the kitchen. */
const REACH = { x: 200, minY: -370, maxY: 70 };

/**
 * "There is a noise in the kitchen. Switch the light on!" Find the switch with the torch, and touch it while it is lit.
 */
export class LevelKa8_153 extends KaLevel.on(scene) {
  openTouch() {
    const { lamp, socket, findSwitch, notMe, mum, pig, wallSwitch, darkness, munching, torch, spot, excuse } = this;
    const shine = () => {
      darkness.clear();
      darkness.circle(spot.placeIn(darkness), LIGHT_RADIUS);
    };
    shine();
    this.drag(torch, {
      within: ({ x, y }) => Math.abs(x) <= REACH.x && y >= REACH.minY && y <= REACH.maxY,
      miss: 'stay',
      moved: shine,
    });
    // Neither the bulb nor the socket likes to be poked.
    this.touch(lamp, { when: () => meet(spot, lamp) }, () => {
      this.react(lamp, 'cross');
      lamp.runIfIdle(wobble(3));
      this.showBriefly(findSwitch);
    });
    this.touch(socket, { when: () => meet(spot, socket) }, () => {
      this.react(socket, 'cross');
      socket.runIfIdle(wobble(2));
      this.showBriefly(notMe);
    });
    this.touch(mum, () => this.react(mum, 'cross', 0.8));
    this.touch(pig, () => {
      this.react(pig, 'caught', 0.8);
      pig.runIfIdle(bob(1));
    });
    this.touch(wallSwitch, { when: () => meet(spot, wallSwitch) }, (touch) => {
      this.right(touch, 2);
      for (const thing of [darkness, munching, torch]) thing.active = false;
      wallSwitch.picture = 'on';
      lamp.picture = 'on';
      mum.run('cross', set({ life: 'breathe' }));
      pig.run('caught', bob(1, 50));
      excuse.active = true;
    });
  }
}
