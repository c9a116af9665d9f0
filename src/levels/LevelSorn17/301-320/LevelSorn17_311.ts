/*
 * Runs a counting puzzle in which a knocked fridge gives away what is inside. A touch on the
 * fridge, the giraffe dropped on it and a wrong count all lead to the same bump, which varies only
 * in its bubble. The right count starts separate timelines for fridge, elephant, giraffe and
 * captions. Only their wait times tie them together, so a delay changed in one has to be matched
 * in the others.
 */
import {
  counter,
  hide,
  hopBy,
  hopTo,
  levelScene,
  meet,
  type Node,
  picture,
  SornLevel,
  scaleTo,
  show,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('再把长颈鹿装进冰箱，要几步？', {
  savannah: picture('icon', { y: 60 }),
  fridge: picture(
    { shut: 'fridge', withElephant: 'fridgeTrunk', open: 'fridgeOpen', withGiraffe: 'fridgeHead' },
    { x: 145, y: -55, life: 'shiver' },
  ),
  giraffe: picture(
    { hot: 'giraffe', bumped: 'giraffeBumped', keen: 'giraffeKeen' },
    { x: -120, y: -15, life: 'breathe' },
  ),
  elephant: picture('elephant', { x: 135, y: -48, scale: 0.5, active: false, life: 'shiver' }),
  stepOpen: picture('stepOpen', { x: -147, y: 320, active: false }),
  stepOut: picture('stepOut', { x: -130, y: 265, active: false }),
  stepIn: picture('stepIn', { x: -130, y: 210, active: false }),
  stepShut: picture('stepShut', { x: -147, y: 155, active: false }),
  sneeze: picture('sneeze', { x: 135, y: 150, active: false }),
  taken: picture('taken', { x: 135, y: 150, active: false }),
  stepCount: counter(),
});

const STEPS = 4;

/**
 * "And how many steps to put the giraffe into the fridge?" Answer 4: the elephant has to come out first. Its trunk
 * shows as soon as somebody knocks at the fridge or answers wrongly.
 */
export class LevelSorn17_311 extends SornLevel.on(scene) {
  openTouch() {
    const { fridge, giraffe, elephant, stepOpen, stepOut, stepIn, stepShut, sneeze, taken, stepCount } = this;
    const bump = (remark: Node) => {
      fridge.picture = 'withElephant';
      this.showBriefly(remark);
      this.react(giraffe, 'bumped');
      fridge.runIfIdle(together(hopBy({}, 0.4, { height: 40 }), wobble(2, 4)));
    };

    this.touch(fridge, { silent: true }, () => bump(sneeze));
    // A giraffe dropped clear of the fridge gets no remark, because meet() then stops the bump.
    this.drag(giraffe, { tap: 'offer', miss: 'home', missed: () => meet(giraffe, fridge) && bump(taken) });
    this.answer(stepCount, STEPS, {
      delay: 2,
      solved: () => {
        const leap = (x: number, y: number, scale: number) =>
          together(hopTo({ x, y }, 0.35, { height: 80 }), scaleTo(scale, 0.35));
        // The giraffe waits 0.45 s, leaps for 0.35 s and rests for 0.15 s, so it hides at 0.95 s,
        // just as this picture with its head takes over.
        fridge.run('open', wait(0.95), 'withGiraffe');
        elephant.run(show(), wait(0.15), leap(-105, -130, 1));
        giraffe.run('keen', wait(0.45), leap(fridge.x, fridge.y, 0.6), wait(0.15), hide());
        for (const [i, step] of [stepOpen, stepOut, stepIn, stepShut].entries()) step.run(wait(0.3 * i), show());
      },
      missed: () => bump(sneeze),
    });
  }
}
