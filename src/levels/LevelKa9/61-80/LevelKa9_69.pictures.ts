import { type AnimalOptions, animal, bubble, draw, flame, group, log, oval, placeCard, states, sweat } from '#draw';

const crocodile = (options: AnimalOptions) => animal('crocodile', 190, options);

const smug = crocodile({ face: 'smug' });
const panting = crocodile({ face: 'love', open: true });
const weeping = crocodile({ face: 'cry', open: true });

export const pictures = {
  /** The sandbank on which the crocodile basks, and the log on the near shore. */
  river: placeCard(
    'pond',
    0.6,
    oval(440, 74, 'sandDeep').plain().at(10, -14),
    oval(420, 56, 'sand').plain().at(10, -10),
    log(470).scale(1, 0.45).at(0, -345),
  ),
  ...states({
    dinosaur_1: crocodile({ open: true }),
    crocodileTickled: crocodile({ face: 'happy', open: true, pose: 'walk' }),
    /** No onion gets through these. */
    crocodileShaded: group(smug.ink(), draw('🕶️', 150).at(...smug.spot('eyes'))),
    /** The hotter the better. */
    crocodileFiery: group(
      panting.ink(),
      flame(105, { wild: true })
        .turn(-70)
        .at(...panting.spot('mouth'))
        .at(-40, 14),
    ),
    crocodileDisgusted: crocodile({ face: 'bored' }),
    dinosaur_2: group(
      weeping.ink(),
      draw('🍖', 100)
        .at(...weeping.spot('mouth'))
        .at(-6, 0),
      // They fly at the bird.
      ...[
        [66, 22, 60],
        [92, 50, 50],
        [60, 58, 30],
      ].map(([x = 0, y = 0, angle = 0]) =>
        sweat(32)
          .turn(angle)
          .at(...weeping.spot('eyes'))
          .at(x, y),
      ),
    ),
  }),
  ...states({
    bird: animal('sparrow', 85),
    birdWeeping: animal('sparrow', 85, { face: 'cry' }),
    birdSheltered: group(draw('☂️', 110).at(-6, 62), animal('sparrow', 85, { face: 'bored' }).ink()),
  }),
  /** "Stop tickling, I'm hungry!" */
  hungry: bubble('别挠啦，我饿！', 'middle'),
  // "Poor little roast... yummy!"
  sobbing: bubble('可怜的肉肉……真香！', 'middle'),
  // Onion, chilli, cabbage, and the meat.
  vegetable_1: draw('🧅', 125),
  vegetable_2: draw('🌶️', 125),
  vegetable_3: draw('🥬', 195),
  vegetable_4: draw('🍖', 115).flip(),
};
