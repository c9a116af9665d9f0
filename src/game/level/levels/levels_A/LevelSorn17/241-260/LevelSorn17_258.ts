import { levelScene, meet, type Node, picture, SornLevel, type Touch } from '#kit';

const scene = levelScene('宝宝渴了，想快点喝到水', {
  room: picture('room', { y: -20 }),
  man: picture(['man1', 'man2', 'burnt', 'frozen'], { y: 150 }),
  text1: picture('tooHot', { x: -165, y: 270, opacity: 0 }),
  text2: picture('tooCold', { x: 165, y: 270, opacity: 0 }),
  water1: picture(['water1', 'water3'], { x: -140, y: -115 }),
  water2: picture('water2', { x: 150, y: -115 }),
});

/** Hot and cold make warm. */
export class LevelSorn17_258 extends SornLevel.on(scene) {
  openTouch() {
    const { man, text1, text2, water1, water2 } = this;
    const mixed = () => water1.picture === 'water3';
    const drop = (_: Touch, cup: Node) => {
      if (mixed()) {
        if (!meet(water1, man)) return;
        man.picture = 'man2';
        water1.active = false;
        this.right(man);
      } else if (meet(water1, water2)) {
        water1.picture = 'water3';
        water2.active = false;
      } else if (meet(cup, man)) {
        const hot = cup === water1;
        this.flash(hot ? text1 : text2, { opacity: 255 }, 0.4);
        this.flash(man, { picture: hot ? 'burnt' : 'frozen' }, 0.4);
      }
    };

    this.decoy(man);
    this.drag<Node>([water1, water2], {
      within: 'middle',
      drop,
      tap: (touch, cup) => (mixed() ? drop(touch, cup) : this.wrong(touch, 'click')),
    });
  }
}
