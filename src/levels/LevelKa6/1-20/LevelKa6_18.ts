import { bob, fadeTo, KaLevel, levelScene, near, picture, type Touch, wobble } from '#kit';

const scene = levelScene('天黑了路灯却不亮，怎么点亮它？', {
  road: picture('road', { y: -40 }),
  ray: picture('ray', { x: -80, y: -130, active: false, life: 'flicker' }),
  dog: picture({ lost: 'dog', happy: 'dogHappy' }, { x: 75, y: -365, life: 'breathe' }),
  grandma: picture(
    { lost: 'grandma', happy: 'grandmaHappy', stunned: 'grandmaStunned' },
    { x: -60, y: -295, life: 'breathe' },
  ),
  dusk: picture('dusk', { y: -40 }),
  bulb1: picture('bulb1', { x: -75, y: 105 }),
  light: picture('light', { x: -130, y: -110 }),
  trafficLight: picture('trafficlight', { x: 170, y: -95 }),
  halo: picture('halo', { x: 170, y: 70, life: 'flicker' }),
  bulb2: picture({ dozing: 'bulb2', awake: 'bulb2Awake' }, { x: 170, y: 70 }),
  complaint: picture('dark', { x: -60, y: -115, active: false }),
  onDuty: picture('onDuty', { x: 95, y: 225, active: false }),
  overtime: picture({ three: 'overtime', over: 'timeUp' }, { x: -60, y: 205, active: false }),
});

/** The units between the street lamp's dead bulb and the amber light within which it takes it. */
const IN_REACH = 110;
/** The opacity of the dusk after the light has gone out again. */
const DARK = 255;

/**
 * "It is dark, and the street lamp is out. How can it shine?" Give it the amber lamp of the traffic light, or take the
 * street lamp there. As an amber light it soon goes out again.
 */
export class LevelKa6_18 extends KaLevel.on(scene) {
  openTouch() {
    const { road, ray, dog, grandma, dusk, bulb1, light, trafficLight, halo, bulb2, complaint, onDuty, overtime } =
      this;
    this.decoy([trafficLight, road], (_touch, thing) => {
      this.showBriefly(thing === trafficLight ? onDuty : complaint);
      if (thing !== road) thing.runIfIdle(wobble(1));
    });
    const shine = (touch: Touch) => {
      this.put(bulb2, bulb1);
      this.put(halo, bulb1);
      this.right(touch, 2.6);
      bulb2.picture = 'awake';
      overtime.active = true;
      ray.active = true;
      dusk.run(fadeTo(0, 0.3));
      grandma.picture = 'happy';
      dog.picture = 'happy';
      dog.run(bob());
      // An amber light is on for three seconds.
      this.after(1.7, () => {
        bulb2.picture = 'dozing';
        overtime.picture = 'over';
        ray.active = false;
        halo.active = false;
        dusk.run(fadeTo(DARK, 0.15));
        grandma.picture = 'stunned';
        dog.picture = 'lost';
      });
    };
    // The street lamp may come for the light itself, and takes it back to its place.
    const followLamp = () =>
      this.put(bulb1, {
        x: bulb1.startPos.x + light.x - light.startPos.x,
        y: bulb1.startPos.y + light.y - light.startPos.y,
      });
    const lampHome = () => {
      this.put(light, light.startPos);
      this.put(bulb1, bulb1.startPos);
    };
    this.drag(light, {
      moved: followLamp,
      fits: () => near(bulb1, bulb2, IN_REACH),
      miss: 'home',
      missed: () => {
        lampHome();
        this.showBriefly(complaint);
      },
      tap: (touch) => {
        this.wrong(touch);
        this.showBriefly(complaint);
        light.runIfIdle(wobble(1));
      },
      hit: (touch) => {
        lampHome();
        shine(touch);
      },
    });
    this.drag(bulb2, {
      to: bulb1,
      moved: () => this.put(halo, bulb2),
      missed: () => {
        this.put(halo, bulb2.startPos);
        this.showBriefly(complaint);
      },
      hit: shine,
    });
  }
}
