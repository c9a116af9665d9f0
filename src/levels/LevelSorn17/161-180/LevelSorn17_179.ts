import { area, hide, hopBy, levelScene, moveBy, picture, SornLevel, scaleTo, show, wait, wobble } from '#kit';

const scene = levelScene('这张登月照片，哪里不科学？', {
  photo: picture('pic', { y: -40 }),
  moon: picture({ plain: 'moon', caught: 'moonCaught' }, { x: -165, y: 255 }),
  ring: picture('circle', { x: -165, y: 255, opacity: 0 }),
  earth: area({ x: 180, y: 280, width: 120, height: 140 }),
  rocket: picture('rocket', { x: -165, y: -85, life: 'breathe' }),
  // The ground that he stands on wakes up in the end.
  ground: picture('ground', { x: 45, y: -372, anchorY: 0, scale: 0 }),
  astronaut: picture(
    { lifting: 'astronaut', proud: 'astronautProud', puzzled: 'astronautPuzzled' },
    { x: 55, y: -150, life: 'float' },
  ),
  remark: picture({ none: null, light: 'light', parked: 'parked', home: 'home' }, { x: 20, y: 135 }),
  question: picture('question', { x: 45, y: 135, active: false }),
  myFace: picture('myFace', { x: -130, y: -235, active: false }),
});

/** "What is against science in this photo of a moon landing?" Tap the moon in the sky: they are standing on it. */
export class LevelSorn17_179 extends SornLevel.on(scene) {
  openTouch() {
    const { photo, moon, ring, earth, rocket, astronaut, remark, question, ground, myFace } = this;
    const explain = (words: typeof remark.picture) => {
      astronaut.runIfIdle(hopBy({}, 1.4, { height: 45 }));
      this.react(astronaut, 'proud', 2.2);
      this.react(remark, words, 2.2);
    };

    this.decoy(photo, 'tap');
    this.decoy(astronaut, 'tap', () => explain('light'));
    this.decoy(rocket, 'tap', () => explain('parked'));
    this.decoy(earth, 'tap', () => explain('home'));
    // A pull gets the same explanation for free.
    this.touch(astronaut, 'move', () => explain('light'));
    this.touch(rocket, 'move', () => explain('parked'));
    this.touch(earth, 'move', () => explain('home'));
    this.touch(moon, 'move', () => moon.runIfIdle(wobble()));
    this.touch(moon, 'tap', (touch) => {
      this.right(touch, 2.8);
      ring.opacity = 255;
      moon.run('caught', wobble());
      question.run(show(), wait(1.2), hide());
      ground.run(wait(1.2), scaleTo(1, 0.25));
      astronaut.run('puzzled', wait(1.2), moveBy({ y: 125 }, 0.25), wobble(2, 5));
      myFace.run(wait(1.2), show());
    });
  }
}
