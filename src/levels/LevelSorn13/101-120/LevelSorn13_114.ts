import { layer, levelScene, meet, middleOf, picture, Sorn13Level, stir, turnTo, upsideDown, wait, wobble } from '#kit';

const scene = levelScene('小狗老是盯着下面，怎样让它往上看？', {
  // All that stands on its head in the end turns about the middle of the card.
  world: layer(
    {
      park: picture('park'),
      dog: picture(
        { staring: 'dog', glancing: 'dogGlancing', sneezing: 'dogSneezing', whining: 'dogWhining', happy: 'dogHappy' },
        { y: -80, life: 'breathe' },
      ),
      butterfly: picture('butterfly', { x: 165, y: 295, life: 'float' }),
      stiffNeck: picture('stiffNeck', { x: 95, y: 165, active: false }),
      sky: picture('sky', { x: -85, y: 325, active: false }),
    },
    { y: -40 },
  ),
});

/** "Make the dog look up." Turn the phone upside down: the dog won't move its eyes, but up and down change places. */
export class LevelSorn13_114 extends Sorn13Level.on(scene) {
  openTouch() {
    const { world, butterfly, dog, stiffNeck, sky } = this;
    // The dog only glances sideways at the butterfly, and sneezes if it lands on its nose.
    this.drag(butterfly, {
      tap: 'nothing',
      miss: 'home',
      picked: () => this.react(dog, 'glancing', 0.9),
      missed: () => {
        if (meet(butterfly, middleOf(dog, 0.6))) this.react(dog, 'sneezing');
        dog.runIfIdle(wobble(1));
      },
    });
    stir(dog);
    this.decoy(dog, 'release', () => {
      this.react(dog, 'whining');
      this.showBriefly(stiffNeck);
      dog.runIfIdle(wobble(1));
    });
    this.tilt(upsideDown, { silent: true }, () => {
      this.right(dog);
      dog.picture = 'happy';
      sky.active = true;
      // The photo is seen on a phone that is upright again, and shows the dog as the player saw it.
      world.run(wait(1.1), turnTo(180, 0.3));
    });
  }
}
