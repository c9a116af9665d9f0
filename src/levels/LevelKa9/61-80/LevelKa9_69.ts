import { area, bob, fadeTo, hopTo, KaLevel, levelScene, type Node, picture, pulse } from '#kit';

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
    { y: 50, life: 'breathe' },
    {
      head: area({ x: -90, y: 10, width: 220, height: 150 }),
      mouth: area({ x: -125, width: 150, height: 110 }),
      bird: picture({ dry: 'bird', sheltered: 'birdSheltered', weeping: 'birdWeeping' }, { x: 135, y: 35 }),
    },
  ),
  remark: picture({ none: null, hungry: 'hungry', sobbing: 'sobbing' }, { x: -75, y: 235 }),
  meat: picture('vegetable_4', { x: 138, y: -285 }),
  onion: picture('vegetable_1', { x: -165, y: -305, life: 'breathe' }),
  chilli: picture('vegetable_2', { x: -25, y: -305, life: 'sway' }),
  cabbage: picture('vegetable_3', { x: 138, y: -280, life: 'sway' }),
});

/** Where the cabbage lands when the crocodile spits it out: well clear of the meat. */
const LEFT_BANK = { x: -160, y: -145 };

/**
 * "How do you make the crocodile cry?" Feed it the meat that lies behind the cabbage: crocodile tears come with a meal,
 * not from onion or chilli.
 */
export class LevelKa9_69 extends KaLevel.on(scene) {
  openTouch() {
    const { crocodile, head, mouth, bird, remark, meat, onion, chilli, cabbage } = this;
    const react = (look: typeof crocodile.picture) => this.react(crocodile, look, 1.2);
    const offer = (vegetable: Node, look: typeof crocodile.picture, landing = vegetable.startPos) =>
      this.drag(vegetable, {
        to: head,
        hit: () => {
          react(look);
          vegetable.run(hopTo(landing, 0.4, { height: 60 }));
        },
        miss: 'stay',
      });

    this.decoy(crocodile, () => {
      react('tickled');
      this.react(remark, 'hungry');
    });
    this.touch(bird, () => bird.runIfIdle(bob(1)));
    offer(onion, 'shaded');
    // Peeled, it makes the wrong one cry.
    this.rub(onion, 3, () => {
      react('shaded');
      this.react(bird, 'weeping', 1.8);
    });
    offer(chilli, 'fiery');
    offer(cabbage, 'disgusted', LEFT_BANK);
    this.drag(meat, {
      to: mouth,
      hit: (touch) => {
        this.right(touch, 1.5);
        meat.active = false;
        for (const vegetable of [onion, chilli, cabbage]) vegetable.run(fadeTo(0, 0.3));
        crocodile.run('weeping', pulse(5, 1.04));
        bird.picture = 'sheltered';
        remark.picture = 'sobbing';
      },
      miss: 'stay',
    });
  }
}
