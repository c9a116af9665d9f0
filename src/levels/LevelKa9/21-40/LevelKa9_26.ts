import { area, bob, hopTo, KaLevel, levelScene, picture, pulse, turnTo, wobble } from '#kit';

/** The scale of the umbrella's button once it is pressed. */
const PRESSED_SCALE = 0.78;

const scene = levelScene('这雨一时停不了，怎么办？', {
  village: picture('village', { y: -40 }),
  rain: picture({ soaking: 'rain_1', parted: 'rain_2' }, { y: -90, life: 'shiver' }),
  girl: picture({ wet: 'role', sneezing: 'girlSneezing', dry: 'girlDry' }, { x: -60, y: -235, life: 'shiver' }),
  frog: picture({ sitting: 'frog', leaping: 'frogLeaping' }, { x: 185, y: -370, life: 'breathe' }),
  cloud: picture({ raining: 'could', pouring: 'cloudPouring', beaten: 'cloudBeaten' }, { y: 255, life: 'float' }),
  umbrella: picture(
    { furled: 'umbrella_1', open: 'umbrella_2' },
    { x: 58, y: -285, rotation: 10 },
    {
      canopy: area({ y: 225, width: 100, height: 230 }),
      latch: picture('switch_1', { y: 50 }, { knob: picture('switch_2') }),
    },
  ),
});

/** "This rain won't stop soon. What now?" Press the button on her umbrella: nobody can chase the cloud away. */
export class LevelKa9_26 extends KaLevel.on(scene) {
  openTouch() {
    const { girl, frog, rain, cloud, umbrella, canopy, latch, knob } = this;
    this.decoy(girl, () => this.react(girl, 'sneezing'));
    this.drag(cloud, {
      drop: () => {
        this.sendHome(cloud, 0.3);
        this.react(cloud, 'pouring');
        this.react(girl, 'sneezing');
        rain.runIfIdle(pulse(3, 1.05));
      },
    });
    this.touch(frog, () => frog.runIfIdle(bob()));
    this.touch(canopy, () => umbrella.runIfIdle(wobble(2, 3)));
    this.touch(latch, (touch) => {
      this.right(touch);
      knob.scale = PRESSED_SCALE;
      umbrella.picture = 'open';
      umbrella.stopRuns();
      umbrella.run(turnTo(-14, 0.25));
      rain.picture = 'parted';
      cloud.picture = 'beaten';
      girl.picture = 'dry';
      girl.life = 'breathe';
      frog.picture = 'leaping';
      frog.stopRuns();
      frog.run(hopTo({ x: 145, y: frog.startPos.y }, 0.5, { height: 50 }));
    });
  }
}
