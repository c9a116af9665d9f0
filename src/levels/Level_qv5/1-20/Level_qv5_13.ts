import { bob, FirstLevel, levelScene, type Node, offer, picture, set, show, type Touch, upsideDown, wait } from '#kit';

const scene = levelScene(
  { coldWords: '太冷了，快把', temperature: '温度', raiseWords: '升高' },
  {
    snow: picture('snow', { y: -40 }),
    monkey: picture(
      { freezing: 'man', sneezing: 'manSneezing', warm: 'manWarm' },
      { x: -105, y: -265, life: 'shiver' },
    ),
    thermometer: picture({ low: 'thermometer', high: 'thermometerHigh' }, { x: 155, y: -45, springy: false }),
    sun: picture({ calm: 'sun', cold: 'sunCold', glad: 'sunGlad' }, { x: -135, y: 200, life: 'float' }),
    fire: picture({ burning: 'fire', cold: 'fireCold' }, { x: 130, y: -330, life: 'flicker' }),
    coldToo: picture('coldToo', { x: -108, y: 315, active: false }),
    goingOut: picture('goingOut', { x: 104, y: -215, active: false }),
    onlyThermometer: picture('onlyThermometer', { x: -68, y: -60, active: false }),
    lowered: picture('lowered', { x: -68, y: -60, active: false }),
    penguin: picture('penguin', { x: 41, y: -182, active: false }),
    tooHot: picture('tooHot', { x: -25, y: -65, active: false }),
  },
);

/** "It's too cold: raise the temperature, quick." Drag the word "temperature" upwards. */
export class Level_qv5_13 extends FirstLevel.on(scene) {
  openTouch() {
    const { temperature, raiseWords, monkey, thermometer, sun, fire, penguin } = this;
    const { coldToo, goingOut, onlyThermometer, lowered, tooHot } = this;
    const sneeze = () => this.react(monkey, 'sneezing');
    const freeze = () => {
      sneeze();
      this.react(sun, 'cold');
      this.react(fire, 'cold');
    };
    // Lifted or turned over, it reads high, and nobody gets any warmer.
    const cheat = () => {
      sneeze();
      this.react(thermometer, 'high');
      this.showBriefly(onlyThermometer);
    };
    const wrongTap = (touch: Touch, thing: Node) => {
      this.wrong(touch);
      sneeze();
      offer(thing);
    };
    this.tilt(upsideDown, cheat);
    this.touch(monkey, sneeze);
    this.touch(raiseWords, 'lift', freeze);
    temperature.z = 1;
    this.drag(temperature, {
      tap: wrongTap,
      fits: () => temperature.y > temperature.startPos.y,
      missed: () => {
        freeze();
        this.showBriefly(lowered);
      },
      hit: (touch) => {
        this.right(touch, 2.2);
        this.put(temperature, { x: temperature.startPos.x, y: temperature.startPos.y + 24 }, 0.2);
        thermometer.picture = 'high';
        sun.picture = 'glad';
        monkey.run('warm', set({ life: 'breathe' }));
        penguin.run(wait(0.8), show(), bob(3, 30));
        tooHot.run(wait(0.8), show());
      },
    });
    this.drag(thermometer, {
      tap: wrongTap,
      missed: () => {
        this.play('lose');
        cheat();
      },
    });
    this.drag([sun, fire], {
      tap: wrongTap,
      missed: (_touch, thing) => {
        this.play('lose');
        this.react(thing, 'cold');
        this.showBriefly(thing === sun ? coldToo : goingOut);
      },
    });
  }
}
