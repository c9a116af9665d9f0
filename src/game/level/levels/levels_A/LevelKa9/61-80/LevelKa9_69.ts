import { area, fadeTo, hopTo, KaLevel, levelScene, type Node, picture, pulse } from '#kit';

const scene = levelScene('怎样让鳄鱼流下眼泪？', {
  river: picture('river', { y: -40 }),
  crocodile: picture(
    {
      hungry: 'dinosaur_1',
      tickled: 'crocodileTickled',
      shaded: 'crocodileShaded',
      fiery: 'crocodileFiery',
      disgusted: 'crocodileDisgusted',
      weeping: 'dinosaur_2',
    },
    { y: -5, life: 'breathe' },
    {
      mouth: area({ x: -120, y: -10, width: 200, height: 170 }),
      bird: picture({ dry: 'bird', sheltered: 'birdSheltered' }, { x: 135, y: 35 }),
    },
  ),
  meat: picture('vegetable_4', { x: 158, y: -285 }),
  onion: picture('vegetable_1', { x: -165, y: -305, life: 'breathe' }),
  chilli: picture('vegetable_2', { x: -25, y: -305, life: 'sway' }),
  cabbage: picture('vegetable_3', { x: 138, y: -290, life: 'sway' }),
});

/** The y at which a vegetable lands when the crocodile spits it out. */
const SPAT_OUT_Y = -185;

/**
 * "How do you make the crocodile cry?" Feed it the meat that lies behind the cabbage: crocodile tears come with a meal,
 * not from onion or chilli.
 */
export class LevelKa9_69 extends KaLevel.on(scene) {
  openTouch() {
    const { crocodile, mouth, bird, meat, onion, chilli, cabbage } = this;
    const react = (look: typeof crocodile.picture) => this.flash(crocodile, { picture: look }, 1.2, { restart: true });
    const offer = (vegetable: Node, look: typeof crocodile.picture) =>
      this.drag(vegetable, {
        to: crocodile,
        hit: () => {
          react(look);
          vegetable.run(hopTo({ y: SPAT_OUT_Y }, 0.4, { height: 60, hops: 1 }));
        },
        miss: 'stay',
      });

    this.touch(crocodile, (touch) => {
      this.wrong(touch);
      if (!this.gameOver) react('tickled');
    });
    offer(onion, 'shaded');
    offer(chilli, 'fiery');
    offer(cabbage, 'disgusted');
    this.drag(meat, {
      to: mouth,
      hit: (touch) => {
        meat.active = false;
        for (const vegetable of [onion, chilli, cabbage]) vegetable.run(fadeTo(0, 0.3));
        crocodile.picture = 'weeping';
        bird.picture = 'sheltered';
        crocodile.run(pulse(5, 1.04));
        this.right(touch, 1.5);
      },
      miss: 'stay',
    });
  }
}
