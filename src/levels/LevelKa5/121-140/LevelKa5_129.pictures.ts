import {
  type Art,
  animal,
  bubble,
  fill,
  fridge,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  withFace,
} from '#draw';

/** A fried egg. Its yolk has a face once it is out in the open. */
const friedEgg = (yolk: Art) =>
  group(
    melt(
      fill(
        'M-104 8C-112 -18 -66 -34 -40 -28C-10 -42 44 -38 66 -26C104 -26 116 6 84 20C50 36 -20 30 -50 32C-84 34 -102 26 -104 8Z',
        'white',
      ),
    ).ink(),
    yolk,
  );
const mover = (options: PersonOptions) => person('worker', 360, options).flip();

export const pictures = {
  kitchen: placeCard('kitchen', { ground: 0.36, colouring: 'pink' }),
  ...states({
    mover: mover({ pose: 'hips', face: 'hot' }),
    moverStraining: mover({ pose: 'push', face: 'strain' }),
    moverAmazed: mover({ pose: 'shrug', face: 'wow' }),
  }),
  ...states({
    egg: friedEgg(oval(90, 40, 'amber').ink()),
    eggHappy: friedEgg(
      withFace(oval(104, 84, 'amber'), 'happy')
        .ink()
        .at(0, 18),
    ),
  }),
  ...states({
    refrigerator: fridge(256).pad(-28, 0),
    /** The thump has opened its door: in it lives a hen. */
    refrigeratorOpen: fridge(256, { open: true, content: animal('hen', 170, { face: 'wow' }) }),
  }),
  /** "There's a little sun downstairs!" */
  littleSun: bubble('楼下有个小太阳！', 'middle'),
};
