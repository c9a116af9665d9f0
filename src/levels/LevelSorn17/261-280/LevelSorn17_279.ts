import { forever, levelScene, picture, SornLevel, turnBy } from '#kit';

const scene = levelScene('热死啦，快打开电风扇！', {
  room: picture('room', { y: -40 }),
  fan: picture('fan', { x: -112, y: -160, springy: false }),
  blades: picture('fan1', { x: -112, y: -34 }),
  grille: picture('grille', { x: -112, y: -34 }),
  dog: picture({ hot: 'dog', puzzled: 'dogPuzzled', cool: 'dogCool' }, { x: 115, y: -285, life: 'breathe' }),
  steam: picture('steam', { x: 175, y: -135, life: 'float' }),
  wind: picture('wind', { x: 85, y: -75, rotation: 25, active: false, life: 'shiver' }),
  socketSwitch: picture({ off: 'bt1_1', on: 'bt1_2' }, { x: 198, y: 175 }),
  fanSwitch: picture({ off: 'bt2_1', on: 'bt2_2' }, { x: -112, y: -364 }),
});

/** "It is so hot. Turn the fan on!" Switch on both the fan and the socket that it is plugged into. */
export class LevelSorn17_279 extends SornLevel.on(scene) {
  openTouch() {
    const { fan, blades, dog, steam, wind, socketSwitch, fanSwitch } = this;
    const switches = [socketSwitch, fanSwitch];
    const blow = () => {
      blades.run(forever(turnBy(1080, 1)));
      steam.active = false;
      wind.active = true;
      dog.picture = 'cool';
    };

    this.decoy(fan, () => blades.run(turnBy(60, 0.5)));
    this.touch(switches, (touch, pressed) => {
      pressed.picture = pressed.picture === 'on' ? 'off' : 'on';
      if (switches.every((one) => one.picture === 'on')) {
        this.right(touch);
        blow();
      } else if (pressed.picture === 'on') this.react(dog, 'puzzled');
    });
  }
}
