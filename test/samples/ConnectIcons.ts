import { levelScene, picture } from '#kit';
import { WriteLevel_1 } from '#mechanics/write/writeLevel1';
import type { Plays } from '../table';

const scene = levelScene('谁爱吃什么？', {
  farm: picture('farm', { y: -40 }),
  dishes: (['carrot', 'banana', 'cheese'] as const).map((dish, i) => picture(dish, { x: 150, y: 190 - 230 * i })),
  // Each line begins at its anchor, at the edge of the animal's card. It moves with the card, which must keep still.
  animals: (['rabbit', 'monkey', 'mouse'] as const).map((kind, i) =>
    picture(
      { hungry: kind, fed: `${kind}Fed` },
      { x: -150, y: 190 - 230 * i, springy: false },
      { rope: picture('rope', { x: 70, anchorX: 0 }) },
    ),
  ),
});

/** "Who likes to eat what?" A line from each animal to its dish: `connectionIcon`. */
export class ConnectIcons extends WriteLevel_1.on(scene) {
  openTouch() {
    const { animals, dishes } = this;
    this.connectionIcon({
      leftIconArr: animals,
      rightIconArr: dishes,
      initOrderArr: [1, 2, 0],
      winCallback: (event) => {
        // Lines could be pulled even now, and a wrong one would show its cross over the ending.
        for (const animal of animals) Object.assign(animal, { picture: 'fed', ignoresTouches: true });
        this.right(event);
      },
    });
  }
}

export const plays: Plays = {
  'drag animals.0 to dishes.0, drag animals.1 to dishes.1, drag animals.2 to dishes.2, drag -150/190 to 150/-270':
    'tick won',
  'drag animals.0 to dishes.0, drag animals.1 to dishes.2, drag animals.2 to dishes.1, see animals.0.rope hidden':
    'cross lost',
  'drag animals.0 to dishes.0, drag animals.1 to dishes.1, drag animals.2 to 0/0, see animals.0.rope shown': '',
};
