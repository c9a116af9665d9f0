import { type Art, animal, banana, draw, group, panel, placeCard, rect, states } from '#draw';

const onCard = (art: Art) => group(panel(160, 180), art.centre());

const eater = (kind: 'rabbit' | 'monkey' | 'mouse', height: number) =>
  states({
    [kind]: onCard(animal(kind, height).flip()),
    [`${kind}Fed`]: onCard(animal(kind, height, { face: 'happy' }).flip()),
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
