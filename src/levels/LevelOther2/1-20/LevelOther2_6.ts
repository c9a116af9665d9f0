import { FirstLevel, levelScene, line, markFound, picture, RED, show, stretch, wait, wobble } from '#kit';

const scene = levelScene(
  { who: '谁离', us: '我们', farthest: '最远？' },
  {
    hills: picture('hills', { y: -40 }),
    lines: Array.from({ length: 6 }, () => line({ x: 0, y: 0 }, { x: 0, y: 1 }, { thickness: 6, active: false })),
    cotton: picture('cotton', { x: -150, y: 250, life: 'sway' }),
    crocodile: picture('crocodile', { x: -125, y: 35, life: 'breathe' }),
    dinosaur: picture({ calm: 'dianosaur', hurt: 'dinosaurHurt' }, { x: 138, y: -110, life: 'breathe' }),
    fairy: picture({ calm: 'fairy', indignant: 'fairyAmused' }, { x: 145, y: 215, life: 'float' }),
    pig: picture('pig', { x: -150, y: -165, life: 'breathe' }),
    onTheMoon: picture('onTheMoon', { x: -5, y: 316, active: false }),
    longAgo: picture('longAgo', { x: 110, y: 32, active: false }),
    tortoise: picture({ calm: 'tortoise', travelling: 'tortoiseTravelling' }, { x: -10, y: -365, life: 'breathe' }),
    longAway: picture('longAway', { x: -108, y: -294, active: false }),
  },
);

/** "Who is farthest from us?" The tortoise: of all things on the screen it lies farthest from the word "us". */
export class LevelOther2_6 extends FirstLevel.on(scene) {
  openTouch() {
    const { us, lines, cotton, crocodile, dinosaur, fairy, pig, onTheMoon, longAgo, tortoise, longAway } = this;
    const others = [cotton, crocodile, dinosaur, fairy, pig];
    this.touch([...others, tortoise], 'tap', (touch, thing) => {
      this.play('click');
      if (thing !== tortoise) {
        this.wrong(touch);
        thing.runIfIdle(wobble());
        if (thing === fairy) {
          this.react(fairy, 'indignant');
          this.showBriefly(onTheMoon, 2.5);
        }
        if (thing === dinosaur) {
          this.react(dinosaur, 'hurt');
          this.showBriefly(longAgo, 2.5);
        }
        return;
      }
      this.right(touch, 2);
      // It has been on its way to us all the time.
      tortoise.run(wait(0.7), 'travelling');
      longAway.run(wait(0.7), show());
      markFound(us);
      for (const [i, end] of [...others, tortoise].entries()) {
        const measure = lines[i]!;
        stretch(measure, { x: us.x, y: us.y - 32 }, end);
        measure.active = true;
        if (end === tortoise) measure.tint = RED;
      }
    });
  }
}
