import { area, KaLevel, levelScene, meet, picture } from '#kit';

const scene = levelScene('怎样让小男孩最快打到饭？', {
  bg: picture('bg', { y: -20 }),
  role_text_2: picture(['role_text_2', 'serves'], { x: -140, y: 165 }),
  collider: area({ x: 195, y: 130, width: 20, height: 100 }),
  counter: picture('counter', { y: -36 }),
  role_text_1: picture(['role_text_1', 'sold_out'], { y: -46 }),
  roles: [1, 2, 3, 4].map((n) => picture([`role_${n}`, `after_${n}`], { x: 120 * n - 300, y: n < 4 ? -215 : -235 })),
});

/** No jumping the queue: she who serves comes to its end. */
export class LevelKa9_53 extends KaLevel.on(scene) {
  openTouch() {
    const { role_text_1, role_text_2, collider, roles } = this;
    this.drag([...roles, role_text_2], {
      axis: 'x',
      moved: (touch) => {
        if (!meet(role_text_2, collider)) return;
        this.put(role_text_2, { x: 115 });
        role_text_2.picture = 'serves';
        role_text_1.picture = 'sold_out';
        roles.forEach((role, i) => {
          role.picture = `after_${i + 1}`;
        });
        this.right(touch, 1.5);
      },
    });
  }
}
