import { area, hopBy, KaLevel, levelScene, meet, picture } from '#kit';

const scene = levelScene('请找出大猩猩', {
  jungle: picture('jungle', { y: -20 }),
  gorilla: picture(
    { hiding: 'orang_utan', found: 'gorillaFound' },
    { x: -110, y: -180 },
    { gorillaMiddle: area({ width: 90, height: 120 }) },
  ),
  frontMonkey: picture('monkey', { x: -110, y: -170 }),
  otherMonkeys: [
    picture('monkey', { x: 110, y: -170 }),
    picture('monkey', { x: -165, y: 110 }),
    picture('monkey', { x: 0, y: 130 }),
    picture('monkey', { x: 165, y: 110 }),
  ],
});

/** "Find the gorilla." Drag the monkey at the lower left aside, then tap the gorilla: it crouches behind that one. */
export class LevelKa10_25 extends KaLevel.on(scene) {
  openTouch() {
    const { gorilla, gorillaMiddle, frontMonkey, otherMonkeys } = this;
    const gorillaInView = () => !meet(frontMonkey, gorillaMiddle);
    // Dropping a monkey is a mistake as long as the gorilla is still hidden.
    this.drag([frontMonkey, ...otherMonkeys], { fits: gorillaInView });
    this.touch(gorilla, (touch) => {
      if (!gorillaInView()) return this.wrong(touch);
      gorilla.picture = 'found';
      for (const monkey of otherMonkeys) monkey.run(hopBy({}, 0.6, { height: 30, hops: 2 }));
      this.right(touch, 2);
    });
  }
}
