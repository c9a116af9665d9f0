import { area, bob, hopTo, KaLevel, levelScene, meet, picture, show, wait } from '#kit';

/** The river's looks after the first and the second scoop. The third leaves it dry. */
const SINKING = ['lower', 'lowest'] as const;

const scene = levelScene('小猴不会游泳，怎么拿到宝箱？', {
  night: picture('night', { y: -40 }),
  bed: picture('river_1', { y: -40 }),
  chest: picture({ shut: 'gift', open: 'giftOpen' }, { x: 95, y: -305 }),
  fish: picture({ swimming: 'fish', bathing: 'fishBathing' }, { x: -75, y: -340, life: 'float' }),
  river: picture(
    { full: 'river_2', lower: 'river_3', lowest: 'river_4' },
    { x: 17, y: -256, scaleX: 0.92, springy: false },
    { depths: area({ y: -118, width: 400, height: 236, anchorY: 0 }) },
  ),
  monkey: picture(
    { pondering: 'monkey', shivering: 'monkeyShivering', rich: 'monkeyRich' },
    { x: -170, y: -12, life: 'breathe' },
  ),
  splash: picture('splash', { active: false }),
  whoDidIt: picture('whoDidIt', { x: -35, y: 318, active: false }),
  moon: area(
    { x: 110, y: 215, width: 180, height: 130 },
    {
      scooped: picture('moon_2', { active: false }),
      crescent: picture({ asleep: 'moon_1', awake: 'moonAwake', glad: 'moonGlad' }, { life: 'sway' }),
    },
  ),
});

/** "The monkey can't swim. How does it get the chest?" Bail the river out with the crescent moon: three scoops. */
export class LevelKa10_8 extends KaLevel.on(scene) {
  openTouch() {
    const { chest, fish, river, depths, monkey, splash, whoDidIt, moon, scooped, crescent } = this;
    let scoops = 0;
    const pourAway = () => {
      const look = SINKING[scoops++];
      if (look) {
        scooped.active = false;
        river.picture = look;
        depths.scaleY = 1 - scoops / 3;
        // On the left of the moon, wherever it is on its way home.
        splash.position = { x: Math.max(-180, Math.min(moon.x, moon.startPos.x) - 110), y: moon.y - 30 };
        splash.z = 1;
        this.showBriefly(splash, 0.7);
        return;
      }
      this.right(chest, 2);
      river.active = false;
      chest.picture = 'open';
      crescent.picture = 'glad';
      this.sendHome(moon, 0.4);
      fish.run('bathing', hopTo({ x: moon.startPos.x, y: moon.startPos.y + 66 }, 0.9, { height: 200 }));
      whoDidIt.run(wait(0.9), show());
      monkey.run('rich', hopTo({ x: -70, y: -275 }, 0.7, { height: 140 }), bob());
    };
    this.touch([river, monkey], () => {
      this.react(monkey, 'shivering');
      fish.runIfIdle(bob(1, 60));
    });
    this.drag(moon, {
      moved: () => {
        crescent.picture = 'awake';
        if (meet(moon, depths)) scooped.active = true;
        if (scooped.active && !meet(moon, river)) pourAway();
      },
      drop: (touch) => {
        this.sendHome(moon);
        crescent.picture = 'asleep';
        if (scooped.active) pourAway();
        else this.wrong(touch);
      },
    });
    this.touch(moon, 'taken', () => {
      crescent.picture = 'asleep';
    });
  }
}
