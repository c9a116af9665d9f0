import {
  eased,
  layer,
  levelScene,
  meet,
  middleOf,
  moveTo,
  picture,
  Sorn13Level,
  show,
  turnTo,
  upsideDown,
  wait,
  wobble,
} from '#kit';
import { onSideways } from '../../LevelSorn17/onSideways';

const scene = levelScene('小狗老是盯着下面，怎样让它往上看？', {
  // All that stands on its head in the end turns about the middle of the card.
  world: layer(
    {
      park: picture('park'),
      // What it sat on, and kept its eyes on.
      bones: picture('bones', { x: -55, y: -300, active: false }),
      dog: picture(
        {
          staring: 'dog',
          glancing: 'dogGlancing',
          sneezing: 'dogSneezing',
          whining: 'dogWhining',
          happy: 'dogHappy',
        },
        { y: -80, life: 'breathe' },
      ),
      butterfly: picture('butterfly', { x: 165, y: 295, life: 'float' }),
      stiffNeck: picture('stiffNeck', { x: 95, y: 165, active: false }),
      shadow: picture('shadow', { x: 95, y: 165, active: false }),
      sky: picture({ sky: 'sky', bones: 'myBones' }, { x: -95, y: 240, active: false }),
    },
    { y: -40 },
  ),
});

/** The seconds that the player sees the ending before it becomes a photo. */
const ENDING = 3;

/** "Make the dog look up." Turn the phone upside down: the dog won't move its eyes, but up and down change places. */
export class LevelSorn13_114 extends Sorn13Level.on(scene) {
  openTouch() {
    const { world, butterfly, dog, stiffNeck, shadow, sky, bones } = this;
    // The dog only glances sideways at the butterfly, and sneezes if it lands on its nose.
    this.drag(butterfly, {
      tap: 'nothing',
      miss: 'home',
      picked: () => this.react(dog, 'glancing', 0.9),
      missed: () => {
        if (meet(butterfly, middleOf(dog, 0.6))) this.react(dog, 'sneezing');
        else {
          this.react(dog, 'staring');
          this.showBriefly(shadow);
        }
        dog.runIfIdle(wobble(1));
      },
    });
    this.decoy(dog, 'release', () => {
      this.react(dog, 'whining');
      this.showBriefly(stiffNeck);
    });
    onSideways(this, () => this.react(dog, 'glancing', 0.9));
    this.tilt(upsideDown, { silent: true }, () => {
      this.right(dog, ENDING);
      dog.run('happy', wait(1.8), 'whining');
      bones.run(wait(1.3), show(), eased(moveTo({ y: 350 }, 0.5), 'in'));
      sky.run(show(), wait(1.8), 'bones');
      // The photo is seen on a phone that is upright again, and shows the dog as the player saw it. It is cropped to
      // the card as that stands when it is taken, so the card turns only then.
      world.run(wait(ENDING + 0.05), turnTo(180, 0.3));
    });
  }
}
