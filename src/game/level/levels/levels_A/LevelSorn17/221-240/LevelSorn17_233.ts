import { choices, levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('他们三个，谁更高？', {
  icon: picture('icon', { y: 55 }),
  ruler: picture('ruler', { y: -8, active: false }),
  boys: [
    picture(['A', 'A2'], { x: -50, y: 108 }),
    picture(['B', 'B2'], { x: 62, y: 10 }),
    picture(['C', 'C2'], { x: 180, y: -118 }),
  ],
  btArr: choices('A更高', 'B更高', 'C更高', '一样高'),
});

/** Only the corridor makes the one at its end look tall. */
export class LevelSorn17_233 extends SornLevel.on(scene) {
  openTouch() {
    const { ruler, boys, btArr } = this;
    const [a, b, c, equal] = btArr;
    this.decoy([a, b, c]);
    this.touch(equal, (touch) => {
      this.right(touch);
      for (const [i, boy] of boys.entries()) this.put(boy, { x: 160 * i - 160, y: -110 }, 0.5);
      this.after(0.5, () => {
        ruler.active = true;
        for (const boy of boys) boy.picture = boy.looks[1] ?? 'A2';
      });
    });
  }
}
