import { choices, levelScene, moveTo, picture, SornLevel } from '#kit';

const scene = levelScene('哪张贴纸比另外两张更高？', {
  icon: picture('icon', { y: 55 }),
  a: picture(['A', 'A2'], { x: -50, y: 108 }),
  b: picture(['B', 'B2'], { x: 62, y: 10 }),
  c: picture(['C', 'C2'], { x: 180, y: -118 }),
  ruler: picture('ruler', { y: 250, active: false }),
  btArr: choices('A更高', 'B更高', 'C更高', '一样高'),
});

/** Only the corridor makes the one at its end look tall. */
export class LevelSorn17_233 extends SornLevel.on(scene) {
  openTouch() {
    const { ruler, a, b, c, btArr } = this;
    const [taller1, taller2, taller3, equal] = btArr;
    this.decoy([taller1, taller2, taller3]);
    this.touch(equal, (touch) => {
      this.right(touch);
      for (const [boy, x] of [
        [a, -160],
        [b, 0],
        [c, 160],
      ] as const)
        this.put(boy, { x, y: -110 }, 0.3);
      this.after(0.3, () => {
        ruler.active = true;
        ruler.run(moveTo({ y: 62 }, 0.15));
        a.picture = 'A2';
        b.picture = 'B2';
        c.picture = 'C2';
      });
    });
  }
}
