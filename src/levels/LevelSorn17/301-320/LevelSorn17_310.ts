import {
  choices,
  hide,
  hopTo,
  levelScene,
  moveTo,
  picture,
  place,
  pulse,
  SornLevel,
  scaleTo,
  show,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('把大象装进冰箱，一共要几步？', {
  kitchen: picture('icon', { y: 110 }),
  fridge: picture(
    { shut: 'fridge', open: 'fridgeOpen', full: 'fridgeFull', running: 'fridgeRunning' },
    { x: 142, y: 50, life: 'breathe' },
  ),
  elephant: picture(
    { hot: 'elephant', crying: 'elephantCrying', keen: 'elephantKeen' },
    { x: -88, y: -25, life: 'breathe' },
  ),
  stepOpen: picture('stepOpen', { x: -160, y: 300, active: false }),
  stepIn: picture('stepIn', { y: 300, active: false }),
  stepShut: picture('stepShut', { x: 160, y: 300, active: false }),
  plea: picture('plea', { x: -80, y: 130, active: false }),
  sigh: picture('sigh', { x: -85, y: 150, active: false }),
  penguin: picture('penguin', { x: 142, y: 30, scale: 0.6, active: false, life: 'breathe' }),
  moving: picture({ moving: 'moving', metoo: 'meToo' }, { x: -150, y: 50, active: false }),
  answers: choices('2步', '3步', '4步', '5步', '装不下', '以上都对'),
});

/**
 * "How many steps does it take to put an elephant into a fridge?" Tap "3步": open the door, put it in, shut the door.
 * Then the penguin who lives there moves out.
 */
export class LevelSorn17_310 extends SornLevel.on(scene) {
  openTouch() {
    const { fridge, elephant, stepOpen, stepIn, stepShut, plea, sigh, penguin, moving, answers } = this;
    const [, three] = answers;

    const beg = () => {
      elephant.runIfIdle(wobble(2, 4));
      this.react(elephant, 'crying');
    };
    this.touch(elephant, { silent: true }, beg);
    this.touch(answers, (touch, answer) => {
      if (answer !== three) {
        this.wrong(touch);
        beg();
        this.showBriefly(plea);
        return;
      }
      this.right(touch, 3.4);
      // Whoever lived in the fridge moves out. Then the fridge bursts at its bottom and goes along.
      const leap = together(hopTo(fridge, 0.4, { height: 90 }), scaleTo(0.5, 0.4));
      const squeezeOut = together(hopTo({ x: -40, y: -75 }, 0.5, { height: 80 }), scaleTo(1, 0.5));
      const trot = hopTo({ x: 92, y: 60 }, 0.4, { height: 30, hops: 2 });
      elephant.run('keen', wait(0.2), leap, wait(0.15), hide());
      fridge.run('open', wait(0.75), 'full', pulse(1, 1.12), wait(1.1), 'running', trot);
      penguin.run(wait(0.95), show(), squeezeOut, wait(0.7), moveTo({ x: -165 }, 0.4));
      for (const [i, step] of [stepOpen, stepIn, stepShut].entries()) step.run(wait(0.35 * i), show());
      sigh.run(wait(0.75), show(), wait(1.4), hide());
      moving.run(wait(1.45), show(), wait(0.7), 'metoo', place({ x: -105, y: 178 }));
    });
  }
}
