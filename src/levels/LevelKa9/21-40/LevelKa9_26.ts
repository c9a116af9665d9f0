import { area, bob, hopTo, KaLevel, levelScene, picture, pulse, scaleTo, type Touch, turnTo, wait, wobble } from '#kit';

/** The scale of the umbrella's button once it is pressed. */
const PRESSED_SCALE = 0.78;
/** The scale of the button as it draws attention to itself. */
const BLINKING_SCALE = 1.5;
/** The units that a finger must pull at the furled canopy to open it. */
const OPENING_PULL = 70;

/** The scale of the cloud when it has rained itself empty, and its place under the umbrella. */
const SHRUNK = 0.36;
const SHELTER = { x: 142, y: -150 };
/** The angle at which she holds the open umbrella. */
const UPRIGHT = -14;
/** The angle at which the umbrella springs open: from further right, the screen's edge would cut it off. */
const SPRINGS_OPEN = -4;

const scene = levelScene('这雨一时停不了，怎么办？', {
  village: picture('village', { y: -40 }),
  rain: picture({ soaking: 'rain_1', parted: 'rain_2' }, { y: -90, life: 'shiver' }),
  girl: picture({ wet: 'role', sneezing: 'girlSneezing', dry: 'girlDry' }, { x: -60, y: -235, life: 'shiver' }),
  frog: picture({ sitting: 'frog', leaping: 'frogLeaping' }, { x: 185, y: -370, life: 'breathe' }),
  cloud: picture(
    { raining: 'could', pouring: 'cloudPouring', beaten: 'cloudBeaten', sneezing: 'cloudSneezing' },
    { y: 255, life: 'float' },
  ),
  umbrella: picture(
    { furled: 'umbrella_1', insideOut: 'umbrellaInsideOut', open: 'umbrella_2' },
    { x: 58, y: -285, rotation: 10 },
    {
      canopy: area({ y: 225, width: 100, height: 230 }),
      bowl: area({ y: 325, width: 400, height: 130, active: false }),
      latch: picture('switch_1', { y: 50 }, { knob: picture('switch_2') }),
    },
  ),
  achoo: picture('achoo', { x: 158, y: -232, active: false }),
});

/**
 * "This rain won't stop soon. What now?" Press the button on her umbrella: nobody can chase the cloud away. The cloud
 * blows it inside out at first, and in the end comes under it too; one more press, or a hand on the canopy, puts it
 * right. A pull at the canopy opens it too.
 */
export class LevelKa9_26 extends KaLevel.on(scene) {
  openTouch() {
    const { girl, frog, rain, cloud, umbrella, canopy, bowl, latch, knob, achoo } = this;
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
    const blowOver = () => {
      umbrella.picture = 'insideOut';
      bowl.active = true;
      umbrella.stopRuns();
      umbrella.rotation = SPRINGS_OPEN;
      umbrella.run(turnTo(UPRIGHT, 0.15), wobble(2, 5));
      this.react(cloud, 'pouring');
      this.react(girl, 'sneezing');
      frog.runIfIdle(bob());
      rain.runIfIdle(pulse(3, 1.05));
    };
    const putRight = (touch: Touch) => {
      this.right(touch, 3);
      bowl.active = false;
      umbrella.picture = 'open';
      umbrella.stopRuns();
      umbrella.run(turnTo(UPRIGHT, 0.25));
      rain.picture = 'parted';
      cloud.picture = 'beaten';
      // The cloud has rained itself small and cold, and wants to come under the umbrella too.
      cloud.stopRuns();
      cloud.position = cloud.startPos;
      cloud.run(
        wait(0.5),
        scaleTo(0.72, 0.25),
        wait(0.15),
        scaleTo(SHRUNK, 0.3),
        hopTo(SHELTER, 0.7, { height: 60 }),
        () => {
          cloud.z = 1;
          cloud.picture = 'sneezing';
          achoo.z = 2;
          achoo.active = true;
          cloud.run(wobble(2, 6));
        },
      );
      girl.picture = 'dry';
      girl.life = 'breathe';
      frog.picture = 'leaping';
      frog.stopRuns();
      frog.run(hopTo({ x: 145, y: frog.startPos.y }, 0.5, { height: 50 }));
    };
    this.touch([canopy, bowl], (touch) => {
      if (umbrella.picture === 'insideOut') return putRight(touch);
      umbrella.runIfIdle(wobble(2, 3));
      this.flash(knob, { scale: BLINKING_SCALE }, 0.3);
    });
    this.touch(canopy, { on: 'move', when: () => umbrella.picture === 'furled' }, ({ way }) => {
      if (Math.hypot(way.x, way.y) >= OPENING_PULL) blowOver();
    });
    this.touch(latch, (touch) => {
      this.flash(knob, { scale: PRESSED_SCALE }, 0.2);
      if (umbrella.picture === 'insideOut') putRight(touch);
      else blowOver();
    });
  }
}
