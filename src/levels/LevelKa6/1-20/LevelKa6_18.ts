import { bob, fadeTo, KaLevel, levelScene, picture, set, show, wait, wobble } from '#kit';

const scene = levelScene('天黑了路灯却不亮，怎么点亮它？', {
  road: picture('road', { y: -40 }),
  ray: picture('ray', { x: -80, y: -130, active: false, life: 'flicker' }),
  dog: picture({ lost: 'dog', happy: 'dogHappy' }, { x: 75, y: -365, life: 'breathe' }),
  grandma: picture({ lost: 'grandma', happy: 'grandmaHappy' }, { x: -60, y: -295, life: 'breathe' }),
  dusk: picture('dusk', { y: -40 }),
  bulb1: picture('bulb1', { x: -75, y: 105 }),
  light: picture('light', { x: -130, y: -110 }),
  trafficLight: picture('trafficlight', { x: 170, y: -95 }),
  halo: picture('halo', { x: 170, y: 42, life: 'flicker' }),
  bulb2: picture({ dozing: 'bulb2', awake: 'bulb2Awake' }, { x: 170, y: 42 }),
  complaint: picture('dark', { x: -60, y: -115, active: false }),
  onDuty: picture('onDuty', { x: 95, y: 225, active: false }),
  overtime: picture('overtime', { x: -60, y: 205, active: false }),
});

/**
 * "It is dark, and the street lamp is out. How can it shine?" Give it the amber lamp of the traffic light, which is
 * never on for long there.
 */
export class LevelKa6_18 extends KaLevel.on(scene) {
  openTouch() {
    const { road, ray, dog, grandma, dusk, bulb1, light, trafficLight, halo, bulb2, complaint, onDuty, overtime } =
      this;
    this.decoy([light, trafficLight, road], (_touch, thing) => {
      this.showBriefly(thing === trafficLight ? onDuty : complaint);
      if (thing !== road) thing.runIfIdle(wobble(1));
    });
    this.drag(bulb2, {
      to: bulb1,
      moved: () => this.put(halo, bulb2),
      missed: () => {
        this.put(halo, bulb2.startPos);
        this.showBriefly(complaint);
      },
      hit: (touch) => {
        this.right(touch, 2.4);
        this.put(bulb2, bulb1);
        this.put(halo, bulb1);
        bulb2.run('awake', wait(0.8), bob(2));
        ray.active = true;
        dusk.run(fadeTo(0, 0.3));
        grandma.run('happy', set({ life: 'hop' }));
        dog.run('happy', bob(2));
        overtime.run(wait(0.8), show());
      },
    });
  }
}
