import {
  choices,
  hide,
  hopTo,
  levelScene,
  moveTo,
  on,
  picture,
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
    /** The fridge bursts at its bottom, and the elephant in it goes with the penguin. */
    const follow = () => {
      fridge.picture = 'running';
      fridge.run(hopTo({ x: 92, y: 60 }, 0.4, { height: 30, hops: 2 }));
      sigh.active = false;
      penguin.run(moveTo({ x: -165 }, 0.4));
      moving.picture = 'metoo';
      moving.position = { x: -105, y: 178 };
    };
    const shutDoor = () => {
      fridge.picture = 'full';
      fridge.run(pulse(1, 1.12));
      stepShut.active = true;
      sigh.active = true;
      // Who lived in there until now has no room left.
      const squeezeOut = together(hopTo({ x: -40, y: -75 }, 0.5, { height: 80 }), scaleTo(1, 0.5));
      penguin.run(wait(0.2), show(), squeezeOut, on(moving, show()), wait(0.7), follow);
    };
    const stowElephant = () => {
      if (stepOpen.active) return;
      fridge.picture = 'open';
      stepOpen.active = true;
      elephant.picture = 'keen';
      const leap = together(hopTo(fridge, 0.4, { height: 90 }), scaleTo(0.5, 0.4));
      elephant.run(wait(0.2), on(stepIn, show()), leap, wait(0.15), hide(), shutDoor);
    };

    this.touch(answers, (touch, answer) => {
      if (answer === three) {
        this.right(touch, 3.4);
        stowElephant();
        return;
      }
      this.wrong(touch);
      elephant.runIfIdle(wobble(2, 4));
      this.react(elephant, 'crying');
      this.showBriefly(plea);
    });
  }
}
