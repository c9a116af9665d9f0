import {
  area,
  bob,
  eased,
  forever,
  hopTo,
  levelScene,
  picture,
  pulse,
  SornLevel,
  scaleTo,
  show,
  together,
  turnBy,
  wait,
  wobble,
} from '#kit';

/** The fan, which is narrow between its grille and its foot. At the sides it ends with its box. */
const FAN = [
  [-215, 255],
  [215, 255],
  [45, -70],
  [180, -255],
  [-180, -255],
  [-45, -70],
] as const;

const scene = levelScene('热死啦，快打开电风扇！', {
  room: picture('room', { y: -40 }),
  sun: picture({ smiling: 'sun', laughing: 'sunLaughing' }, { x: -160, y: 283, life: 'breathe' }),
  fan: picture('fan', { x: -112, y: -160, springy: false, outline: FAN, exact: true }),
  blades: picture('fan1', { x: -112, y: -34 }),
  grille: picture('grille', { x: -112, y: -34 }),
  dog: picture(
    {
      hot: 'dog',
      puzzled: 'dogPuzzled',
      blowing: 'dogBlowing',
      hopeful: 'dogHopeful',
      cool: 'dogCool',
    },
    { x: 115, y: -285, life: 'breathe' },
  ),
  steam: picture('steam', { x: 175, y: -135, life: 'float' }),
  wind: picture('wind', { x: 85, y: -75, rotation: 25, active: false, life: 'shiver' }),
  plug: area({ x: 133, y: 176, width: 76, height: 96 }),
  socketSwitch: picture({ off: 'bt1_1', on: 'bt1_2' }, { x: 198, y: 175 }),
  fanSwitch: picture(
    { off: 'bt2_1', on: 'bt2_2' },
    { x: -112, y: -364, emptyCorners: { upper: [30, 30], lower: [30, 30] } },
  ),
  remote: picture('remote', { x: -28, y: 190 }),
  hotter: picture('hotter', { x: 28, y: 296, active: false }),
  visitor: picture('visitor', { x: -160, y: 283, scale: 0.5, active: false, life: 'breathe' }),
  iBlow: picture('iBlow', { x: 105, y: -85, active: false }),
  meToo: picture('meToo', { x: 118, y: 112, active: false }),
});

/**
 * "It is so hot. Turn the fan on!" Switch on both the fan and the socket that it is plugged into. The dog gets its
 * breeze, and the sun comes in for a share.
 */
export class LevelSorn17_279 extends SornLevel.on(scene) {
  openTouch() {
    const { sun, fan, blades, dog, steam, wind, socketSwitch, fanSwitch, visitor, plug, remote, hotter, meToo, iBlow } =
      this;
    const switches = [socketSwitch, fanSwitch];
    const blow = () => {
      blades.run(forever(turnBy(1080, 1)));
      steam.active = false;
      wind.active = true;
      sun.active = false;
      visitor.run(show(), together(hopTo({ x: 178, y: 5 }, 0.6, { height: 60 }), scaleTo(1, 0.6)));
      meToo.run(wait(0.6), show());
      dog.run('cool', bob());
    };

    // A breeze by hand, for as long as the blades swing.
    this.decoy(fan, () => {
      blades.runIfIdle(eased(turnBy(360, 1), 'out'));
      this.react(dog, 'hopeful', 1);
      this.showBriefly(wind, 0.7);
    });
    this.touch([dog, plug], { silent: true }, () => this.react(dog, 'puzzled'));
    this.touch(sun, { silent: true }, () => {
      this.react(sun, 'laughing');
      sun.runIfIdle(pulse());
      steam.runIfIdle(bob(2, 30));
    });
    // The remote control belongs to the sun.
    this.touch(remote, () => {
      remote.runIfIdle(wobble(2, 6));
      this.react(sun, 'laughing');
      sun.runIfIdle(scaleTo(1.7, 0.3), wait(1.2), scaleTo(1, 0.3));
      steam.runIfIdle(bob(2, 30));
      this.showBriefly(hotter);
    });
    this.touch(switches, (touch, pressed) => {
      pressed.picture = pressed.picture === 'on' ? 'off' : 'on';
      if (switches.every((one) => one.picture === 'on')) {
        this.right(touch, 2.2);
        blow();
      } else if (pressed === fanSwitch && pressed.picture === 'on') {
        // Without power, the dog has to blow at the fan.
        this.react(dog, 'blowing');
        this.showBriefly(iBlow);
        blades.runIfIdle(eased(turnBy(-540, 1.6), 'out'));
        steam.runIfIdle(bob(2, 30));
      } else if (pressed.picture === 'on') this.react(dog, 'puzzled');
    });
  }
}
