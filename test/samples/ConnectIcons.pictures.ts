import { type Art, animal, banana, draw, group, oval, panel, placeCard, rect, states } from '#draw';

const onCard = (art: Art) => group(panel(160, 180), art.centre());

/** The knob at the edge of an animal's card, from which its rope is pulled. */
const knob = oval(28, 28, 'red').at(66, 0);
const eater = (kind: 'rabbit' | 'monkey' | 'mouse', height: number) =>
  states({
    [kind]: group(onCard(animal(kind, height).flip()), knob),
    [`${kind}Fed`]: group(onCard(animal(kind, height, { face: 'happy' }).flip()), knob),
  });

export const pictures = {
  farm: placeCard('farm'),
  ...eater('rabbit', 140),
  ...eater('monkey', 130),
  ...eater('mouse', 95),
  carrot: onCard(draw('🥕', 110)),
  banana: onCard(banana(130)),
  cheese: onCard(draw('🧀', 110)),
  rope: rect(200, 14, 'red', 7),
};
