import { levelScene, picture, pulse, SornLevel, wobble } from '#kit';

const scene = levelScene('拉紧两头，哪根绳子能打成结？', {
  gym: picture('gym', { y: -40 }),
  tie1: picture({ loose: 'tie1', pulled: 'tie1Pulled' }, { x: -121, y: 215 }),
  tie2: picture({ loose: 'tie2', pulled: 'tie2Pulled' }, { x: 121, y: 215 }),
  tie3: picture({ loose: 'tie3', pulled: 'tie3Pulled' }, { y: -15 }),
  cat: picture(
    { watching: 'catWatching', laughing: 'catLaughing', tangled: 'catTangled' },
    { x: 90, y: -305, life: 'breathe' },
  ),
  remark: picture({ none: null, undone: 'undone', tangled: 'tangled' }, { x: -125, y: -200 }),
});

/** "Pull both ends. Which rope makes a knot?" Tap the top left one: only it goes over and under by turns. */
export class LevelSorn17_227 extends SornLevel.on(scene) {
  openTouch() {
    const { tie1, tie2, tie3, cat, remark } = this;
    this.decoy([tie2, tie3], (_touch, rope) => {
      this.react(rope, 'pulled');
      this.react(cat, 'laughing');
      cat.run(wobble(3, 6));
      this.react(remark, 'undone');
    });
    this.touch(tie1, (touch) => {
      this.right(touch);
      if (cat.picture === 'tangled') return;
      for (const rope of [tie1, tie2, tie3]) rope.picture = 'pulled';
      tie1.run(pulse());
      cat.picture = 'tangled';
      remark.picture = 'tangled';
    });
  }
}
